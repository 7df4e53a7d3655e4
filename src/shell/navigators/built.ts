import type { RouteName } from '@/core/navigation/routes';
import { NAVIGATORS } from '@/core/navigation/tree';

import { SCREENS } from './screens';

/**
 * Whether something stands behind a route: a screen of its own, a feature's stack that holds it, or a
 * navigator of this folder, which exists as soon as the screen that it opens with does.
 */
export function hasScreen(route: RouteName): boolean {
  if (Object.hasOwn(SCREENS, route)) return true;
  const firstScreen = NAVIGATORS[route]?.[0];
  if (firstScreen && hasScreen(firstScreen)) return true;
  return Object.entries(NAVIGATORS).some(
    ([navigator, screens]) =>
      Object.hasOwn(SCREENS, navigator) && screens.some((screen) => screen === route),
  );
}
