/*
 * Supplies the texts for stamp cards and rewards, the profile, app setup, notification and
 * biometric settings, and the screens that introduce the Donation Reminder on iOS and Android.
 * Stamp card texts come from tables read by status and then by completed stamps, and sensor texts
 * from records keyed by sensor type. Some sentences are split into parts that a screen joins, so
 * their leading and trailing spaces matter. Several export names also occur in rewards.ts, so the
 * import path decides which object a screen receives, and re-exporting both modules wholesale from
 * one place would make those names clash.
 */
import { addressPart } from '@/core/http/paths';
import { AppConfig } from '@/core/config/AppConfig';
import type { SensorType } from '@/platform/biometrics/types';
import type { Value } from './phrases';
import { serviceDetails } from './serviceDetails';

/**
 * An alias and not an interface, because the unknown entry of StampCardTable must also fit that
 * table's index signature. TypeScript grants this to object type aliases but not to interfaces.
 */
type StampCardTexts = { title: string; text: string; pill: string };

/** By a stamp card's status, then by its completed stamps. */
type StampCardTable = {
  /**
   * The undefined at both levels makes the compiler, under strict null checks, ask callers to
   * handle a status or a count that has no entry. Progress with 5 stamps is such a case: the
   * status exists, the count doesn't.
   */
  [status: string]: { [completedStamps: number]: StampCardTexts | undefined } | undefined;
  /**
   * One set of texts for the whole table, not split by stamp count. A caller falls back to it once
   * the lookup by status and count has come back undefined.
   */
  unknown: StampCardTexts;
};

/**
 * Shared by reference between premiumStatusText and statusText. Treat it as read-only, since a
 * change made through one table would show in the other.
 */
const noTexts: StampCardTexts = { title: '', text: '', pill: '' };

/**
 * Gives premium cards in progress a common title and text, so an entry built here differs from its
 * neighbours by its pill alone. Each call returns a new object.
 */
const prizeDrawCard = (pill: string): StampCardTexts => ({
  title: 'Chances to win every month',
  text: 'Shop 5 times to enter the monthly prize draw.',
  pill,
});

/**
 * The counterpart of prizeDrawCard for ordinary cards: it promises a reward for a full card, where
 * the other promises entry to the draw.
 */
const rewardCard = (pill: string): StampCardTexts => ({
  title: 'Shop to earn stamps',
  text: 'Fill your Stamp card to get a reward.',
  pill,
});

/**
 * Used for both the card information and the dialog about the draw, so an edit here changes the
 * two together.
 */
const premiumCardInfo =
  'Every time you shop you earn a stamp. 5 stamps enter you into the monthly prize draw.';

/**
 * Keys are the stamps already earned, while the pills state what remains, and the two add up to
 * five: key 1 goes with “4 shops left”. Key 4 says “One last shop!” instead of a number. The full
 * card sits under confirm with key 5, so a caller that still passes progress at five stamps gets
 * no entry.
 */
const premiumStatusText: StampCardTable = {
  progress: {
    0: prizeDrawCard('5 shops left'),
    1: prizeDrawCard('4 shops left'),
    2: prizeDrawCard('3 shops left'),
    3: {
      title: 'Chances to win every month',
      text: 'Shop 5 times to enter the monthly prize drawn.',
      pill: '2 shops left',
    },
    4: prizeDrawCard('One last shop!'),
  },
  confirm: {
    5: { title: 'Congratulations!', text: 'You’ve reached 5 stamps.', pill: 'Completed!' },
  },
  unknown: noTexts,
};

/**
 * Unlike the premium table, this one has a locked status, for a card that has to wait until
 * another is filled. It has key 0 alone, because such a card has no stamps yet. A change to the
 * number of stamps per card would need new keys, new pills and a new confirm key here, as well as
 * edits to the sentences that mention five stamps.
 */
const statusText: StampCardTable = {
  locked: {
    0: { title: 'Locked', text: 'Fill your other Stamp card first.', pill: 'Locked' },
  },
  progress: {
    0: rewardCard('5 stamps left'),
    1: rewardCard('4 stamps left'),
    2: rewardCard('3 stamps left'),
    3: rewardCard('2 stamps left'),
    4: rewardCard('1 stamp left'),
  },
  confirm: {
    5: { title: 'Well done!', text: 'Choose your reward.', pill: 'Completed' },
  },
  unknown: noTexts,
};

/**
 * Exposes the two tables whole, so choosing between ordinary and premium, and falling back to
 * unknown, is left to the caller.
 */
