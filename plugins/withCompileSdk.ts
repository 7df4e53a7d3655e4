import { withProjectBuildGradle, type ConfigPlugin } from 'expo/config-plugins';

import { replaceIn } from './edits.mjs';

const EXPO = 'apply plugin: "expo-root-project"';

/** Product analytics look for Android's version under another name than Expo's, and else take an old one. */
const withCompileSdk: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (gradle) => {
    replaceIn(gradle.modResults, EXPO, `${EXPO}\next.compileSdk = ext.compileSdkVersion`);
    return gradle;
  });

export default withCompileSdk;
