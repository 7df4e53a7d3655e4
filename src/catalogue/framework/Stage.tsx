/*
 * Loads the stories of an entry, picks one by name, and draws it above the panels that edit its
 * arguments. Edits are kept apart from the story's own sample and merged over it at each render.
 * The merged arguments reach the story through context and the panels through props; edits come
 * back through `change` and `reset`. The choice of story itself belongs to the parent.
 */
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Text } from '@/components/texts/Text';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { clearCalls } from './actions';
import { ArgsProvider, drawStory, ErrorText } from './drawing';
import { loadStories, type Entry, type LoadedStory } from './entries';
import { Panels } from './Panels';
import { StoryArea } from './StoryArea';
import type { Args, ProjectAnnotations, Shown } from './types';

/**
 * Keyed by the story's name in `Stage`, so another story of the entry starts without the edits
 * made to this one.
 */
function ShownStory({
  shown,
  annotations,
}: {
  shown: LoadedStory;
  annotations: ProjectAnnotations;
}) {
  const [changes, setChanges] = useState<Args>({});
  const [resets, setResets] = useState(0);

  // `drawStory` makes new component types, so calling it at each render would mount the story
  // again and lose its state with every edit. It runs anew only when the story or the annotations
  // change.
  const { Story, sample } = useMemo(() => {
    const { args, argTypes = {} } = shown.module.default;
    // The story's arguments win over those its file shares: { a: 1, b: 2 } with { b: 3 } gives {
    // a: 1, b: 3 }. Only then does `completeArgs` fill the gaps, so it sees what both leave out.
    return {
      Story: drawStory(shown, annotations),
      sample: annotations.completeArgs({ ...args, ...shown.story.args }, argTypes),
    };
  }, [shown, annotations]);

  const args = { ...sample, ...changes };
  const change = (name: string, value: unknown) => {
    // An edit back to the sample is removed, not stored, which lets `onReset` vanish once no edits
    // are left. With the sample { label: 'Pay' }, 'Buy' is stored and 'Pay' drops it again. An
    // empty text counts as given where the sample has no value. Objects are compared by identity,
    // so an equal copy still counts as an edit.
    const isAsGiven = value === undefined || value === (sample[name] ?? '');
    setChanges(({ [name]: _, ...others }) => (isAsGiven ? others : { ...others, [name]: value }));
  };
  const reset = () => {
    setChanges({});
    // A new key mounts the panels afresh, so their own state starts over, including which one is
    // open. The story has no such key and keeps its state.
    setResets(resets + 1);
  };
  return (
    <>
      {/* A story that threw gets a new try with the next argument. */}
      <StoryArea>
        <ArgsProvider value={args}>
          <Story />
        </ArgsProvider>
      </StoryArea>
      <Panels
        key={resets}
        args={args}
        argTypes={shown.module.default.argTypes ?? {}}
        parameters={annotations.parameters}
        onChange={change}
        onReset={Object.keys(changes).length > 0 ? reset : undefined}
      />
    </>
  );
}

type StageProps = {
  entry: Entry;
  storyName?: string;
  onChoose: (storyName: string) => void;
} & Pick<Shown, 'importFn' | 'annotations'>;

/**
 * Both fields start without content, which draws nothing until the load settles.
 */
type Loaded = { stories: LoadedStory[]; error?: unknown };

/** The chosen entry: its stories by name, one of them drawn, and the panels for it. */
export function Stage({ entry, storyName, onChoose, importFn, annotations }: StageProps) {
  const [{ stories, error }, setLoaded] = useState<Loaded>({ stories: [] });
  useEffect(() => {
    // Either outcome replaces the whole state: a success clears an earlier error, and a failure
    // drops the stories shown before.
    loadStories(entry, importFn).then(
      (loaded) => setLoaded({ stories: loaded }),
      (thrown: unknown) => setLoaded({ stories: [], error: thrown }),
    );
  }, [entry, importFn]);

  // A missing or unknown name falls back to the first story; an entry without stories gives
  // undefined, and nothing is drawn.
  const shown = stories.find(({ name }) => name === storyName) ?? stories[0];
  // Recorded calls live in one list for all stories, so it is emptied when another is shown. This
  // hook has to stay above the early returns, since React needs the same hooks at every render.
  useEffect(clearCalls, [shown]);
  if (error) return <ErrorText error={error} />;
  if (!shown) return null;

  const about = shown.module.default.parameters?.docs?.description.component;
  return (
    <View style={styles.stage}>
      {about && <Text style={styles.about}>{about}</Text>}
      {stories.length > 1 && (
        <ScrollView horizontal style={styles.names} contentContainerStyle={styles.nameRow}>
          {stories.map(({ name }) => (
            <Pressable
              key={name}
              role="radio"
              aria-checked={name === shown.name}
              onPress={() => onChoose(name)}
              style={[styles.name, name === shown.name && styles.chosen]}
            >
              <Text style={[globalStyles.preminiRegularFont, globalStyles.colorInk500]}>
                {name}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
      <ShownStory key={shown.name} shown={shown} annotations={annotations} />
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1 },
  about: {
    ...globalStyles.preminiRegularFont,
    color: colors.ink400,
    paddingHorizontal: spacing[16],
    paddingBottom: spacing[12],
  },
  names: { flexGrow: 0 },
  nameRow: { gap: spacing[8], paddingHorizontal: spacing[16], paddingBottom: spacing[12] },
  name: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: spacing[12],
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[16],
  },
  chosen: { backgroundColor: colors.primary, borderColor: colors.primary },
});