export const RewardScreenStrings = {
  premiumStatusText,
  statusText,
  premiumRedeemCta: 'Enter the prize draw',
  premiumRewardModalTitle: 'Submit this Stamp card',
  premiumRewardModalMessage: "We'll enter you into the prize draw scheduled for next month",
  premiumRewardModalButton: 'Submit this Stamp card',
  rewardClose: 'Close',
  rewardSubmittedTitle: 'Stamp card submitted!',
  rewardSubmittedBody: 'Keep an eye on your emails to see if you’ve won',
  rewardSubmittedButton: 'Back to your Stamp cards',
  rewardSubmissionFailedTitle: 'We encountered an error while submitting this Stamp card',
  rewardTryAgainButton: 'Try again',
  rewardSearchPlaceholderText: 'Type a brand name...',
  termsAndCondition: 'Terms and conditions',
  lastMonthBtnText: 'View last month’s winners',
  rewardCompleteTitle: "You're a star",
  rewardCompleteDescriptionStart: 'You’ve completed',
  rewardCompleteDescriptionRewardNumber: 'all of your',
  rewardCompleteDescriptionEnding: 'Stamp cards and redeemed all the available rewards.',
  rewardCompleteDescriptionPartTwo: 'Thank you for making a difference for your cause',
  // Position comes first and is shown as given, so it should already count from one: 2 and 5 give
  // “(2 of 5)”.
  orderText: (position: Value, total: Value) => `(${position} of ${total})`,
  redeemCta: 'Redeem',
  // Builds the path in the order card, reward, redeem. Both ids pass through addressPart
  // separately, so the slashes between the parts come from this template. The website address is
  // read from the configuration at each call and should have no slash at its end, because one is
  // added here.
  redeemVisitUrl: (cardId: Value, rewardId: Value) =>
    `${AppConfig.mainWebsiteUrl}/stampcards/${addressPart(cardId)}/${addressPart(rewardId)}/redeem`,
  numberOfCardsTitle: 'Your Stamp cards',
  numberOfReedemedRewardsTitle: 'Redeemed rewards',
  cardInfoDescription: 'Every time you shop you earn a stamp. 5 stamps earn you a reward.',
  cardInfoDescriptionPremium: premiumCardInfo,
  cardInfoSubTitle: 'How Stamp cards work',
  cardInfoLinkText: 'Learn more',
  rewardOptionTitle: 'Choose your reward',
  rewardOptionCauseTitle: 'Reward your cause',
  rewardCauseDescription: 'Send your reward to your cause as a donation.',
  rewardYourselfTitle: 'Reward yourself',
  rewardYourselfDescription: 'Keep the reward for yourself.',
  rewardTitle: 'Rewards',
  rewardPremiumTitle: 'Premium Club',
  premiumRewardDialogTitle: 'How the prize draw works',
  premiumRewardDialogDescription: premiumCardInfo,
  howItWorksTab: 'How it works',
  premiumTab: 'Premium Club',
  howItWorksDescription: 'Shop, earn stamps and get rewards.',
  unlimitedTitle: 'Unlimited',
  unlimitedSubTitle: 'Fill as many Stamp cards as you like',
  instantTitle: 'Instant',
  instantSubTitle: 'Get your stamp as soon as your shop is tracked',
  meaningfulTtile: 'Meaningful',
  meaningfulSubTitle: 'Every stamp comes with a donation',
  premiumDescription: 'Fill Stamp cards to enter the monthly prize draw.',
  rewardTrayTitle: 'About rewards',
};

/**
 * Some of these are fragments to be placed next to a value: joinedTitle ends with a space and
 * donationRaised starts with one. Trimming either would run the words into the date or number
 * beside it.
 */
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

/**
 * The texts for the disabled and the enabled state come in parallel sets, so a change to one state
 * usually calls for a look at the other. The disabled set leads to a button, while the enabled set
 * has its content split over two sentences.
 */
