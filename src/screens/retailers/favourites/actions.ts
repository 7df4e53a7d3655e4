/** Keeps the member's favourites at the service and in the store. */
import type { UnknownAction } from '@reduxjs/toolkit';

import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import { isOutage } from '@/core/api/requests';
import { displayFailure, displaySnackBar, initialiseFavourites } from '@/core/appState/actions';
import { newestOnly } from '@/core/helpers/newestOnly';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import type { AppThunk } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { setFavouriteChanges } from '@/core/store/slices/favouriteChanges';
import { type Favourite, retailerIsFavourite } from '@/core/store/slices/userFavourites';
import { haptics } from '@/platform/haptics';
import { SnackbarStrings } from '@/strings/shared';

type Change = { willBeFavourite: boolean; settled: Promise<void> };

/** What the service is being told, by retailer. The store's list follows only with the answer. */
const runningChanges = new Map<string, Change>();
let sessionOfChanges = 0;

/** Changes end with the session: whoever signs in next has favourites of their own. */
function getRunningChanges() {
  if (sessionOfChanges !== requestHandler.session) runningChanges.clear();
  sessionOfChanges = requestHandler.session;
  return runningChanges;
}

const showChanges = () =>
  setFavouriteChanges(
    Object.fromEntries(
      [...getRunningChanges()].map(([hash, { willBeFavourite }]) => [hash, willBeFavourite]),
    ),
  );

async function fetchFavourites() {
  const first = await ApiClient.getUserFavourites();
  return [...first, ...(await ApiClient.getFurtherFavourites(first))];
}

const begin = newestOnly();

/**
 * Other devices change the favourites too, and their rates depend on the day and on the member's cause.
 * Rejects without an answer, and when a star is being changed: the answer may not know of it.
 */
export const renewFavourites =
  (supportingRegisteredCharity: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isOver = requestHandler.watchSession();
    const isOvertaken = begin();
    const favourites = await fetchFavourites();
    if (isOver()) return;
    if (isOvertaken() || getRunningChanges().size > 0) {
      throw new Error('The favourites have changed while they were read');
    }
    dispatch(initialiseFavourites(favourites, supportingRegisteredCharity));
  };

const added = (payload: unknown) => ({ type: ACTIONS.AddFavourite, payload });
const removed = (payload: string) => ({ type: ACTIONS.RemoveFavourite, payload });

const sendAddition = async (hash: string) => added(await ApiClient.addUserFavourite(hash));

async function sendRemoval(hash: string) {
  await ApiClient.removeUserFavourite(hash);
  return removed(hash);
}

/** In an outage the service may have made the change all the same: its list tells. */
async function findOut(hash: string, willBeFavourite: boolean, error: unknown) {
  if (!isOutage(error)) throw error;
  const favourite = (await fetchFavourites()).find((retailer) => retailer.hash === hash);
  if (Boolean(favourite) !== willBeFavourite) throw error;
  return favourite ? added(favourite) : removed(hash);
}

/** Changes of one retailer reach the service one after another, in the order of the taps. */
const changeFavourite =
  (
    hash: string,
    willBeFavourite: boolean,
    send: (hash: string) => Promise<UnknownAction>,
    failure: string,
  ): AppThunk<Promise<void>> =>
  (dispatch) => {
    const changes = getRunningChanges();
    const isOver = requestHandler.watchSession();

    const settle = async () => {
      if (isOver()) return;
      const outcome = await send(hash)
        .catch((error: unknown) => findOut(hash, willBeFavourite, error))
        .catch((error: unknown) => {
          reportFailure(failure, error);
          // The message has said otherwise.
          return displayFailure(SnackbarStrings.unchangedFavourites);
        });
      if (isOver()) return;
      // What has been read meanwhile is older.
      begin();
      dispatch(outcome);
      if (changes.get(hash) === change) changes.delete(hash);
      dispatch(showChanges());
    };
    const before = changes.get(hash)?.settled ?? Promise.resolve();
    const change: Change = { willBeFavourite, settled: before.then(settle) };
    changes.set(hash, change);
    dispatch(showChanges());
    return change.settled;
  };

export const addRetailerToFavourites = (hash: string) =>
  changeFavourite(hash, true, sendAddition, 'addRetailerToFavourites threw an error');

export const removeRetailerFromFavourites = (hash: string) =>
  changeFavourite(hash, false, sendRemoval, 'removeRetailerFromFavourites threw an error');

type ToggleReport = (wasFavourite: boolean) => void;

/** The retailer that the message on view tells of. */
let lastToggled = '';

/** `callback` learns at once whether the retailer was a favourite. Ends with the service's answer. */
export const toggleFavourite =
  (
    favourites: Favourite[],
    hash: string,
    callback: ToggleReport,
    showSnackBar = true,
  ): AppThunk<Promise<void>> =>
  (dispatch) => {
    const isFavourite =
      getRunningChanges().get(hash)?.willBeFavourite ?? retailerIsFavourite(favourites, hash);
    callback(isFavourite);
    if (showSnackBar) {
      const { addedFavourite, removedFavourite } = SnackbarStrings;
      lastToggled = hash;
      dispatch(displaySnackBar(isFavourite ? removedFavourite : addedFavourite));
    }
    haptics.trigger('notificationSuccess');
    return dispatch(
      isFavourite ? removeRetailerFromFavourites(hash) : addRetailerToFavourites(hash),
    );
  };

/** Takes back what the message on view tells of. */
export const undoLastToggle = (
  favourites: Favourite[],
  callback: (hash: string, wasFavourite: boolean) => void,
) => {
  const hash = lastToggled;
  return toggleFavourite(favourites, hash, (wasFavourite) => callback(hash, wasFavourite));
};
