/*
 * Gathers what opens above the tabs into two tables, MODAL_SCREENS for modals and TRAYS for
 * sheets, by spreading the tables of the neighbouring files among entries of its own. Each key is
 * a route of the root, and its entry names the stack's settings and the screens inside. Since the
 * tables are merged as plain objects, a route listed twice within one of them would silently keep
 * only the later entry.
 */
import { TransitionPresets, type StackNavigationOptions } from '@react-navigation/stack';

import { stackCloseHeader } from '@/components/headers/headerOptions';
import { trayHeader } from '@/components/headers/trayHeaders';
import { Analytics } from '@/core/analytics/Analytics';
import { Category, Level } from '@/core/analytics/tables';
import { isIOS } from '@/core/config/device';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { SHOW_RETAILERS } from '@/core/store/slices/retailerDetails';
import { ReferralScreen } from '@/screens/causes';
import {
  BigDonationsScreen,
  DonationConfirmation,
  DonationConfirmationNotification,
  DonationConfirmationPage,
  DonationHelp,
  SummaryPlaybackMonthlyCarousel,
  SummaryPlaybackMonthlyOverview,
  SummaryPlaybackMonthlyTray,
  SummaryPlaybackYearlyCarousel,
  SummaryPlaybackYearlyOverview,
  SummaryPlaybackYearlyTray,
} from '@/screens/donations';
import { AppSetupModal } from '@/screens/home';
import {
  GuidedFavourites,
  type RetailerModalParams,
  RetailerWebViewScreen,
} from '@/screens/retailers';

import { ACCOUNT_TRAYS } from './accountScreens';
import { CAMPAIGN_SCREENS } from './campaignScreens';
import { CAUSE_ADMIN_SCREENS } from './causeAdminScreens';
import { REMINDER_SCREENS, REMINDER_TRAYS } from './reminderScreens';
import { REWARD_SCREENS, REWARD_TRAYS } from './rewardScreens';
import { modal, still, type Screens } from './ScreenStack';
import { retailerPage } from './tabScreens';

/** A swipe would take the member out of the story. */
const playback = (): StackNavigationOptions => ({
  ...(isIOS()
    ? TransitionPresets.ModalSlideFromBottomIOS
    : TransitionPresets.ScaleFromCenterAndroid),
  gestureEnabled: false,
});

/** What opens above the tabs. */
export const MODAL_SCREENS: Screens = {
  ...CAMPAIGN_SCREENS,
  ...CAUSE_ADMIN_SCREENS,
  [ROUTES.RouteRetailerModalStack]: {
    screenOptions: { ...modal, headerMode: 'float' },
    screens: {
      [ROUTES.RetailerModal]: {
        screen: () => RetailerWebViewScreen,
        // The options are computed from the route because both the title and the way back depend
        // on the parameters the browser was opened with.
        options: ({ route }) => {
          // The parameters are required: opening this route without them would throw here, as
          // undefined cannot be taken apart. The parameter called route is renamed, since the
          // navigator's own route is already in scope.
          const { name, hash, route: opener } = route.params as RetailerModalParams;
          // Closing navigates to the opener by name instead of going back, so that hash and name
          // reach that screen as parameters; a plain goBack would carry nothing.
          return stackCloseHeader(() => navigate(opener, { hash, name }), name);
        },
      },
    },
  },
  [ROUTES.DonationHelpStack]: {
    options: still,
    screenOptions: modal,
    screens: { [ROUTES.DonationHelpPage]: { screen: () => DonationHelp } },
  },
  [ROUTES.ActivitiesDonConStack]: {
    options: still,
    screenOptions: modal,
    screens: { [ROUTES.ActivitiesDonConPage]: { screen: () => DonationConfirmation } },
  },
  [ROUTES.GuidedFavouritesStack]: {
    screens: { [ROUTES.GuidedFavourites]: { screen: () => GuidedFavourites } },
  },
  [ROUTES.BigDonationsStack]: {
    screenOptions: modal,
    screens: {
      [ROUTES.BigDonationsMainPage]: {
        // The retailer page further down shares this stack, so a retailer opened from here returns
        // to this page and not to the tabs. The same route name is used in other stacks too, each
        // time with its own target screen.
        screen: () => BigDonationsScreen,
        options: ({ navigation }) =>
          stackCloseHeader(() => {
            // Reported only on a tap of the close button; leaving by gesture or by the system's
            // back button does not pass through this handler.
            Analytics.submit(Category.BigDonations, 'bigDonationsClosed', Level.Info);
            // This is the first page of its stack, so going back from it closes the whole stack.
            navigation.goBack();
          }),
      },
      [ROUTES.RetailerScreen]: retailerPage(SHOW_RETAILERS.TargetBigDonationsScreen),
    },
  },
  [ROUTES.SummaryPlaybackMonthlyTray]: {
    // Belongs to the stack as a whole and is not listed under screens, so it is no route that one
    // could navigate to.
    around: () => SummaryPlaybackMonthlyTray,
    screens: {
      [ROUTES.SummaryPlaybackMonthlyCarouselScreen]: {
        // Only the carousel takes the playback options, which turn the swipe off. They are a
        // function, so the platform is asked when the options are needed and not when this module
        // loads.
        screen: () => SummaryPlaybackMonthlyCarousel,
        options: playback,
      },
      [ROUTES.SummaryPlaybackMonthlyOverviewScreen]: {
        // Without options of its own, the overview keeps the gestures and the transition of its
        // stack.
        screen: () => SummaryPlaybackMonthlyOverview,
      },
    },
  },
  [ROUTES.SummaryPlaybackYearlyTray]: {
    around: () => SummaryPlaybackYearlyTray,
    screens: {
      [ROUTES.SummaryPlaybackYearlyCarouselScreen]: {
        // Shares the playback options with the monthly carousel, so a change there affects both
        // stories.
        screen: () => SummaryPlaybackYearlyCarousel,
        options: playback,
      },
      [ROUTES.SummaryPlaybackYearlyOverviewScreen]: {
        screen: () => SummaryPlaybackYearlyOverview,
      },
    },
  },
  [ROUTES.CauseReferralModalTrayStack]: {
    screenOptions: modal,
    screens: { [ROUTES.CauseReferralScreen]: { screen: () => ReferralScreen } },
  },
  ...REMINDER_SCREENS,
  ...REWARD_SCREENS,
};

/** What opens above the tabs as a sheet on a phone, and as a card in the middle of a tablet. */
export const TRAYS: Screens = {
  [ROUTES.RouteHomeAppSetupModalStack]: {
    screenOptions: modal,
    screens: {
      [ROUTES.HomeAppSetupModal]: {
        screen: () => AppSetupModal,
        // The header has no title, and its handler does no more than report the dismissal; the
        // closing itself is left to trayHeader.
        options: (shown) =>
          trayHeader(shown, '', () => Analytics.experimentAction('appSetupModalDismissed')),
      },
    },
  },
  [ROUTES.DonationConfirmationTrayStack]: {
    screens: {
      [ROUTES.DonationConfirmationPage]: { screen: () => DonationConfirmationPage },
      [ROUTES.DonationConfirmationNotificationPage]: {
        // A second page of the same tray, reached by its own route name; the page listed first is
        // the one a stack opens with unless told otherwise.
        screen: () => DonationConfirmationNotification,
      },
    },
  },
  ...ACCOUNT_TRAYS,
  ...REMINDER_TRAYS,
  ...REWARD_TRAYS,
};
