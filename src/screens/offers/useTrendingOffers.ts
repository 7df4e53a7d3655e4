import { useCallback, useEffect, useState } from 'react';

import { getOffersData } from '@/core/content/offers';
import { useAppDispatch, useAppSelector } from '@/core/store';

/** The content of the Offers tab, which is loaded when its page is first shown. */
export function useTrendingOffers() {
  const dispatch = useAppDispatch();
  const isRegisteredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const { offersCategories, promotionalCards, isLoading } = useAppSelector(
    (state) => state.offersContent,
  );
  // What an earlier member left in the store is not shown before the load begins.
  const [hasBegun, setHasBegun] = useState(false);

  const getTrendingOffers = useCallback(() => {
    setHasBegun(true);
    return dispatch(getOffersData(isRegisteredCharity));
  }, [dispatch, isRegisteredCharity]);

  useEffect(() => {
    getTrendingOffers();
    // Only once: offers keep their links until the app loads them again.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return {
    isLoading: isLoading || !hasBegun,
    trendingOffers: offersCategories,
    promotionalCards,
    getTrendingOffers,
  };
}
