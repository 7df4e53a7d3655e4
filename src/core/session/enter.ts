/** How a start or a sign-in ends: in the app, or with the reason why not. */
import { setInitialNavigationState } from '../appState/actions';
import { checkConnection, displayFatalError, handleNetworkState } from '../appState/network';
import { reportFailure } from '../analytics/reportFailure';
import { requestHandler } from '../http/requestHandlerInstance';
import { navigation } from '../navigation/navigationRef';
import { ROUTES, type RouteName } from '../navigation/routes';
import { whenDrawn } from '../navigation/whenDrawn';
import { navigateToScreen } from '../ports';
import type { AppDispatch, AppThunk } from '../store';
import { returnToLogin } from './end';
import { asThisMember, type IsOvertaken } from './entries';

/** Opens a screen as soon as the signed-in app is there to hold it: something may stand before it. */
export async function openWhenDrawn(
  dispatch: AppDispatch,
  isOvertaken: IsOvertaken,
  screen: string,
  parameter?: string,
) {
  await whenDrawn(ROUTES.RouteDrawerNavigator);
  if (!isOvertaken()) dispatch(navigateToScreen(navigation, screen as RouteName, parameter));
}

/** Shows the app, then the screen that was asked for. */
export function navigateToOverride(
  screen: string,
  parameter: string | undefined,
  dispatch: AppDispatch,
  isOvertaken: IsOvertaken,
) {
  dispatch(
    setInitialNavigationState({
      isAuthenticated: true,
      appIsLoading: false,
      isNonSupporter: false,
    }),
  );
  openWhenDrawn(dispatch, isOvertaken, screen, parameter);
}

/**
 * Only a member whose session is over has to sign in again. Everybody else stays signed in, behind a
 * screen whose button goes on with the start.
 */
export const explainFailedEntry =
  (message: string, error: unknown, isOvertaken: IsOvertaken): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isLate = asThisMember(isOvertaken);
    const isSignedIn = await requestHandler.isSignedIn();
    if (isLate()) return;
    if (!isSignedIn) {
      reportFailure(message, error);
      // Other services may still know the member.
      return dispatch(returnToLogin(isOvertaken));
    }
    const isConnected = await dispatch(checkConnection('', 'stay'));
    if (isLate()) return;
    // No route to come back to: the start has shown none.
    dispatch(
      isConnected
        ? displayFatalError(message, error)
        : handleNetworkState(false, '', 'showOffline'),
    );
  };
