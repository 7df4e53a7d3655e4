/*
 * Supplies the wording and accessibility labels for lists, cards, favourites, notifications,
 * tracked donations, referrals and the activity stream. Screens read fixed strings directly and
 * call small functions where a label needs a row, a name or an amount; those functions keep no
 * state and return a string built from their arguments. Labels with a row or name in them let
 * otherwise identical list elements be told apart. Several export names also occur in shared.ts
 * with partly different members, and RetailerCategoryStrings occurs in retailers.ts too, so check
 * the import path before relying on a key.
 */
import type { Value } from './phrases';
import { serviceDetails } from './serviceDetails';

/**
 * Wording and labels share key names here, such as header and turnOnButton, so the path matters:
 * the top level is what users read, and accessibility describes the element.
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
    // The row is printed as received, with nothing added, so a caller holding a zero-based index
    // gets “row #0” for the first row. Use the same numbering for all the row labels of this
    // screen.
    row: (row: Value) => `push notification screen - row #${row}`,
    rowNumberWrapper: (row: Value) => `push notification screen - wrapper view for row #${row}`,
    numberLabel: (row: Value) => `push notification screen - number label for row #${row}`,
    rowInfoWrapper: (row: Value) => `push notification screen - info wrapper for row #${row}`,
    text: (row: Value) => `push notification screen - text for row #${row}`,
  },
};

/**
 * The survey has one reply for agreement and another for disagreement, and the disagreement one
 * goes with the link for reporting a problem.
 */
export const DonationConfirmationStrings = {
  title: 'We’ve tracked your donation!',
  donationText: 'donation',
  Retailer: 'Retailer',
  purchaseDate: 'Purchase Date',
  amountSpentDesc: 'Eligible amount spent',
  transactionId: 'Transaction ID',
  drPromoCardTitle: 'Get donations in one tap, next time!',
  drPromoCardLinkText: 'Add the Donation Reminder',
  rewardLinkTitle: 'Check your Stamp card',
  buttonText: 'View your donation history',
  surveyTitle: 'Happy with the information above?',
  surveyAgreeText: 'Thank you! 💚',
  surveyDisagreeText: 'Let us help you further! 💪',
  disagreeLinkText: 'Report a problem with your donations',
  topSupporters: 'Top supporters',
  accessibility: {
    share: 'Share your donation',
  },
};

export const FeatureCardStrings = {
  attentionGrabberText: 'Ready to view!',
  attentionGrabberSpecialUpdateText: 'Special update',
  // Expects the month as a word ready for display: “May” gives “View your May update”.
  monthlyTitle: (monthName: Value) => `View your ${monthName} update`,
  // Both dates must be formatted beforehand, first day then last day. The text ends with a space,
  // which leaves room for whatever follows it on the same line.
  paragraph: (firstDay: Value, lastDay: Value) => `From ${firstDay} to ${lastDay} `,
  yearlyTitle: (_year?: Value) => 'Your Donation Day summary',
};

export const RetailerCardStrings = {
  accessibility: {
    // The three labels of a card differ by their prefix and share the retailer name, so title,
    // card and image can each be found for one retailer.
    retailerCardTitle: (retailerName: Value) => `retailer card title - ${retailerName}`,
    retailerCard: (retailerName: Value) => `retailer card - ${retailerName}`,
    retailerCardImage: (retailerName: Value) => `retailer card image - ${retailerName}`,
  },
};

export const RetailerCategoryStrings = {
  seeMoreBtn: 'See more',
  accessibility: {
    retailerCard: (retailerName: Value) => `retailerCategory - retailer card - ${retailerName}`,
    seeMoreBtn: 'retailerCategory - see more button',
  },
};

export const RetailerListStrings = {
  // An empty category name returns an empty string, which avoids a heading that breaks off after
  // “in”. “Shoes” gives “Best deals in Shoes”. A layout that reserves space for the heading should
  // allow for the empty case.
  listHeader: (categoryName: string) => (categoryName ? `Best deals in ${categoryName}` : ''),
  accessibility: {
    listHeader: 'list view - header',
  },
};

