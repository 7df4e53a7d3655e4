/*
 * Signs a member in with Apple, by the device's own sheet or by a web page. On the device, the
 * credential goes to the service, and a session that comes back is handed on to begin the member's
 * entry. A refusal that is no outage leads to the sign-up instead, with the credential kept on the
 * device for the screens that follow. The web way ends here once the page is open: the result
 * comes back by a link.
 */
import { Analytics } from '@/core/analytics/Analytics';
import { errorToText } from '@/core/helpers/failure';
import { ApiClient } from '@/core/api/ApiClient';
import { isOutage } from '@/core/api/requests';
import type { UserSession } from '@/core/api/signIn';
import { AppConfig } from '@/core/config/AppConfig';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { watchPage } from '@/core/navigation/watchPage';
import { loginBegin, loginEnd } from '@/core/appState/actions';
import { checkConnection } from '@/core/appState/network';
import type { AppDispatch, AppThunk } from '@/core/store';
import { loginError, type InitialDeepLinkState } from '@/core/store/slices/appState';
import { loginExistingUser } from '@/core/session/begin';
import { beginEntry } from '@/core/session/entries';
import {
  APPLE_CANCELLED,
  AppleCredentialState,
  appleSignIn,
  type AppleCredential,
  type AppleFailure,
} from '@/platform/appleSignIn';
import { appState } from '@/platform/appState';
import { links } from '@/platform/links';
import { LoginScreenStrings } from '@/strings/signIn';

import {
  getAppleAuthDetails,
  storeAppleAuthDetails,
  storeStartedAppleSignUp,
} from './appleRecords';
import { Base64 } from './base64';
import { openSignUp } from './openSignUp';
import { enrollUserBiometrics } from '../biometrics/enrolment';
import type { BiometricEnrolmentOptions } from '../biometrics/types';

const source = 'Apple';

/**
 * A state that is not listed here yields no message, and its credential is accepted.
 */
const UNUSABLE_CREDENTIALS: Partial<Record<AppleCredentialState, string>> = {
  [AppleCredentialState.Revoked]: 'revoked',
  [AppleCredentialState.NotFound]: 'not found',
  [AppleCredentialState.Transferred]: 'transferred',
};

/** Rejects with an `AppleFailure`, also when the member closes Apple's sheet. */
export async function authenticateWithApple(): Promise<AppleCredential> {
  const credential = await appleSignIn.performRequest();
  const code = await appleSignIn.getCredentialState(credential.user);
  const message = UNUSABLE_CREDENTIALS[code];
  // The same shape as a failure of the sheet itself, so callers read code and message in one way
  // for both.
  if (message) throw { code, message } satisfies AppleFailure;
  return credential;
}

/**
 * The code is made a number first, so "5" and 5 count as the same. A failure without a code gives
 * NaN, which equals nothing, and so is no cancellation.
 */
export const isAppleCancellation = (failure: unknown) =>
  Number((failure as AppleFailure).code) === APPLE_CANCELLED;

/**
 * An identity without an account goes on to the sign-up: with the edition's cause if it has one. Whoever has
 * left the log-in page by then may be signing up already, for another cause.
 */
const startSignUp =
  (credential: AppleCredential, hasLeft: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Fetched before anything is stored: if this rejects, no started sign-up is left on the
    // device, and the caller shows the error.
    const terms = AppConfig.defaultCauseHash ? await ApiClient.getSupporterTerms() : undefined;
    if (hasLeft()) return;
    storeStartedAppleSignUp(credential);
    if (!terms) {
      navigate(ROUTES.SignUpCauseSearch);
      return;
    }
    // Reads the kept record rather than the credential, which lacks the address on later sign-ins.
    // It is awaited so that the details are in the store before the sign-up opens.
    await getAppleAuthDetails(dispatch, credential.user);
    dispatch(openSignUp(terms));
  };

