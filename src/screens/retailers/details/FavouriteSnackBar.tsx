import { useLayout } from '@/components/layout/useLayout';
import { Snackbar } from '@/components/messages/Snackbar';
import { Analytics } from '@/core/analytics/Analytics';
import { hideSnackBar } from '@/core/appState/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { SnackbarStrings } from '@/strings/shared';

import { toggleFavourite } from '../favourites/actions';

const FAILURES = [SnackbarStrings.unchangedFavourites, SnackbarStrings.unsentEntry];

/** Confirms a change of the favourites and lets the member take it back, or tells that it has failed. */
export function FavouriteSnackBar({ hash }: { hash: string }) {
  const dispatch = useAppDispatch();
  const { isWide } = useLayout();
  const favourites = useAppSelector((state) => state.userFavourites);
  const isVisible = useAppSelector((state) => state.appState.snackBarVisible);
  const text = useAppSelector((state) => state.appState.snackBarText);

  const reportUndo = (wasFavourite: boolean) => {
    const retailer = { retailerHash: hash };
    if (!wasFavourite) {
      Analytics.favoriteAddedViaSnackBarUndo('addedFavourite', retailer);
      return;
    }
    Analytics.favoriteRemovedViaSnackBarUndo('removedFavourite', retailer);
    // The list may lack the retailer still, when the undo comes before the service's answer.
    if (favourites.every((favourite) => favourite.hash === hash)) {
      Analytics.favorites('noFavouritesListed');
    }
  };

  const undo = () => dispatch(toggleFavourite(favourites, hash, reportUndo));
  const hasFailed = FAILURES.includes(text);

  return (
    <Snackbar
      snackBarText={text}
      snackBarVisible={isVisible}
      isTablet={isWide}
      hasFailed={hasFailed}
      onLinkPress={hasFailed ? undefined : undo}
      hideSnackBar={() => dispatch(hideSnackBar())}
    />
  );
}