export const OfflineStrings = {
  title: 'Unable to connect.',
  description:
    'You need to be connected to the internet to use the quillbury app. Check your data or Wi-Fi connection.',
  button: 'Retry connection',
  accessibility: {
    buttonText: 'offline message - retry button text',
  },
};

/**
 * The contact detail inside issueContinues is read from serviceDetails once, at load time, and the
 * sentence ends in a colon because the code to quote comes after it.
 */
export const ErrorStrings = {
  title: 'Unable to load.',
  description: "We're temporarily unable to show this page. Try and refresh it.",
  issueContinues: `If the issue continues, contact us at ${serviceDetails.errorReportEmail} and reference this code:`,
  refreshPage: 'Refresh',
  unableLoadPage: 'Unable to load.',
  unableLoadPageDescription: "We're temporarily unable to show this page. Try and refresh it.",
  tryAgain: 'Try again',
  accessibility: {
    tryAgainButton: 'error message - retry button',
  },
};

export const UpgradeStrings = {
  accessibility: {
    upgradeView: 'upgrade message',
    upgradeIcon: 'upgrade message - upgrade icon container',
    title: 'upgrade message - title',
    message: 'upgrade message - message',
    buttonWrapper: 'upgrade message - upgrade buttonWrapper',
    button: 'upgrade message - upgrade button',
  },
};

export const PlaceholderStrings = {
  accessibility: {
    container: 'placeholder content - container',
    // Placeholders have no content to name them by, so their position is what tells one view,
    // banner or category from the next.
    view: (row: Value) => `placeholder content - view ${row}`,
    banner: (row: Value) => `placeholder content - banner ${row}`,
    category: (row: Value) => `placeholder content - category ${row}`,
  },
};

/**
 * The suffix starts with a space because it is appended to a rate: “5%” becomes “5% donation”.
 * Removing that space would join the two words.
 */
export const ListViewStrings = {
  donationSuffix: ' donation',
  removeIcon: 'remove',
  removeIconText: 'Remove',
  accessibility: {
    listView: 'listview',
    row: (row: Value) => `listview - row ${row}`,
    rowLogo: (row: Value) => `listview - logo in row ${row}`,
    rowRetailerName: (row: Value) => `listview - retailer name in row ${row}`,
    rowDonationMessage: (row: Value) => `listview - donation message in row ${row}`,
    // The touch area, the icon and its text have separate labels for the same row, so a press can
    // be aimed at the area and not at the picture inside it.
    removeIconTouchArea: (row: Value) => `listview - remove button in row ${row}`,
    removeIcon: (row: Value) => `listview - remove icon in row ${row}`,
    removeIconText: (row: Value) => `listview - remove text in row ${row}`,
  },
};

/**
 * The row label takes a position, while the labels for the parts inside a row take the cause.
 * Passing a row number to the latter would compile if it fits Value, but would read “logo of 3”.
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

export const UsageStrings = {
  searchBox: 'Tap here to search the brands',
  account: 'Your account settings and notifications are here',
  accessibility: {
    backgroundTop: 'usage - background top',
    background: 'usage - background',
    searchBox: 'usage - search box',
    retailerGroup: 'usage - retailer group',
    account: 'usage - account',
  },
};

/**
 * The value of noFavouritesIcon is an icon name and not wording, so it shouldn't be translated
 * with the texts around it.
 */
export const FavouritesScreenStrings = {
  noFavouritesHeader: 'No favourites yet.',
  noFavouritesDescription:
    'To add a favourite, visit one of our thousands of brand pages and press the favourite button.',
  header: 'Favourites',
  noFavouritesIcon: 'star',
  noFavouritesSubHeader: 'Add the brands you love',
  noFavourites: 'No favourites',
  browseRetailersBtn: 'Browse brands',
  noFavouritesLink: 'Find a brand',
  accessibility: {
    header: 'Favourites screen - header',
    browseRetailersBtnWrapper: 'Favourites screen - browse button wrapper',
    browseRetailersBtn: 'Favourites screen - browse button',
    browseRetailersBtnText: 'Favourites screen - browse button text',
    noFavouritesIcon: 'Favourites screen - no favourites icon',
    noFavouritesSubHeader: 'Favourites screen - no favourites sub header',
    noFavouritesDescription: 'Favourites screen - no favourites description',
  },
};

