/*
 * Tests the category carousel and, for entries still loading, the long list as well. The carousel
 * is drawn in a real store holding one favourite, so the tests also cover how a star reaches the
 * store's list. Both press handlers are shared mocks, cleared before each test, and the
 * expectations rest on the exact arguments they receive.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { AppConfig } from '@/core/config/AppConfig';
import {
  makePlaceholderRetailerList,
  type RetailerListItem,
} from '@/core/store/slices/retailerCategories';
import { setupStore } from '@/core/store';
import type { Favourite } from '@/core/store/slices/userFavourites';

import { ListView } from './ListView';
import { RetailerCategoryView } from './RetailerCategoryView';

/**
 * Read from the configuration, so the cases around the limit move along when it changes.
 */
const LIMIT = AppConfig.categoryPreviewLimit;

/**
 * Keys count from 1, names and hashes from 0: the second entry has key 2, name 'Shop 1' and hash
 * 'h1'.
 */
const makeList = (count: number): RetailerListItem[] =>
  Array.from({ length: count }, (_, index) => ({
    key: index + 1,
    name: `Shop ${index}`,
    imageUrl: 'https://pictures.example/a.png',
    donation: 'up to 5% donation',
    hash: `h${index}`,
  }));

/**
 * Only the hash is filled in, which is what matches it to 'Shop 1' from `makeList`; the cast
 * stands in for the other fields.
 */
const favourite = { hash: 'h1' } as Favourite;
const onPress = jest.fn();
const onStar = jest.fn();
beforeEach(() => jest.clearAllMocks());

const showCategory = (retailers: RetailerListItem[], totalCount?: number) =>
  render(
    <Provider store={setupStore({ userFavourites: [favourite] })}>
      <RetailerCategoryView
        category={{ heading: 'Pets', retailers }}
        totalCount={totalCount}
        onPressCard={onPress}
        onFavouritePress={onStar}
        onPressSeeMore={() => {}}
      />
    </Provider>,
  );

// Each pair sits on either side of the limit, once by the retailers given and once by the total.
// In the last row the list itself is not too long, and the total alone brings the link.
test.each([
  [LIMIT, undefined, false],
  [LIMIT + 1, undefined, true],
  [LIMIT, LIMIT, false],
  [LIMIT, LIMIT + 1, true],
])('%i retailers of %s lead to more: %s', (count, totalCount, hasMore) => {
  showCategory(makeList(count), totalCount);
  expect(screen.getAllByTestId('retailerCardButton')).toHaveLength(LIMIT);
  expect(screen.queryAllByText('more')).toHaveLength(hasMore ? 1 : 0);
});

// The position passed on is counted from 0, hence 1 for the second tile. Finding the star by its
// 'remove' label shows that the stored favourite was recognised, and its press hands over the
// stored list together with the hash.
test('a tile and its star report each for themselves', () => {
  showCategory(makeList(3));
  fireEvent.press(screen.getByText('Shop 1'));
  expect(onPress.mock.calls).toEqual([['Shop 1', 'h1', 1, 'Pets']]);
  expect(onStar).not.toHaveBeenCalled();

  fireEvent.press(screen.getByLabelText('remove from favourites Shop 1'));
  expect(onStar.mock.calls).toEqual([[[favourite], 'h1']]);
  expect(onPress).toHaveBeenCalledTimes(1);
});

// `getByTestId` fails on more than one match, so this relies on the placeholder list giving a
// single entry.
test('what is still loading cannot be pressed', () => {
  showCategory(makePlaceholderRetailerList());
  fireEvent.press(screen.getByTestId('retailerCardButton'));
  fireEvent.press(screen.getByTestId('retailerCardFavouriteIcon'));
  // The first tree has to go, because `screen` refers to the latest drawing and both trees would
  // otherwise stay mounted.
  screen.unmount();

  render(
    <ListView
      data={makePlaceholderRetailerList()}
      favourites={[]}
      onPress={onPress}
      onFavoritePress={onStar}
    />,
  );
  fireEvent.press(screen.getByTestId('RetailerCard'));
  // The id is the retailer's name followed by 'FavouriteIcon'; a placeholder's name is empty, so
  // only the ending remains.
  fireEvent.press(screen.getByTestId('FavouriteIcon'));
  // The testing library itself calls the list's `onPress`, without an entry, when no row takes it.
  expect(onPress).not.toHaveBeenCalledWith(expect.anything());
  expect(onStar).not.toHaveBeenCalled();
});
