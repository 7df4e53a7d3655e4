/*
 * Draws retailers or favourites as cards, in a `FlatList` on narrow layouts and in a two-column
 * grid on wide ones. Both get the same keys, header and paging, and both draw through `renderRow`,
 * which works out the star of an entry before handing it to a memoised row. That order is what
 * saves work: the row sees a plain boolean, not the collection of favourites.
 */
import { memo, useCallback, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { GridListComponent } from '@/components/lists/GridListComponent';
import type { Starred } from '@/core/store/slices/favouriteChanges';
import { type Favourite, retailerIsFavourite } from '@/core/store/slices/userFavourites';
import type { RetailerListItem } from '@/core/store/slices/retailerCategories';
import { colors, spacing } from '@/theme';

import { RetailerCard } from './RetailerCard';

type Entry = RetailerListItem | Favourite;

/**
 * These four props are what `memo` compares, by identity. An entry copied without a change, or a
 * callback made anew, draws the row again.
 */
type RowProps<Item> = {
  entry: Item;
  isFavourite: boolean;
  onPress: (entry: Item) => void;
  onFavoritePress: (entry: Item) => void;
};

/**
 * `memo` loses the type parameter of the function it wraps; the cast at the end gives it back, so
 * that `entry` and the callbacks agree on one kind of item.
 */
const Row = memo(function Row<Item extends Entry>({
  entry,
  isFavourite,
  onPress,
  onFavoritePress,
}: RowProps<Item>) {
  // Not every member of the union declares this field, hence the `in` check before reading it. A
  // placeholder gets no handlers, so neither the card nor its star reports a press.
  const isPlaceholder = 'isPlaceholder' in entry && entry.isPlaceholder;
  return (
    <RetailerCard
      name={entry.name ?? ''}
      information={entry.donation ?? ''}
      imageUrl={{ uri: entry.imageUrl }}
      isFavourite={isFavourite}
      onPress={isPlaceholder ? undefined : () => onPress(entry)}
      onFavouritePress={isPlaceholder ? undefined : () => onFavoritePress(entry)}
    />
  );
}) as <Item extends Entry>(props: RowProps<Item>) => ReactElement;

type ListViewProps<Item> = {
  data: Item[];
  favourites: Starred;
  onPress: (entry: Item) => void;
  onFavoritePress: (entry: Item) => void;
  headerComponent?: ReactElement | null;
  /** The list was scrolled near its end. */
  onLoadExtraData?: () => void;
};

/**
 * The index keeps keys unique where an id is missing or occurs twice: id 17 at index 3 gives
 * '17-3', an entry without an id gives '-3'. In return, an entry that changes its place changes
 * its key and is mounted anew.
 */
const keyOf = (entry: Entry, index: number) => `${'id' in entry ? entry.id : ''}-${index}`;

/**
 * A long list of retailers: one column on phones, two from 768 on. Keep the callbacks the same
 * between drawings, and a row is drawn again only when its own retailer or star changes.
 */
export function ListView<Item extends Entry>({
  data,
  favourites,
  onPress,
  onFavoritePress,
  headerComponent,
  onLoadExtraData,
}: ListViewProps<Item>) {
  const { isWide } = useLayout();
  // A changed favourite makes a new function, and the list then goes through its rows again. Only
  // the row whose `isFavourite` has flipped gets past `memo`.
  const renderRow = useCallback(
    (entry: Item) => (
      <Row
        entry={entry}
        isFavourite={retailerIsFavourite(favourites, entry.hash)}
        onPress={onPress}
        onFavoritePress={onFavoritePress}
      />
    ),
    [favourites, onPress, onFavoritePress],
  );
  // `FlatList` passes an object with the item in it, whereas the grid passes the item itself.
  const renderItem = useCallback(({ item }: { item: Item }) => renderRow(item), [renderRow]);

  // The threshold is a share of the visible length: in a list 800 high, more is asked for once the
  // end is within 80.
  const shared = {
    keyExtractor: keyOf,
    ListHeaderComponent: headerComponent,
    onEndReached: onLoadExtraData,
    onEndReachedThreshold: 0.1,
    // Rows further away than five pages are not kept.
    windowSize: 11,
  };
  // The two lists are different components, so a change of `isWide` mounts the other one from
  // scratch.
  return (
    <View style={styles.list}>
      {!isWide ? (
        <FlatList
          {...shared}
          data={data}
          renderItem={renderItem}
          ItemSeparatorComponent={Separator}
          ListFooterComponent={Footer}
          contentContainerStyle={styles.column}
        />
      ) : (
        <GridListComponent
          {...shared}
          items={data}
          renderItem={renderRow}
          numColumns={2}
          contentContainerStyle={styles.grid}
        />
      )}
    </View>
  );
}

/**
 * Kept outside the component so that its identity is stable; defined inside, it would be a new
 * type on each drawing and the separators would be mounted again.
 */
const Separator = () => <View style={styles.separator} />;
const Footer = () => <View style={styles.footer} />;

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.monoCanvas },
  column: { paddingHorizontal: spacing[16], paddingVertical: spacing[32] },
  grid: { paddingVertical: spacing[32] },
  separator: { height: spacing[8] },
  footer: { height: spacing[16] },
});