export const FavouritesListViewStrings = {
  donationSuffix: ' donation',
  accessibility: {
    favouritesListView: 'favouritesListview',
    // The prefix differs from the one in ListViewStrings, so row 2 of this list and row 2 of the
    // general list keep distinct labels.
    row: (row: Value) => `favouritesListview - row ${row}`,
    rowLogo: (row: Value) => `favouritesListview - logo in row ${row}`,
    rowRetailerName: (row: Value) => `favouritesListview - retailer name in row ${row}`,
    rowDonationMessage: (row: Value) => `favouritesListview - donation message in row ${row}`,
    rowFavouriteIcon: (row: Value) => `favouritesListview - favourite icon in row ${row}`,
  },
};

/**
 * Both visible texts begin with a space, which separates them from what stands before them on the
 * button. The add and remove texts are a pair, chosen by whether the brand is already a favourite.
 */
export const FavouriteButtonStrings = {
  favouritesTextAdd: ' Add to favourites',
  favouritesTextRemove: ' Remove from favourites',
  iconName: 'star',
  accessibility: {
    favouriteBtn: (retailer: Value) => `favourite button for retailer ${retailer}`,
    icon: (retailer: Value) => `favourite button icon for retailer ${retailer}`,
    // This label and removeLinkText describe opposite actions for the same retailer, so the label
    // must change when the favourite state does.
    addLinkText: (retailer: Value) => `add to favourites ${retailer}`,
    removeLinkText: (retailer: Value) => `remove from favourites ${retailer}`,
  },
};

export const ModalStrings = {
  cancel: 'Cancel',
  confirm: 'Confirm',
  successHeaderText: 'You now support',
  successDescriptionText: 'Any new donations you raise will now directly go to them.',
  continue: 'Continue',
  submit: 'Submit',
};

export const MiscStrings = {
  orDivider: 'or',
  searchResults: 'Search results',
  facebook: 'Facebook',
  apple: 'Apple',
  accessibility: {
    loadingIndicator: 'Loading indicator',
    notificationBadge: 'Notification badge',
  },
};

/**
 * These messages cover completed actions; texts for failed changes are in the object of the same
 * name in shared.ts.
 */
export const SnackbarStrings = {
  undoLink: 'Undo',
  addedFavourite: 'Brand added to favourites',
  removedFavourite: 'Brand removed from favourites',
  textCopied: 'Voucher code copied to clipboard',
  accessibility: {
    // Naming the item and the screen keeps the label specific when an undo link appears in more
    // than one place.
    undoLink: (item: Value, screen: Value) => `undo removing ${item} on ${screen}`,
  },
};

export const TenancyInterstitialStrings = {
  buttonDismiss: 'Dismiss',
  welcomeHeaderText: 'Welcome',
  // The text already says “up to” and adds no unit, so pass an amount such as “10%” or “£5”
  // complete with its sign.
  donationAmount: (amount: Value) => `Donations are up to ${amount} for a limited time`,
  accessibility: {
    ctaButton: 'Call to action button',
    dismissButton: 'Tenancy Interstitial - dismiss button',
    userHeader: 'Tenancy Interstitial - user header',
  },
};

export const FavouritesCategory = {
  noFavouritesHeader: 'No favourites yet',
  manageBtn: 'Manage',
  showMeHowBtn: 'Show me how',
  accessibility: {
    onboardingModalBtn: 'Favourites Category - show me how button',
    manageFavourites: 'Favourites Category - manage favourites',
    retailerCard: (retailer: Value) => `Favourites Category - retailer card ${retailer}`,
  },
};

export const HomeFavourites = {
  ctaButton: 'Favourite top brands',
};

export const FavouritesOnboardingScreen = {
  accessibility: {
    ctaButton: 'Favourites Onboarding - call to action button',
    closeButton: 'Favourites Onboarding - close button',
  },
};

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

