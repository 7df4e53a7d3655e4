/**
 * Wording for explaining the Donation Reminder, switching it on, confirming it and asking why
 * someone declined. It is grouped by screen, with separate sets for iOS and Android. Nearly all of
 * it is fixed text read by key; the exceptions are a helper that wraps slide text in HTML while
 * the Android object is being built, and a function that words a position. Several sentences are
 * split over neighbouring keys and make sense only when joined in order.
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
 * Setup steps come in Samsung, Pixel and Other wordings, so a change to one step usually means
 * checking all three. The tapAllow pieces form one sentence: tapAllowFirst ends in a space,
 * tapAllowBold is the quoted word, and the last piece is either tapAllowSecond, which starts with
 * a full stop, or tapAllowSecondOther, which starts with a space. Trimming them would run the
 * words together. The second FAQ answer is a list joined with line breaks into one string, so a
 * brand is added as its own entry.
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
  donationReminderFAQFirstAnswer:
    'The Donation Reminder is a browser extension for Safari. It pops up when a donation is available on the website you’re visiting. It only works with iOS 15 and iPadOS 15 devices.',
  donationReminderFAQSecondQuestion: 'What brands does it work with?',
  donationReminderFAQSecondAnswer: [
    'Most of our brands have opted in to the Donation Reminder. These haven’t:',
    '- Skylark Flights',
    '- Harbour Stays',
    '- The Wine Ledger',
    'To raise a donation with these brands, you need to go through the app or our website.',
  ].join('\n'),
  donationReminderFAQThirdQuestion: 'Is the Donation Reminder part of the quillbury app?',
  donationReminderFAQThirdAnswer:
    'Yes. Please keep the app installed on your device, as it powers your Donation Reminders.',
  donationReminderFAQFourthQuestion: 'Do I need to update my quillbury app?',
  donationReminderFAQFourthAnswer:
    'Yes, you need the latest version of the app. You can update it from the App Store.',
  donationReminderFAQFifthQuestion: 'Still have questions?',
  donationReminderFAQFifthAnswer: 'get in touch with our team',
  donationReminderFAQBeforeAddress: 'at',
};

/**
 * Labels for both answers to the accessibility permission request. They hold no logic: what
 * agreeing or disagreeing does is settled where they are used.
 */
export const DRPermissionStrings = {
  accessibilityPermissionTitle: 'Accessibility permissions for the Donation Reminder',
  moreInformation: 'More Information',
  agreeButtonText: 'Agree to continue',
  disagreeButtonText: 'Disagree',
};

/**
 * The hint opens with dots because it reads as the end of a list of brands, so it needs some names
 * before it. It sits outside the ios group and is not tied to that platform.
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
 * The messages are numbered in reading order. Four ends in dots and five begins with them, making
 * one sentence over two messages, so they must stay next to each other. Three and six are worded
 * like replies and echo the first two button labels, but they are separate strings: changing a
 * button does not change its message.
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
 * Wraps text in a centred paragraph. The text goes in unchanged, so it may carry its own inline
 * tags, as the span in slideThree does, and a literal "<" or "&" has to be written as an HTML
 * entity. The result must be shown by something that renders HTML, or the tags will appear as
 * text. It has to be defined above the object below, which calls it as the module loads.
 */
const centred = (html: string) => `<p style="text-align: center;">${html}</p>`;

/**
 * Two sequences share this object: three setup steps with a pill and a title, and a tour of four
 * slides. The pills have their total written in, so adding a step means editing all three. The
 * subheading of slideOne is plain text while those of the other slides are HTML, so whatever
 * displays them must cope with both.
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
  start: 'Start',
  continue: 'Continue',
  done: 'Done',
  replay: 'Replay',
  // Nothing is added to the position, so count from one: the second of four slides is step(2, 4),
  // giving "2 of 4".
  step: (position: number, count: number) => `${position} of ${count}`,
  promo: {
    title: 'QUICK TOUR',
    heading: 'How to raise\nwith the Donation Reminder',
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

/**
 * The three description parts join into one text with no separators: the first brings its trailing
 * space and the third its full stop and line break. Kept apart, the word "off" can be styled on
 * its own.
 */
export const AndroidDRPromptStrings = {
  descriptionPartOne: 'Your Donation Reminder is turned ',
  descriptionPartTwo: 'off',
  descriptionPartThree: '.\nTurn it on to get handy reminders as you shop.',
  turnOn: 'Turn on',
  notNow: 'Not now',
};

/**
 * The subtitle ends in a colon and leads into the options. Four are answers in the user's own
 * voice, and Other covers the rest. Sending and skipping have their own labels.
 */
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
