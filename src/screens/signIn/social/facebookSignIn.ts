/*
 * Signs a member in with Facebook and, where the service knows no such profile, leads on to the
 * sign-up. Facebook's dialog yields an id and a token, which the service exchanges for a session.
 * If it answers 401 and the edition has a cause of its own, the profile is read and passed to the
 * sign-up screens. The platforms differ in where the identity and the profile come from: iOS
 * decodes them from a token, others ask the Facebook library. The asking and reading steps also
 * serve the sign-up's own Facebook button.
 */
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { isOutage, readServiceError, type ServiceError } from '@/core/api/requests';
import { AppConfig } from '@/core/config/AppConfig';
import { isIOS } from '@/core/config/device';
import { isValidField, validateName } from '@/core/helpers/validation';
import type { RouteName } from '@/core/navigation/routes';
import { watchPage } from '@/core/navigation/watchPage';
import { loginBegin, loginEnd } from '@/core/appState/actions';
import { checkConnection } from '@/core/appState/network';
import type { AppThunk } from '@/core/store';
import { loginError } from '@/core/store/slices/appState';
import { loginExistingUser } from '@/core/session/begin';
import { beginEntry } from '@/core/session/entries';
import { facebookLogin } from '@/platform/facebookLogin';
import type { FacebookProfile } from '@/platform/facebookLogin/types';
import { LoginScreenStrings } from '@/strings/signIn';

import { decodeJWTPayload } from './base64';
import { openSignUp } from './openSignUp';
import { enrollUserBiometrics } from '../biometrics/enrolment';
import type { BiometricEnrolmentOptions } from '../biometrics/types';

const source = 'Facebook';

export const NO_FACEBOOK_DETAILS = 'Failed to get Facebook details';

export type FacebookIdentity = { facebookId: string; accessToken: string };

/**
 * Either field may be missing, as the caller checks both. On iOS a missing or unreadable token
 * decodes to an empty payload, so the id is undefined rather than an exception.
 */
async function readIdentity(): Promise<Partial<FacebookIdentity>> {
  if (!isIOS()) {
    const token = await facebookLogin.currentAccessToken();
    return { facebookId: token?.userID, accessToken: token?.accessToken };
  }
  const accessToken = await facebookLogin.authenticationToken();
  return { facebookId: decodeJWTPayload(accessToken).sub, accessToken: accessToken ?? undefined };
}

/** Asks the member to sign in with Facebook. Null when they gave up; rejects without an identity. */
export async function authenticateWithFacebook() {
  // Ends an earlier Facebook session first, so that the token read afterwards belongs to this
  // sign-in.
  facebookLogin.logOut();
  const { isCancelled, declinedPermissions } = await facebookLogin.logIn([
    'email',
    'public_profile',
  ]);
  // Must come before the identity is read: a member who gave up has no token, and would otherwise
  // be reported as an error.
  if (isCancelled) return null;
  const { facebookId, accessToken } = await readIdentity();
  if (!isValidField(facebookId) || !isValidField(accessToken)) throw new Error(NO_FACEBOOK_DETAILS);
  return { facebookId, accessToken, isEmailDeclined: declinedPermissions.includes('email') };
}

/** On iOS the token itself tells who the member is: after a limited login nothing else does. */
export async function readFacebookProfile(
  accessToken: string,
  isEmailDeclined: boolean,
): Promise<FacebookProfile> {
  if (!isIOS()) {
    // A declined address is left out of the request. The iOS branch below needs no such choice,
    // because it takes whatever the token carries.
    const fields = isEmailDeclined ? 'first_name,last_name' : 'email,first_name,last_name';
    return facebookLogin.getProfile(accessToken, fields);
  }
  const { given_name, family_name, email } = decodeJWTPayload(accessToken);
  return { first_name: given_name, last_name: family_name, email };
}