export const DonationReminderScreenStrings = {
  whatsAbout: 'What’s this about?',
  moreInfo: 'More information',
  benefitCardFirstTitle: 'Automatically get donations',
  benefitCardFirstSubtitle: 'We’ll pop as you regularly shop while using Safari.',
  benefitCardSecondTitle: 'Shop on your favourite websites',
  benefitCardSecondSubtitle: 'There’s no need to go through the app to get a donation anymore.',
  benefitCardThirdTitle: 'Never miss a donation',
  benefitCardThirdSubtitle:
    'No more forgetting to activate a donation, simply visit a website and we’ll pop up.',
  moreInfoTitle: 'Get donations in one click!',
  moreInfoContent:
    'The Donation Reminder is our browser extension that finds donations while you browse. When you shop on your phone, it pops up if the brand will donate. You get your donation in just one tap.',
  dontionReminderDisabledText: 'Donation Reminder is disabled',
  dontionReminderEnabledText: 'Donation Reminder is enabled',
  openDeviceSettings: 'Open device settings',
  dontionReminderDisabledContent:
    'Please enable the Donation Reminder for quillbury in your browser',
  donationReminderButtonText: 'Enable the Donation Reminder',
  dontionReminderEnabledContentFirst: 'You will now get reminders as you shop.',
  dontionReminderEnabledContentSecond: 'You can turn them off in your device settings.',
};

/**
 * Describes three steps, the second with separate wording for iOS and Android, so a screen has to
 * choose by platform there.
 */
export const AppSetupModalScreen = {
  // Completed steps come before the total: 1 and 3 give “Finish Setup 1/3”. The total is supplied
  // by the caller and isn't derived from the steps listed below, so the two have to be kept in
  // agreement.
  title: (completedSteps: Value, totalSteps: Value) =>
    `Finish Setup ${completedSteps}/${totalSteps}`,
  description:
    'You’re almost there! Complete all the tasks to unlock the ultimate quillbury experience',
  stepFirstTitle: 'Start your journey',
  stepFirstDescription: 'Sign up or log in to the app',
  stepSecondTitle: 'Unlock the app’s full potential',
  stepSecondDescriptionIos: 'Connect the app to Safari',
  stepSecondDescriptionAndroid: 'Activate the app',
  stepThirdTitle: 'Take the next step',
  stepThirdDescription: 'Raise your first donation',
};

/**
 * Covers three permission states. When notifications are enabled or denied, the texts send the
 * user to the device settings; when the choice has not been determined, they ask for it directly.
 * Keeping denied and not determined apart matters because a system that has recorded a refusal may
 * not show its permission prompt again.
 */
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
 * The app name is inserted when the module loads, so these are finished strings and not functions.
 * A later change to the configured name would not reach them.
 */
export const BiometricsStrings = {
  allowFaceID: `Do you want to allow “${AppConfig.appName}” to use FaceID?`,
  allowBiometrics: `Do you want to allow “${AppConfig.appName}” to use Biometrics?`,
};

/**
 * Being a Record over SensorType, this must have an entry for every sensor in that type, so adding
 * a sensor fails to compile until its text is written. The keys are the sensor values themselves,
 * such as FaceID, and the texts hold the spelling shown to users, “Face ID”.
 */
const enabledSensor: Record<SensorType, string> = {
  FaceID: 'Face ID is enabled',
  TouchID: 'Touch ID is enabled',
  Biometrics: 'Biometrics are enabled',
};

/**
 * Has to cover the same sensors as enabledSensor. Full sentences are stored because the verb
 * varies: “Touch ID is” but “Biometrics are”.
 */
const disabledSensor: Record<SensorType, string> = {
  FaceID: 'Face ID is disabled',
  TouchID: 'Touch ID is disabled',
  Biometrics: 'Biometrics are disabled',
};

export const BiometricsSettingsStrings = {
  loginQuicker: 'Log in quicker',
  // The name is printed as received, so pass the form meant for display: “Face ID” gives “Enabling
  // Face ID means …”, while the key FaceID would appear without its space.
  description: (biometryName: Value) =>
    `Enabling ${biometryName} means you'll be able to log in that much faster`,
  enabledSensor,
  disabledSensor,
  enabledDescription: (biometryName: Value) =>
    `You can now sign in with ${biometryName}, you can turn this off at anytime.`,
  // Names the sensor in the request itself, so the caller must know the sensor type even while it
  // is disabled.
  disabledDescription: (biometryName: Value) => `Please enable ${biometryName} for quillbury`,
  enabled: 'Enabled',
  disabled: 'Disabled',
};

/**
 * Instructions come in Samsung, Pixel and other variants, because the Accessibility screens differ
 * between devices; the “other” wording is the looser one and suits an unrecognised device. The
 * tapAllow parts form one sentence: the first ends with a space, the bold part carries its own
 * quotation marks, and the last starts with its own full stop or space. Join them without adding
 * separators.
 */
