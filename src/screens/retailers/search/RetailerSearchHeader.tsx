/*
 * Fits the shared search header out with the texts, type and look of the retailer search.
 */
import { StyleSheet } from 'react-native';

import { SearchHeader } from '@/components/search/SearchHeader';
import type { SearchHeaderProps } from '@/components/search/useSearch';
import { RetailerSearchStrings } from '@/strings/retailers';
import { colors, spacing } from '@/theme';
import { lightShadow } from '@/theme/shadows';

/**
 * The props from `useSearch` are spread first, so they cannot replace the fixed ones below.
 */
export const RetailerSearchHeader = (props: SearchHeaderProps) => (
  <SearchHeader
    {...props}
    testID="RetailerSearchHeader"
    searchType="retailer"
    placeholder={RetailerSearchStrings.placeholder}
    accessibilityLabel={RetailerSearchStrings.accessibility.searchBar}
    tooShortText={RetailerSearchStrings.error.minimumLength}
    style={styles.bar}
  />
);

/**
 * `zIndex` keeps the bar's shadow above the results, which come later in the screen.
 */
const styles = StyleSheet.create({
  bar: { zIndex: 1, padding: spacing[16], backgroundColor: colors.white, ...lightShadow },
});