export const CampaignLandingScreen = {
  accessibility: {
    ctaButton: 'Campaign Screen - call to action button',
    closeButton: 'Campaign Screen - modal close button',
  },
};

export const ProgressIndicatorStrings = {
  // The pound sign is added here, unlike in donationAmount above, so pass the bare figure: 250
  // gives “£250 raised, well done!”, while “£250” would show the sign twice. No rounding or
  // grouping is done, so format the number before the call.
  completeText: (amount: Value) => `£${amount} raised, well done!`,
  startedRaisingText: 'Started raising',
  signedUpText: 'Signed up',
};

export const VersionStrings = {
  // Takes the version, then the build number, both printed as given. The staging mark is added
  // whenever isProduction is false, so every other kind of build is labelled as staging too. With
  // 3.0.1, 78 and false the result is “App version: v3.0.1(78) - STAGING”.
  versionText: (appVersion: Value, buildNumber: Value, isProduction: boolean) =>
    `App version: v${appVersion}(${buildNumber})${isProduction ? '' : ' - STAGING'}`,
};

/**
 * The terms are one string with blank lines between paragraphs, so the view must keep line breaks.
 * The texts for a post that was sent, is being checked or was removed describe different stages,
 * and a post that can't be displayed has its own message.
 */
export const ActivityStreamStrings = {
  title: 'Activity',
  termsBody:
    'Posts are seen by everyone who supports this cause.\n\nBe kind, and leave out personal details.\n\nWe check posts and may remove them.',
  acceptTermsAndConditions: 'Accept terms and conditions',
  malformedPostError: 'This post can’t be shown',
  newActivities: 'New posts',
  postSubmitted: 'Post sent',
  inReview: 'Your post is being checked',
  removed: 'This post was removed',
  postingCause: 'Posting to',
  unknownCause: 'Unknown cause',
  // Meant for a removal that comes with a reason; removed is the complete sentence to use when
  // there is none, as this one would end after the colon.
  removedWithReason: (reason: Value) => `This post was removed: ${reason}`,
  // The first value is what is left, not what has been used, so the caller does the subtraction:
  // 30 used of 200 is passed as 170 and 200, giving “170 of 200 left”.
  remainingCount: (remaining: Value, maximum: Value) => `${remaining} of ${maximum} left`,
  accessibility: {
    postSubmitted: 'Post sent',
    causeNameText: 'Cause name',
    activityTimeStamp: 'Time of the post',
    activityProfileImage: 'Profile picture',
    activityContentImage: 'Picture in the post',
    iconWithBadge: 'Activity, with new posts',
    iconWithoutBadge: 'Activity',
    submitContainer: 'Write a post',
  },
};

export const FullScreenTermsStrings = {
  termsAndConditions: 'Terms and conditions',
  termsAndConditionsPostDisclaimer: 'Please accept these terms before you post',
  accessibility: {
    acceptTerms: 'Accept terms',
    declineTerms: 'Decline terms',
  },
};

/**
 * The report has separate texts for success and failure, and provideReason asks for the missing
 * text when a report has no reason yet.
 */
export const ActivityUserActionStrings = {
  reportLink: 'Report',
  reportTitle: 'Report this post',
  reportBody: 'Tell us what is wrong with this post.',
  successfulReport: 'Thank you, we will check this post',
  unsuccessfulReport: 'We couldn’t send your report',
  provideReason: 'Please give a reason',
  // The comparison is strict, so the count must be a real number: 1 gives “1 like”, while 0 and 2
  // give “0 likes” and “2 likes”. The string “1” would take the plural.
  likesCount: (count: number) => `${count} like${count === 1 ? '' : 's'}`,
  accessibility: {
    reportLink: 'Report this post',
    reportModal: 'Report',
    submitReport: 'Send report',
    cancelReport: 'Cancel report',
    reportInput: 'Reason for your report',
    reportSnackbar: 'Report message',
    likeButton: 'Like',
    unlikeButton: 'Unlike',
  },
};

export const ModularTemplateStrings = {
  accessibility: {
    shareButton: 'Button to share the above content using the ShareSheet',
  },
};
