/// <reference types="expo/types/metro-require" />

/**
 * Every story file below the components, found by the bundler, in the order of their paths. Only a
 * build of the catalogue holds them: see metro.config.js.
 */
export const storyFiles = require.context('../components', true, /\.stories\.tsx$/);
