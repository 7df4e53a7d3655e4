import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import { accountTrayHeaderOptions } from '@/theme/navigationStyles';

import { AccountHeaderBackButton } from './AccountHeaderBackButton';
import { AccountHeaderCloseButton } from './AccountHeaderCloseButton';

/** `onLeave` is for what else a press does. */
type Page = [shown: { navigation: { goBack: () => void } }, title: string, onLeave?: () => void];

const makeHeader = (
  Button: ComponentType<{ onPress: () => void }>,
  look: StackNavigationOptions,
  [{ navigation }, title, onLeave]: Page,
): StackNavigationOptions => ({
  ...look,
  headerShown: true,
  title,
  headerLeft: () => (
    <Button
      onPress={() => {
        onLeave?.();
        navigation.goBack();
      }}
    />
  ),
});

/** The header of a tray's first page, which is closed. */
export const trayHeader = (...page: Page) =>
  makeHeader(AccountHeaderCloseButton, accountTrayHeaderOptions(), page);

/** The header of the pages that a tray's first one leads to. */
export const trayPageHeader = (...page: Page) =>
  makeHeader(AccountHeaderBackButton, accountTrayHeaderOptions(true), page);
