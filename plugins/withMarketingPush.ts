import { withAppDelegate, type ConfigPlugin } from 'expo/config-plugins';

import { replaceIn } from './edits.mjs';

const IMPORTS = `internal import ExpoNotifications
import IterableSDK
import React
import UserNotifications
`;

const TOKEN = `
  public override func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    IterableAPI.register(token: deviceToken)
    super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
  }
`;

const START = 'return super.application(application, didFinishLaunchingWithOptions: launchOptions)';

const TAPS = `
/// iOS tells Expo alone which push message was tapped, and Expo tells its delegates.
private final class MarketingTaps: NotificationDelegate {
  func didReceive(
    _ response: UNNotificationResponse,
    completionHandler: @escaping () -> Void
  ) -> Bool {
    IterableAppIntegration.userNotificationCenter(
      UNUserNotificationCenter.current(), didReceive: response, withCompletionHandler: {})
    // Expo keeps it for the app's own listeners, and ends it.
    return false
  }
}
`;

/**
 * The marketing SDK asks iOS for the device's push token and waits to hear of taps on its messages,
 * but iOS gives both to others. Android's part of the SDK gets them by itself.
 */
const withMarketingPush: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    const file = delegate.modResults;
    replaceIn(file, 'import React\n', IMPORTS);
    replaceIn(
      file,
      START,
      `NotificationCenterManager.shared.addDelegate(MarketingTaps())\n    ${START}`,
    );
    replaceIn(file, '\n  // Linking API', `${TOKEN}\n  // Linking API`);
    replaceIn(file, '\nclass ReactNativeDelegate', `${TAPS}\nclass ReactNativeDelegate`);
    return delegate;
  });

export default withMarketingPush;
