/*
 * Supplies the wording and accessibility labels for the home, search, offers, retailer, account,
 * cause and donation screens. Fixed strings sit beside small stateless functions that build a
 * phrase from the values passed, and imported helpers are exposed as properties next to them. The
 * objects are built once when the module loads, so the two private constants must stand above the
 * objects that read them. Several exports share their name with exports of causes.ts, donations.ts
 * and home.ts but are separate objects, so the import path decides which text a screen gets.
 */
import { favouritesHeader } from '@/core/helpers/favouritesHeader';
import { groupThousands } from '@/core/helpers/numberFormat';
import { donationRate, donationRateNotAvailable, offerRate } from '@/core/helpers/rates';
import { retailersAvailable } from '@/core/helpers/retailersAvailable';
import { retailerVisitUrl } from '@/core/links/retailerVisitUrl';
import type { SensorType } from '@/platform/biometrics/types';
import { getSupportersStringFromUnformatted, type Value } from './phrases';

/**
 * Close to the object of the same name in home.ts but with fewer keys: `manageFavourites` and
 * `referralProgressDescDonations` exist only there, so switching an import between the two can
 * break a screen that reads them.
 */
export const HomescreenStrings = {
  appSetupProgressBarLabel: 'Finish setup',
  retailerSearchPlaceholder: 'Type a brand name...',
  // The number and the noun come from the same count, so 1 gives '1 favourite' and 4 gives '4
  // favourites'.
  favourites: (count: number) => `${count} ${count === 1 ? 'favourite' : 'favourites'}`,
  topOffers: 'Top offers',
  favouritesHeader,
  favouriteYourBrandsTitle: 'Favourite your top brands',
  favouriteYourBrandsSubtitle: 'Adding favourites makes shopping and raising donations even easier',
  favouriteYourBrandsSubtitleTablet:
    'Adding favourites makes shopping and \nraising donation even easier',
  addFavourites: 'Add favourites',
  showMeHowToRaiseTitle: 'How to raise FREE donations',
  showMeHowToRaiseBody:
    'Search for a brand you want to shop with, click "shop now" and then shop as you normally would on their website.',
  showMeHowToRaiseBottomBody:
    'When you checkout, the brand you are shopping with will send your cause a donation as a “Thank you”.',
  referralPendingTitle: 'Get a £5 bonus for your cause!',
  referralSuccessTitle: 'Your cause will receive a £5 bonus!',
  referralExpiredTitle: 'You’ve missed your referral bonus!',
  // Argument order matters, as both values may have the same type and a swap would still compile:
  // amount first, then date.
  referralPendingDesc: (amountLeft: Value, expiryDate: Value) =>
    `You’ve got ${amountLeft} left to raise by ${expiryDate} to get your cause a £5 bonus.`,
  // Only the date varies. Both £5 figures, the target and the bonus, are part of the text.
  referralSuccessDesc: (expiryDate: Value) =>
    `For raising £5 in eligible donations before ${expiryDate}, your cause will receive a £5 bonus.`,
  referralExpiredDesc: (expiryDate: Value) =>
    `Unfortunately you didn’t raise £5 in paid donations before ${expiryDate} so your cause didn’t receive a £5 bonus.`,
  referralBtnPending: 'Find out more',
  referralBtnSuccess: 'View donations page',
  referralBtnExpired: 'Dismiss',
  // The closing space is part of the result, so text appended after it needs none of its own.
  referralScreenDesc: (expiryDate: Value) =>
    `Raise £5 by ${expiryDate} and your cause will receive a £5 bonus `,
  referralProgress: 'Your progress:',
  // Ends in a comma because `referralProgressDesc2` carries on the sentence: '£4' and '£2' give
  // 'You’ve raised £4 so far,' and 'of which £2 are', followed by `referralProgressDescEligible`.
  referralProgressDesc1: (amountRaised: Value) => `You’ve raised ${amountRaised} so far,`,
  referralProgressDesc2: (eligibleAmount: Value) => `of which ${eligibleAmount} are`,
  referralProgressDescEligible: 'eligible',
  // Expects a formatted amount: '£1.50' gives '£1.50 left', while a bare 1.5 would show no
  // currency.
  amountLeft: (amount: Value) => `${amount} left`,
  confirmDonationTitle: 'What are eligible donations?',
  confirmDonationDesc:
    'When a donation is raised, this amount will show as “Pending” until the brand confirms the cancellation or returns period is complete.\n\nOnce the cancellation or return period is complete and the brand sends the donation to us, it will count towards your referral bonus.',
  viewDonations: 'View all donations',
  headerTitle: 'Home',
  headerLinkText: 'View your donations',
  headerHasNotRaisedButtonText: 'Start raising',
  headerHasNotRaisedSubhead: 'Shop with a brand to raise your first donation',
  headerHasNotRaisedTitle: 'Ready to raise?',
  goToHome: 'Go to home',
  accessibility: {
    promotionalCarousel: 'Promotional Carousel',
    tenancyBanner: 'Tenancy Banner',
    promotionalCard: 'Promotional Card',
    listHeader: 'List header',
    browseMoreButton: 'Browse more button',
  },
};

