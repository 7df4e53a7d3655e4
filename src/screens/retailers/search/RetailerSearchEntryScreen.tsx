import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSearch } from '@/components/search/useSearch';
import type { RetailerHit } from '@/core/api/retailers';
import { isTablet } from '@/core/config/device';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { selectStarred } from '@/core/store/slices/favouriteChanges';
import { KeyboardArea } from '@/platform/keyboard';
import { colors } from '@/theme';

import { searchForRetailers } from '../actions';
import { useStarPress } from '../useStarPress';
import { RetailerSearchContent } from './RetailerSearchContent';
import { RetailerSearchHeader } from './RetailerSearchHeader';

/** Finds retailers by name while the member types. */
export function RetailerSearchEntryScreen() {
  const changeFavourite = useStarPress();
  const favourites = useAppSelector(selectStarred);
  const registeredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const { header, results, reportOpening } = useSearch<RetailerHit>('retailer', (text, page) =>
    searchForRetailers(text, page, isTablet() ? 20 : 10, registeredCharity),
  );

  const openRetailer = useCallback(
    ({ id, name, hash }: RetailerHit, position: number) => {
      reportOpening({ retailerId: id }, position);
      navigate(ROUTES.RetailerScreen, { name, hash });
    },
    [reportOpening],
  );

  return (
    <View style={styles.screen}>
      <RetailerSearchHeader {...header} />
      <KeyboardArea style={styles.results}>
        <RetailerSearchContent
          results={results}
          favourites={favourites}
          onItemClicked={openRetailer}
          onFavoriteClicked={changeFavourite}
        />
      </KeyboardArea>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.monoCanvas },
  results: { flex: 1 },
});
