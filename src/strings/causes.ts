/*
 * Supplies the wording and accessibility labels for finding, viewing, supporting and promoting a
 * cause. Constant objects hold fixed text beside small stateless functions that build a phrase
 * from a name, count, date or position. buildCauseAmount joins two of these objects: it either
 * returns the placeholder from one or formats the amount and passes it to the other. Amounts need
 * care, because some functions expect the currency sign to be in place already and one writes it
 * itself.
 */
import { currencyFormat } from '@/core/helpers/money';
import { groupThousands } from '@/core/helpers/numberFormat';

import {
  getSupportersStringFromFormatted,
  getSupportersStringFromUnformatted,
  type Value,
} from './phrases';

/**
 * `supporters` and `supportersFromFormatted` hold the imported functions themselves, so nothing is
 * computed until a caller invokes them, and a change in phrases shows up here too.
 */
export const SignUpCauseSearchStrings = {
  header: 'Choose a cause',
  subHeader: 'Local charity? School PTA? Find something you care about.',
  featuredHeader: 'Our popular causes',
  // Adds no currency sign. buildCauseAmount passes in text that currencyFormat has already
  // produced, so '£1,250' would read '£1,250 raised'.
  amountRaised: (amount: Value) => `${amount} raised`,
  supporters: getSupportersStringFromUnformatted,
  supportersFromFormatted: getSupportersStringFromFormatted,
  categoryHeader: 'Categories',
  category: 'Category',
  accessibility: {
    mainScrollView: 'sign up cause search - main scroll view',
    header: 'sign up cause search - header',
    searchBox: 'sign up cause search - search box',
    featuredHeader: 'sign up cause search - featured header',
    featuredCausesScrollView: 'sign up cause search - featured causes scroll view',
    // This label and the ones below end in the cause value, which tells several cards apart as
    // long as their values differ; 7 gives a label ending in 'link 7'.
    featuredCauseLink: (cause: Value) => `sign up cause search - featured cause link ${cause}`,
    featuredCauseCard: (cause: Value) => `sign up cause search - featured cause card ${cause}`,
    featuredCauseHeader: (cause: Value) => `sign up cause search - featured cause header ${cause}`,
    featuredCauseLogo: (cause: Value) => `sign up cause search - featured cause logo ${cause}`,
    featuredCauseName: (cause: Value) => `sign up cause search - featured cause name ${cause}`,
    featuredCauseDescription: (cause: Value) =>
      `sign up cause search - featured cause description ${cause}`,
    featuredCauseAmount: (cause: Value) => `sign up cause search - featured cause amount ${cause}`,
    featuredCauseSupporters: (cause: Value) =>
      `sign up cause search - featured cause supporters ${cause}`,
    featuredCauseImage: (cause: Value) => `sign up cause search - featured cause image ${cause}`,
  },
};

/**
 * `amountPlaceholder` is also what buildCauseAmount returns for an empty or zero amount, so
 * rewording it changes that result too.
 */
export const SignUpCauseInfoStrings = {
  supportCauseButtonText: 'Sign up and support this cause',
  amountPlaceholder: 'No donations raised yet',
  causeAmountHeader: 'Raised',
  causeSupporterHeader: 'Supporters',
  causeTitle: 'Cause',
  signInHeader: 'Already have an account?',
  supportComponentHeader: 'Support this cause',
  viewSignInOptions: 'View log in options',
  infoHeader: 'About this cause',
  accessibility: {
    supportThisCauseButton: 'Support this cause button',
    causeInfoLogo: (number: Value) => `cause info - logo #${number}`,
  },
};

export const CauseSearchStrings = {
  // Only exactly 1 drops the plural 's': 0 gives 'We found 0 causes for “cats”' and 1 gives 'We
  // found 1 cause for “cats”'. The strict comparison needs a real number, since the string '1'
  // would take the plural.
  resultsCount: (count: number, query: Value) =>
    `We found ${count} cause${count === 1 ? '' : 's'} for “${query}”`,
  loadingMore: 'loading more results...',
  error: {
    minimumLength: 'To search for a cause, type at least two characters',
  },
};