export const RetailerSearchStrings = {
  placeholder: 'Type a brand name...',
  // The noun is cut to 'brand' only when the count is the number 1; 0 and 2 both give 'brands'.
  // The query appears as typed, inside curly quotes.
  resultsCount: (count: number, query: Value) =>
    `We found ${count} brand${count === 1 ? '' : 's'} for “${query}”`,
  // The rate must bring its own unit: '5%' gives 'up to 5% donation'.
  rate: (rate: Value) => `up to ${rate} donation`,
  loadingMore: 'loading more results...',
  error: {
    minimumLength: 'To search for a brand, type at least two characters',
  },
  accessibility: {
    searchBar: 'Search for a brand',
  },
};

/**
 * Keeps two outcomes apart: a search that matched nothing and a search that could not be used.
 */
export const SearchStrings = {
  tryAgain: 'Try again',
  error: {
    noResults: 'No results found',
    unavailable: 'Search currently unavailable',
  },
};

export const OffersScreenStrings = {
  retailerSearchPlaceholder: 'Type a brand name...',
  noOffersAvailable: 'There are no offers available at the moment',
  // The count is inserted without grouping or a plural check, so 24 gives 'view all 24'.
  seeMoreLink: (count: Value) => `view all ${count}`,
  // Uses the plural above 1: 1 gives '1 brand' and 12 gives '12 brands'.
  brandsCount: (count: number) => `${count} ${count > 1 ? 'brands' : 'brand'}`,
  termsAndConditions: 'Terms and Conditions',
};

/**
 * `searchIcon` and `searchInput` carry the same labels as those in CauseSearchResultsStrings, so
 * code that finds elements by label depends on both objects being reworded together.
 */
export const DummySearchBarStrings = {
  accessibility: {
    searchBox: 'sign up cause search - dummy search box',
    searchIcon: 'cause search results - search icon',
    searchInput: 'cause search results - search input',
  },
};

/**
 * A separate object from the one in causes.ts with the same text; a wording change has to be made
 * in both to keep the screens alike.
 */
export const CauseSearchStrings = {
  // With 1 and 'school' this gives 'We found 1 cause for “school”'; any other count adds the 's'.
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
  // The £ is written here and groupThousands takes only the amount, so callers pass the amount
  // without a sign. String() is needed because the value may be a number.
  amountRaised: (amount: Value) => `£${groupThousands(String(amount))} raised`,
  numOfSupporters: getSupportersStringFromUnformatted,
  // The short form of `resultsCount`, with the same singular test: 0 gives '0 causes for
  // “school”'.
  numCauseResults: (count: number, query: Value) =>
    `${count} cause${count === 1 ? '' : 's'} for “${query}”`,
  accessibility: {
    searchBar: 'cause search results - search bar',
    noResults: 'cause search results - no results',
    numResults: 'cause search results - number of results',
    searchIcon: 'cause search results - search icon',
    backIcon: 'cause search results - back icon',
    searchInput: 'cause search results - search input',
    // Position follows the name after a space, so the label stays distinct even when two
    // suggestions have the same name.
    autoCompleteResult: (name: Value, position: Value) =>
      `cause search results - suggestion ${name} ${position}`,
  },
};

/**
 * `donationRate`, `offerRate`, `donationRateNotAvailable`, `retailersAvailable` and
 * `retailerVisitUrl` are imported and exposed unchanged, so their behaviour is edited in the
 * helpers and not here. In the tab entries, `key` is separate from the visible `title`, which can
 * be reworded alone.
 */