/** Signs in with the device's own Sign in with Apple. */
export const loginViaApple =
  (route: RouteName, options?: BiometricEnrolmentOptions): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Taken before the first wait, so that leaving the page at any later point is noticed.
    const hasLeft = watchPage();
    if (!(await dispatch(checkConnection(route)))) {
      dispatch(loginError(LoginScreenStrings.error.failedAppleSignIn));
      return;
    }
    dispatch(loginBegin());

    let credential: AppleCredential;
    try {
      credential = await authenticateWithApple();
    } catch (failure) {
      // Closing the sheet is the member's choice and is not logged as a failed login. Either way
      // the form is released below.
      if (!isAppleCancellation(failure)) {
        Analytics.login('loginFail', { source, message: (failure as AppleFailure).message });
      }
      dispatch(loginEnd());
      return;
    }
    // Apple's later answers carry no address. Storing those too would overwrite the name and
    // address kept from the first one.
    if (credential.email) storeAppleAuthDetails(credential);

    let session: UserSession;
    try {
      session = await ApiClient.loginViaApple(credential);
    } catch (failure) {
      dispatch(loginEnd());
      // An outage says nothing about the account, so it must not start a sign-up. Any other
      // failure is taken to mean that there is none.
      const hasNoAccount = !isOutage(failure);
      // The address decides just which event is logged. Without one the visitor still goes on to
      // the sign-up.
      if (hasNoAccount && credential.email) Analytics.login('AppleSignInNoAccount');
      else Analytics.login('loginFail', { source, message: errorToText(failure) });

      const explain = () => dispatch(loginError(LoginScreenStrings.error.unavailable));
      // Without the terms, whose failure reports itself, the visitor stays on the login form.
      if (hasNoAccount) await dispatch(startSignUp(credential, hasLeft)).catch(explain);
      else explain();
      return;
    }
    // Begun before the enrolment, which may wait for the member, so that the check covers that
    // time as well.
    const isOvertaken = beginEntry();
    if (options) {
      const isEnrolled = await enrollUserBiometrics(options, session);
      Analytics.login(isEnrolled ? 'biometricsAllowed' : 'biometricsNotAllowed', {
        sensorType: options.sensorType,
      });
    }
    await loginExistingUser(session, dispatch, source, isOvertaken);
  };

/** The service puts a session fingerprint in place of "[FP]". */
function constructReturnUrl({ screen, param }: InitialDeepLinkState = {}) {
  // Screen "cause" with param "a b" gives "&screen=cause&param=a%20b". Without a deep link both
  // parts are empty and the link ends after the fingerprint.
  const target =
    (screen ? `&screen=${screen}` : '') + (param ? `&param=${encodeURIComponent(param)}` : '');
  return `qby://apple?fp=[FP]${target}`;
}

/** Somebody who comes back without having signed in finds the form ready. */
function endLoadingOnReturn(dispatch: AppDispatch) {
  // Changes to other states, such as going to the background when the browser opens, are passed
  // over. The first return to the app ends the loading and the watch with it.
  const watch = appState.onChange((state) => {
    if (state !== 'active') return;
    watch.remove();
    dispatch(loginEnd());
  });
  return watch;
}

/** Signs in on the service's web page, which leads back into the app by a link. */
export const signInWithAppleViaBrowser =
  (deepLink?: InitialDeepLinkState): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(loginBegin());
    // Set up before the page opens, so that the change of state can't be missed.
    const watch = endLoadingOnReturn(dispatch);
    try {
      const returnTo = Base64.btoa(constructReturnUrl(deepLink));
      const { loginUrls, loginTrackingTag } = AppConfig;
      await links.openURL(
        `${loginUrls.signInWithAppleViaBrowser}?returnTo=${returnTo}&loginSource=${loginTrackingTag}`,
      );
    } catch {
      // The page did not open, so there is no return to wait for. A watch left behind would end
      // the loading of a later attempt.
      watch.remove();
      dispatch(loginError(LoginScreenStrings.error.failedAppleSignIn));
      dispatch(loginEnd());
    }
  };
