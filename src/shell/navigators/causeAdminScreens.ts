import { ROUTES } from '@/core/navigation/routes';
import {
  AdminCauseDonationsScreen,
  AdminCauseLeaderboardScreen,
  AdminCausePaymentsScreen,
  CauseSettingsScreen,
} from '@/screens/causeAdmin';

import type { Screens } from './ScreenStack';

/** What opens above an administrator's Cause tab. */
export const CAUSE_ADMIN_SCREENS: Screens = {
  [ROUTES.AdminCauseDonationsScreen]: { screen: () => AdminCauseDonationsScreen },
  [ROUTES.AdminCausePaymentsScreen]: { screen: () => AdminCausePaymentsScreen },
  [ROUTES.AdminCauseLeaderboardScreen]: { screen: () => AdminCauseLeaderboardScreen },
  [ROUTES.CauseSettingsScreen]: { screen: () => CauseSettingsScreen },
};
