import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { SettingRow } from '@/components/lists/SettingRow';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { useAppSelector } from '@/core/store';
import { spacing } from '@/theme';

type SettingRowProps = ComponentProps<typeof SettingRow>;

/** A settings row that opens a page of the app. */
export const PageRow = (props: SettingRowProps) => (
  <SettingRow {...props} spaceToDivider={spacing[24]} containerStyle={styles.row} />
);

type WebPageRowProps = Pick<SettingRowProps, 'iconName' | 'firstLineText'> & {
  /** Without an address a press does nothing. */
  url?: string;
  event: EventName;
};

/** A settings row that opens a page of the web site, signed in as the member. */
export function WebPageRow({ url, event, ...props }: WebPageRowProps) {
  const isBusy = useAppSelector((state) => state.appState.isLoading);
  const open = () => {
    if (isBusy || !url) return;
    Analytics.account(event);
    openAuthenticatedUrl(url);
  };
  return <PageRow {...props} isLink onPress={open} />;
}

const styles = StyleSheet.create({ row: { marginBottom: spacing[24] } });
