/*
 * Supplies the texts for stamp cards, the prize draw, the daily task and visit streaks. Stamp card
 * wording is looked up in two steps, by status and then by completed stamps, in one table for
 * ordinary cards and another for premium ones. Small builder functions fill in the title and text
 * that cards in progress share, leaving the pill to vary. The streak labels and the weekday
 * initials both come from one Monday-first list, so its order decides both. The redeem address is
 * built here too, from the configured website and two ids.
 */
import { AppConfig } from '@/core/config/AppConfig';
import { addressPart } from '@/core/http/paths';

import type { Value } from './phrases';

/**
 * Keep this a type alias. TypeScript lets an alias of an object type match a numeric index
 * signature, which the unknown entry of StampCardTable relies on, but it refuses an interface
 * there.
 */
type StampCardTexts = { title: string; text: string; pill: string };

/** By a stamp card's status, then by its completed stamps. */
type StampCardTable = {
  /**
   * Both levels may be undefined, so a lookup has to allow for a missing status as well as a
   * missing count. With confirm and 4 stamps, for example, the status is found but the count is
   * not.
   */
  [status: string]: { [completedStamps: number]: StampCardTexts | undefined } | undefined;
  /**
   * Holds the texts directly, with no level for the stamp count, so it is read as the fallback
   * after a failed lookup and not indexed by a count.
   */
  unknown: StampCardTexts;
};

/**
 * Keeps the title and text identical while a premium card fills up; the pill is the part that
 * changes with the count.
 */
const prizeDrawCard = (pill: string): StampCardTexts => ({
  title: 'Chances to win every month',
  text: 'Shop 5 times to enter the monthly prize draw.',
  pill,
});

/**
 * Both tables point at this one object, so changing a field on it would change the fallback of
 * both.
 */
const noTexts: StampCardTexts = { title: '', text: '', pill: '' };

/**
 * The pill counts down from five as the key counts up: 3 completed stamps leave “2 shops left”.
 * Five stamps are found under confirm and not under progress, so status and count must change
 * together. There is no locked entry here, unlike in statusText.
 */
const premiumStatusText: StampCardTable = {
  progress: {
    0: prizeDrawCard('5 shops left'),
    1: prizeDrawCard('4 shops left'),
    2: prizeDrawCard('3 shops left'),
    3: prizeDrawCard('2 shops left'),
    4: prizeDrawCard('One last shop!'),
  },
  confirm: {
    5: { title: 'Congratulations!', text: 'You’ve reached 5 stamps.', pill: 'Completed!' },
  },
  unknown: noTexts,
};

const rewardCard = (pill: string): StampCardTexts => ({
  title: 'Shop to earn stamps',
  text: 'Fill your Stamp card to get a reward.',
  pill,
});

/**
 * A locked card has an entry for 0 stamps alone, so a locked card with any other count finds
 * nothing and needs the fallback.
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

const premiumCardInfo =
  'Every time you shop you earn a stamp. 5 stamps enter you into the monthly prize draw.';

export const RewardScreenStrings = {
  accessibility: { stamps: (count: number, total: number) => `${count} of ${total} stamps` },
  stampCard: 'Stamp card',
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
  orderText: (position: Value, total: Value) => `(${position} of ${total})`,
  redeemCta: 'Redeem',
  // The card id comes first and the reward id second; swapping them still gives a well-formed
  // address, but for another card. Each id goes through addressPart before it joins the path. The
  // template adds its own slash after the website address, so a configured address ending in a
  // slash would produce two.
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

export const ReferredScreen = {
  title: 'You’ve been entered into our monthly prize draw of £1,000',
  subtitle: 'It’s a “thank you” for downloading the app, shop 5 times and get another entry',
  buttonText: 'Continue',
};

export const DailyTaskPanelStrings = {
  title: 'Daily task',
  fallbackDescription:
    "Raise donations with these brands of the day.\nYou'll earn a stamp when you shop.",
};

/**
 * Index 0 is Monday and 6 is Sunday. JavaScript's getDay counts from Sunday as 0, so its result
 * must be shifted first, for instance with (getDay() + 6) % 7, which turns Sunday's 0 into 6. The
 * initials derived from this list repeat T and S, so they can't serve as unique keys.
 */
const WEEKDAYS = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/**
 * The word “day” stays singular for every count, as in “3 day streak”, so no plural rule is
 * needed.
 */
const dayStreak = (count: number) => `${count} day streak`;

export const StreakScreenStrings = {
  accessibility: {
    streak: dayStreak,
    streakToUpdate: 'Streaks: today is not counted yet',
    /** The week begins on Monday. */
    day: (day: number, isVisited: boolean) =>
      `${WEEKDAYS[day]}: ${isVisited ? 'visited' : 'not visited'}`,
  },
  // The call inside reaches the module's function, not this property of the same name, so it
  // doesn't call itself. A count of 3 gives “3 day streak!”.
  dayStreak: (count: number) => `${dayStreak(count)}!`,
  weekdayInitials: WEEKDAYS.map(([initial]) => initial),
  headerDesc: 'Today we’ve added a stamp to your Stamp card, come back tomorrow for another.',
  headerBtnText: 'View my Stamp card',
  moreLink: 'More',
  aboutStreaks: 'About Streaks',
  notificationMessage:
    'For this limited time feature, we’ll notify you to visit the app, so you don’t lose your streaks.',
  notificationSetting: 'Get streak notifications',
  whatStreaks: 'What are streaks?',
  whatStreaksDesc:
    "Your streak is the number of days in a row you've visited the streaks page in the app. Come back every day to increase your streak and earn a stamp. If you miss a day your streak will reset.",
  whyStreaks: 'Why are streaks so important?',
  whyStreaksDesc:
    'It can be hard to remember to raise donations through the app. With streaks, you are reminded to visit the app every day so that when you are ready to shop online, you’ll remember to use the app to get a donation.',
  whatStamps: 'What are stamps?',
  whatStampsDesc:
    "Every day you add to your streak, we'll give you a stamp. Get 5 stamps to fill your Stamp card and get the chance to enter the monthly prize draw to win a £1,000 donation for your cause.",
};
