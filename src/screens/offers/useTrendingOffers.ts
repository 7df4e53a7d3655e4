import { useEffect, useEffectEvent, useState } from 'react';

import { loadOf } from '@/components/loading/Loaded';
import { useNewDay } from '@/components/loading/useNewDay';
import { getOffersData, refreshOffers } from '@/core/content/offers';
import { useAppDispatch, useAppSelector } from '@/core/store';

/** The offers as the last load has left them in the store. */
export function useOffers() {
  const dispatch = useAppDispatch();
  const isRegisteredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const content = useAppSelector((state) => state.offersContent);
  const { isLoading, isError } = content;
  const reload = () => void dispatch(getOffersData(isRegisteredCharity));
  const loaded = isLoading ? undefined : { value: content };
  return loadOf(isError ? 'failed' : loaded, { isLoading, reload });
}

/** The content of the Offers tab, which is loaded when its page is first shown. */
export function useTrendingOffers() {
  const offers = useOffers();
  const dispatch = useAppDispatch();
  const isRegisteredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const causeHash = useAppSelector((state) => state.appState.cause.hash);
  const [hasBegun, setHasBegun] = useState(false);

  const begin = useEffectEvent(() => {
    setHasBegun(true);
    offers.reload();
  });
  useEffect(() => begin(), []);
  useNewDay(() => dispatch(refreshOffers(isRegisteredCharity)), causeHash);

  // What an earlier member left in the store is not shown before the load begins.
  return hasBegun ? offers : loadOf<never>(undefined, offers);
}
