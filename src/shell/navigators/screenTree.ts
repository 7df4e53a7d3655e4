import { ROUTES } from '@/core/navigation/routes';
import type { ScreenTree } from '@/core/navigation/tree';

import { MODAL_SCREENS, TRAYS } from './modalScreens';
import { JOURNEY_SCREENS } from './reminderScreens';
import { SIGN_IN_STACK } from './signInScreens';
import { TAB_SCREENS } from './tabScreens';

/** Where each screen lives, for `navigate` to find it. */
export const SCREEN_TREE: ScreenTree = {
  [ROUTES.RouteDrawerNavigator]: {
    screens: { [ROUTES.RouteTabNavigator]: { screens: TAB_SCREENS } },
  },
  ...MODAL_SCREENS,
  ...TRAYS,
  ...JOURNEY_SCREENS,
  [ROUTES.RouteAuthStack]: SIGN_IN_STACK,
};