export const CauseSearchResultsStrings = {
  placeholder: 'Start typing the name of a cause...',
  noResults: 'No causes found',
  // Unlike SignUpCauseSearchStrings.amountRaised, this writes the £ itself, so pass the bare
  // amount. String() lets a numeric amount go through the same grouping helper as a text one.
  amountRaised: (amount: Value) => `£${groupThousands(String(amount))} raised`,
  numOfSupporters: getSupportersStringFromUnformatted,
  // Follows the plural rule of CauseSearchStrings.resultsCount without its opening words: 2 gives
  // '2 causes for “cats”'.
  numCauseResults: (count: number, query: Value) =>
    `${count} cause${count === 1 ? '' : 's'} for “${query}”`,
  accessibility: {
    searchBar: 'cause search results - search bar',
    noResults: 'cause search results - no results',
    numResults: 'cause search results - number of results',
    searchIcon: 'cause search results - search icon',
    backIcon: 'cause search results - back icon',
    searchInput: 'cause search results - search input',
    // Name and position together separate suggestions that share a name: 'Oak School' at 2 ends in
    // 'Oak School 2'.
    autoCompleteResult: (name: Value, position: Value) =>
      `cause search results - suggestion ${name} ${position}`,
  },
};

/**
 * The row itself is labelled by its row value, but the parts inside it are labelled by cause, so
 * two rows for one cause would share their part labels.
 */
export const CauseListViewStrings = {
  accessibility: {
    causeListView: 'causeListView',
    row: (row: Value) => `causeListView - row ${row}`,
    rowLogo: (cause: Value) => `causeListView - logo of ${cause}`,
    rowCauseName: (cause: Value) => `causeListView - name of ${cause}`,
    rowAmountRaised: (cause: Value) => `causeListView - amount raised for ${cause}`,
    rowSupporters: (cause: Value) => `causeListView - supporters of ${cause}`,
  },
};

/**
 * Shared prefix of the top supporters labels. It must stand above CauseStrings, because plain
 * template strings such as `yourPositionRow` read it while that object is being built; a const
 * declared later would throw a ReferenceError on load.
 */
const supportersTab = 'cause details - top supporters tab';

/**
 * The tab entries keep `key` apart from `title`, so a displayed title can be reworded without
 * altering the key.
 */
export const CauseStrings = {
  aboutCauseTab: { key: 'aboutCause', title: 'About' },
  topSupportersTab: { key: 'topSupporters', title: 'Top supporters' },
  unknownTab: 'Unknown tab',
  headerSupporters: getSupportersStringFromUnformatted,
  headerAnalyticsBtn: 'View my Analytics',
  leaderboard: 'Leaderboard',
  yourPositionHeader: 'Your position',
  userNameReplacement: 'You',
  topSupportersHeader: 'Top supporters',
  error: 'There was an issue fetching the supporter list',
  retryButton: 'Retry',
  aboutTitle: (causeName: Value) => `About ${causeName}`,
  showMore: 'read more',
  showLess: 'read less',
  // Inserted without formatting: a string keeps its leading zeros, while a number has none to
  // keep.
  charityNumber: (number: Value) => `Charity number: ${number}`,
  headerAnalyticsCauseBtn: 'View cause analytics',
  aboutCause: 'About this cause',
  // Only appends ' raised', so the amount must arrive with its currency sign and separators.
  headerAmount: (amount: Value) => `${amount} raised`,
  causeSettings: {
    editYourCauseInfo: 'Edit your cause information',
    editPaymentDetailsInfo: 'View and edit your cause payment information',
    transferYourCauseInfo: 'Pass your cause onto a new admin',
    closeYourCauseInfo: 'Delete your cause on quillbury',
  },
  causeSelect: {
    chosenCause: (causeName: Value) => `You've chosen to support “${causeName}”`,
    changeCause: 'Change cause',
    accessibility: {
      changeCause: 'Link to navigate back and change your selected cause',
    },
  },
  accessibility: {
    headerAnalyticsBtn: 'cause details header - view analytics button',
    topSupportersView: 'cause details - top supporters view',
    aboutCauseView: 'cause details - about cause view',
    topSupportersTab: (causeName: Value) =>
      `${supportersTab} - top supporters view for ${causeName}`,
    yourPositionRow: `${supportersTab} - position row`,
    leaderboardRow: (position: Value) => `${supportersTab} - leaderboard row ${position}`,
    // The result ends with a space after the position, so an exact match on this label has to
    // include it.
    userImageWrapper: (position: Value) =>
      `${supportersTab} - leaderboard user image wrapper at position ${position} `,
    aboutCauseTab: (causeName: Value) =>
      `cause details - about cause tab - about view for ${causeName}`,
    retryButton: 'Retry button',
    causeLogo: 'cause details header - logo',
    causeName: 'cause details header - name',
    headerAmount: 'cause details header - amount',
    headerSupporters: 'cause details header - supporters',
    tabBar: 'cause details - tab bar',
    yourPositionHeader: `${supportersTab} - your position header`,
    topSupportersHeader: `${supportersTab} - top supporters header`,
    yourPositionRowPosition: `${supportersTab} - position row position`,
    yourPositionRowName: `${supportersTab} - position row name`,
    yourPositionRowAmount: `${supportersTab} - position row amount`,
    // The row part labels take the same position as `leaderboardRow`, so one number finds a row
    // and its parts: 3 gives '… leaderboard row position 3'.
    leaderboardRowPosition: (position: Value) =>
      `${supportersTab} - leaderboard row position ${position}`,
    leaderboardRowName: (position: Value) => `${supportersTab} - leaderboard row name ${position}`,
    leaderboardRowAmount: (position: Value) =>
      `${supportersTab} - leaderboard row amount ${position}`,
    userImage: (position: Value) => `${supportersTab} - user image ${position}`,
    userIcon: (position: Value) => `${supportersTab} - user icon ${position}`,
    aboutCauseTitle: (causeName: Value) =>
      `cause details - about cause tab - title for ${causeName}`,
    aboutCauseInfo: (causeName: Value) => `cause details - about cause tab - info for ${causeName}`,
  },
};

