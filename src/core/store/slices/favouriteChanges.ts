import { createSelector } from '@reduxjs/toolkit';

import { ACTIONS } from '../actions';
import { sliceReducer } from '../slice';
import type { Favourite } from './userFavourites';

/** What the service is being told, by retailer: whether it is to be a favourite. */
export type FavouriteChanges = Record<string, boolean>;

const NONE: FavouriteChanges = {};

export const favouriteChanges = sliceReducer(NONE, {
  [ACTIONS.SetFavouriteChanges]: (_, changes: FavouriteChanges) => changes,
});

export const setFavouriteChanges = (payload: FavouriteChanges) => ({
  type: ACTIONS.SetFavouriteChanges,
  payload,
});

/** Retailers whose stars are filled. */
export type Starred = Pick<Favourite, 'hash'>[];

type State = { userFavourites: Favourite[]; favouriteChanges: FavouriteChanges };

/** As the member has left the stars, also before the service answers. */
export const selectStarred = createSelector(
  [(state: State) => state.userFavourites, (state: State) => state.favouriteChanges],
  (favourites, changes): Starred => [
    ...favourites.filter(({ hash }) => !(hash in changes)),
    ...Object.keys(changes)
      .filter((hash) => changes[hash])
      .map((hash) => ({ hash })),
  ],
);
