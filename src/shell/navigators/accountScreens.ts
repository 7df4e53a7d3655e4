import { trayHeader, trayPageHeader } from '@/components/headers/trayHeaders';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { ROUTES } from '@/core/navigation/routes';
import { Fees, NotificationsScreen, ProfileTrayModal, SettingsScreen } from '@/screens/account';
import { HiddenTestPage } from '@/screens/campaigns';
import { BiometricsSettingsScreen } from '@/screens/signIn';
import { AccountStrings, ProfileSettingsStrings } from '@/strings/account';

import { modal, type Screens } from './ScreenStack';

const report = (event: EventName) => () => Analytics.account(event);

/** What the account menu opens. */
export const ACCOUNT_TRAYS: Screens = {
  [ROUTES.AccountModalTrayStack]: {
    screenOptions: modal,
    screens: {
      [ROUTES.ProfileTrayPage]: {
        screen: () => ProfileTrayModal,
        options: (shown) =>
          trayHeader(ProfileSettingsStrings.profileTitle, report('closeProfileSettings'))(shown),
      },
    },
  },
  [ROUTES.SettingsModalTrayStack]: {
    screens: {
      [ROUTES.SettingsPage]: {
        screen: () => SettingsScreen,
        options: (shown) => trayHeader(AccountStrings.settings, report('closeSettings'))(shown),
      },
      [ROUTES.BiometricsSettingsPage]: {
        screen: () => BiometricsSettingsScreen,
        options: (shown) => {
          const { title = '' } = (shown.route.params ?? {}) as { title?: string };
          return trayPageHeader(title, report('closeBiometrics'))(shown);
        },
      },
      [ROUTES.Fees]: {
        screen: () => Fees,
        options: (shown) => trayPageHeader(AccountStrings.ourFees)(shown),
      },
      [ROUTES.NotificationSettings]: {
        screen: () => NotificationsScreen,
        options: (shown) =>
          trayPageHeader(AccountStrings.notifications, report('closeNotificationSettings'))(shown),
      },
      [ROUTES.HiddenTestPage]: {
        screen: () => HiddenTestPage,
        options: (shown) => trayPageHeader('', report('closeTestInterstitial'))(shown),
      },
    },
  },
};
