import { useCallback } from 'react';
import { useStore } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import { useAppDispatch, type RootState } from '@/core/store';

import { toggleFavourite } from './favourites/actions';

type StarReport = (retailerHash: string, wasFavourite: boolean) => void;

const reportRetailer: StarReport = (retailerHash, wasFavourite) =>
  wasFavourite
    ? Analytics.favoriteRemovedViaRetailer('removedFavourite', { retailerHash })
    : Analytics.favoriteAddedViaRetailer('addedFavourite', { retailerHash });

/** For pages that report no more than that the favourites have changed. */
export const reportChangeAlone: StarReport = (_, wasFavourite) =>
  Analytics.favorites(wasFavourite ? 'removedFavourite' : 'addedFavourite');

/** What the star of a retailer does in every list. It stays the same between drawings. */
export function useStarPress(report = reportRetailer) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  return useCallback(
    ({ hash }: { hash: string | number }) => {
      const retailerHash = String(hash);
      dispatch(
        toggleFavourite(store.getState().userFavourites, retailerHash, (wasFavourite) =>
          report(retailerHash, wasFavourite),
        ),
      );
    },
    [dispatch, store, report],
  );
}
