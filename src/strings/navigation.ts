export const RouterStrings = {
  tabHome: 'Home',
  tabOffers: 'Offers',
  tabCause: 'Cause',
  tabRewards: 'Rewards',
  inStore: 'In-store',
  inStoreDonations: 'In-store donations',
  tabCauseDonations: 'Donations',
  accessibility: {
    tabHome: 'Home',
    tabCauseDonations: 'Cause Donations',
    tab: (name: string, place: number, count: number) => `${name}, tab ${place} of ${count}`,
    accountIconLink: 'Account icon with link',
  },
};

export const NavigationStrings = {
  back: 'Back',
  close: 'Close',
};
