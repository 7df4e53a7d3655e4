import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { isOutage } from '@/core/api/requests';
import { readWaitingLink, setInitialDeepLinkState } from '@/core/appState/actions';
import { oneByOne } from '@/core/helpers/oneByOne';
import { matchScreenToRoute, readInitialUrl, type InitialLink } from '@/core/links/deepLinks';
import { readDestination } from '@/core/links/destination';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import type { StartupTarget } from '@/core/session/restore';
import { signInByFingerprint } from '@/core/session/signInByFingerprint';
import type { AppDispatch, AppThunk } from '@/core/store';

import { beginStart, loadApp, setupNonAuthDefaults } from './startup';
import { isBeingAnswered, isForMembers } from './signUpLinks';
import { askToSwitchMember } from './SwitchMemberDialog';

/** Routes that a sign-in on the web site returns to. */
const WEB_SIGN_INS = [ROUTES.HomeTab, ROUTES.Facebook, ROUTES.Apple] as const;
type WebSignIn = (typeof WEB_SIGN_INS)[number];
const isWebSignIn = (route: RouteName): route is WebSignIn =>
  WEB_SIGN_INS.some((name) => name === route);

type SignIn = 'signedIn' | 'declined' | 'failed' | 'outage';

/** Trades the link's fingerprint for a session. Without one the link still opens its target. */
async function followFingerprint(
  dispatch: AppDispatch,
  fingerprint: string,
  hasDecided: () => boolean,
): Promise<SignIn> {
  if (!fingerprint) return 'failed';
  try {
    // The session's tokens are kept in the install record, which a new install does not have yet.
    await dispatch(setupNonAuthDefaults());
    const isSignedIn = await dispatch(
      signInByFingerprint(fingerprint, hasDecided, askToSwitchMember),
    );
    return isSignedIn ? 'signedIn' : 'declined';
  } catch (error) {
    reportFailure('The fingerprint of a link could not be exchanged', error);
    return isOutage(error) ? 'outage' : 'failed';
  }
}

/** Whatever arrives after a link that signs somebody in waits for that, and goes on as whoever is there. */
const inTurn = oneByOne();

const isRouteName = (text: string): text is RouteName =>
  Object.values<string>(ROUTES).includes(text);

/** The place that a link names. A sign-in on the web site may name none. */
function readPlace({ route, parameter, fingerprint, path, pending }: InitialLink) {
  if (!route) return undefined;
  if (!isWebSignIn(route)) return { screen: route, parameter };
  if (fingerprint && path && isRouteName(path)) return { screen: path, parameter: path };
  const { screen, param } = pending;
  if (fingerprint && screen && isRouteName(screen)) {
    // Anybody can write such a link, and a page of the web site would open signed in as the member.
    return { screen, parameter: screen === ROUTES.ClickOut ? undefined : (param ?? undefined) };
  }
  return route === ROUTES.HomeTab ? { screen: route, parameter: '' } : undefined;
}

/** Why the login screen opens. Nobody who comes back to home is told. */
function explainFailure(route: WebSignIn, signIn: SignIn) {
  if (route === ROUTES.HomeTab) return undefined;
  if (signIn === 'outage') return signIn;
  return signIn === 'failed' ? route : undefined;
}

/** Who has signed in on the web site goes on to the place that waits for them, if any. */
const webSignInTarget =
  (route: WebSignIn, signIn: SignIn): AppThunk<StartupTarget> =>
  (dispatch) => {
    if (signIn !== 'declined') {
      const hasFailed = signIn === 'failed' || signIn === 'outage';
      Analytics.login(hasFailed ? 'loginFail' : 'loginSuccess', { source: route });
    }
    const { screen = ROUTES.HomeTab, param } = dispatch(readWaitingLink());
    return {
      screen: screen as RouteName,
      parameter: param,
      failedSignIn: explainFailure(route, signIn),
      pushNotificationPermissionCheck: signIn === 'signedIn' && screen === ROUTES.HomeTab,
    };
  };

/** Starts the app at the place that a URL names; null starts it as usual. */
export const processInitialUrl =
  (url: string | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const link = url ? readInitialUrl(url) : null;
    const place = link && readPlace(link);
    if (place && isBeingAnswered(place)) return;

    const isOvertaken = dispatch(
      beginStart(Boolean(place && !link.fingerprint && isForMembers(place))),
    );
    // Also for whoever signs in meanwhile, or has to sign in first.
    if (place) dispatch(setInitialDeepLinkState(place.screen, place.parameter));

    const hasDecided = ApiClient.watchDecisions();
    const signIn = await inTurn(() =>
      followFingerprint(dispatch, link?.fingerprint ?? '', hasDecided),
    );
    const target =
      link?.route && isWebSignIn(link.route)
        ? dispatch(webSignInTarget(link.route, signIn))
        : (place ?? null);
    if (!isOvertaken()) await dispatch(loadApp(target, isOvertaken));
  };

const readPushPlace = (action: string, url?: string) => {
  const key = action.toLowerCase();
  if (key === ROUTES.ClickoutAction && url) {
    const destination = readDestination(url);
    if (destination.opens === 'screen') {
      return { screen: destination.route, parameter: destination.parameter };
    }
  }
  const isGoto = key === 'goto';
  const route = matchScreenToRoute(isGoto ? (url?.toLowerCase() ?? 'home') : key);
  return route && { screen: route, parameter: isGoto ? undefined : url };
};

/** Starts the app at the place that a push message names. */
export const processInitialPushNotification =
  (action: string, url?: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    Analytics.pushNotification('pushNotificationReceived', { url, action });
    const place = readPushPlace(action, url);
    if (!place) {
      Analytics.monitoring(Level.Warn, {
        message: 'PushNotifcation payload - ignoring unknown action',
        action,
        url,
      });
    }
    const target: StartupTarget = place ?? { screen: ROUTES.HomeTab };
    if (isBeingAnswered(target)) return;

    const isOvertaken = dispatch(beginStart(isForMembers(target)));
    dispatch(setInitialDeepLinkState(target.screen, target.parameter));
    await inTurn(async () => {});
    if (!isOvertaken()) await dispatch(loadApp(target, isOvertaken));
  };