/** What the sign-up screens are given of a Facebook member. */
export function makeFacebookData(identity: FacebookIdentity, profile: FacebookProfile) {
  // A missing address becomes an empty text, which the sign-up takes as the sign to ask the
  // visitor for it.
  const email = profile.email ?? '';
  return {
    oAuthData: {
      oAuthProvider: 'facebook',
      oAuthClientId: identity.facebookId,
      oAuthClientUsername: email,
      oAuthAccessToken: identity.accessToken,
    },
    personalData: {
      firstName: validateName(profile.first_name),
      lastName: validateName(profile.last_name),
      email,
    },
  };
}

/**
 * Derived from the function, so the screens' type follows a change of what it returns.
 */
export type FacebookData = ReturnType<typeof makeFacebookData>;

/** A profile without an account goes on to the sign-up for the edition's own cause. */
const startSignUp =
  (
    identity: FacebookIdentity,
    isEmailDeclined: boolean,
    hasLeft: () => boolean,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    let profile: FacebookProfile;
    try {
      // Read before the terms and in a try of its own, so that a failure here gets its own event
      // and message.
      profile = await readFacebookProfile(identity.accessToken, isEmailDeclined);
    } catch {
      Analytics.login('facebookError', { message: 'GraphAPI request failed' });
      dispatch(loginError(NO_FACEBOOK_DETAILS));
      return;
    }
    try {
      const terms = await ApiClient.getSupporterTerms();
      const facebookData = makeFacebookData(identity, profile);
      // Checked after both waits: a visitor who has moved on is not pulled into this sign-up.
      if (!hasLeft()) dispatch(openSignUp(terms, { facebookData }));
    } catch (error) {
      const { code, message } = error as ServiceError;
      Analytics.notification('createUserAccount', Level.Error, { code, message, source });
      dispatch(loginError(LoginScreenStrings.error.unavailable));
    }
  };

/**
 * Runs the whole sign-in and handles its failures itself, by an event and a message on the form.
 * The early exits after loginBegin call loginEnd on their own, and the finally block does so for
 * the rest.
 */
export const loginViaFacebook =
  (route: RouteName, options?: BiometricEnrolmentOptions): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const hasLeft = watchPage();
    if (!(await dispatch(checkConnection(route)))) {
      dispatch(loginEnd());
      return;
    }
    dispatch(loginBegin());

    let identity: Awaited<ReturnType<typeof authenticateWithFacebook>>;
    try {
      identity = await authenticateWithFacebook();
    } catch {
      Analytics.login('facebookError', { message: NO_FACEBOOK_DETAILS });
      dispatch(loginError(NO_FACEBOOK_DETAILS));
      dispatch(loginEnd());
      return;
    }
    // Giving up is logged but shows no error.
    if (!identity) {
      Analytics.login('loginCancelled', { source });
      dispatch(loginEnd());
      return;
    }

    try {
      const session = await ApiClient.loginViaFacebook(identity.facebookId, identity.accessToken);
      // Begun once there is a session, and before the enrolment, so that a newer entry during that
      // wait can be noticed.
      const isOvertaken = beginEntry();
      if (options) await enrollUserBiometrics(options, session);
      await loginExistingUser(session, dispatch, source, isOvertaken);
    } catch (failure) {
      // Failures of the enrolment and of the entry arrive here too, not just a refusal by the
      // service.
      const { code, message } = readServiceError(failure);
      Analytics.login('loginFail', { source, message });
      const { failedFacebookLogin, unavailable } = LoginScreenStrings.error;
      dispatch(loginError(isOutage(failure) ? unavailable : failedFacebookLogin));
      // A 401 is taken to mean that no account belongs to this profile. An edition without its own
      // cause has nothing to sign up for here, so the visitor stays with the error.
      if (code === 401 && AppConfig.defaultCauseHash) {
        // Not awaited, so loginEnd below runs while the profile and terms are still loading. It
        // catches the failures of both itself.
        dispatch(startSignUp(identity, identity.isEmailDeclined, hasLeft));
      }
    } finally {
      dispatch(loginEnd());
    }
  };
