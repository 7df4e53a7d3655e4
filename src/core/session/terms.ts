/** The terms that a new member accepts, and the answers to their marketing questions. */
import { ApiClient } from '../api/ApiClient';
import type { RouteName } from '../navigation/routes';
import { checkConnection, type WhenOffline } from '../appState/network';
import type { AppThunk } from '../store';
import { ACTIONS } from '../store/actions';
import type { MemberTerms } from '../api/signIn';

export const setMarketingConsent = (payload: boolean) => ({
  type: ACTIONS.SetTermsMarketingConsent,
  payload,
});

export const setCustomMarketingConsent = (payload: boolean) => ({
  type: ACTIONS.SetCustomTermsMarketingConsent,
  payload,
});

/** Whoever signs up next on this phone answers anew. */
export const resetConsent = () => ({ type: ACTIONS.ResetTermsConsent });

const setTermsLoading = (payload: boolean) => ({ type: ACTIONS.SetTermsLoading, payload });

export const setTermsContent = (payload: MemberTerms) => ({
  type: ACTIONS.SetTermsContent,
  payload,
});

/** Ends as soon as the terms are on their way: their readers follow the store. */
export const getMarketingTermsContent =
  (route: RouteName, whenOffline?: WhenOffline): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await dispatch(checkConnection(route, whenOffline)))) return;
    dispatch(setTermsLoading(true));
    ApiClient.getSupporterTerms().then(
      (terms) => dispatch(setTermsContent(terms)),
      // The client has reported why. The forms ask again.
      () => dispatch(setTermsLoading(false)),
    );
  };
