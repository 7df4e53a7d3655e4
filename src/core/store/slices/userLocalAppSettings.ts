/*
 * Remembers which tenancy interstitials were displayed; each report replaces the list with a copy,
 * detached from the caller's array.
 */
import { ACTIONS } from '../actions';
import { sliceReducer } from '../slice';

export type UserLocalAppSettingsState = { tenancyInterstitials: unknown[] };

export const userLocalAppSettings = sliceReducer<UserLocalAppSettingsState>(
  { tenancyInterstitials: [] },
  {
    [ACTIONS.SetTenancyInterstitialLastDisplayed]: (state, displayed: unknown[]) => ({
      ...state,
      tenancyInterstitials: [...displayed],
    }),
  },
);
