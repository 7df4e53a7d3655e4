/*
 * Builds the stack of sign-in and sign-up screens from a table that pairs each route with its
 * header options. Routes that `isRouteBuilt` turns down are dropped, and the rest are mounted in
 * table order, with their components fetched when first shown.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';

import { authHeaderOptions, backButton } from '@/components/headers/headerOptions';
import { isIpad } from '@/core/config/device';
import { isRouteBuilt } from '@/core/navigation/builtRoutes';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { globalHeaderOptions, HeaderType, screenCardStyle } from '@/theme/navigationStyles';

import { SCREENS } from './screens';

/**
 * Created once for the module: a navigator made during rendering would be a new component type
 * each time and would lose its state.
 */
const Stack = createStackNavigator();

/**
 * Later spreads win, so `globalHeaderOptions` can override the title and the back button set
 * before it.
 */
const plainHeader = (type: HeaderType, withShadow = false): StackNavigationOptions => ({
  headerShown: true,
  title: '',
  ...backButton,
  ...globalHeaderOptions(type, withShadow),
});

/** An iPad shows these screens as a card, without a header. */
const formHeader = (): StackNavigationOptions => ({
  headerShown: !isIpad(),
  ...authHeaderOptions(),
});

/**
 * The order matters: no initial route is named, so the first route left after filtering is where
 * the stack starts.
 */
const screens = (): [RouteName, StackNavigationOptions][] => [
  [ROUTES.Onboarding, { headerShown: false, headerBackTitle: '' }],
  [ROUTES.Login, formHeader()],
  [ROUTES.SignUpCauseSearch, plainHeader(HeaderType.TEAL)],
  [ROUTES.SignUpCauseSearchEntry, plainHeader(HeaderType.TEAL)],
  [ROUTES.SignUpCauseInfo, plainHeader(isIpad() ? HeaderType.WHITE : HeaderType.TEAL)],
  [ROUTES.SignUpOptions, formHeader()],
  [ROUTES.SignUpOptionsContinueSocialScreen, plainHeader(HeaderType.WHITE, true)],
  [ROUTES.SignUpAdditionalInformation, plainHeader(HeaderType.WHITE)],
  [ROUTES.SignUp, formHeader()],
  [ROUTES.NonSupporterChangeCause, { headerShown: true, title: '', gestureEnabled: false }],
];

/** Everything that a signed-out visitor can reach. */
export function AuthStackScreen() {
  // The filter runs before `SCREENS` is read, and the `!` relies on it: a route that passes must
  // have an entry there.
  return (
    <Stack.Navigator screenOptions={{ cardStyle: screenCardStyle }}>
      {screens()
        .filter(([route]) => isRouteBuilt(route))
        .map(([route, options]) => (
          <Stack.Screen key={route} name={route} getComponent={SCREENS[route]!} options={options} />
        ))}
    </Stack.Navigator>
  );
}
