/*
 * Dresses the shared search header for causes, with their wording, search type and a coloured
 * band. The state of the search field comes from the caller, here the header part of useSearch.
 */
import { StyleSheet } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { SearchHeader } from '@/components/search/SearchHeader';
import type { SearchHeaderProps } from '@/components/search/useSearch';
import { CauseSearchResultsStrings, CauseSearchStrings } from '@/strings/causes';
import { colors, spacing } from '@/theme';

export function CauseSearchHeader(props: SearchHeaderProps) {
  const { pageMargin } = useLayout();
  // The props are spread first, so the values set below win over any of the same name.
  return (
    <SearchHeader
      {...props}
      testID="CauseSearchHeader"
      searchType="cause"
      placeholder={CauseSearchResultsStrings.placeholder}
      accessibilityLabel={CauseSearchResultsStrings.accessibility.searchBar}
      tooShortText={CauseSearchStrings.error.minimumLength}
      style={[styles.band, { paddingHorizontal: pageMargin }]}
    />
  );
}

const styles = StyleSheet.create({
  band: { paddingTop: spacing[8], paddingBottom: spacing[24], backgroundColor: colors.secondary },
});
