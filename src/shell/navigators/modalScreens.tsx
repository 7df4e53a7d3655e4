import { TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';

import { AccountHeaderCloseButton } from '@/components/headers/AccountHeaderCloseButton';
import { stackCloseHeader } from '@/components/headers/headerOptions';
import { Analytics } from '@/core/analytics/Analytics';
import { Category, Level } from '@/core/analytics/tables';
import { isIOS } from '@/core/config/device';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { SHOW_RETAILERS } from '@/core/store/slices/retailerDetails';
import * as causes from '@/screens/causes';
import * as donations from '@/screens/donations';
import * as home from '@/screens/home';
import * as retailers from '@/screens/retailers';
import { accountTrayHeaderOptions } from '@/theme/navigationStyles';

import type { Screens } from './ScreenStack';
import { retailerPage } from './tabScreens';

const still = (): StackNavigationOptions => ({ animation: 'none' });
const modal: StackNavigationOptions = { presentation: 'modal' };

/** A swipe would take the member out of the story. */
const playback = (): StackNavigationOptions => ({
  ...(isIOS()
    ? TransitionPresets.ModalSlideFromBottomIOS
    : TransitionPresets.ScaleFromCenterAndroid),
  gestureEnabled: false,
});

/** What opens above the tabs. */
export const MODAL_SCREENS: Screens = {
  [ROUTES.RouteRetailerModalStack]: {
    screenOptions: { ...modal, headerMode: 'float' },
    screens: {
      [ROUTES.RetailerModal]: {
        screen: () => retailers.RetailerWebViewScreen,
        options: ({ route }) => {
          const { name, hash, route: opener } = route.params as retailers.RetailerModalParams;
          return stackCloseHeader(() => navigate(opener, { hash, name }), name);
        },
      },
    },
  },
  [ROUTES.DonationHelpStack]: {
    options: still,
    screenOptions: modal,
    screens: { [ROUTES.DonationHelpPage]: { screen: () => donations.DonationHelp } },
  },
  [ROUTES.ActivitiesDonConStack]: {
    options: still,
    screenOptions: modal,
    screens: { [ROUTES.ActivitiesDonConPage]: { screen: () => donations.DonationConfirmation } },
  },
  [ROUTES.GuidedFavouritesStack]: {
    screens: { [ROUTES.GuidedFavourites]: { screen: () => retailers.GuidedFavourites } },
  },
  [ROUTES.BigDonationsStack]: {
    screenOptions: modal,
    screens: {
      [ROUTES.BigDonationsMainPage]: {
        screen: () => donations.BigDonationsScreen,
        options: ({ navigation }) =>
          stackCloseHeader(() => {
            Analytics.submit(Category.BigDonations, 'bigDonationsClosed', Level.Info);
            navigation.goBack();
          }),
      },
      [ROUTES.RetailerScreen]: retailerPage(SHOW_RETAILERS.TargetBigDonationsScreen),
    },
  },
  [ROUTES.SummaryPlaybackMonthlyTray]: {
    around: () => donations.SummaryPlaybackMonthlyTray,
    screens: {
      [ROUTES.SummaryPlaybackMonthlyCarouselScreen]: {
        screen: () => donations.SummaryPlaybackMonthlyCarousel,
        options: playback,
      },
      [ROUTES.SummaryPlaybackMonthlyOverviewScreen]: {
        screen: () => donations.SummaryPlaybackMonthlyOverview,
      },
    },
  },
  [ROUTES.SummaryPlaybackYearlyTray]: {
    around: () => donations.SummaryPlaybackYearlyTray,
    screens: {
      [ROUTES.SummaryPlaybackYearlyCarouselScreen]: {
        screen: () => donations.SummaryPlaybackYearlyCarousel,
        options: playback,
      },
      [ROUTES.SummaryPlaybackYearlyOverviewScreen]: {
        screen: () => donations.SummaryPlaybackYearlyOverview,
      },
    },
  },
  [ROUTES.CauseReferralModalTrayStack]: {
    screenOptions: modal,
    screens: { [ROUTES.CauseReferralScreen]: { screen: () => causes.ReferralScreen } },
  },
};

/** What opens above the tabs as a sheet on a phone, and as a card in the middle of a tablet. */
export const TRAYS: Screens = {
  [ROUTES.RouteHomeAppSetupModalStack]: {
    screenOptions: modal,
    screens: {
      [ROUTES.HomeAppSetupModal]: {
        screen: () => home.AppSetupModal,
        options: ({ navigation }) => ({
          ...accountTrayHeaderOptions(),
          headerShown: true,
          headerLeft: () => (
            <AccountHeaderCloseButton
              onPress={() => {
                Analytics.experimentAction('appSetupModalDismissed');
                navigation.goBack();
              }}
            />
          ),
        }),
      },
    },
  },
  [ROUTES.DonationConfirmationTrayStack]: {
    screens: {
      [ROUTES.DonationConfirmationPage]: { screen: () => donations.DonationConfirmationPage },
      [ROUTES.DonationConfirmationNotificationPage]: {
        screen: () => donations.DonationConfirmationNotification,
      },
    },
  },
};
