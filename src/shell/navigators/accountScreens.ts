/*
 * Lists the trays for the profile and the settings, as data for ScreenStack to mount. Each page
 * pairs a function that returns its component with options that build its header from what the
 * navigator hands over, and most headers also carry an event to report on closing.
 */
import { trayHeader, trayPageHeader } from '@/components/headers/trayHeaders';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { ROUTES } from '@/core/navigation/routes';
import { Fees, NotificationsScreen, ProfileTrayModal, SettingsScreen } from '@/screens/account';
import { HiddenTestPage } from '@/screens/campaigns';
import { BiometricsSettingsScreen } from '@/screens/signIn';
import { AccountStrings, ProfileSettingsStrings } from '@/strings/account';

import { modal, type Screens } from './ScreenStack';

/**
 * Returns a handler instead of reporting at once. Calling Analytics directly in the options would
 * send the event whenever the header is built, not when the member closes the page.
 */
const report = (event: EventName) => () => Analytics.account(event);

/** What the account menu opens. */
export const ACCOUNT_TRAYS: Screens = {
  [ROUTES.AccountModalTrayStack]: {
    screenOptions: modal,
    screens: {
      [ROUTES.ProfileTrayPage]: {
        screen: () => ProfileTrayModal,
        options: (shown) =>
          trayHeader(shown, ProfileSettingsStrings.profileTitle, report('closeProfileSettings')),
      },
    },
  },
  [ROUTES.SettingsModalTrayStack]: {
    screens: {
      [ROUTES.SettingsPage]: {
        screen: () => SettingsScreen,
        options: (shown) => trayHeader(shown, AccountStrings.settings, report('closeSettings')),
      },
      [ROUTES.BiometricsSettingsPage]: {
        screen: () => BiometricsSettingsScreen,
        options: (shown) => {
          // The title comes from whoever opens the page. Opened without parameters, or without a
          // title among them, the page gets an empty one instead of failing on undefined.
          const { title = '' } = (shown.route.params ?? {}) as { title?: string };
          return trayPageHeader(shown, title, report('closeBiometrics'));
        },
      },
      [ROUTES.Fees]: {
        screen: () => Fees,
        // No handler is passed here, so this file reports no event when the fees page closes.
        options: (shown) => trayPageHeader(shown, AccountStrings.ourFees),
      },
      [ROUTES.NotificationSettings]: {
        screen: () => NotificationsScreen,
        options: (shown) =>
          trayPageHeader(shown, AccountStrings.notifications, report('closeNotificationSettings')),
      },
      [ROUTES.HiddenTestPage]: {
        screen: () => HiddenTestPage,
        options: (shown) => trayPageHeader(shown, '', report('closeTestInterstitial')),
      },
    },
  },
};
