import { withAppDelegate, withMainActivity, type ConfigPlugin } from 'expo/config-plugins';

import { replaceIn } from './edits.mjs';

/**
 * The hosts of a fresh native project start "main"; ours start the component that index.ts names.
 * An iPhone's also tells it how it was launched.
 */
const withRootName: ConfigPlugin<string> = (config, name) => {
  const rename = (file: { contents: string }, call: string) =>
    replaceIn(file, `${call}"main"`, `${call}"${name}"`);
  config = withMainActivity(config, (activity) => {
    rename(activity.modResults, 'getMainComponentName(): String = ');
    return activity;
  });
  return withAppDelegate(config, (delegate) => {
    rename(delegate.modResults, 'withModuleName: ');
    replaceIn(
      delegate.modResults,
      'launchOptions: launchOptions)',
      'initialProperties: ["launchOptions": launchOptions ?? [:]],\n      launchOptions: launchOptions)',
    );
    return delegate;
  });
};

export default withRootName;