export const RetailerStrings = {
  donationsTab: { key: 'donations', title: 'Donations' },
  termsTab: { key: 'terms', title: 'Terms' },
  aboutTab: { key: 'about', title: 'About' },
  unknownTab: 'Unknown tab',
  shopNowBtn: 'Shop now',
  discoverOtherRetailersBtn: 'Discover other brands',
  donationRate,
  offerRate,
  donationRateNotAvailable,
  // Has no 'up to', unlike RetailerSearchStrings.rate: '5%' gives '5% donation'.
  donationItemRate: (rate: Value) => `${rate} donation`,
  donationsNotCurrentlyAvailableFor: (retailerName: Value) =>
    `Donations are not currently available for ${retailerName}`,
  termsTitle: 'Terms & Conditions',
  // Visible text; the accessibility function of the same name further down returns a different,
  // prefixed label, so the two are not interchangeable.
  noSpecificTermsFor: (retailerName: Value) => `There are no terms for ${retailerName}`,
  aboutTitle: (retailerName: Value) => `About ${retailerName}`,
  otherSubCategory: 'Other',
  retailersAvailable,
  startShoppingBtn: 'Start shopping to raise',
  retailerVisitUrl,
  donationsTitle: 'Donations',
  accessibility: {
    donationsView: 'retailer details - donations view',
    termsView: 'retailer details - terms view',
    aboutView: 'retailer details - about view',
    donationsAvailable: (retailerName: Value) =>
      `retailer details - donations available for ${retailerName}`,
    // Takes a zero-based index and shows it counting from one: index 0 gives 'donation number 1'.
    // It has to be a number, because + on a string would join the digits and turn '0' into '01'.
    donation: (index: number) => `retailer details - donation number ${index + 1}`,
    terms: (retailerName: Value) => `retailer details - terms for ${retailerName}`,
    // Returns the same label as `terms` for the same retailer, so looking up this label can match
    // both elements.
    termsTitle: (retailerName: Value) => `retailer details - terms for ${retailerName}`,
    noSpecificTermsFor: (retailerName: Value) =>
      `retailer details - no specific terms for ${retailerName}`,
    aboutInfo: (retailerName: Value) => `retailer details - about info for ${retailerName}`,
    // Gives the same text as `aboutInfo`, so the two elements share one label for a given
    // retailer.
    aboutTitle: (retailerName: Value) => `retailer details - about info for ${retailerName}`,
    retailerLogo: 'retailer details - logo',
    shopNowBtn: 'retailer details - shop now button',
    tabBar: 'retailer details - tab bar',
    // Adds 1 just as `donation` does, so the same index yields the same number in the row,
    // description and button labels: index 2 is number 3 in all three.
    donationDescription: (index: number) =>
      `retailer details - donation description number ${index + 1}`,
    donationShopNowBtn: (index: number) =>
      `retailer details - donation shop now button number ${index + 1}`,
    // Labelled by retailer and not by index, so it does not tell one donation of a retailer from
    // another.
    donationTitle: (retailerName: Value) => `retailer details - donation title for ${retailerName}`,
  },
};

/**
 * Maps a sensor type to the name shown to the user. The Record type requires an entry for each
 * member of SensorType, so a type added there fails to compile until it has a label here.
 */
const biometricsInfo: Record<SensorType, string> = {
  FaceID: 'Face ID',
  TouchID: 'Touch ID',
  Biometrics: 'Biometrics',
};

/**
 * `biometricsInfo` is the whole lookup table, not a string, so callers index it by sensor type:
 * 'FaceID' gives 'Face ID'. `amountPlaceholder` is fixed text and not a formatted zero, so a
 * change in currency formatting does not reach it.
 */
export const AccountStrings = {
  manageProfile: 'Manage your profile',
  settings: 'Settings',
  donationReminder: 'Donation Reminder',
  androidDREnabled: 'Enabled',
  androidDRDisabled: 'Not enabled',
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
  // Has no fallback for a missing name; `causePlaceholder` is a separate string that the caller
  // must choose itself.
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
    // Name and row are joined with a space: 'Settings' and 2 give 'account - link Settings 2'.
    link: (name: Value, row: Value) => `account - link ${name} ${row}`,
  },
};

/**
 * Prefix for labels in the top supporters tab. Changing it changes all the labels built from it at
 * once, so anything that matches those labels as text has to change too.
 */
const supportersTab = 'cause details - top supporters tab';

