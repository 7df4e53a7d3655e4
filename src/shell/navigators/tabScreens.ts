/*
 * Maps the routes of each tab to their screens, header options and, for retailer pages, initial
 * parameters. Header options are functions that the navigator calls with `navigation` and `route`,
 * so a title can depend on what the page was opened with. The small factories at the top build
 * such functions and whole entries, and the table at the end combines them once, when the module
 * loads. `search` and `retailerPage` serve several tabs, while `rewardsStack` leaves the header to
 * its caller.
 */
import { createElement } from 'react';

import {
  backHeader,
  closeHeader,
  HeaderBackButton,
  navigationOptionsWithTitleIconAndAccount,
  retailerPageHeaderOptions,
} from '@/components/headers/headerOptions';
import { Analytics } from '@/core/analytics/Analytics';
import { favouritesHeader } from '@/core/helpers/storedTexts';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { SHOW_RETAILERS } from '@/core/store/slices/retailerDetails';
import { CauseAdminMain } from '@/screens/causeAdmin';
import { CauseDetails } from '@/screens/causes';
import { DonationScreen } from '@/screens/donations';
import { HomeScreen } from '@/screens/home';
import { InStorePage } from '@/screens/instore';
import { OffersCategory, OffersScreen, OfferTerms } from '@/screens/offers';
import {
  BrowseScreen,
  BrowseSubCategoryScreen,
  FavouritesScreen,
  HomeSubCategoryScreen,
  RetailerDetails,
  RetailerListScreen,
  RetailerSearchEntryScreen,
} from '@/screens/retailers';
import {
  ReferralBonusScreen,
  TabHeaderButtons,
  RewardCompleteScreen,
  RewardsProgramme,
  StampcardSubmissionResult,
} from '@/screens/rewards';
import { RouterStrings } from '@/strings/navigation';
import { RetailerCategoryStrings } from '@/strings/retailers';

import type { ScreenEntry, StackEntry } from './ScreenStack';

/** Several retailer pages can be open at once: `targetScreen` tells their data apart. */
export const retailerPage = (targetScreen: string): ScreenEntry => ({
  // The component is read from its import when this function is called, not while the table is
  // being built.
  screen: () => RetailerDetails,
  options: retailerPageHeaderOptions,
  initialParams: { targetScreen },
});

/**
 * Both fields are optional because the routes share this type: some pages are opened with a
 * `title`, others with a `category`.
 */
type Params = { title?: string; category?: { heading?: string } };

/** The header of a tab's first page. */
const firstPageHeader =
  (title: string, withShadow?: boolean): ScreenEntry['options'] =>
  ({ navigation }) => ({
    ...navigationOptionsWithTitleIconAndAccount(navigation, title, withShadow),
    // Has to stay below the spread, or a `headerRight` among the shared options would replace
    // these buttons. `createElement` is used because a .ts file cannot hold JSX.
    headerRight: () => createElement(TabHeaderButtons),
  });

/** For a page that shows a part of something larger, and has to say which. */
const titledCloseHeader =
  (getTitle: (params: Params) => string | undefined): ScreenEntry['options'] =>
  ({ route }) => ({ ...closeHeader(), title: getTitle((route.params ?? {}) as Params) ?? '' });

/**
 * Parameters of `{ category: { heading: 'Fashion' } }` give the title 'Fashion'. Without
 * parameters, category or heading the title becomes '', so the navigator does not fall back to the
 * name of the route.
 */
const ofCategory = titledCloseHeader(({ category }) => category?.heading);

const referralHeader: ScreenEntry['options'] = ({ navigation }) => ({
  ...backHeader(),
  // Replaces the button from `backHeader`, so it must come after the spread. The replacement has
  // to go back by itself, as its `onPress` is all that a tap does here.
  headerLeft: () =>
    createElement(HeaderBackButton, {
      onPress: () => {
        // Going back comes before the report, so the visitor is already on the way when the event
        // is recorded.
        navigation.goBack();
        Analytics.experimentAction('referralsMoreInfoBackTapped');
      },
    }),
});