export const DRGuideStrings = {
  stepsToEnableTitle: '3 steps to enable the Donation Reminder',
  tapInstalledAppsSamsung: 'Tap “Installed Apps” in your Accessibility screen. It looks like this:',
  tapInstalledAppsPixel:
    'Tap “Donation Reminder” in your Accessibility screen. It looks like this:',
  tapIntalledAppsOther:
    'Tap “Donation Reminder” in your Accessibility screen. You may have to go to “Installed Apps” or something similar to see it, depending on your device.',
  openAccessibility: 'Open Accessibility screen',
  tapDonationReminderSamsung: 'Tap “Donation Reminder”,\nthen turn the toggle on:',
  tapDonationReminderPixel: 'Make sure to turn the top toggle on. It should look like this:',
  tapDonationReminderOther:
    'Make sure to turn the top toggle on.\nThis could look different depending on your device:',
  tapAllowFirst: 'Make sure to tap ',
  tapAllowBold: '"Allow"',
  tapAllowSecond: '. It’s essential to make the Donation Reminder work:',
  tapAllowSecondOther: ' on all permissions. It’s essential to make the Donation Reminder work:',

  donationReminderTitle: 'The Donation Reminder',
  donationReminderDescription:
    'It’s a little alert that tells you when a donation is available while you’re visiting your favourite brands. No need to visit quillbury first!',
  donationReminderEnabled: 'Enabled',
  donationReminderEnable: 'Enable now',
  donationReminderFAQFirstQuestion: 'What is the Donation Reminder?',
  donationReminderFAQFirstAnswer: serviceDetails.reminderAnswers.whatItIs,
  donationReminderFAQSecondQuestion: 'What brands does it work with?',
  donationReminderFAQSecondAnswer: [
    'Most of our brands have opted in to the Donation Reminder. These haven’t:',
    ...serviceDetails.brandsWithoutReminder.map((brand) => `- ${brand}`),
    'To raise a donation with these brands, you need to go through the app or our website.',
  ].join('\n'),
  donationReminderFAQThirdQuestion: 'Is the Donation Reminder part of the quillbury app?',
  donationReminderFAQThirdAnswer: serviceDetails.reminderAnswers.partOfTheApp,
  donationReminderFAQFourthQuestion: 'Do I need to update my quillbury app?',
  donationReminderFAQFourthAnswer: serviceDetails.reminderAnswers.updateNeeded,
  donationReminderFAQFifthQuestion: 'Still have questions?',
  donationReminderFAQFifthAnswer: 'get in touch with our team',
};

export const DRPermissionStrings = {
  accessibilityPermissionTitle: 'Accessibility permissions for the Donation Reminder',
  agreeButtonText: 'Agree to continue',
  disagreeButtonText: 'Disagree',
};

/**
 * The brand count in the hint is fixed wording and doesn't follow the real number of brands. The
 * heading, subheading and button are grouped under ios, so they are reached one level deeper than
 * the hint.
 */
export const DRSuccessStrings = {
  retailersHint: '...and 7,000 more brands!',
  ios: {
    heading: 'All set!',
    subheading: 'Donation Reminder now enabled',
    buttonText: 'Continue',
  },
};

/**
 * The “3” is part of the sentence, so a screen that asks for a different number of categories
 * needs this text edited as well.
 */
export const GuidedFavouritesStrings = {
  title: 'Favourite your top brands',
  subtitle: 'Tap the brands you shop with from 3 of our popular brand categories',
};

export const ReferredScreen = {
  title: 'You’ve been entered into our monthly prize draw of £1,000',
  subtitle: 'It’s a “thank you” for downloading the app, shop 5 times and get another entry',
  buttonText: 'Continue',
};

/**
 * The line break inside the fallback splits it into two sentences on separate lines, so the
 * component showing it must keep line breaks.
 */
export const DailyTaskPanelStrings = {
  title: 'Daily task',
  fallbackDescription:
    "Raise donations with these brands of the day.\nYou'll earn a stamp when you shop.",
};

/**
 * Holds visible wording alone, with no accessibility group; the spoken streak and weekday labels
 * are in the object of the same name in rewards.ts.
 */
export const StreakScreenStrings = {
  headerDesc: 'Today we’ve added a stamp to your Stamp card, come back tomorrow for another.',
  headerBtnText: 'View my Stamp card',
  moreLink: 'More',
  aboutStreaks: 'About Streaks',
  notificationMessage:
    'For this limited time feature, we’ll notify you to visit the app, so you don’t lose your streaks.',
  notificationSetting: 'Get streak notifications',
  whatStreaks: 'What are streaks?',
  whatStreaksDesc: serviceDetails.streakAnswers.whatStreaks,
  whyStreaks: 'Why are streaks so important?',
  whyStreaksDesc: serviceDetails.streakAnswers.whyStreaks,
  whatStamps: 'What are stamps?',
  whatStampsDesc: serviceDetails.streakAnswers.whatStamps,
};

