/*
 * Keeps a single token, empty at first, which each new one replaces.
 */
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

/** The token of the in-store partner. */
export type InStoreDetailsState = { token: string };

export const inStoreDetails = sliceReducer<InStoreDetailsState>(
  { token: '' },
  { [ACTIONS.SetInStoreDetailsToken]: replaceField<InStoreDetailsState>()('token') },
);

/**
 * The payload is the bare token, because it becomes the field's value directly.
 */
export const setInStoreDetailsToken = (token: string) => ({
  type: ACTIONS.SetInStoreDetailsToken,
  payload: token,
});