/**
 * The labels without parameters, such as `yourPositionRow`, are worked out once on load, while the
 * functions build theirs on each call. `headerSupporters` is the imported function itself and not
 * a finished string.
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
  // No check or formatting is applied, so the number appears just as it was passed.
  charityNumber: (number: Value) => `Charity number: ${number}`,
  headerAnalyticsCauseBtn: 'View cause analytics',
  aboutCause: 'About this cause',
  // The currency sign must already be in the amount, unlike in
  // CauseSearchResultsStrings.amountRaised, which writes its own £.
  headerAmount: (amount: Value) => `${amount} raised`,
  causeSettings: {
    editYourCauseInfo: 'Edit your cause information',
    editPaymentDetailsInfo: 'View and edit your cause payment information',
    transferYourCauseInfo: 'Pass your cause onto a new admin',
    closeYourCauseInfo: 'Delete your cause on quillbury',
  },
  causeSelect: {
    // The name is set in curly quotes here, so callers should not add their own: 'Oak School'
    // gives 'You've chosen to support “Oak School”'.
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
    // Identified by cause name, while the leaderboard labels below are identified by position.
    topSupportersTab: (causeName: Value) =>
      `${supportersTab} - top supporters view for ${causeName}`,
    yourPositionRow: `${supportersTab} - position row`,
    leaderboardRow: (position: Value) => `${supportersTab} - leaderboard row ${position}`,
    // The space after the position is part of the label and counts in an exact comparison.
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
    // Position, name and amount within one leaderboard row share the row's position value, so
    // passing the same value as to `leaderboardRow` keeps them tied to that row.
    leaderboardRowPosition: (position: Value) =>
      `${supportersTab} - leaderboard row position ${position}`,
    leaderboardRowName: (position: Value) => `${supportersTab} - leaderboard row name ${position}`,
    leaderboardRowAmount: (position: Value) =>
      `${supportersTab} - leaderboard row amount ${position}`,
    // Differs from `userIcon` by a single word, so both can be present for one position without
    // sharing a label.
    userImage: (position: Value) => `${supportersTab} - user image ${position}`,
    userIcon: (position: Value) => `${supportersTab} - user icon ${position}`,
    aboutCauseTitle: (causeName: Value) =>
      `cause details - about cause tab - title for ${causeName}`,
    aboutCauseInfo: (causeName: Value) => `cause details - about cause tab - info for ${causeName}`,
  },
};

/**
 * The cause name goes between `instructionTextStart` and `instructionTextEnd`, whose inner spaces
 * keep it apart: '… change your cause to Oak School and raise donations …'.
 * `modalConfirmationBody` also leaves a trailing space for the name.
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

export const PromoteStrings = {
  getSupportersTab: 'Get supporters',
  resourcesTab: 'Resources',
  accessibility: {
    getSupportersTab: 'Promote details - get supporters tab',
    resourcesTab: 'Promote details - resources tab',
  },
};

/**
 * Holds more than the object of the same name in donations.ts, such as tab titles, month labels
 * and `helpUnavailable`, but lacks its `competitionPrize`. The visible tab titles at the top level
 * and the labels under `accessibility` share key names, so `youTab` gives 'You' in one place and
 * 'Donation details - you tab' in the other.
 */
export const DonationStrings = {
  amountRaisedPlaceHolder: "You've raised",
  supportsRaisedPlaceHolder: 'Supporters have raised',
  headerLinkText: 'Donations explained',
  claimMissingDonation: 'Claim a missing donation',
  totalDonation: 'donations in total',
  helpAndClaim: 'Help & Claim',
  missingDonation: "Can't see your donation?",
  makeAClaimButton: 'Make a claim',
  haventRaisedHeader: 'No donations raised yet.',
  haventRaisedBodyText: 'Once you start raising donations, they will appear here.',
  noDonatonLink: 'or make a claim for missing donations',
  notificationPrimerTitle: 'Stay in the know',
  notificationPrimerParagraph:
    'Get notified when the donations raised through your own shopping have been confirmed ',
  paymentsTotalRaised: 'Total raised',
  paymentsPaidToYourCause: 'Paid to your cause',
  paymentsAvailableForPayment: 'Available for payment',
  paymentsNotReady: 'Not ready for payment',
  learnMore: 'Learn more',
  viewAllStatements: 'View all statements',
  youTab: 'You',
  causeTab: 'Cause',
  paymentsTab: 'Payments',
  amountRaisedMonthOne: 'This month',
  amountRaisedMonthTwo: 'Last month',
  helpUnavailable: 'Error fetching help page',
  details: {
    type: 'Donation type',
    cause: 'For',
    spent: 'Spent',
    id: 'Transaction ID',
    comments: 'Comments',
    query: 'Query this donation',
  },
  causePaymentHelp: {
    totalRaisedHeader: 'Total raised',
    totalRaisedBody:
      'This is the all-time running total of donations which have been raised for your cause.',
    paidToCauseHeader: 'Paid to your cause',
    paidToCauseBody:
      'This is the value of donations which have already been paid out to your cause.',
    availableHeader: 'Available for payment',
    availableBody:
      'This is the value of donations which have been paid to us by the retailer and will be sent to your cause in the next payment run. The total value needs to be above £15 to be eligible for payment.',
    notReadyHeader: 'Not ready for payment',
    notReadyBody:
      'This is the value of the donations which have been tracked but not yet confirmed or paid to us by the retailer. This sum includes pending referral payments.',
  },
  accessibility: {
    youTab: 'Donation details - you tab',
    causeTab: 'Donation details - cause tab',
    paymentsTab: 'Donation details - payments tab',
    shopNow: 'Start shopping',
    makeAClaimButton: 'Make a claim',
    showDetails: 'show transaction data',
    hideDetails: 'hide transaction data',
  },
};
