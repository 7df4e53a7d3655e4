import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { ListEmptyComponent } from '@/components/ListEmptyComponent';
import { Text } from '@/components/Text';
import { useWindow } from '@/platform/windowFacts';
import { RetailerSearchStrings, SearchStrings } from '@/strings';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import {
  GridRetailerSearchContent,
  ListRetailerSearchContent,
  type SearchLayoutProps,
} from './layouts';
import { LoadingMore } from './LoadingMore';

type RetailerSearchContentProps = Omit<SearchLayoutProps, 'listHeader' | 'ListEmptyComponent'> & {
  /** The first page of a text is on its way. */
  displayLoadingContent: boolean;
  errorDisplay: boolean;
  /** Missing until a page has arrived. */
  totalCountOfResults?: number;
};

/**
 * What the search has found. Keep the callbacks the same between drawings: typing then draws none
 * of the hits again.
 */
export const RetailerSearchContent = memo(function RetailerSearchContent({
  displayLoadingContent,
  errorDisplay,
  totalCountOfResults,
  testID,
  ...hits
}: RetailerSearchContentProps) {
  const { width } = useWindow();
  const { retailers, isCompleted, searchQuery, requestLoadData } = hits;

  const getEmptyState = () => {
    if (errorDisplay) return <SearchFailure onRetry={() => requestLoadData(1, true)} />;
    if (displayLoadingContent) return <LoadingMore style={styles.fill} />;
    if (isCompleted && retailers.length === 0 && totalCountOfResults !== undefined) {
      return (
        <ListEmptyComponent iconName="search-no-results" text={SearchStrings.error.noResults} />
      );
    }
    return null;
  };

  const hasCount = !errorDisplay && !displayLoadingContent && Boolean(totalCountOfResults);
  const count = hasCount ? (
    <Text numberOfLines={2} ellipsizeMode="tail" style={styles.count}>
      {RetailerSearchStrings.resultsCount(totalCountOfResults!, searchQuery)}
    </Text>
  ) : null;

  const [Layout, suffix] =
    width < 768 ? [ListRetailerSearchContent, 'list'] : [GridRetailerSearchContent, 'grid'];
  return (
    <View testID={testID} style={styles.fill}>
      <Layout
        {...hits}
        testID={`${testID}-${suffix}`}
        listHeader={count}
        ListEmptyComponent={getEmptyState()}
      />
    </View>
  );
});

const SearchFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View style={[styles.fill, styles.failure]}>
    <Icon iconSet="zuny-icons" name="search-error" size={48} color={colors.ink300} />
    <Text style={styles.failureText}>{SearchStrings.error.unavailable}</Text>
    <Button type="primary" hugType="mini" text={SearchStrings.tryAgain} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  count: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk500,
    marginBottom: spacing[24],
  },
  failure: { alignItems: 'center', justifyContent: 'center' },
  failureText: {
    ...globalStyles.tinyLightFont,
    ...globalStyles.colorInk300,
    marginTop: spacing[8],
    marginBottom: spacing[32],
  },
});
