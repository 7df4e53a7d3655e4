/*
 * Declares the streaks stack, the rewards stack and the tray that explains streaks. The rewards
 * route is also a row in the tab bar; here it opens above the tabs, so it is built by the same
 * rewardsStack but with a close button in its header.
 */
import { stackCloseHeader } from '@/components/headers/headerOptions';
import { trayHeader } from '@/components/headers/trayHeaders';
import { Analytics } from '@/core/analytics/Analytics';
import { ROUTES } from '@/core/navigation/routes';
import { SHOW_RETAILERS } from '@/core/store/slices/retailerDetails';
import { MoreAboutInfoScreen, StreaksScreen } from '@/screens/rewards';
import { StreakScreenStrings } from '@/strings/rewards';

import type { Screens } from './ScreenStack';
import { retailerPage, rewardsStack } from './tabScreens';

/** What brings members back every day. */
export const REWARD_SCREENS: Screens = {
  [ROUTES.StreaksStack]: {
    screens: {
      [ROUTES.StreaksMainPage]: { screen: () => StreaksScreen },
      [ROUTES.RetailerScreen]: retailerPage(SHOW_RETAILERS.TargetStreaksScreen),
    },
  },
  [ROUTES.RewardsTab]: rewardsStack(({ navigation }) =>
    stackCloseHeader(() => {
      Analytics.tabBar('tappedRewards');
      // There is no fixed target: the member returns to whatever was open below.
      navigation.goBack();
    }),
  ),
};

export const REWARD_TRAYS: Screens = {
  [ROUTES.MoreInfoStreakTrayStack]: {
    screens: {
      [ROUTES.MoreInfoStreakTray]: {
        screen: () => MoreAboutInfoScreen,
        // The title is fixed, and the handler adds nothing but the event to the tray's own
        // closing.
        options: (shown) =>
          trayHeader(shown, StreakScreenStrings.aboutStreaks, () =>
            Analytics.experimentAction('streaksMoreInfoClosedTapped'),
          ),
      },
    },
  },
};
