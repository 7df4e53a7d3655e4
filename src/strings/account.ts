import type { SensorType } from '@/platform/biometrics/types';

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
};
