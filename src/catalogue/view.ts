import {
  actionsPreview,
  composeAnnotations,
  errorsPreview,
  importFrom,
  prepareStories,
  registerPanel,
  start,
  useCallCount,
  type StoryEntry,
  type View,
} from './framework';
import cataloguePreview from './preview';
import { storyIndex } from './storyIndex';

declare global {
  // Global, so that they outlive this module when it is loaded anew.
  var STORIES: StoryEntry[];
  var view: View | undefined;
}

registerPanel('Controls', () => require('./framework/ControlsPanel').ControlsPanel);
registerPanel('Actions', () => require('./framework/ActionsPanel').ActionsPanel, useCallCount);

const annotations = [cataloguePreview, errorsPreview, actionsPreview];
globalThis.STORIES = [
  {
    titlePrefix: '',
    directory: './src/components',
    files: '**/*.stories.tsx',
    importPathMatcher: /^\.(\/(?!\.)[^/]+)*\/(?!\.)[^/]*\.stories\.tsx$/,
    req: storyIndex,
  },
];

// A changed story or component ends here: the catalogue draws it, instead of starting again.
(module as { hot?: { accept: () => void } }).hot?.accept();

if (globalThis.view) {
  globalThis.view.onStoriesChanged(importFrom(prepareStories(globalThis.STORIES).importMap));
  globalThis.view.onAnnotationsChanged(composeAnnotations(annotations));
} else {
  globalThis.view = start({ annotations, storyEntries: globalThis.STORIES });
}

export const view = globalThis.view;
