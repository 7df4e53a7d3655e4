import {
  AndroidConfig,
  WarningAggregator,
  withAndroidManifest,
  withAppDelegate,
  type ConfigPlugin,
} from 'expo/config-plugins';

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
 * but iOS gives both to others.
 */
const withIosPush: ConfigPlugin = (config) =>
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

const EXPO_MESSAGES = 'expo.modules.notifications.service.ExpoFirebaseMessagingService';

/**
 * Android gives each message to one service alone. Expo's has to make way for the marketing SDK's:
 * the app takes only the token and the permission from Expo.
 */
const withAndroidPush: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    if (process.env.ITERABLE_API_KEY && !config.android?.googleServicesFile) {
      const problem = 'missing, so that no Android phone gets a marketing push';
      WarningAggregator.addWarningAndroid('GOOGLE_SERVICES_FILE', problem);
    }
    const { getMainApplicationOrThrow, addMetaDataItemToMainApplication } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(manifest.modResults);
    const removed = { 'android:name': EXPO_MESSAGES, 'tools:node': 'remove' };
    application.service = [...(application.service ?? []), { $: removed }];
    // Without it the SDK draws the launcher's icon, which Android shows as a blob.
    const icon = ['iterable_notification_icon', '@drawable/notification_icon'] as const;
    addMetaDataItemToMainApplication(application, ...icon, 'resource');
    return manifest;
  });

const withMarketingPush: ConfigPlugin = (config) => withAndroidPush(withIosPush(config));

export default withMarketingPush;