/**
 * The three description parts make one sentence, split so that “off” can be styled on its own. The
 * space before it belongs to the first part, and the full stop and line break after it to the
 * third, so they are joined as they stand.
 */
export const AndroidDRPromptStrings = {
  descriptionPartOne: 'Your Donation Reminder is turned ',
  descriptionPartTwo: 'off',
  descriptionPartThree: '.\nTurn it on to get handy reminders as you shop.',
  turnOn: 'Turn on',
  notNow: 'Not now',
};

export const AndroidDRFeedbackStrings = {
  title: 'Help us improve.',
  subtitle: "Tell us why you don't want the Donation Reminder:",
  optionDontKnow: 'I don’t know what it is',
  optionNotInterested: 'I’m not interested',
  optionUsingApp: 'I’m happy using the app',
  optionRememberToRaise: 'I already remember to raise',
  optionOther: 'Other',
  comments: 'Comments',
  sendButton: 'Send feedback',
  skipButton: 'Skip feedback',
};

/**
 * The messages are numbered in reading order, and some continue the one before: four ends in dots
 * that five picks up. Three and six are short replies that echo the wording of the first two
 * buttons, so change those pairs together.
 */
export const IOSDRSuccessOnboardingStrings = {
  chatOneCTA: 'Got it',
  chatTwoCTA: 'Continue',
  chatThreeCTA: 'Go to app home screen',
  openImageLink: 'Open image',
  backToChat: 'Back to chat',
  messages: {
    one: 'Welcome back! 💛 Great news, the Donation Reminder is now enabled.',
    two: 'Now, when you are on Safari and visit a website offering donations, a handy reminder like this will appear:',
    three: 'Got it!',
    four: 'This reminder will appear <b>on most shopping websites...<b>',
    five: "...but some shops don't allow us to tell you a donation is available.",
    six: 'Continue',
    seven: "There's always a way to never miss a donation, though. We've got you covered!",
    eight: "Start enjoying the app. We'll tell you more...",
  },
};

/**
 * Returns HTML, so the result needs a component that renders markup; a plain text component would
 * show the tags. The argument is inserted without escaping, which is what lets slideThree pass a
 * span for its bold sentence. For the same reason, a literal “<” or “&” in the wording must be
 * written as an entity.
 */
const centred = (html: string) => `<p style="text-align: center;">${html}</p>`;

/**
 * Slides two to four have HTML subheadings made by centred, while the subheading of slideOne is
 * plain text, so a shared slide component has to cope with both. The total in “Step 1 of 3” is
 * written into each pill, so adding or removing a step means editing all three pills as well as
 * the titles.
 */
export const AndroidDREnhancedOnboardingStrings = {
  pillTextOne: 'Step 1 of 3',
  titleOne: 'Tap “Installed Apps” in your Accessibility screen. You may need to scroll to find it.',
  pillTextTwo: 'Step 2 of 3',
  titleTwo: 'Tap “Donation Reminder”, if you have a lot of apps, you may need to scroll.',
  pillTextThree: 'Step 3 of 3',
  titleThree: 'Turn on the toggle and tap “Allow” on the pop-up to enable the Donation Reminder.',
  linkText: 'Open Accessibility screen',
  next: 'Next',
  back: 'Back',
  settings: 'Settings',
  modal: {
    title: 'How to follow the steps',
    heading:
      'Switch between our app and your Accessibility settings to read and follow the steps at the same time.',
    description: 'Tap the “III” icon at the bottom of your device to switch screens',
    button: 'Go to Accessibility settings',
    close: 'Close',
  },
  slideOne: {
    heading: 'Donation Reminder enabled',
    subheading: "Let's take a quick look at how it works",
  },
  slideTwo: {
    heading: 'About the Donation Reminder',
    subheading: centred(
      'It pops up when a retailer will donate while you shop in the Chrome or Samsung Internet browser. It works with thousands of retailers.',
    ),
  },
  slideThree: {
    heading: 'About the Donation Reminder',
    subheading: centred(
      '<span style="font-weight: 600;">Tap the pop-up to activate your donation, even if you’re only browsing.</span> It won’t affect your visit, but it secures the donation.',
    ),
  },
  slideFour: {
    heading: 'About the app',
    subheading: centred(
      'See the progress of your donations, manage your account settings and search for retailers, all in one place.',
    ),
  },
};
