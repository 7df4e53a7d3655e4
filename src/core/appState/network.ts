/** Connectivity, and the two states in which the whole app shows that it cannot go on. */
import { connectivity } from '@/platform/connectivity';
import { crashReporter } from '@/platform/crashReporter';

import { reportFailure } from '../analytics/reportFailure';
import { errorToText } from '../helpers/failure';
import { getInstallationId } from '../http/installStore';
import { LogObject } from '../native/NativeBridge';
import { rememberRoute } from '../navigation/navigationRef';
import type { AppThunk } from '../store';
import { ACTIONS } from '../store/actions';
import { setInitialNavigationState } from './actions';

export const setNetworkState = (isConnected: boolean) => ({
  type: ACTIONS.SetNetworkState,
  payload: isConnected,
});

/** The route that the offline screen returns to. */
export const updateLastRoute = (route: string) => ({
  type: ACTIONS.UpdateLastRoute,
  payload: route,
});

export const setFatalError = () => ({ type: ACTIONS.SetFatalError });

/** Rejects when the device is offline. */
export async function getCurrentNetworkState() {
  const { isConnected } = await connectivity.fetch();
  if (!isConnected) throw new Error('Not connected');
}

/** What a load that finds no connection does to the screen on view. */
export type WhenOffline = 'showOffline' | 'stay';

export const handleNetworkState =
  (isConnected: boolean, lastRoute: string, whenOffline: WhenOffline = 'stay'): AppThunk =>
  (dispatch) => {
    dispatch(setNetworkState(isConnected));
    dispatch(updateLastRoute(lastRoute));
    if (!isConnected && whenOffline === 'showOffline') {
      rememberRoute();
      dispatch(setInitialNavigationState({ appIsLoading: false, appIsOffline: true }));
    }
  };

/** What a loader asks first. A false answer is on record, and on view unless the screen is to stay. */
export const checkConnection =
  (route: string, whenOffline: WhenOffline = 'showOffline'): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      await getCurrentNetworkState();
      return true;
    } catch {
      dispatch(handleNetworkState(false, route, whenOffline));
      return false;
    }
  };

/** Reports the error when called; the action that it gives shows the error screen. */
export function displayFatalError(message: string, error: unknown): AppThunk {
  LogObject('DISPLAY FATAL ERROR :: ', { message, stringifiedError: errorToText(error) });
  reportFailure(message, error);
  return (dispatch) => {
    dispatch(setFatalError());
    dispatch(setInitialNavigationState({ appIsLoading: false, fatalError: true }));
  };
}

/** Tells the crash reporter whose app it watches; false when it could not be told. */
export async function setCrashlyticsAttributes(userId: string) {
  try {
    const installationId = (await getInstallationId()) ?? '';
    crashReporter.setUserId(userId);
    crashReporter.setAttributes({ installationId });
    return true;
  } catch {
    return false;
  }
}