/**
 * One entry object shared by the home, offers and rewards stacks: a change here changes the search
 * in all three.
 */
const search: ScreenEntry = {
  screen: () => RetailerSearchEntryScreen,
  options: backHeader,
};

/** The stamp cards stand in a tab and, for members without that tab, above the tabs. */
export const rewardsStack = (options: ScreenEntry['options']): StackEntry => ({
  screens: {
    [ROUTES.RewardsMainScreen]: { screen: () => RewardsProgramme, options },
    [ROUTES.RewardsCompletePage]: { screen: () => RewardCompleteScreen, options },
    [ROUTES.StampcardSubmissionResult]: { screen: () => StampcardSubmissionResult },
    [ROUTES.RetailerSearchEntry]: search,
    [ROUTES.RetailerScreen]: retailerPage(SHOW_RETAILERS.TargetRewardsScreen),
  },
});

/** What each tab can show without being left. */
export const TAB_SCREENS: { readonly [tab in RouteName]?: StackEntry } = {
  [ROUTES.HomeTab]: {
    screens: {
      [ROUTES.HomeMainPage]: { screen: () => HomeScreen },
      [ROUTES.HomeSubCategory]: { screen: () => HomeSubCategoryScreen, options: ofCategory },
      [ROUTES.RetailerScreen]: retailerPage(SHOW_RETAILERS.TargetHomeScreen),
      [ROUTES.RetailerSearchEntry]: search,
      [ROUTES.BrowseMainPage]: {
        screen: () => BrowseScreen,
        options: titledCloseHeader(() => RetailerCategoryStrings.allBrands),
      },
      [ROUTES.BrowseSubCategory]: {
        screen: () => BrowseSubCategoryScreen,
        options: titledCloseHeader(({ title }) => title),
      },
      [ROUTES.BrowseRetailerList]: { screen: () => RetailerListScreen, options: ofCategory },
      [ROUTES.Retailer]: retailerPage(SHOW_RETAILERS.TargetBrowseScreen),
      [ROUTES.FavouritesMainPage]: {
        screen: () => FavouritesScreen,
        options: titledCloseHeader(() => favouritesHeader),
      },
      [ROUTES.FavouritesScreenRetailer]: retailerPage(SHOW_RETAILERS.TargetFavouriteScreen),
      [ROUTES.ReferralScreen]: { screen: () => ReferralBonusScreen, options: referralHeader },
    },
  },
  [ROUTES.OffersTab]: {
    screens: {
      [ROUTES.OffersMainPage]: {
        screen: () => OffersScreen,
        options: firstPageHeader(RouterStrings.tabOffers),
      },
      [ROUTES.OffersCategory]: { screen: () => OffersCategory, options: closeHeader },
      [ROUTES.OfferTerms]: { screen: () => OfferTerms, options: backHeader },
      [ROUTES.RetailerSearchEntry]: search,
      [ROUTES.RetailerScreen]: retailerPage(SHOW_RETAILERS.TargetHomeScreen),
    },
  },
  [ROUTES.CauseTab]: {
    screens: {
      [ROUTES.CauseAdminMainPage]: { screen: () => CauseAdminMain, only: 'administrator' },
      [ROUTES.CauseMainPage]: {
        // The tab has two main pages, told apart by `only`. This one gets the common first-page
        // header with a shadow, while the administrator's entry sets no header options.
        screen: () => CauseDetails,
        only: 'supporter',
        options: firstPageHeader(RouterStrings.tabCause, true),
      },
    },
  },
  [ROUTES.RewardsTab]: rewardsStack(firstPageHeader(RouterStrings.tabRewards)),
  [ROUTES.InstoreTab]: {
    screens: {
      [ROUTES.InstoreMainPage]: {
        screen: () => InStorePage,
        options: firstPageHeader(RouterStrings.inStoreDonations),
      },
    },
  },
  [ROUTES.CauseDonationsTab]: {
    screens: {
      [ROUTES.CauseDonationsMainPage]: {
        screen: () => DonationScreen,
        options: firstPageHeader(RouterStrings.tabCauseDonations, true),
      },
    },
  },
};
