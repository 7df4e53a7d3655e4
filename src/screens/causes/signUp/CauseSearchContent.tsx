import type { ReactElement } from 'react';
import { FlatList, Keyboard, StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button';
import { GridListComponent } from '@/components/GridListComponent';
import { Icon } from '@/components/Icon';
import { ListEmptyComponent } from '@/components/ListEmptyComponent';
import { Text } from '@/components/Text';
import type { CauseHit } from '@/core/api/retailers';
import { useWindow } from '@/platform/windowFacts';
import { CauseSearchStrings, SearchStrings } from '@/strings';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { LoadingMore } from '../supporters/LoadingMore';
import { CauseDetailsCard } from './CauseDetailsCard';

type CauseSearchContentProps = {
  causes: CauseHit[];
  isLoading: boolean;
  /** The first page of a text is on its way. */
  displayLoadingContent: boolean;
  hasFailed: boolean;
  isCompleted: boolean;
  /** The text that the hits belong to. */
  searchQuery: string;
  /** Missing until a page has arrived. */
  totalCountOfResults?: number;
  nextPage: number;
  requestLoadData: () => void;
  onRetry: () => void;
  /** `position` counts from 0 among the hits. */
  onItemClicked: (hit: CauseHit, position: number) => void;
};

const keyOf = ({ id }: CauseHit, index: number) => `cause-search-${id}-${index}`;

/** What the search has found: one column on phones, a grid on tablets. */
export function CauseSearchContent({
  causes,
  isLoading,
  displayLoadingContent,
  hasFailed,
  isCompleted,
  searchQuery,
  totalCountOfResults,
  nextPage,
  requestLoadData,
  onRetry,
  onItemClicked,
}: CauseSearchContentProps) {
  const { width } = useWindow();

  const getEmptyState = (): ReactElement | null => {
    if (hasFailed) return <SearchFailure onRetry={onRetry} />;
    if (displayLoadingContent) {
      return (
        <View style={styles.centred}>
          <LoadingMore />
        </View>
      );
    }
    if (isCompleted && causes.length === 0 && totalCountOfResults !== undefined) {
      return (
        <ListEmptyComponent iconName="search-no-results" text={SearchStrings.error.noResults} />
      );
    }
    return null;
  };
  const emptyState = getEmptyState();
  const hasMore = nextPage !== 1 && !isCompleted && !emptyState;

  const renderHit = (hit: CauseHit, index: number) => (
    <CauseDetailsCard hit={hit} onPress={() => onItemClicked(hit, index)} />
  );
  const shared = {
    keyExtractor: keyOf,
    ListHeaderComponent:
      totalCountOfResults && !emptyState ? (
        <Text numberOfLines={2} ellipsizeMode="tail" style={styles.count}>
          {CauseSearchStrings.resultsCount(totalCountOfResults, searchQuery)}
        </Text>
      ) : null,
    ListEmptyComponent: emptyState,
    ListFooterComponent: hasMore ? <LoadingMore /> : null,
    keyboardShouldPersistTaps: 'handled',
    onScrollBeginDrag: Keyboard.dismiss,
    onEndReached: () => {
      if (!isLoading && hasMore) requestLoadData();
    },
  } as const;
  const hits = emptyState ? [] : causes;

  if (width < 768) {
    return (
      <FlatList
        {...shared}
        testID="CauseSearchContent-list"
        data={hits}
        renderItem={({ item, index }) => renderHit(item, index)}
        ItemSeparatorComponent={Separator}
        onEndReachedThreshold={2}
        contentContainerStyle={styles.column}
      />
    );
  }
  return (
    <GridListComponent
      {...shared}
      testID="CauseSearchContent-grid"
      items={hits}
      renderItem={renderHit}
      numColumns={width >= 1366 ? 4 : width >= 1024 ? 3 : 2}
      onEndReachedThreshold={5}
      contentContainerStyle={styles.grid}
    />
  );
}

const Separator = () => <View style={styles.separator} />;

const SearchFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.centred}>
    <Icon iconSet="zuny-icons" name="search-error" size={48} color={colors.ink300} />
    <Text style={styles.failureText}>{SearchStrings.error.unavailable}</Text>
    <Button type="primary" hugType="mini" text={SearchStrings.tryAgain} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  column: { flexGrow: 1, paddingHorizontal: spacing[16], paddingVertical: spacing[32] },
  grid: { flexGrow: 1, paddingVertical: spacing[32] },
  separator: { height: spacing[8] },
  count: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk500,
    marginBottom: spacing[24],
  },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  failureText: {
    ...globalStyles.tinyLightFont,
    ...globalStyles.colorInk300,
    marginTop: spacing[8],
    marginBottom: spacing[32],
  },
});
