/*
 * Turns a loaded story into one component without props and shows what goes wrong while it
 * renders. `drawStory` wraps the drawing in its decorators, and the arguments pass by these
 * through context. The error boundary is itself a decorator, and it reads the same context to know
 * when to try again.
 */
import { Component, createContext, useContext, type ComponentType, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/components/texts/Text';
import { spacing, textColors } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { LoadedStory } from './entries';
import type { Annotations, Args, ProjectAnnotations } from './types';

/**
 * Anything can be thrown in JavaScript, so a value that is no Error is shown as a string.
 */
export const ErrorText = ({ error }: { error: unknown }) => (
  <Text role="alert" selectable style={styles.error}>
    {error instanceof Error ? (error.stack ?? error.message) : String(error)}
  </Text>
);

const ArgsContext = createContext<Args>({});
export const ArgsProvider = ArgsContext.Provider;

type CaughtState = { error?: unknown; args?: Args };

/** Shows what a story throws in the story's own place. New arguments give it a new try. */
class CatchErrors extends Component<{ args: Args; children: ReactNode }, CaughtState> {
  state: CaughtState = {};

  static getDerivedStateFromError = (error: unknown) => ({ error });

  /**
   * Also runs for the render that follows a caught error. The arguments are then the same object,
   * so the error stays; comparing with the stored ones is what prevents an endless retry. The test
   * is by identity, so an equal but new object also clears the error.
   */
  static getDerivedStateFromProps = ({ args }: { args: Args }, state: CaughtState) =>
    args === state.args ? null : { args, error: undefined };

  render() {
    return this.state.error ? <ErrorText error={this.state.error} /> : this.props.children;
  }
}

/** What the catalogue itself puts around every story. */
export const errorsPreview: Annotations = {
  decorators: [
    function CatchingErrors(Story) {
      return (
        <CatchErrors args={useContext(ArgsContext)}>
          <Story />
        </CatchErrors>
      );
    },
  ],
};

/** Gives one component for a story in all its frames, so that new arguments never end its state. */
export function drawStory(
  { story, module }: LoadedStory,
  annotations: ProjectAnnotations,
): ComponentType {
  const render = typeof story === 'function' ? story : story.render;
  // `render` is used as a component, not called, so it can use hooks and gets the arguments as
  // props.
  const Drawing = (render ?? module.default.component) as ComponentType<Args>;
  // Later decorators stand further out. With [A] from the file and [B] from the project, B holds
  // A, which holds the story, so a project-wide error boundary also covers the file's frames.
  const decorators = [...(module.default.decorators ?? []), ...annotations.decorators];
  return decorators.reduce<ComponentType>(
    (Inner, decorate) =>
      function Decorated() {
        // Called as a plain function, so hooks in a decorator belong to `Decorated`.
        return decorate(Inner);
      },
    function WithArgs() {
      return <Drawing {...useContext(ArgsContext)} />;
    },
  );
}

const styles = StyleSheet.create({
  error: { ...globalStyles.preminiRegularFont, color: textColors.error, padding: spacing[16] },
});
