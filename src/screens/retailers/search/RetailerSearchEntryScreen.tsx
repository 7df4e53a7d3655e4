import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useInfiniteLoad } from '@/components/useInfiniteLoad';
import { Analytics } from '@/core/analytics/Analytics';
import { errorToText } from '@/core/analytics/failure';
import { Event, Level } from '@/core/analytics/tables';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import type { RetailerHit } from '@/core/api/retailers';
import { isTablet } from '@/core/device';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { KeyboardArea } from '@/platform/keyboard';
import { colors } from '@/theme';

import { searchForRetailers } from '../actions';
import { useStarPress } from '../useStarPress';
import { RetailerSearchContent } from './RetailerSearchContent';
import { RetailerSearchHeader } from './RetailerSearchHeader';
import { useIsLasting } from './useIsLasting';

const MINIMUM_LENGTH = 2;

type Question = { query: string; registeredCharity: boolean };

const idsOf = (hits: RetailerHit[]) => hits.map(({ id }) => id);

/** Finds retailers by name while the member types. */
export function RetailerSearchEntryScreen() {
  const changeFavourite = useStarPress();
  const favourites = useAppSelector((state) => state.userFavourites);
  const registeredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const [query, setQuery] = useState('');
  const [shownQuery, setShownQuery] = useState('');
  const [isTooShort, setIsTooShort] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const loadPage = async (
    page: number,
    { query: searchTerm, registeredCharity: isCharity }: Question,
    isOvertaken: () => boolean,
  ) => {
    if (searchTerm.length < MINIMUM_LENGTH) {
      setHasFailed(false);
      return null;
    }
    try {
      const perPage = isTablet() ? 20 : 10;
      const found = await searchForRetailers(searchTerm, page, perPage, isCharity);
      if (isOvertaken()) return null;
      if (page > 1) {
        Analytics.search(Event.SearchShowMore, {
          searchTerm,
          returnedResults: idsOf(found.results),
          searchResultPosition: page,
        });
      }
      setHasFailed(false);
      setShownQuery(searchTerm);
      return found;
    } catch (error) {
      if (!isOvertaken()) {
        const report = {
          searchTerm,
          searchResultPosition: page,
          message: 'An error was thrown when requesting retailer results',
          error: errorToText(error),
        };
        Analytics.search(Event.Monitoring, report, 'retailer', Level.Error);
      }
      throw error;
    }
  };

  const [loadingPage, isCompleted, retailers, nextPage, totalCount, load, reset] = useInfiniteLoad(
    loadPage,
    () => setHasFailed(true),
  );
  const isLoadingAnew = loadingPage === 1;
  // A quick answer takes the place of the earlier hits without a spinner in between.
  const isSlow = useIsLasting(isLoadingAnew);

  useScreenDisplayedEvent('search', 'retailer');

  // The hits get callbacks that stay the same while the member types.
  const latest = useRef({ query, registeredCharity, retailers });
  useEffect(() => {
    latest.current = { query, registeredCharity, retailers };
  });

  const requestLoadData = useCallback(
    (page: number, startsAnew: boolean) => load(page, startsAnew, latest.current),
    [load],
  );
  const openRetailer = useCallback(({ id, name, hash }: RetailerHit, position: number) => {
    Analytics.search(Event.SearchResultClick, {
      searchTerm: latest.current.query,
      retailerId: id,
      returnedResults: idsOf(latest.current.retailers),
      searchResultPosition: position + 1,
    });
    navigate(ROUTES.RetailerScreen, { name, hash });
  }, []);

  const changeText = (text: string) => {
    setQuery(text);
    setIsTooShort(false);
    Analytics.search(Event.SearchBoxEntry, { searchTerm: text });
    load(1, true, { query: text, registeredCharity });
  };
  const submit = () => {
    Analytics.search(Event.SearchButtonClick, { searchTerm: query });
    if (query.length < MINIMUM_LENGTH) setIsTooShort(true);
    else load(1, true, { query, registeredCharity });
  };
  const clear = () => {
    reset();
    Analytics.search(Event.SearchBoxClear, { searchTerm: query });
  };

  return (
    <View style={styles.screen}>
      <RetailerSearchHeader
        input={query}
        onChangeText={changeText}
        onSubmitEditing={submit}
        displayEntryTooShort={isTooShort}
        clearData={clear}
      />
      <KeyboardArea style={styles.results}>
        <RetailerSearchContent
          testID="RetailerSearchContent"
          retailers={retailers}
          favourites={favourites}
          isLoading={loadingPage !== undefined}
          displayLoadingContent={isLoadingAnew && (isSlow || hasFailed)}
          errorDisplay={hasFailed && !isLoadingAnew}
          isCompleted={isCompleted}
          searchQuery={shownQuery}
          totalCountOfResults={totalCount}
          nextPage={nextPage}
          requestLoadData={requestLoadData}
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
