import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { NAVIGATORS } from '@/core/navigation/tree';

import { SCREENS } from './screens';

/** Navigators of this folder. They exist as soon as the screen that they open with does. */
const OWN_NAVIGATORS: RouteName[] = [
  ROUTES.RouteDrawerNavigator,
  ROUTES.RouteTabNavigator,
  ROUTES.RouteAuthStack,
  ROUTES.CauseTab,
  ROUTES.RouteRetailerModalStack,
  ROUTES.GuidedFavouritesStack,
  ROUTES.BigDonationsStack,
];

/** Whether something stands behind a route: a screen, or the stack of a feature that holds it. */
export function hasScreen(route: RouteName): boolean {
  if (route in SCREENS) return true;
  if (OWN_NAVIGATORS.includes(route)) return hasScreen(NAVIGATORS[route]![0]);
  return Object.entries(NAVIGATORS).some(
    ([navigator, screens]) => navigator in SCREENS && screens?.some((screen) => screen === route),
  );
}
