/*
 * Chooses what fills the app from the navigation flags in the store. A flag from
 * `WHOLE_SCREEN_STATES` replaces the navigator altogether; otherwise one root stack holds the
 * loading screen, or the member's screens, the sign-in stack, or both. Changing a flag therefore
 * adds or removes routes, and no code here navigates by hand.
 */
import { createStackNavigator } from '@react-navigation/stack';

import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import type { InitialNavigationState } from '@/core/store/slices/appState';
import { PushNotificationScreen } from '@/screens/account';
import { RefferedPrizeScreen } from '@/screens/rewards';
import { screenCardStyle, trayModalGroupOptions } from '@/theme/navigationStyles';

import { ErrorScreen } from '../states/ErrorScreen';
import { LoadingScreen } from '../states/LoadingScreen';
import { OfflineScreen } from '../states/OfflineScreen';
import { UpgradeScreen } from '../states/UpgradeScreen';
import { AppDrawerScreen } from './AppDrawerScreen';
import { MODAL_SCREENS, TRAYS } from './modalScreens';
import { ReminderJourney } from './reminderScreens';
import { mount, ScreenStack, screenLayout } from './ScreenStack';
import { SIGN_IN_STACK } from './signInScreens';

const Stack = createStackNavigator();

/**
 * The whole-screen states in the order in which they win. Each is loaded when it is first shown, as
 * are the screens below.
 */
const WHOLE_SCREEN_STATES: [keyof InitialNavigationState, () => React.ComponentType][] = [
  ['isDREnableFlow', () => ReminderJourney],
  ['isReferredUser', () => RefferedPrizeScreen],
  ['pushNotificationPermission', () => PushNotificationScreen],
  ['appIsOffline', () => OfflineScreen],
  ['fatalError', () => ErrorScreen],
  ['appIsOutdated', () => UpgradeScreen],
];

/** The top of everything that a member sees, chosen afresh from the flags at every change. */
export function MainNavigationStackScreen() {
  const flags = useAppSelector((state) => state.appState.initialNavigationState);

  // The first flag that is set wins: with `appIsOffline` and `fatalError` both on, the offline
  // screen shows. While such a flag stands the stack below is not rendered, so its navigation
  // state is not kept by a mounted navigator.
  const wholeScreenState = WHOLE_SCREEN_STATES.find(([flag]) => flags[flag]);
  if (wholeScreenState) {
    // The capital letter matters, since JSX takes a lowercase name for a built-in element. The
    // getter must return the same component at each call, or the screen would be mounted anew on
    // every render.
    const Screen = wholeScreenState[1]();
    return <Screen />;
  }

  // Signed out gives the sign-in stack alone, a signed-in non-supporter gets it after the drawer,
  // and any other member goes without it. As it is true whenever `isAuthenticated` is not, the
  // navigator below is never left without a screen, which React Navigation would reject.
  const showsSignInStack = !flags.isAuthenticated || flags.isNonSupporter;
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, cardStyle: screenCardStyle }}
      screenLayout={screenLayout}
    >
      {flags.appIsLoading ? (
        <Stack.Screen name={ROUTES.Loading} component={LoadingScreen} />
      ) : (
        <>
          {flags.isAuthenticated && (
            <>
              <Stack.Screen
                name={ROUTES.RouteDrawerNavigator}
                component={AppDrawerScreen}
                options={{ animation: 'none' }}
              />
              {mount(MODAL_SCREENS)}
              <Stack.Group screenOptions={trayModalGroupOptions()}>{mount(TRAYS)}</Stack.Group>
            </>
          )}
          {showsSignInStack && (
            <Stack.Screen
              name={ROUTES.RouteAuthStack}
              // Nobody swipes past the change of cause of a partner edition.
              options={{ animation: 'none', gestureEnabled: !flags.isNonSupporter }}
            >
              {() => <ScreenStack stack={SIGN_IN_STACK} />}
            </Stack.Screen>
          )}
        </>
      )}
    </Stack.Navigator>
  );
}
