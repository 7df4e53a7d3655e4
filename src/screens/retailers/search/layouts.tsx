/*
 * Shows the hits of a retailer search as a single column or as a grid of two. Both layouts hand
 * their props to `useHits`, which prepares the cards, the foot and the paging, and then add just
 * their own spacing and thresholds. The loaded pages belong to the caller: the list merely asks
 * for the next one when its end comes near.
 */
import { memo, useCallback, useEffect, useRef, type ReactElement } from 'react';
import { FlatList, Keyboard, StyleSheet, View, type FlatListProps } from 'react-native';

import { GridListComponent } from '@/components/GridListComponent';
import type { RetailerHit } from '@/core/api/retailers';
import { retailerIsFavourite } from '@/core/retailers';
import type { Favourite } from '@/core/types';
import { RetailerSearchStrings, RetailerStrings } from '@/strings';
import { spacing } from '@/theme';
import { DEFAULT_QBY_ICON } from '@/theme/assets';

import { RetailerCard } from '../RetailerCard';
import { LoadingMore } from './LoadingMore';

type HitHandlers = {
  /** `position` counts from 0 among the hits. */
  onItemClicked: (hit: RetailerHit, position: number) => void;
  onFavoriteClicked: (hit: RetailerHit) => void;
};

export type SearchLayoutProps = HitHandlers & {
  retailers: RetailerHit[];
  favourites: Favourite[];
  isLoading: boolean;
  isCompleted: boolean;
  /**
   * The page to ask for next. While it is 1, the list shows no foot and requests nothing itself.
   */
  nextPage: number;
  /** The text that the hits belong to. */
  searchQuery: string;
  listHeader: ReactElement | null;
  /** What stands in place of the hits. */
  ListEmptyComponent: ReactElement | null;
  /**
   * The lists here pass `reset` as false, since they ask just for further pages.
   */
  requestLoadData: (page: number, reset: boolean) => void;
  testID: string;
};

type HitCardProps = HitHandlers & { hit: RetailerHit; position: number; isFavourite: boolean };

/**
 * Memoised so that a changed star redraws its own card and not the whole list, provided that the
 * handlers stay the same.
 */
const HitCard = memo(function HitCard({
  hit,
  position,
  isFavourite,
  onItemClicked,
  onFavoriteClicked,
}: HitCardProps) {
  const { name, logoUrl, rate } = hit;
  return (
    <RetailerCard
      name={name}
      information={
        rate ? RetailerSearchStrings.rate(rate) : RetailerStrings.donationRateNotAvailable
      }
      imageUrl={typeof logoUrl === 'string' ? { uri: logoUrl } : DEFAULT_QBY_ICON}
      isFavourite={isFavourite}
      onPress={() => onItemClicked(hit, position)}
      onFavouritePress={() => onFavoriteClicked(hit)}
    />
  );
});

/**
 * The hash alone could occur twice among the hits; the index keeps the keys apart.
 */
const keyOf = ({ hash }: RetailerHit, index: number) => `retailer-search-${index}-${hash}`;

/** What both layouts have in common. */
function useHits({
  retailers,
  favourites,
  isLoading,
  isCompleted,
  nextPage,
  searchQuery,
  listHeader,
  ListEmptyComponent,
  requestLoadData,
  onItemClicked,
  onFavoriteClicked,
  testID,
}: SearchLayoutProps) {
  const list = useRef<FlatList<RetailerHit>>(null);
  // Runs on the first render too, where it changes nothing. Further pages leave `searchQuery` as
  // it is, so they do not move the list.
  useEffect(() => {
    // The hits of a new text are read from the first one on.
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [searchQuery]);

  const renderHit = useCallback(
    (hit: RetailerHit, position: number) => (
      <HitCard
        hit={hit}
        position={position}
        isFavourite={retailerIsFavourite(favourites, hit.hash)}
        onItemClicked={onItemClicked}
        onFavoriteClicked={onFavoriteClicked}
      />
    ),
    [favourites, onItemClicked, onFavoriteClicked],
  );

  // Decides both whether the foot shows and whether reaching the end loads more. A replacement for
  // the hits rules both out.
  const hasMore = nextPage !== 1 && !isCompleted && !ListEmptyComponent;
  const shared = {
    ref: list,
    testID,
    keyExtractor: keyOf,
    ListHeaderComponent: listHeader,
    ListEmptyComponent,
    ListFooterComponent: hasMore ? <LoadingMore style={styles.footer} /> : null,
    keyboardShouldPersistTaps: 'handled',
    // `keyboardDismissMode` would take the focus in browsers when the list scrolls by itself.
    onScrollBeginDrag: Keyboard.dismiss,
    // The end can be reached again while a page is loading. Without the check of `isLoading`, page
    // 3, say, could be requested twice.
    onEndReached: () => {
      if (!isLoading && hasMore) requestLoadData(nextPage, false);
    },
  } satisfies Partial<FlatListProps<RetailerHit>> & { ref: unknown };
  // A list shows its `ListEmptyComponent` only when it has no items, so hits that are still held
  // are left out while there is one.
  return { hits: ListEmptyComponent ? [] : retailers, renderHit, shared };
}

/** For narrow windows. */
export function ListRetailerSearchContent(props: SearchLayoutProps) {
  // The threshold of 0.5 below counts in lengths of the visible list: the next page is due when
  // half a window is left.
  const { hits, renderHit, shared } = useHits(props);
  return (
    <FlatList
      {...shared}
      data={hits}
      renderItem={({ item, index }) => renderHit(item, index)}
      ItemSeparatorComponent={Separator}
      onEndReachedThreshold={0.5}
      contentContainerStyle={styles.column}
    />
  );
}

/** For windows from 768 on. */
export function GridRetailerSearchContent(props: SearchLayoutProps) {
  // The grid calls its renderer with hit and position directly, so `renderHit` needs no wrapper as
  // in the column.
  const { hits, renderHit, shared } = useHits(props);
  return (
    <GridListComponent
      {...shared}
      items={hits}
      renderItem={renderHit}
      numColumns={2}
      onEndReachedThreshold={5}
      contentContainerStyle={styles.grid}
    />
  );
}

const Separator = () => <View style={styles.separator} />;

/**
 * `flexGrow` lets little content, such as the replacement for the hits, fill the height of the
 * list.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, paddingHorizontal: spacing[16], paddingVertical: spacing[32] },
  grid: { flexGrow: 1, paddingVertical: spacing[32] },
  separator: { height: spacing[8] },
  footer: { marginTop: spacing[24] },
});
