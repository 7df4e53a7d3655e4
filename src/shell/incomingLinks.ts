import { Analytics } from '@/core/analytics/Analytics';
import { errorToText } from '@/core/helpers/failure';
import { Event, Level } from '@/core/analytics/tables';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { AppConfig } from '@/core/config/AppConfig';
import { matchScreenToRoute, readInitialUrl } from '@/core/links/deepLinks';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { setInitialDeepLinkState } from '@/core/appState/actions';
import type { AppDispatch, AppThunk } from '@/core/store';
import { storage } from '@/platform/storage';

import type { StartupTarget } from './memberStart';
import { loadApp, setupNonAuthDefaults } from './startup';

/** Routes that a sign-in on the web site returns to. */
const WEB_SIGN_INS: Partial<Record<RouteName, string>> = {
  [ROUTES.HomeTab]: '',
  [ROUTES.Facebook]: AppConfig.invalidFaceBookToken,
  [ROUTES.Apple]: AppConfig.invalidAppleToken,
};

/** Trades the link's fingerprint for a session. Without one the link still opens its target. */
async function signInByFingerprint(dispatch: AppDispatch, fingerprint: string) {
  try {
    // The session's tokens are kept in the install record, which a new install does not have yet.
    if (!(await storage.getItem(AppConfig.installStorageKey)))
      await dispatch(setupNonAuthDefaults());
    await requestHandler.exchangeFingerprint({ fingerprint });
    return true;
  } catch (error) {
    Analytics.monitoring(Level.Error, {
      message: 'The fingerprint of a link could not be exchanged',
      error: errorToText(error),
    });
    return false;
  }
}

const isRouteName = (text: string): text is RouteName =>
  Object.values<string>(ROUTES).includes(text);

/** Who has signed in on the web site goes on to the route that the link's path names, if any. */
function webSignInTarget(
  route: RouteName,
  isSignedIn: boolean,
  path: string | null,
): StartupTarget {
  Analytics.login(isSignedIn ? Event.LoginSuccess : Event.LoginFail, { source: route });
  if (isSignedIn && path && isRouteName(path)) return plainTarget(path, path);
  return {
    ...plainTarget(ROUTES.HomeTab, '', isSignedIn ? '' : WEB_SIGN_INS[route]),
    pushNotificationPermissionCheck: isSignedIn && !path,
  };
}

const plainTarget = (screen: RouteName, parameter?: string, token = ''): StartupTarget => ({
  screen,
  accessToken: token,
  refreshToken: token,
  pushNotificationPermissionCheck: false,
  parameter,
});

/** Starts the app at the place that a URL names; null starts it as usual. */
export const processInitialUrl =
  (url: string | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const link = url ? readInitialUrl(url) : null;
    const isSignedIn = link?.fingerprint
      ? await signInByFingerprint(dispatch, link.fingerprint)
      : false;

    let target: StartupTarget | null = null;
    if (link?.route) {
      target =
        link.route in WEB_SIGN_INS
          ? webSignInTarget(link.route, isSignedIn, link.path)
          : plainTarget(link.route, link.parameter);
      dispatch(setInitialDeepLinkState(target.screen, target.parameter));
    }
    await dispatch(loadApp(target));
  };

/** Starts the app at the place that a push message names. */
export const processInitialPushNotification =
  (action: string, url?: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    Analytics.pushNotification(Event.PushNotificationReceived, { url, action });
    const key = action.toLowerCase();
    const isGoto = key === 'goto';
    const route = matchScreenToRoute(isGoto ? (url?.toLowerCase() ?? 'home') : key);
    if (!route) {
      Analytics.monitoring(Level.Warn, {
        message: 'PushNotifcation payload - ignoring unknown action',
        action,
        url,
      });
    }
    const target = plainTarget(
      route ?? ROUTES.HomeTab,
      isGoto ? undefined : url,
      AppConfig.defaultToken,
    );
    dispatch(setInitialDeepLinkState(target.screen, target.parameter));
    await dispatch(loadApp(target));
  };
