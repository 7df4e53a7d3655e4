import { useCallback } from 'react';
import { useStore } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import { useAppDispatch, type RootState } from '@/core/store';

import { toggleFavourite } from './favourites/actions';

/** What the star of a retailer does in every list. It stays the same between drawings. */
export function useStarPress() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  return useCallback(
    ({ hash }: { hash: string | number }) => {
      const retailerHash = String(hash);
      const report = (wasFavourite: boolean) =>
        wasFavourite
          ? Analytics.favoriteRemovedViaRetailer('removedFavourite', { retailerHash })
          : Analytics.favoriteAddedViaRetailer('addedFavourite', { retailerHash });
      dispatch(toggleFavourite(store.getState().userFavourites, retailerHash, report));
    },
    [dispatch, store],
  );
}
