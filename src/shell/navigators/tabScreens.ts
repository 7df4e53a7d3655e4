import {
  backHeader,
  closeHeader,
  retailerPageHeaderOptions,
  tabHeader,
} from '@/components/headers/headerOptions';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { SHOW_RETAILERS } from '@/core/store/slices/retailerDetails';
import * as causes from '@/screens/causes';
import * as donations from '@/screens/donations';
import * as home from '@/screens/home';
import * as instore from '@/screens/instore';
import * as offers from '@/screens/offers';
import * as retailers from '@/screens/retailers';
import { RouterStrings } from '@/strings/navigation';

import type { ScreenEntry, StackEntry } from './ScreenStack';

/** Several retailer pages can be open at once: `targetScreen` tells their data apart. */
export const retailerPage = (targetScreen: string): ScreenEntry => ({
  screen: () => retailers.RetailerDetails,
  options: retailerPageHeaderOptions,
  initialParams: { targetScreen },
});

const search: ScreenEntry = {
  screen: () => retailers.RetailerSearchEntryScreen,
  options: backHeader,
};

/** What each tab can show without being left. */
export const TAB_SCREENS: { readonly [tab in RouteName]?: StackEntry } = {
  [ROUTES.HomeTab]: {
    screens: {
      [ROUTES.HomeMainPage]: { screen: () => home.HomeScreen },
      [ROUTES.HomeSubCategory]: {
        screen: () => retailers.HomeSubCategoryScreen,
        options: closeHeader,
      },
      [ROUTES.RetailerScreen]: retailerPage(SHOW_RETAILERS.TargetHomeScreen),
      [ROUTES.RetailerSearchEntry]: search,
      [ROUTES.BrowseMainPage]: { screen: () => retailers.BrowseScreen, options: closeHeader },
      [ROUTES.BrowseSubCategory]: {
        screen: () => retailers.BrowseSubCategoryScreen,
        options: closeHeader,
      },
      [ROUTES.BrowseRetailerList]: {
        screen: () => retailers.RetailerListScreen,
        options: closeHeader,
      },
      [ROUTES.Retailer]: retailerPage(SHOW_RETAILERS.TargetBrowseScreen),
      [ROUTES.FavouritesMainPage]: {
        screen: () => retailers.FavouritesScreen,
        options: closeHeader,
      },
      [ROUTES.FavouritesScreenRetailer]: retailerPage(SHOW_RETAILERS.TargetFavouriteScreen),
    },
  },
  [ROUTES.OffersTab]: {
    screens: {
      [ROUTES.OffersMainPage]: {
        screen: () => offers.OffersScreen,
        options: tabHeader(RouterStrings.tabOffers),
      },
      [ROUTES.OffersCategory]: { screen: () => offers.OffersCategory, options: closeHeader },
      [ROUTES.OfferTerms]: { screen: () => offers.OfferTerms, options: backHeader },
      [ROUTES.RetailerSearchEntry]: search,
      [ROUTES.RetailerScreen]: retailerPage(SHOW_RETAILERS.TargetHomeScreen),
    },
  },
  [ROUTES.CauseTab]: {
    screens: {
      [ROUTES.CauseMainPage]: {
        screen: () => causes.CauseDetails,
        options: tabHeader(RouterStrings.tabCause, true),
      },
    },
  },
  [ROUTES.InstoreTab]: {
    screens: {
      [ROUTES.InstoreMainPage]: {
        screen: () => instore.InStorePage,
        options: tabHeader(RouterStrings.inStoreDonations),
      },
    },
  },
  [ROUTES.CauseDonationsTab]: {
    screens: {
      [ROUTES.CauseDonationsMainPage]: {
        screen: () => donations.DonationScreen,
        options: tabHeader(RouterStrings.tabCauseDonations, true),
      },
    },
  },
};
