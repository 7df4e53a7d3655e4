/** Groups that no screen reads at present: here they add nothing to what the app loads. */
import type { Value } from './phrases';

/**
 * The suffix begins with a space so that it can directly follow an amount. The accessibility texts
 * start with "favouritesListview", which keeps them apart from those of the general list further
 * down, whose rows start with "listview".
 */
export const FavouritesListViewStrings = {
  donationSuffix: ' donation',
  accessibility: {
    favouritesListView: 'favouritesListview',
    // The row value is inserted as given, with no shift from zero-based to one-based: row(0) gives
    // "favouritesListview - row 0".
    row: (row: Value) => `favouritesListview - row ${row}`,
    rowLogo: (row: Value) => `favouritesListview - logo in row ${row}`,
    rowRetailerName: (row: Value) => `favouritesListview - retailer name in row ${row}`,
    rowDonationMessage: (row: Value) => `favouritesListview - donation message in row ${row}`,
    rowFavouriteIcon: (row: Value) => `favouritesListview - favourite icon in row ${row}`,
  },
};

export const FavouritesCategory = {
  noFavouritesHeader: 'No favourites yet',
  manageBtn: 'Manage',
  showMeHowBtn: 'Show me how',
  accessibility: {
    onboardingModalBtn: 'Favourites Category - show me how button',
    manageFavourites: 'Favourites Category - manage favourites',
    // The label is unique only as far as the value passed in is, so two cards given the same
    // retailer name share one label.
    retailerCard: (retailer: Value) => `Favourites Category - retailer card ${retailer}`,
  },
};

export const FavouritesOnboardingScreen = {
  accessibility: {
    ctaButton: 'Favourites Onboarding - call to action button',
    closeButton: 'Favourites Onboarding - close button',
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

export const ProgressIndicatorStrings = {
  // The pound sign is added here but the amount is not formatted. The number 1500 gives "£1500
  // raised, well done!", so a caller wanting separators or pence must pass "1,500.00".
  completeText: (amount: Value) => `£${amount} raised, well done!`,
  startedRaisingText: 'Started raising',
  signedUpText: 'Signed up',
};

/**
 * The card, its title and its image each get their own prefix, so the parts of one retailer's card
 * stay distinguishable although all carry the same name.
 */
export const RetailerCardStrings = {
  accessibility: {
    retailerCardTitle: (retailerName: Value) => `retailer card title - ${retailerName}`,
    retailerCard: (retailerName: Value) => `retailer card - ${retailerName}`,
    retailerCardImage: (retailerName: Value) => `retailer card image - ${retailerName}`,
  },
};

export const RetailerListStrings = {
  // An empty category name gives an empty header instead of the unfinished phrase "Best deals in
  // ". With "Shoes" the result is "Best deals in Shoes".
  listHeader: (categoryName: string) => (categoryName ? `Best deals in ${categoryName}` : ''),
  accessibility: {
    listHeader: 'list view - header',
  },
};

/**
 * As with the favourites, the donation suffix carries its own leading space. Trimming it would
 * join the word to the amount before it.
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
    // The remove control has three labels per row, for its touch area, icon and text. For row 2
    // they differ in the word before "in row 2", so each part can be found separately.
    removeIconTouchArea: (row: Value) => `listview - remove button in row ${row}`,
    removeIcon: (row: Value) => `listview - remove icon in row ${row}`,
    removeIconText: (row: Value) => `listview - remove text in row ${row}`,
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
    // View, banner and category are numbered independently, since the word before the number tells
    // them apart: "view 1" and "banner 1" can exist together.
    view: (row: Value) => `placeholder content - view ${row}`,
    banner: (row: Value) => `placeholder content - banner ${row}`,
    category: (row: Value) => `placeholder content - category ${row}`,
  },
};

export const TenancyInterstitialStrings = {
  buttonDismiss: 'Dismiss',
  welcomeHeaderText: 'Welcome',
  // No currency or percent sign is added, unlike in completeText above, so the amount must bring
  // its own: "10%" gives "Donations are up to 10% for a limited time".
  donationAmount: (amount: Value) => `Donations are up to ${amount} for a limited time`,
  accessibility: {
    ctaButton: 'Call to action button',
    dismissButton: 'Tenancy Interstitial - dismiss button',
    userHeader: 'Tenancy Interstitial - user header',
  },
};

export const CampaignLandingScreen = {
  accessibility: {
    ctaButton: 'Campaign Screen - call to action button',
    closeButton: 'Campaign Screen - modal close button',
  },
};
