import { withAppBuildGradle, type ConfigPlugin } from 'expo/config-plugins';

import { replaceIn } from './edits.mjs';

// Read while Gradle runs, so that no password is written into the project.
const STORE_KEY = `signingConfigs {
        release {
            def keystore = System.getenv('ANDROID_KEYSTORE_FILE')
            storeFile = keystore ? file(keystore) : null
            storePassword = System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias = System.getenv('ANDROID_KEY_ALIAS')
            keyPassword = System.getenv('ANDROID_KEY_PASSWORD')
        }`;

/** A fresh project signs releases with the debug key, which no store takes. */
const withStoreSigning: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (gradle) => {
    replaceIn(gradle.modResults, 'signingConfigs {', STORE_KEY);
    replaceIn(
      gradle.modResults,
      /(buildTypes {[^]*release {[^}]*signingConfig signingConfigs)\.debug/,
      '$1.release',
    );
    return gradle;
  });

export default withStoreSigning;
