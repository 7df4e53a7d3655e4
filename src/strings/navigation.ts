/**
 * Labels for the app's routes, tabs and back or close controls. The accessibility groups hold
 * separate wordings, sometimes under the same key: tabActivity is "Activity" at the top level but
 * "Activity tab" inside, so changing one leaves the other as it was.
 */
export const RouterStrings = {
  tabHome: 'Home',
  tabOffers: 'Offers',
  tabCause: 'Cause',
  tabRewards: 'Rewards',
  inStore: 'In-store',
  inStoreDonations: 'In-store donations',
  tabCauseDonations: 'Donations',
  tabBrowse: 'Browse',
  tabFavourites: 'Favourites',
  accountScreen: 'Account',
  tabActivity: 'Activity',
  login: 'Log in',
  signUp: 'Sign up',
  search: 'Search',
  supportCause: 'Support this cause',
  retailerDetails: 'Brand details',
  searchResults: 'Search results',
  seeMore: 'See more',
  referralList: 'Your referrals',
  donationHistoryFilters: 'Filter donations',
  donationReminderEnable: 'Enable the Donation Reminder',
  accessibility: {
    tabHome: 'Home',
    tabCauseDonations: 'Cause Donations',
    // Place is printed as given, so count it from one: ("Offers", 2, 5) gives "Offers, tab 2 of
    // 5".
    tab: (name: string, place: number, count: number) => `${name}, tab ${place} of ${count}`,
    accountIconLink: 'Account icon with link',
    tabActivity: 'Activity tab',
  },
};

export const NavigationStrings = {
  back: 'Back',
  close: 'Close',
  accessibility: {
    closeMark: 'closeButtonContainer',
  },
};
