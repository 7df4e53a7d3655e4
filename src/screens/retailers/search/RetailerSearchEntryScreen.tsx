/*
 * Joins the search field and the list of hits through `useSearch`, which supplies the props of
 * both. The hits take a detour through `useHitsOfToday`, which swaps in newer rates without a new
 * search. Stars come from the store and include changes under way.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSearch } from '@/components/search/useSearch';
import type { RetailerHit } from '@/core/api/retailers';
import { isTablet } from '@/core/config/device';
import { bestRate } from '@/core/helpers/rates';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { selectStarred } from '@/core/store/slices/favouriteChanges';
import { KeyboardArea } from '@/platform/keyboard';
import { colors } from '@/theme';

import { searchForRetailers } from '../actions';
import { useStarPress } from '../useStarPress';
import { useTodaysRates } from '../useTodaysRates';
import { RetailerSearchContent } from './RetailerSearchContent';
import { RetailerSearchHeader } from './RetailerSearchHeader';

/** The hits as they were found, with the rates of today. */
function useHitsOfToday(hits: RetailerHit[]) {
  // Keyed by the hit object as it was found, not by hash. Hits of a later page or search have no
  // entry and keep the rate they came with.
  const [renewed, setRenewed] = useState(new Map<RetailerHit, RetailerHit>());
  useTodaysRates(hits, (rates) => {
    // A retailer missing from `rates` keeps its hit unchanged.
    const renew = (hit: RetailerHit) =>
      hit.hash in rates ? { ...hit, rate: bestRate(rates[hit.hash]) } : hit;
    setRenewed(new Map(hits.map((hit) => [hit, renew(hit)])));
  });
  // Keeps the same array until the hits or the rates change.
  return useMemo(() => hits.map((hit) => renewed.get(hit) ?? hit), [hits, renewed]);
}

/** Finds retailers by name while the member types. */
export function RetailerSearchEntryScreen() {
  const changeFavourite = useStarPress();
  const favourites = useAppSelector(selectStarred);
  const registeredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  // A page holds 20 hits on tablets and 10 elsewhere.
  const { header, results, reportOpening } = useSearch<RetailerHit>('retailer', (text, page) =>
    searchForRetailers(text, page, isTablet() ? 20 : 10, registeredCharity),
  );

  const hits = useHitsOfToday(results.hits);

  // Kept stable for the memoised cards, which would all be drawn again with each new handler.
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
          results={{ ...results, hits }}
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
