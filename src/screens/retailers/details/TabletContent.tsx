import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Breakpoint } from '@/components/layout/Breakpoint';
import { useLayout } from '@/components/layout/useLayout';

import type { RetailerInfo } from './RetailerDetailsInfo';
import { RetailerDetailsPanel, RetailerPanelBreakpoint } from './RetailerDetailsPanel';

type TabletContentProps = { info: RetailerInfo; tabs: ReactNode };

/** The information stays in place beside the tabs. */
export function TabletContent({ info, tabs }: TabletContentProps) {
  const { breakpoint, byWidth } = useLayout();
  const { Breakpoint768, Breakpoint1024, Breakpoint1366 } = RetailerPanelBreakpoint;
  const panel =
    breakpoint === Breakpoint.Breakpoint1366
      ? Breakpoint1366
      : byWidth(Breakpoint768, Breakpoint768, Breakpoint1024);
  return (
    // The panel is drawn after the tabs, so that its shadow falls on them.
    <View testID="RetailerDetailsTabletContent" style={styles.row}>
      <View style={styles.tabs}>{tabs}</View>
      <RetailerDetailsPanel type={panel} {...info} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row-reverse' },
  tabs: { flex: 1 },
});
