import { ACTIONS } from '../actions';
import { sliceReducer } from '../slice';

/** The whole slice is one value. */
export const tenancyInterstitialContent = sliceReducer<unknown>(null, {
  [ACTIONS.SetTenancyInterstitial]: (_, content: unknown) => content ?? null,
});
