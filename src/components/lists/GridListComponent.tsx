import { memo, type ReactElement, type Ref } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type DimensionValue,
  type FlatListProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { spacing } from '@/theme';

import { useLayout } from '../layout/useLayout';

type RenderItem<Item> = (item: Item, index: number) => ReactElement | null;

type PassedToList =
  | 'ItemSeparatorComponent'
  | 'keyExtractor'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'ListEmptyComponent'
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'onLayout'
  | 'onContentSizeChange'
  | 'keyboardShouldPersistTaps'
  | 'onScroll'
  | 'onScrollBeginDrag'
  | 'columnWrapperStyle'
  | 'windowSize'
  | 'testID';

type GridListProps<Item> = Pick<FlatListProps<Item>, PassedToList> & {
  ref?: Ref<FlatList<Item>>;
  items: readonly Item[];
  /** Keep it the same between drawings, and a cell is drawn again only when its item changes. */
  renderItem: RenderItem<Item>;
  numColumns: number;
  /** The room between columns and between rows. */
  itemsSpacing?: number;
  /** The room at the sides in windows narrower than 1024. */
  outerContainerPadding768?: number;
  outerContainerPadding1024?: number;
  outerContainerPadding1336?: number;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

type CellProps<Item> = {
  item: Item;
  index: number;
  renderItem: RenderItem<Item>;
  width: DimensionValue;
  gap: number;
};

const Cell = memo(function Cell<Item>({ item, index, renderItem, width, gap }: CellProps<Item>) {
  return (
    <View style={{ width }}>
      <View style={[styles.fill, { paddingRight: gap }]}>{renderItem(item, index)}</View>
    </View>
  );
}) as <Item>(props: CellProps<Item>) => ReactElement;

/** A long list in columns, with the same room on both sides and between its items. */
export function GridListComponent<Item>({
  items,
  renderItem,
  numColumns,
  itemsSpacing = spacing[16],
  outerContainerPadding768 = spacing[24],
  outerContainerPadding1024 = spacing[40],
  outerContainerPadding1336 = spacing[40],
  ItemSeparatorComponent,
  columnWrapperStyle,
  style,
  contentContainerStyle,
  ...list
}: GridListProps<Item>) {
  const window = useLayout();
  const sidePadding =
    window.width >= 1336
      ? outerContainerPadding1336
      : window.width >= 1024
        ? outerContainerPadding1024
        : outerContainerPadding768;

  return (
    <FlatList
      // A list cannot change its number of columns: it is built afresh.
      key={numColumns}
      {...list}
      data={items}
      numColumns={numColumns}
      columnWrapperStyle={numColumns > 1 ? columnWrapperStyle : undefined}
      renderItem={({ item, index }) => (
        <Cell
          item={item}
          index={index}
          renderItem={renderItem}
          width={`${100 / numColumns}%`}
          gap={itemsSpacing}
        />
      )}
      ItemSeparatorComponent={ItemSeparatorComponent ?? <View style={{ height: itemsSpacing }} />}
      style={[styles.list, style]}
      contentContainerStyle={[
        contentContainerStyle,
        // Every cell brings its own room on the right, the last one of a row too.
        { paddingLeft: sidePadding, paddingRight: sidePadding - itemsSpacing },
      ]}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, fill: { flexGrow: 1 } });
