/*
 * Holds the fixed English wording of the account page and the profile settings. Plain entries are
 * used as they stand, while the functions put a name, a row or a count into a phrase when it is
 * needed. The `accessibility` group keeps labels for parts of the page apart from the wording that
 * members read.
 */
import type { SensorType } from '@/platform/biometrics/types';

import type { Value } from './phrases';

/**
 * Record asks for a name for each SensorType, so a new type does not compile until it has one
 * here.
 */
const biometricsInfo: Record<SensorType, string> = {
  FaceID: 'Face ID',
  TouchID: 'Touch ID',
  Biometrics: 'Biometrics',
};

/**
 * The labels under `accessibility` share the beginning 'account', which keeps them apart from
 * those of other pages. Anything that finds a part by its label depends on the exact text.
 */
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
    // Name and row together tell repeated links apart: 'settings' and 2 give 'account - link
    // settings 2'.
    link: (name: Value, row: Value) => `account - link ${name} ${row}`,
  },
};

export const ProfileSettingsStrings = {
  profileTitle: 'Profile',
  joinedTitle: 'Joined quillbury: ',
  // The comparison is strict, so the count has to come as a number for the singular: 1 gives '1
  // donation raised', 0 gives '0 donations raised'.
  donationRaised: (count: Value) =>
    count === 1 ? '1 donation raised' : `${count} donations raised`,
  nickName: 'Nickname',
  email: 'Email',
  phoneNumber: 'Phone number',
  notAddedError: 'Not added',
  buttonText: 'Manage profile',
  supporting: 'Supporting',
};