export const FeatureCardStrings = {
  attentionGrabberText: 'Ready to view!',
  attentionGrabberSpecialUpdateText: 'Special update',
  monthlyTitle: (monthName: Value) => `View your ${monthName} update`,
  // Both days are inserted as given, and the sentence ends with a space: 'From 1 May to 31 May '.
  paragraph: (firstDay: Value, lastDay: Value) => `From ${firstDay} to ${lastDay} `,
  // The argument is ignored and optional, so the title is the same with or without a year.
  yearlyTitle: (_year?: Value) => 'Your Donation Day summary',
};

/**
 * The spaces at the end of `instructionTextStart` and the start of `instructionTextEnd` leave room
 * for the cause name between them; trimming either would join it to the next word.
 * `modalConfirmationBody` ends in a space for the same reason.
 */
export const NonSupporterStrings = {
  header: 'This account already supports',
  instructionTextStart: 'To use this app you need to change your cause to ',
  instructionTextEnd: ' and raise donations for them instead.',
  buttonText: 'Change my cause',
  modalConfirmationTitle: 'This action is not reversible',
  modalConfirmationBody: 'You are about to change your cause to ',
  changeCause: {
    changingTo: 'Changing your cause to',
    errorText: 'We were unable to change your cause',
    errorButtonText: 'Try Again',
    errorBackText: 'Go back',
  },
};

export const CauseReferralScreenStrings = {
  referralCtaLabelDefault: 'Invite supporters',
  buttonShareLink: 'Share your cause link',
  linkReferralShare: 'Terms and conditions',
  toastCopySuccessMessage: 'Cause link copied to clipboard',
};

export const PromoteStrings = {
  getSupportersTab: 'Get supporters',
  resourcesTab: 'Resources',
  accessibility: {
    getSupportersTab: 'Promote details - get supporters tab',
    resourcesTab: 'Promote details - resources tab',
  },
};

/**
 * These labels start with 'Refer and Earn', which keeps the two tab labels distinct from those of
 * the same name in PromoteStrings.
 */
export const ReferAndEarnScreen = {
  amountRaisedLabel: 'Raised by people you invited',
  termsAndConditionsBtn: 'Terms and conditions',
  snackbarText: 'Link copied',
  thankButtonText: 'Say thanks',
  remindButtonText: 'Send a reminder',
  accessibility: {
    copyLinkBtn: 'Refer and Earn - copy link button',
    shareLinkBtn: 'Refer and Earn - share link button',
    termsAndConditionsButton: 'Refer and Earn - terms and conditions button',
    signedUpSupportersLabel: 'Refer and Earn - signed up supporters',
    amountRaisedLabel: 'Refer and Earn - amount raised',
    referralRow: 'Refer and Earn - referral row',
    referralLink: 'Refer and Earn - referral link',
    getSupportersTab: 'Refer and Earn - get supporters tab',
    resourcesTab: 'Refer and Earn - resources tab',
  },
};

/** What a cause has raised, in pounds, as the cause screens word it. */
export const buildCauseAmount = (amount?: number | string | null) => {
  // `!amount` catches null, undefined, 0 and ''. The parseFloat test catches strings that are
  // truthy yet hold no amount: '0.00' parses to 0 and 'abc' to NaN, and both give the placeholder.
  if (!amount || !parseFloat(String(amount))) return SignUpCauseInfoStrings.amountPlaceholder;
  // Reached only with a non-zero amount. The original value is formatted, not the parsed one, so
  // currencyFormat must accept both numbers and strings.
  return SignUpCauseSearchStrings.amountRaised(currencyFormat(amount));
};
