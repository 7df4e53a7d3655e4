/*
 * Wording for the summary playback: a carousel, then monthly and yearly overviews. Names, months
 * and amounts are inserted as they come, while counts that decide between singular and plural must
 * be real numbers. The strings carry their own line breaks, so rewording one can also change its
 * layout.
 */
import type { Value } from './phrases';
import { serviceDetails } from './serviceDetails';

/** Never on two lines. */
const donationDay = 'Donation\u00a0Day';

/**
 * Returns only the ending. Zero takes the plural like any other count but one: 0 gives "s", 1
 * gives nothing, 2 gives "s". The comparison is strict, so a count held as text, such as "1",
 * would be treated as plural.
 */
const pluralS = (count: number) => (count === 1 ? '' : 's');

/**
 * Subheaders come in two forms, AB and C, and descriptions in three, A, B and C. AB goes with
 * either of the first two descriptions, and C is for a month with nothing to report. The caller
 * must pick the same letter for both.
 */
export const SummaryPlaybackCarouselScreenStrings = {
  welcomeText: (causeName: Value, monthName: Value) => `${causeName}’s \n${monthName} update`,
  donationsRaiseItemSubheaderAB: 'raised in donations',
  donationsRaiseItemSubheaderC: 'No donations raised \nlast month',
  donationsRaiseItemDescriptionA:
    "That's a brilliant achievement! Every single donation makes a difference!",
  donationsRaiseItemDescriptionB: "Great job! Let's aim to beat \nthat total this month!",
  donationsRaiseItemDescriptionC: 'Don’t worry, you can turn it \naround this month!',
  // Gives the words without the figure, which has to be shown separately: 1 gives "new supporter",
  // 3 gives "new supporters".
  newSupportersItemSubheaderAB: (count: number) => `new supporter${pluralS(count)}`,
  newSupportersItemSubheaderC: 'No new supporters \nlast month',
  newSupportersItemDescriptionA: 'Your community is growing!',
  newSupportersItemDescriptionB:
    'Welcome new supporters! \nKeep spreading the word this month to keep up the momentum!',
  // Here the count is part of the sentence and is used twice, once as the figure and once for the
  // ending: 1 gives "still 1 supporter dedicated".
  newSupportersItemDescriptionC: (causeName: Value, supporterCount: number) =>
    `There’s still ${supporterCount} supporter${pluralS(supporterCount)} dedicated to raising donations for ${causeName}.`,
  shopsCompletedSubheaderItemAB: (count: number) => `shop${pluralS(count)} completed`,
  shopsCompletedSubheaderItemC: 'No shops completed \nlast month',
  // The pound sign is already in the text, so pass the amount without one: "12.50" reads "£12.50
  // raised".
  shopsCompletedDescriptionA: (amount: Value) =>
    `Every shop contributed to the \n£${amount} raised this month!`,
  shopsCompletedDescriptionB: (amount: Value) =>
    `Each shop contributed to the £${amount} raised this month. Keep up the good work!`,
  shopsCompletedDescriptionC: "Let's try to remember to use \nquillbury this month!",

  // The year is accepted but not used, so the text is the same with or without it.
  personalWelcomeItemTitle: (_year?: Value) => `Your cause \nhas been paid this ${donationDay}`,
  personalWelcomeItemDescription: 'Find out how much!',
  causeWelcomeItemTitle: (causeName: Value) => `${causeName} \nhas been paid this ${donationDay}`,
  causeWelcomeItemDescription: (_causeName?: Value) => 'Find out how much!',
  generalWelcomeItemTitle: (_year?: Value) => `It’s ${donationDay}!`,
  generalWelcomeItemDescription: 'We’ve paid good causes across the UK',

  tapToContinue: 'Tap to continue',
  shareButtonLabel: 'Share with others',
  shareFooterTitle: 'Turn your shopping into donations',
  shareFooterLink: serviceDetails.webSiteAsTyped,

  accessibility: { back: 'Back', next: 'Next' },
};

export const SummaryPlaybackMonthlyOverviewScreenStrings = {
  titleHigh: 'Share your monthly update!',
  titleLow: 'Ask others to help your cause perform better next month!',
  // Ends in a colon, as copyLowStats does, so whatever is shared after it should follow directly.
  copyHighStats: (causeName: Value) =>
    `Thank you to everyone supporting ${causeName} on #quillbury – they've had a great month! 🎉If you haven’t already, sign up today and start raising free donations whenever you shop online with over 8,000 retailers. The best part? It won’t cost you a penny extra! 🙌 Make every purchase count – sign up now and support them for free:`,
  copyLowStats: (causeName: Value) =>
    `I support ${causeName} for free every time I shop online via #quillbury, and you can too! Over 8,000 brands such as eBay, Argos, Marks and Spencer, John Lewis & Partners, Etsy, Tesco and Just Eat are ready to donate. The best part? It's completely free! Sign up here:`,
  shareButtonLabel: 'Copy text and share',
  playAgainButtonLabel: 'Play again',
};

export const SummaryPlaybackYearlyOverviewScreenStrings = {
  place: 'at quillbury',
  playAgainButtonLabel: 'Play again',
  shareButtonLabel: 'Share with others',
};
