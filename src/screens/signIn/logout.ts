/*
 * Takes the member's data out of the app and ends the session at the service. The order matters:
 * the network check comes first, then the slices are emptied, and the visitors' app is shown only
 * once the service has answered.
 */
import { Analytics } from '@/core/analytics/Analytics';
import { ApiClient } from '@/core/api/ApiClient';
import { resetExperimentData, resetFeatureToggleData } from '@/core/flags/features';
import { updateIterableUserEmail } from '@/core/session/marketing';
import type { NavigationObject } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import {
  clearInitialDeepLinkState,
  resetAdminCause,
  resetFavourites,
  resetHomeDisplayState,
  resetUserTransactions,
  showVisitorsApp,
} from '@/core/appState/actions';
import { registerForPush } from '@/core/session/member';
import { navigateToLogin } from '@/core/session/navigateToLogin';
import { getCurrentNetworkState } from '@/core/appState/network';
import type { AppThunk } from '@/core/store';

/** Signs the member out. Offline it changes nothing, as the member would still be signed in. */
export const logout =
  (navigation: NavigationObject): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      // The result is not used. What counts is a rejection, which jumps to the catch before
      // anything has been reset.
      await getCurrentNetworkState();
      Analytics.authenticationChange(false);
      registerForPush('0');
      await updateIterableUserEmail(null);

      // Cleared before `showVisitorsApp`, so that the visitors' app does not open on the member's
      // favourites, transactions or flags.
      dispatch(resetHomeDisplayState());
      dispatch(resetFavourites());
      dispatch(resetUserTransactions());
      dispatch(resetAdminCause());
      dispatch(clearInitialDeepLinkState());
      dispatch(resetExperimentData());
      dispatch(resetFeatureToggleData());

      // Waited for: a sign-in that starts meanwhile would lose its tokens.
      await ApiClient.logout();
      dispatch(showVisitorsApp());
      navigateToLogin();
    } catch {
      navigation.navigate(ROUTES.Onboarding);
    }
  };
