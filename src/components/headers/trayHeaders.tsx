import type { StackNavigationOptions } from '@react-navigation/stack';

import { accountTrayHeaderOptions } from '@/theme/navigationStyles';

import { AccountHeaderBackButton } from './AccountHeaderBackButton';
import { AccountHeaderCloseButton } from './AccountHeaderCloseButton';

type Shown = { navigation: { goBack: () => void } };

/** The header of a tray's first page, which is closed. `onLeave` is for what else a press does. */
export const trayHeader =
  (title: string, onLeave?: () => void) =>
  ({ navigation }: Shown): StackNavigationOptions => ({
    ...accountTrayHeaderOptions(),
    headerShown: true,
    title,
    headerLeft: () => (
      <AccountHeaderCloseButton
        onPress={() => {
          onLeave?.();
          navigation.goBack();
        }}
      />
    ),
  });

/** The header of the pages that a tray's first one leads to. */
export const trayPageHeader =
  (title: string, onLeave?: () => void) =>
  ({ navigation }: Shown): StackNavigationOptions => ({
    ...accountTrayHeaderOptions(true),
    headerShown: true,
    title,
    headerLeft: () => (
      <AccountHeaderBackButton
        onPress={() => {
          onLeave?.();
          navigation.goBack();
        }}
      />
    ),
  });
