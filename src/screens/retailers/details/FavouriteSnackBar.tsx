import { Snackbar } from '@/components/messages/Snackbar';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { hideSnackBar } from '@/core/appState/actions';
import { useAppDispatch } from '@/core/store';
import type { Favourite } from '@/core/types';
import { useWindow } from '@/platform/windowFacts';

import { toggleFavourite } from '../favourites/actions';

type FavouriteSnackBarProps = {
  favourites: Favourite[];
  hash: string;
  snackBarText: string;
  snackBarVisible: boolean;
};

/** Confirms a change of the favourites and lets the member take it back. */
export function FavouriteSnackBar({
  favourites,
  hash,
  snackBarText,
  snackBarVisible,
}: FavouriteSnackBarProps) {
  const dispatch = useAppDispatch();
  const { width } = useWindow();

  const reportUndo = (wasFavourite: boolean) => {
    const retailer = { retailerHash: hash };
    if (!wasFavourite) {
      Analytics.favoriteAddedViaSnackBarUndo(Event.AddedFavorite, retailer);
      return;
    }
    Analytics.favoriteRemovedViaSnackBarUndo(Event.RemovedFavorite, retailer);
    // The list may lack the retailer still, when the undo comes before the service's answer.
    if (favourites.every((favourite) => favourite.hash === hash)) {
      Analytics.favorites(Event.NoFavoritesListed);
    }
  };

  return (
    <Snackbar
      snackBarText={snackBarText}
      snackBarVisible={snackBarVisible}
      isTablet={width >= 768}
      onLinkPress={() => dispatch(toggleFavourite(favourites, hash, reportUndo))}
      hideSnackBar={() => dispatch(hideSnackBar())}
    />
  );
}
