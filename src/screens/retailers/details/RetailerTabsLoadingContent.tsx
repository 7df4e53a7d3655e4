import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { LoadingContent } from '@/components/loading/LoadingContent';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';

/**
 * These serve only as keys and are not shown. There are three boxes even for a retailer that turns
 * out to have two tabs.
 */
const TABS = ['donations', 'terms', 'about'];
const ROWS = [1, 2, 3, 4];

/** Stands where the tabs of a retailer will appear. */
export function RetailerTabsLoadingContent({
  containerStyle,
}: {
  containerStyle: StyleProp<ViewStyle>;
}) {
  return (
    <View style={containerStyle}>
      <View style={styles.tabs}>
        {TABS.map((tab) => (
          <LoadingContent key={tab} visible containerStyle={styles.tab} />
        ))}
      </View>
      {ROWS.map((row) => (
        <View key={row} style={styles.row}>
          <LoadingContent visible containerStyle={styles.title} />
          <LoadingContent visible containerStyle={styles.subtitle} />
        </View>
      ))}
    </View>
  );
}

/**
 * Spread into each box style, so that all the corners match.
 */
const rounded = { borderRadius: borderRadius[2] };

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    gap: spacing[24],
    marginTop: spacing[12],
    marginBottom: spacing[32],
  },
  tab: { width: 80, height: 16, ...rounded },
  row: {
    gap: spacing[16],
    paddingBottom: spacing[24],
    marginBottom: spacing[24],
    borderBottomWidth: borderWidth[1],
    borderBottomColor: colors.ink100,
  },
  title: { width: 160, height: 16, ...rounded },
  subtitle: { width: 120, height: 8, ...rounded },
});
