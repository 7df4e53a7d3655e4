/*
 * Keeps the partner causes' slugs: an empty list until `SetPartnershipsData` replaces it whole
 * with its payload.
 */
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

/** The slugs of the edition's partner causes. */
export type WhitelabelPartnershipsState = { partnershipUris: string[] };

export const whitelabelPartnerships = sliceReducer<WhitelabelPartnershipsState>(
  { partnershipUris: [] },
  { [ACTIONS.SetPartnershipsData]: replaceField<WhitelabelPartnershipsState>()('partnershipUris') },
);
