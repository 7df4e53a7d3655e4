/** The catalogue's own small framework: what it shows, and how, is set up in `src/catalogue/view.ts`. */
export { action, actionsPreview, useCallCount } from './actions';
export { errorsPreview } from './drawing';
export { registerPanel } from './panels';
export { AREA_PADDING, FullArea, inFrame, inFullArea } from './StoryArea';
export type * from './types';
export { composeAnnotations, importFrom, prepareStories, start, type View } from './view';
