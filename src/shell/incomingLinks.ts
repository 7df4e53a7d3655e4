import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { Level } from '@/core/analytics/tables';
import { isOutage } from '@/core/api/requests';
import { setInitialDeepLinkState } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import { matchScreenToRoute, readInitialUrl, type InitialLink } from '@/core/links/deepLinks';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import type { StartupTarget } from '@/core/session/restore';
import { signInByFingerprint } from '@/core/session/signInByFingerprint';
import type { AppDispatch, AppThunk } from '@/core/store';
import { storage } from '@/platform/storage';

import { loadApp, setupNonAuthDefaults } from './startup';
import { askToSwitchMember } from './SwitchMemberDialog';

/** Routes that a sign-in on the web site returns to. */
const WEB_SIGN_INS = [ROUTES.HomeTab, ROUTES.Facebook, ROUTES.Apple] as const;
type WebSignIn = (typeof WEB_SIGN_INS)[number];
const isWebSignIn = (route: RouteName): route is WebSignIn =>
  WEB_SIGN_INS.some((name) => name === route);

type SignIn = 'signedIn' | 'declined' | 'failed' | 'outage';

/** Trades the link's fingerprint for a session. Without one the link still opens its target. */
async function followFingerprint(dispatch: AppDispatch, fingerprint: string): Promise<SignIn> {
  try {
    // The session's tokens are kept in the install record, which a new install does not have yet.
    if (!(await storage.getItem(AppConfig.installStorageKey)))
      await dispatch(setupNonAuthDefaults());
    const isSignedIn = await dispatch(signInByFingerprint(fingerprint, askToSwitchMember));
    return isSignedIn ? 'signedIn' : 'declined';
  } catch (error) {
    reportFailure('The fingerprint of a link could not be exchanged', error);
    return isOutage(error) ? 'outage' : 'failed';
  }
}

const isRouteName = (text: string): text is RouteName =>
  Object.values<string>(ROUTES).includes(text);

/** Why the login screen opens. Nobody who comes back to home is told. */
function explainFailure(route: WebSignIn, signIn: SignIn) {
  if (route === ROUTES.HomeTab) return undefined;
  if (signIn === 'outage') return signIn;
  return signIn === 'failed' ? route : undefined;
}

/** Who has signed in on the web site goes on to the route that the link names, if any. */
function webSignInTarget(
  route: WebSignIn,
  signIn: SignIn,
  { path, pending: { screen, param } }: InitialLink,
): StartupTarget {
  const hasFailed = signIn === 'failed' || signIn === 'outage';
  if (signIn !== 'declined') {
    Analytics.login(hasFailed ? 'loginFail' : 'loginSuccess', { source: route });
  }
  if (!hasFailed && path && isRouteName(path)) return { screen: path, parameter: path };
  if (!hasFailed && screen && isRouteName(screen)) {
    return { screen, parameter: param ?? undefined };
  }
  return {
    screen: ROUTES.HomeTab,
    parameter: '',
    failedSignIn: explainFailure(route, signIn),
    pushNotificationPermissionCheck: signIn === 'signedIn' && !path,
  };
}

/** Starts the app at the place that a URL names; null starts it as usual. */
export const processInitialUrl =
  (url: string | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const link = url ? readInitialUrl(url) : null;
    const signIn = link?.fingerprint
      ? await followFingerprint(dispatch, link.fingerprint)
      : 'failed';

    let target: StartupTarget | null = null;
    if (link?.route) {
      target = isWebSignIn(link.route)
        ? webSignInTarget(link.route, signIn, link)
        : { screen: link.route, parameter: link.parameter };
      // A link from before waits for the next try.
      if (!target.failedSignIn) {
        dispatch(setInitialDeepLinkState(target.screen, target.parameter));
      }
    }
    await dispatch(loadApp(target));
  };

/** Starts the app at the place that a push message names. */
export const processInitialPushNotification =
  (action: string, url?: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    Analytics.pushNotification('pushNotificationReceived', { url, action });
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
    const target: StartupTarget = {
      screen: route ?? ROUTES.HomeTab,
      parameter: isGoto ? undefined : url,
    };
    dispatch(setInitialDeepLinkState(target.screen, target.parameter));
    await dispatch(loadApp(target));
  };
