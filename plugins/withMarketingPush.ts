import { withAppDelegate, type ConfigPlugin } from 'expo/config-plugins';

import { replaceIn } from './edits.mjs';

const HAND_OVER = `
  public override func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    IterableAPI.register(token: deviceToken)
    super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
  }
`;

/**
 * The marketing SDK asks iOS for the device's push token, but iOS gives it to the app's delegate
 * alone. Android's part of the SDK gets its token by itself.
 */
const withMarketingPush: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    replaceIn(delegate.modResults, 'import React\n', 'import IterableSDK\nimport React\n');
    replaceIn(delegate.modResults, '\n  // Linking API', `${HAND_OVER}\n  // Linking API`);
    return delegate;
  });

export default withMarketingPush;
