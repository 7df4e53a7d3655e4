/*
 * Wording for the notification settings screen and for the prompt that asks people to turn
 * notifications on. The settings texts cover three states: enabled, denied and not yet determined.
 * Denied points to the device settings, while not determined simply asks. Which state applies is
 * decided by the code that reads these strings.
 */
import type { Value } from './phrases';

export const NotificationSettingsScreenStrings = {
  benefitCardFirstTitle: 'Track your donations',
  benefitCardFirstSubtitle:
    'Enabling notifications means we can let you know when a donation has been tracked',
  benefitCardSecondTitle: 'Keep up to date with your cause',
  benefitCardSecondSubtitle:
    'Your cause will be able to send you updates on the good your donations are doing',
  benefitCardThirdTitle: 'Get the best quillbury deals',
  benefitCardThirdSubtitle:
    'We’ll send you the best deals from quillbury and your favourite brands',
  notificationsEnabled: 'Notifications are enabled',
  enabledText:
    'You will now get updates from quillbury, if you want to disable notifications go to your device settings.',
  goToDeviceSettings: 'Go to my device settings',
  notificationsDisabled: 'Notifications are disabled',
  enableTextDenied: 'Please enable notifications for the app in your device settings',
  openSettings: 'Open settings to enable notifications',
  enableTextNotDetermined: 'Please enable notifications for quillbury',
  enableNotifications: 'Enable notifications',
};

/**
 * The accessibility entries describe parts of the screen rather than repeat the visible text, so
 * editing header or turnOnButton at the top level does not change its namesake below.
 */
export const PushNotificationScreenStrings = {
  header: 'Stay in the know',
  subHeader: 'Enable notifications to keep up to date with your fundraising.',
  infoPoint1: 'Keep track of your donations',
  infoPoint2: 'Learn about ways to raise even more for your cause',
  infoPoint3: 'Find out the difference your donations are making',
  turnOnButton: 'Turn on notifications',
  notNowButton: 'Not now',
  accessibility: {
    screen: 'push notification screen',
    bellIcon: 'push notification screen - bell icon',
    header: 'push notification screen - header',
    subHeader: 'push notification screen - sub header',
    infoPoints: 'push notification screen - link section',
    turnOnButton: 'push notification screen - turn on button',
    notNowButton: 'push notification screen - not now button',
    // The row number is printed unchanged, so row(2) ends in "row #2". Use the same number for the
    // other four row labels, or the parts of one row will seem to belong to different rows.
    row: (row: Value) => `push notification screen - row #${row}`,
    rowNumberWrapper: (row: Value) => `push notification screen - wrapper view for row #${row}`,
    numberLabel: (row: Value) => `push notification screen - number label for row #${row}`,
    rowInfoWrapper: (row: Value) => `push notification screen - info wrapper for row #${row}`,
    text: (row: Value) => `push notification screen - text for row #${row}`,
  },
};
