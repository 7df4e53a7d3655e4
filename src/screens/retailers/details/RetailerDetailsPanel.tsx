/*
 * Shows a retailer's information in a white column of fixed width that scrolls by itself. The
 * caller names a width class, which SIZES turns into a width for the outer View and a side padding
 * for the scrolled content. The other props go on to RetailerDetailsInfo unchanged.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors, spacing } from '@/theme';

import { RetailerDetailsInfo, type RetailerInfo } from './RetailerDetailsInfo';

/** The panel's own classes of window width. */
export enum RetailerPanelBreakpoint {
  /**
   * Numbered from 0, so this member is falsy: compare a class with ===, not by truthiness.
   */
  Breakpoint768,
  Breakpoint1024,
  Breakpoint1366,
}

/**
 * Each class needs a row, since the panel destructures what it finds here: Breakpoint1024 gives a
 * width of 400 and spacing[40] on either side.
 */
const SIZES = {
  [RetailerPanelBreakpoint.Breakpoint768]: { width: 320, paddingHorizontal: spacing[24] },
  [RetailerPanelBreakpoint.Breakpoint1024]: { width: 400, paddingHorizontal: spacing[40] },
  [RetailerPanelBreakpoint.Breakpoint1366]: { width: 480, paddingHorizontal: spacing[40] },
};

/** Stands beside the tabs on tablets. */
export function RetailerDetailsPanel({
  type,
  ...info
}: RetailerInfo & { type: RetailerPanelBreakpoint }) {
  const { width, paddingHorizontal } = SIZES[type];
  return (
    <View testID="RetailerDetailsPanelContainer" style={[styles.panel, { width }]}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingHorizontal }]}
      >
        <RetailerDetailsInfo {...info} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    backgroundColor: colors.white,
    shadowColor: '#000000',
    shadowOffset: { width: spacing[4], height: 0 },
    shadowRadius: 16,
    shadowOpacity: 0.07,
    elevation: 8,
  },
  content: { paddingVertical: spacing[40] },
});
