/** How a session ends: the member signs out, or the service does not renew it. */
import { storage } from '@/platform/storage';
import { webCookies } from '@/platform/webCookies';

import { Analytics } from '../analytics/Analytics';
import { reportFailure } from '../analytics/reportFailure';
import { ApiClient } from '../api/ApiClient';
import {
  clearInitialDeepLinkState,
  clearWayIntoApp,
  hideSnackBar,
  resetAdminCause,
  resetCauseTransactions,
  resetFavourites,
  resetHomeDisplayState,
  resetUserTransactions,
  showVisitorsApp,
} from '../appState/actions';
import { forgetAdministeredCause } from '../causes/administeredCause';
import { AppConfig } from '../config/AppConfig';
import { stopJoining } from '../http/sharing';
import { setJourneyBroken } from '../reminder/status';
import { explainEndedSession } from '../ports';
import { claimPhoneRecords } from '../rewards/claimPhoneRecords';
import type { User } from '../api/account';
import type { AppThunk } from '../store';
import type { InitialNavigationState } from '../store/slices/appState';
import { setFavouriteChanges } from '../store/slices/favouriteChanges';
import { beginEntry } from './entries';
import { updateIterableUserEmail } from './marketing';
import { registerForPush } from './push';
import { forgetSessionFlags } from './sessionFlags';
import { navigateToLogin } from './signInStack';

/** All that knows the member, but for the session itself. */
const forgetTraces = (): AppThunk => (dispatch) => {
  dispatch(clearWayIntoApp());
  dispatch(resetHomeDisplayState());
  dispatch(resetFavourites());
  dispatch(setFavouriteChanges({}));
  dispatch(resetUserTransactions());
  dispatch(resetAdminCause());
  dispatch(resetCauseTransactions());
  dispatch(forgetSessionFlags());
  dispatch(hideSnackBar());
  setJourneyBroken(false);
  claimPhoneRecords();
  storage.removeItem(AppConfig.memberIdStorageKey).catch(() => {});
  forgetAdministeredCause();

  Analytics.authenticationChange(false);
  registerForPush('0');
  updateIterableUserEmail(null);
  webCookies.clear().catch((error) => reportFailure('The web sites were not forgotten', error));
};

/** Ends when the phone has forgotten the member, whether or not any service can be told. */
export const forgetMember = (): AppThunk<Promise<void>> => async (dispatch) => {
  // The next log-in must not wait for a request that hangs.
  stopJoining();
  dispatch(forgetTraces());
  // The client has reported why.
  await ApiClient.logout().catch(() => {});
};

/** For each start and sign-in: the session before may have ended without anybody taking leave of it. */
export const forgetFormerMember =
  (present?: User): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const former = await storage.getItem(AppConfig.memberIdStorageKey).catch(() => null);
    if (former && former !== String(present?.id)) dispatch(forgetTraces());
  };

export const logout = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isOvertaken = beginEntry();
  ApiClient.noteDecision();
  dispatch(clearInitialDeepLinkState());
  dispatch(showVisitorsApp());
  // `Login` may sign in by itself at once, and would lose its tokens to this sign-out.
  await dispatch(forgetMember());
  navigateToLogin(isOvertaken, { hasLoggedOut: true });
};

/** The service has ended the session. A link that the member has followed waits for their sign-in. */
export const returnToLogin =
  (isOvertaken = beginEntry()): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(showVisitorsApp());
    await dispatch(forgetMember());
    navigateToLogin(isOvertaken).then(() => {
      if (!isOvertaken()) dispatch(explainEndedSession());
    });
  };

/** However many requests find the session over, the member is led to `Login` once. */
export const leaveEndedSession =
  ({ isAuthenticated, appIsLoading }: InitialNavigationState): AppThunk =>
  (dispatch) => {
    // A start that is on its way finds out by itself.
    if (isAuthenticated && !appIsLoading) dispatch(returnToLogin());
  };
