/** Keeps the member's favourites at the service and in the store. */
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import { type Favourite, retailerIsFavourite } from '@/core/store/slices/userFavourites';
import { displaySnackBar } from '@/core/appState/actions';
import type { AppThunk } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { haptics } from '@/platform/haptics';
import { SnackbarStrings } from '@/strings/shared';

type Change = { willBeFavourite: boolean; settled: Promise<void> };

/** What the service is being told, by retailer. The store's list follows only with the answer. */
const runningChanges = new Map<string, Change>();

/** Changes of one retailer reach the service one after another, in the order of the taps. */
function changeFavourite(hash: string, willBeFavourite: boolean, send: () => Promise<void>) {
  const before = runningChanges.get(hash)?.settled ?? Promise.resolve();
  const change: Change = {
    willBeFavourite,
    settled: before.then(send).finally(() => {
      if (runningChanges.get(hash) === change) runningChanges.delete(hash);
    }),
  };
  runningChanges.set(hash, change);
  return change.settled;
}

/** The hashes of the favourites, as they are once the service has answered. */
export function favouritesToBe(favourites: Favourite[]) {
  const staying = favourites.map(({ hash }) => hash).filter((hash) => !runningChanges.has(hash));
  const coming = [...runningChanges.keys()].filter(
    (hash) => runningChanges.get(hash)?.willBeFavourite,
  );
  return [...staying, ...coming];
}

/** The star shows what the service has confirmed; only the message has said otherwise. */
function tellUnchanged(message: string, error: unknown) {
  reportFailure(message, error);
  return displaySnackBar(SnackbarStrings.unchangedFavourites);
}

export const addRetailerToFavourites =
  (hash: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    changeFavourite(hash, true, async () => {
      try {
        const payload = await ApiClient.addUserFavourite(hash);
        dispatch({ type: ACTIONS.AddFavourite, payload });
      } catch (error) {
        dispatch(tellUnchanged('addRetailerToFavourites threw an error', error));
      }
    });

export const removeRetailerFromFavourites =
  (hash: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    changeFavourite(hash, false, async () => {
      try {
        await ApiClient.removeUserFavourite(hash);
        dispatch({ type: ACTIONS.RemoveFavourite, payload: hash });
      } catch (error) {
        dispatch(tellUnchanged('removeRetailerFromFavourites threw an error', error));
      }
    });

/** `callback` learns at once whether the retailer was a favourite. Ends with the service's answer. */
export const toggleFavourite =
  (
    favourites: Favourite[],
    hash: string,
    callback: (wasFavourite: boolean) => void,
    showSnackBar = true,
  ): AppThunk<Promise<void>> =>
  (dispatch) => {
    const isFavourite =
      runningChanges.get(hash)?.willBeFavourite ?? retailerIsFavourite(favourites, hash);
    callback(isFavourite);
    if (showSnackBar) {
      const { addedFavourite, removedFavourite } = SnackbarStrings;
      dispatch(displaySnackBar(isFavourite ? removedFavourite : addedFavourite));
    }
    haptics.trigger('notificationSuccess');
    return dispatch(
      isFavourite ? removeRetailerFromFavourites(hash) : addRetailerToFavourites(hash),
    );
  };
