import type { ComponentType } from 'react';

import type {
  Annotations,
  Args,
  ProjectAnnotations,
  Shown,
  Stories,
  StoryEntry,
  StoryModule,
  UiStorage,
} from './types';

/** Loads a story file at its first look-up. */
type ImportMap = ReadonlyMap<string, () => StoryModule | undefined>;

export function prepareStories(entries: StoryEntry[]): { importMap: ImportMap } {
  const files = entries.flatMap(({ req, importPathMatcher }) =>
    req
      .keys()
      .filter((path) => importPathMatcher.test(path))
      .map((path) => [path, () => req(path)] as const),
  );
  return { importMap: new Map(files) };
}

export const importFrom = (importMap: ImportMap): Stories => ({
  importFn: async (path) => importMap.get(path)?.(),
  paths: [...importMap.keys()],
});

/** Later settings win over earlier ones, and their decorators stand around the earlier ones'. */
export const composeAnnotations = (annotations: Annotations[]): ProjectAnnotations => ({
  decorators: annotations.flatMap(({ decorators = [] }) => decorators),
  parameters: Object.assign({}, ...annotations.map(({ parameters }) => parameters)),
  completeArgs: (args, argTypes) =>
    annotations.reduce<Args>(
      (given, { completeArgs }) => completeArgs?.(given, argTypes) ?? given,
      args,
    ),
});

/** What the catalogue shows. Its UI follows every change and stays where the developer is. */
export function start({
  annotations,
  storyEntries,
}: {
  annotations: Annotations[];
  storyEntries: StoryEntry[];
}) {
  let state: Shown = {
    ...importFrom(prepareStories(storyEntries).importMap),
    annotations: composeAnnotations(annotations),
  };
  const listeners = new Set<() => void>();
  const change = (changes: Partial<Shown>) => {
    state = { ...state, ...changes };
    listeners.forEach((listener) => listener());
  };
  let ui: ComponentType | undefined;

  const view = {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    onStoriesChanged: (stories: Stories) => change(stories),
    onAnnotationsChanged: (changed: ProjectAnnotations) => change({ annotations: changed }),
    /** Always the same component, which keeps the chosen story and the typed arguments. */
    getUI({ storage }: { storage: UiStorage }): ComponentType {
      const { createUI } = require('./Catalogue') as typeof import('./Catalogue');
      return (ui ??= createUI(view, storage));
    },
  };
  return view;
}

export type View = ReturnType<typeof start>;
