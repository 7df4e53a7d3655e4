/*
 * Shows the state of a search as one list, either a column or a grid, with shared props for both.
 * An empty state is worked out first, and it decides whether hits, the count and the foot are
 * shown at all. Near the end of the hits the next page is asked for through `requestLoadData`, and
 * the answer comes back as new props, since no results are held here. The cast after `memo`
 * restores the type parameter that `memo` drops.
 */
import { memo, useEffect, useRef, type ReactElement } from 'react';
import { FlatList, Keyboard, StyleSheet, View, type FlatListProps } from 'react-native';

import { SearchStrings } from '@/strings/shared';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { RetryButton } from '../buttons/RetryButton';
import { GridListComponent } from '../lists/GridListComponent';
import { Icon } from '../pictures/Icon';
import { ListEmptyComponent } from '../lists/ListEmptyComponent';
import { ListFoot } from '../loading/ListFoot';
import { Loader } from '../loading/Loader';
import { Text } from '../texts/Text';
import { useEndOfHits } from './useEndOfHits';
import type { SearchResults } from './useSearch';

/** A grid asks for its next page when so many of its heights are left. */
const GRID_THRESHOLD = 5;

type SearchContentProps<Hit> = SearchResults<Hit> & {
  /** `position` counts from 0. Keep it the same between drawings: typing then draws nothing here. */
  renderHit: (hit: Hit, position: number) => ReactElement;
  keyOf: (hit: Hit, index: number) => string;
  numColumns: number;
  /** The next page is asked for when so many heights of the single column are left. */
  columnThreshold: number;
  resultsCount: (count: number, searchQuery: string) => string;
  loadingMore: string;
  testID: string;
};

/** What a search has found: a column on phones, a grid on tablets. */
export const SearchContent = memo(function SearchContent<Hit>({
  hits,
  isLoading,
  displayLoadingContent,
  errorDisplay,
  isCompleted,
  searchQuery,
  totalCountOfResults,
  nextPage,
  requestLoadData,
  renderHit,
  keyOf,
  numColumns,
  columnThreshold,
  resultsCount,
  loadingMore,
  testID,
}: SearchContentProps<Hit>) {
  const list = useRef<FlatList<Hit>>(null);
  // Depends on the text and not on the hits, so a further page of the same search leaves the
  // reader in place.
  useEffect(() => {
    // The hits of a new text are read from the first one on.
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [searchQuery]);

  // The order decides: a failure hides the loading state, and loading hides the message for no
  // results. Null means that the hits themselves are to be shown. A retry starts again from page 1
  // and passes true, where further pages pass false.
  const getEmptyState = () => {
    if (errorDisplay) return <SearchFailure onRetry={() => requestLoadData(1, true)} />;
    if (displayLoadingContent) {
      return (
        <View style={[styles.fill, styles.loading]}>
          <LoadingMore text={loadingMore} />
        </View>
      );
    }
    // An empty list alone proves nothing, as it is also empty before a search has answered. The
    // message waits for a completed search with a known total, which may be 0.
    if (isCompleted && hits.length === 0 && totalCountOfResults !== undefined) {
      return (
        <ListEmptyComponent iconName="search-no-results" text={SearchStrings.error.noResults} />
      );
    }
    return null;
  };
  const emptyState = getEmptyState();
  // A list draws its empty component only when it has no data, so hits still held from before must
  // be withheld for a failure or loading state to appear.
  const shownHits = emptyState ? [] : hits;
  // A `nextPage` of 1 means that there is no earlier page to continue from. With 3, an uncompleted
  // search and no empty state, the foot is shown and page 3 can be asked for.
  const hasMore = nextPage !== 1 && !isCompleted && !emptyState;

  const isColumn = numColumns === 1;
  // While a page loads there is no callback, so reaching the end again does not ask for the same
  // page twice. `hasMore` stays true meanwhile, which keeps the foot in place around the loader.
  const endOfHits = useEndOfHits(
    hits,
    isColumn ? columnThreshold : GRID_THRESHOLD,
    hasMore && !isLoading ? () => requestLoadData(nextPage, false) : undefined,
  );

  // The props from `useEndOfHits` are spread last and would win over any of the same name above
  // them. A total of 0 or undefined leaves the header out.
  const shared = {
    ref: list,
    keyExtractor: keyOf,
    ListHeaderComponent:
      totalCountOfResults && !emptyState ? (
        <Text numberOfLines={2} ellipsizeMode="tail" style={styles.count}>
          {resultsCount(totalCountOfResults, searchQuery)}
        </Text>
      ) : null,
    ListEmptyComponent: emptyState,
    ListFooterComponent: hasMore ? (
      <ListFoot>{isLoading && <LoadingMore text={loadingMore} />}</ListFoot>
    ) : null,
    keyboardShouldPersistTaps: 'handled',
    // `keyboardDismissMode` would take the focus in browsers when the list scrolls by itself.
    onScrollBeginDrag: Keyboard.dismiss,
    ...endOfHits,
  } satisfies Partial<FlatListProps<Hit>> & { ref: unknown };

  // The column unpacks the list's item object into hit and position, while the grid takes
  // `renderHit` directly.
  return (
    <View testID={testID} style={styles.fill}>
      {isColumn ? (
        <FlatList
          {...shared}
          testID={`${testID}-list`}
          data={shownHits}
          renderItem={({ item, index }) => renderHit(item, index)}
          ItemSeparatorComponent={Separator}
          contentContainerStyle={[styles.column, emptyState && styles.grow]}
        />
      ) : (
        <GridListComponent
          {...shared}
          testID={`${testID}-grid`}
          items={shownHits}
          renderItem={renderHit}
          numColumns={numColumns}
          contentContainerStyle={[styles.grid, emptyState && styles.grow]}
        />
      )}
    </View>
  );
}) as <Hit>(props: SearchContentProps<Hit>) => ReactElement;

/**
 * Defined outside the component so that its identity stays the same; a new function at each
 * drawing would make React mount every separator afresh.
 */
const Separator = () => <View style={styles.separator} />;

const LoadingMore = ({ text }: { text: string }) => (
  <>
    <Loader color={colors.ink500} size={height[24]} />
    <Text style={styles.loadingText}>{text}</Text>
  </>
);

const SearchFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View style={[styles.fill, styles.failure]}>
    <Icon iconSet="zuny-icons" name="search-error" size={48} color={colors.ink300} />
    <Text style={styles.failureText}>{SearchStrings.error.unavailable}</Text>
    <RetryButton text={SearchStrings.tryAgain} onPress={onRetry} />
  </View>
);

/**
 * `grow` stretches the list's content to the full height when there is an empty state. Otherwise
 * the content would be as tall as its children, and `fill` would have no spare room to centre them
 * in.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  column: { paddingHorizontal: spacing[16], paddingVertical: spacing[32] },
  grid: { paddingVertical: spacing[32] },
  separator: { height: spacing[8] },
  count: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk500,
    marginBottom: spacing[24],
  },
  loading: { alignItems: 'center', justifyContent: 'center', gap: spacing[8] },
  loadingText: { ...globalStyles.miniMediumFont, ...globalStyles.colorInk500 },
  failure: { alignItems: 'center', justifyContent: 'center' },
  failureText: {
    ...globalStyles.tinyLightFont,
    ...globalStyles.colorInk400,
    marginTop: spacing[8],
    marginBottom: spacing[32],
  },
});
