/** How a start or a sign-in ends: in the app, or with the reason why not. */
import { setInitialNavigationState } from '../appState/actions';
import { checkConnection, displayFatalError } from '../appState/network';
import { reportFailure } from '../analytics/reportFailure';
import { newestOnly } from '../helpers/newestOnly';
import { requestHandler } from '../http/requestHandlerInstance';
import { navigation } from '../navigation/navigationRef';
import { ROUTES, type RouteName } from '../navigation/routes';
import { whenDrawn } from '../navigation/whenDrawn';
import { navigateToScreen } from '../ports';
import type { AppDispatch, AppThunk } from '../store';
import { returnToLogin } from './end';

const begin = newestOnly();

/** Opens a screen as soon as the signed-in app is there to hold it, unless another is to open by then. */
export async function openWhenDrawn(dispatch: AppDispatch, screen: string, parameter?: string) {
  const isOvertaken = begin();
  await whenDrawn(ROUTES.RouteDrawerNavigator);
  if (!isOvertaken()) dispatch(navigateToScreen(navigation, screen as RouteName, parameter));
}

/** Shows the app, then the screen that was asked for. */
export function navigateToOverride(
  screen: string,
  parameter: string | undefined,
  dispatch: AppDispatch,
) {
  dispatch(
    setInitialNavigationState({
      isAuthenticated: true,
      appIsLoading: false,
      isNonSupporter: false,
    }),
  );
  openWhenDrawn(dispatch, screen, parameter);
}

/**
 * Only a member whose session is over has to sign in again. Everybody else stays signed in, behind a
 * screen whose button goes on with the start.
 */
export const explainFailedEntry =
  (message: string, error: unknown): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await requestHandler.isSignedIn())) {
      reportFailure(message, error);
      // Other services may still know the member.
      return dispatch(returnToLogin());
    }
    // No route to come back to: the start has shown none.
    if (await dispatch(checkConnection(''))) {
      dispatch(displayFatalError(message, error));
    }
  };
