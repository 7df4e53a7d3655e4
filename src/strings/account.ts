import type { SensorType } from '@/platform/biometrics/types';

import type { Value } from './phrases';

const biometricsInfo: Record<SensorType, string> = {
  FaceID: 'Face ID',
  TouchID: 'Touch ID',
  Biometrics: 'Biometrics',
};

export const AccountStrings = {
  manageProfile: 'Manage your profile',
  settings: 'Settings',
  donationReminder: 'Donation Reminder',
  androidDREnabled: 'Enabled',
  androidDRDisabled: 'Not enabled',
  reminderTour: 'Refresh your mind around how to raise with the Donation Reminder',
  invitePeopleToJoin: 'Invite people to join',
  manageFavourites: 'Manage Favourites',
  helpInfo: 'Help & support',
  logOutBtn: 'Log out',
  notifications: 'Notifications',
  ourFees: 'Our fees',
  tabYourSettings: 'Personal profile settings',
  tabCauseSettings: 'Cause settings',
  currentlyManagingCause: 'You are managing:',
  biometricsInfo,
  drIOSInfo: 'Enable our Donation Reminder',
  emailPrefsInfo: 'Manage email preferences',
  missingDonationsInfo: 'See progress with missing donations',
  swapCauseInfo: 'Change the cause you raise for',
  createCauseInfo: 'Create a new cause',
  accountInfo: 'Update account details and preferences',
  deleteAccountInfo: 'Delete your account on quillbury',
  donationReminderInfo: 'Donation Reminder settings',
  donationInfo: 'View your donations',
  linkText: 'Manage',
  youHaveRaised: "You've raised",
  amountPlaceholder: '£0.00',
  causePlaceholder: 'No cause chosen',
  supporting: (causeName: Value) => `Supporting ${causeName}`,
  accessibility: {
    screen: 'account screen',
    avatarWrapper: 'account - avatar wrapper',
    avatar: 'account - avatar',
    mainInfo: 'account - main info',
    name: 'account - name',
    cause: 'account - cause',
    donationInfo: 'account - donation info',
    raisedLabel: 'account - raised label',
    amountRaised: 'account - amount raised',
    linkSectionScrollView: 'account - link section scroll view',
    linkSection: 'account - link section',
    logoutBtnWrapper: 'account - logout button wrapper',
    logoutBtn: 'account - logout button',
    logoutBtnText: 'account - logout button text',
    link: (name: Value, row: Value) => `account - link ${name} ${row}`,
  },
};

export const ProfileSettingsStrings = {
  profileTitle: 'Profile',
  joinedTitle: 'Joined quillbury: ',
  donationRaised: ' donations raised',
  nickName: 'Nickname',
  email: 'Email',
  phoneNumber: 'Phone number',
  notAddedError: 'Not added',
  buttonText: 'Manage profile',
  supporting: 'Supporting',
};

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
    row: (row: Value) => `push notification screen - row #${row}`,
    rowNumberWrapper: (row: Value) => `push notification screen - wrapper view for row #${row}`,
    numberLabel: (row: Value) => `push notification screen - number label for row #${row}`,
    rowInfoWrapper: (row: Value) => `push notification screen - info wrapper for row #${row}`,
    text: (row: Value) => `push notification screen - text for row #${row}`,
  },
};
