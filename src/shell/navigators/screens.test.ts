/*
 * Checks that SCREENS, the navigator tree and the root agree about which routes exist.
 */
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { NAVIGATORS, ROOT } from '@/core/navigation/tree';

import { hasScreen } from './built';
import { componentOf } from './RootNavigator';
import { SCREENS } from './screens';

const routes = Object.keys(SCREENS) as RouteName[];

// Calling the function also catches an export that has gone missing from its module.
test.each(routes)('%s has a screen, and a place in the navigator tree', (route) => {
  expect(SCREENS[route]!()).toBeDefined();
  expect(Object.values(NAVIGATORS).flat()).toContain(route);
});

test('the root can show all that counts as built', () => {
  // The root draws these itself.
  const others: RouteName[] = [ROUTES.Loading, ROUTES.RouteAuthStack];
  const built = NAVIGATORS[ROOT]!.filter((route) => hasScreen(route) && !others.includes(route));
  // Guards the loop below, which would pass without checking anything if the list were empty.
  expect(built).toContain(ROUTES.RouteDrawerNavigator);
  for (const route of built) expect(componentOf(route)).toBeDefined();
});

// The last name is inherited by plain objects, so it passes only while hasScreen asks for own
// keys.
test.each(['ReferTab', 'Facebook', 'constructor'])('%s has no screen', (route) => {
  expect(hasScreen(route as RouteName)).toBe(false);
});
