import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { reportFailure } from '@/core/analytics/reportFailure';
import { errorToText } from '@/core/helpers/failure';
import { ApiClient } from '@/core/api/ApiClient';
import { isOutage } from '@/core/api/requests';
import { AppConfig } from '@/core/config/AppConfig';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES, type RouteName } from '@/core/navigation/routes';
import { loginBegin, loginEnd } from '@/core/appState/actions';
import { checkConnection } from '@/core/appState/network';
import type { AppDispatch, AppThunk } from '@/core/store';
import { loginError, type InitialDeepLinkState } from '@/core/store/slices/appState';
import { setCurrentlySelectedCauseDetails } from '@/core/store/slices/createAccountViewState';
import { setTermsContent } from '@/core/session/terms';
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
import { OfflineStrings } from '@/strings/shared';
import { LoginScreenStrings } from '@/strings/signIn';

import {
  dropSignUpOfOthers,
  getAppleAuthDetails,
  isAppleSignUpStarted,
  readStartedAppleSignUp,
  storeAppleAuthDetails,
  storeStartedAppleSignUp,
} from './appleRecords';
import { Base64 } from './base64';
import { enrollUserBiometrics } from '../biometrics/enrolment';
import type { BiometricEnrolmentOptions } from '../biometrics/types';

const source = 'Apple';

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
  if (message) throw { code, message } satisfies AppleFailure;
  return credential;
}

export const isAppleCancellation = (failure: unknown) =>
  Number((failure as AppleFailure).code) === APPLE_CANCELLED;

/** An identity without an account goes on to the sign-up: with the edition's cause if it has one. */
async function navigateToSignUpScreen(
  causeHash: string,
  dispatch: AppDispatch,
  user?: string,
  event?: EventName,
  extra?: object,
) {
  dispatch(loginEnd());
  if (event) Analytics.login(event, extra);
  if (!causeHash) {
    navigate(ROUTES.SignUpCauseSearch);
    return;
  }
  await getAppleAuthDetails(dispatch, user);
  dispatch(setTermsContent(await ApiClient.getSupporterTerms()));
  dispatch(setCurrentlySelectedCauseDetails(causeHash, AppConfig.defaultCauseName));
  navigate(ROUTES.SignUpOptionsContinueSocialScreen);
}

/** Goes on with a sign-up that was left half done; tells whether there was one. */
async function resumeSignUp(dispatch: AppDispatch) {
  try {
    if (!(await isAppleSignUpStarted())) return false;
    const started = await readStartedAppleSignUp();
    await navigateToSignUpScreen(AppConfig.defaultCauseHash, dispatch, started?.user);
  } catch (error) {
    reportFailure('Failed to get Apple Auth Details', error);
    dispatch(loginEnd());
    dispatch(loginError(OfflineStrings.title));
  }
  return true;
}

/** Signs in with the device's own Sign in with Apple. */
export const loginViaApple =
  (route: RouteName, options?: BiometricEnrolmentOptions): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await dispatch(checkConnection(route)))) {
      dispatch(loginError(LoginScreenStrings.error.failedAppleSignIn));
      return;
    }
    dispatch(loginBegin());
    if (await resumeSignUp(dispatch)) return;

    let credential: AppleCredential;
    try {
      credential = await authenticateWithApple();
    } catch (failure) {
      if (!isAppleCancellation(failure)) {
        Analytics.login('loginFail', { source, message: (failure as AppleFailure).message });
      }
      dispatch(loginEnd());
      return;
    }
    if (credential.email) storeAppleAuthDetails(credential);

    try {
      const session = await ApiClient.loginViaApple(credential);
      const isOvertaken = beginEntry();
      if (options) {
        const isEnrolled = await enrollUserBiometrics(options, session);
        Analytics.login(isEnrolled ? 'biometricsAllowed' : 'biometricsNotAllowed', {
          sensorType: options.sensorType,
        });
      }
      await loginExistingUser(session, dispatch, source, isOvertaken);
    } catch (failure) {
      if (isOutage(failure)) {
        Analytics.login('loginFail', { source, message: errorToText(failure) });
        dispatch(loginError(LoginScreenStrings.error.unavailable));
        dispatch(loginEnd());
        return;
      }
      const canSignUp = credential.email && appleSignIn.isSignUpButtonSupported;
      const { user } = credential;
      if (canSignUp) storeStartedAppleSignUp(credential);
      else await dropSignUpOfOthers(user);
      const signUp = canSignUp
        ? navigateToSignUpScreen(AppConfig.defaultCauseHash, dispatch, user, 'AppleSignInNoAccount')
        : navigateToSignUpScreen(AppConfig.defaultCauseHash, dispatch, user, 'loginFail', {
            source,
            message: errorToText(failure),
          });
      // Without the terms, whose failure reports itself, the visitor stays on the login form.
      await signUp.catch(() => dispatch(loginError(LoginScreenStrings.error.unavailable)));
    }
  };

/** The service puts a session fingerprint in place of "[FP]". */
function constructReturnUrl({ screen, param }: InitialDeepLinkState = {}) {
  const target =
    (screen ? `&screen=${screen}` : '') + (param ? `&param=${encodeURIComponent(param)}` : '');
  return `qby://apple?fp=[FP]${target}`;
}

/** Somebody who comes back without having signed in finds the form ready. */
function endLoadingOnReturn(dispatch: AppDispatch) {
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
    const watch = endLoadingOnReturn(dispatch);
    try {
      const returnTo = Base64.btoa(constructReturnUrl(deepLink));
      const { loginUrls, loginTrackingTag } = AppConfig;
      await links.openURL(
        `${loginUrls.signInWithAppleViaBrowser}?returnTo=${returnTo}&loginSource=${loginTrackingTag}`,
      );
    } catch {
      watch.remove();
      dispatch(loginError(LoginScreenStrings.error.failedAppleSignIn));
      dispatch(loginEnd());
    }
  };
