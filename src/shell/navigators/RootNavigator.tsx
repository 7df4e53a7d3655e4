import {
  createStackNavigator,
  TransitionPresets,
  type StackNavigationOptions,
} from '@react-navigation/stack';

import { isRouteBuilt } from '@/core/navigation/builtRoutes';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import type { InitialNavigationState } from '@/core/store/slices/appState';
import { PushNotificationScreen } from '@/screens/account';
import { screenCardStyle, trayModalGroupOptions } from '@/theme/navigationStyles';

import { ErrorScreen } from '../states/ErrorScreen';
import { LoadingScreen } from '../states/LoadingScreen';
import { OfflineScreen } from '../states/OfflineScreen';
import { UpgradeScreen } from '../states/UpgradeScreen';
import { AppDrawerScreen } from './AppDrawerScreen';
import { AuthStackScreen } from './AuthStackScreen';
import {
  BigDonationsStackScreen,
  GuidedFavouritesStackScreen,
  RetailerModalStackScreen,
} from './modalStacks';
import { SCREENS } from './screens';

const Stack = createStackNavigator();

/**
 * The whole-screen states in the order in which they win. Each is loaded when it is first shown, as
 * are the screens below.
 */
const WHOLE_SCREEN_STATES: [keyof InitialNavigationState, () => React.ComponentType][] = [
  ['pushNotificationPermission', () => PushNotificationScreen],
  ['appIsOffline', () => OfflineScreen],
  ['fatalError', () => ErrorScreen],
  ['appIsOutdated', () => UpgradeScreen],
];

const still: StackNavigationOptions = { animation: 'none' };
const scaled: StackNavigationOptions = TransitionPresets.ScaleFromCenterAndroid;

/** Stacks that the navigators hold themselves; every other route is looked up in `SCREENS`. */
const OWN_STACKS: typeof SCREENS = {
  [ROUTES.RouteDrawerNavigator]: () => AppDrawerScreen,
  [ROUTES.RouteRetailerModalStack]: () => RetailerModalStackScreen,
  [ROUTES.GuidedFavouritesStack]: () => GuidedFavouritesStackScreen,
  [ROUTES.BigDonationsStack]: () => BigDonationsStackScreen,
};

const SIGNED_IN_SCREENS: [RouteName, StackNavigationOptions?][] = [
  [ROUTES.RouteDrawerNavigator, still],
  [ROUTES.RouteRetailerModalStack],
  [ROUTES.CampaignLandingStack, still],
  [ROUTES.ModularCampaignLandingStack, still],
  [ROUTES.DonationHelpStack, still],
  [ROUTES.ModularTemplateStack],
  [ROUTES.SinglePageMessageStack],
  [ROUTES.ActivitiesDonConStack, still],
  [ROUTES.GuidedFavouritesStack],
  [ROUTES.DonationReminderGuideStack, scaled],
  [ROUTES.DonationReminderSuccessStack, scaled],
  [ROUTES.DonationReminderSuccessOnboardingStack],
  [ROUTES.StreaksStack],
  [ROUTES.RewardsTab],
  [ROUTES.BigDonationsStack],
  [ROUTES.DonationReminderExperimentTrayStack],
  [ROUTES.SummaryPlaybackMonthlyTray],
  [ROUTES.SummaryPlaybackYearlyTray],
  [ROUTES.CauseSettingsScreen],
  [ROUTES.AdminCausePaymentsScreen],
  [ROUTES.AdminCauseDonationsScreen],
  [ROUTES.AdminCauseLeaderboardScreen],
  [ROUTES.CauseReferralModalTrayStack],
];

const TRAYS: [RouteName][] = [
  [ROUTES.RouteHomeAppSetupModalStack],
  [ROUTES.AccountModalTrayStack],
  [ROUTES.SettingsModalTrayStack],
  [ROUTES.DonationReminderModalTrayStack],
  [ROUTES.DonationConfirmationTrayStack],
  [ROUTES.MoreInfoStreakTrayStack],
  [ROUTES.AndroidDROnboardingEnhancedStack],
];

/** What the root shows for one of its routes. */
export const componentOf = (route: RouteName) => (OWN_STACKS[route] ?? SCREENS[route]!)();

const mount = ([route, options]: [RouteName, StackNavigationOptions?]) =>
  isRouteBuilt(route) && (
    <Stack.Screen
      key={route}
      name={route}
      getComponent={() => componentOf(route)}
      options={options}
    />
  );

/** The top of everything that a member sees, chosen afresh from the flags at every change. */
export function MainNavigationStackScreen() {
  const flags = useAppSelector((state) => state.appState.initialNavigationState);

  const wholeScreenState = WHOLE_SCREEN_STATES.find(([flag]) => flags[flag]);
  if (wholeScreenState) {
    const Screen = wholeScreenState[1]();
    return <Screen />;
  }

  const showsSignInStack = !flags.isAuthenticated || flags.isNonSupporter;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: screenCardStyle }}>
      {flags.appIsLoading ? (
        <Stack.Screen name={ROUTES.Loading} component={LoadingScreen} />
      ) : (
        <>
          {flags.isAuthenticated && (
            <>
              {SIGNED_IN_SCREENS.map(mount)}
              <Stack.Group screenOptions={trayModalGroupOptions()}>{TRAYS.map(mount)}</Stack.Group>
            </>
          )}
          {showsSignInStack && (
            <Stack.Screen
              name={ROUTES.RouteAuthStack}
              component={AuthStackScreen}
              // Nobody swipes past the change of cause of a partner edition.
              options={{ ...still, gestureEnabled: !flags.isNonSupporter }}
            />
          )}
        </>
      )}
    </Stack.Navigator>
  );
}
