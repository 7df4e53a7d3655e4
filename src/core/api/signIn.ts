/** Signing up, in and out. Each way in gives the same session. */
import { facebookLogin } from '@/platform/facebookLogin';

import { AppConfig } from '../config/AppConfig';
import { isIOS } from '../config/device';
import { newestOnly } from '../helpers/newestOnly';
import { pathSegment } from '../http/paths';
import { requestHandler } from '../http/requestHandlerInstance';
import { sharing } from '../http/sharing';
import { authorisation, readTokens } from '../http/tokens';
import { ROUTES } from '../navigation/routes';
import type { UDO, User } from './account';
import { readSupportedCause, type Cause } from './causes';
import { submitApiError } from './submitApiError';
import {
  asMember,
  publicly,
  readDetail,
  readDetails,
  isOutage,
  readServiceError,
  reporting,
} from './requests';

const { v3Urls } = AppConfig;

export type UserData = { user: User; cause: Cause; udo?: UDO };

/** The answer of every sign-in operation and of the start-up member fetch. */
export type UserSession = { userDataResponse: UserData; nextScreen?: string };

/** One policy of the member terms. Which texts it carries depends on the policy. */
export type TermsPolicy = {
  uid: string;
  _version: number;
  statement?: string;
  agreement?: string;
  [field: string]: unknown;
};

/** The member terms of the edition: named policies. */
export type MemberTerms = Record<string, TermsPolicy>;

export type PolicyReference = { policy_id: string; policy_version: number };

/** What every way of signing up sends to create an account. */
export type SignUpPayload = {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  causeHash: string;
  policies: PolicyReference[];
  registrationSource: string;
  userTerms: boolean;
  marketingPreferences: boolean;
  referralId?: number;
  oAuthProvider?: string;
  oAuthClientId?: string;
  oAuthClientUsername?: string;
  oAuthAccessToken?: string;
  appleCredentials?: { code: string; idToken: string };
  /** Id, version, text and place of the terms and of each marketing question. */
  [acceptedText: string]: unknown;
};

export type AppleCredential = { identityToken: string | null; authorizationCode: string | null };

const loginSource = () => (isIOS() ? 'ios-app' : 'android-app');

function readSession(body: unknown): UserSession {
  const { user, cause } = readDetails<UserData>(body);
  return { userDataResponse: { user, cause: readSupportedCause(cause), udo: {} } };
}

const beginSignIn = newestOnly();

let decisions = 0;

/** The member has logged in or out by themselves. */
export const noteDecision = () => void decisions++;

/** For a link that signs somebody in. Gives what tells whether the member has decided otherwise since. */
export function watchDecisions() {
  const before = decisions;
  return () => decisions !== before;
}

/** From here on, the phone is not for a sign-in or sign-up that is still on its way. */
export const overtakeSignIns = () => void beginSignIn();

/**
 * The member's tokens are stored before the session is given, so that member requests work. An attempt
 * that a newer one has overtaken never ends: there is nobody left to tell.
 */
async function signIn(url: string, data: unknown): Promise<UserSession> {
  const isOvertaken = beginSignIn();
  try {
    const answer = await requestHandler.post({ url, requiresAuth: false, data });
    if (!isOvertaken()) {
      noteDecision();
      await requestHandler.login(answer);
      return readSession(answer.body);
    }
    requestHandler.discard(answer);
  } catch (failure) {
    if (!isOvertaken()) throw failure;
  }
  return new Promise(() => {});
}

/** A refusal is thrown as the service words it: code 409 means that the account exists. */
export async function createUser(signUp: SignUpPayload) {
  try {
    return await signIn(v3Urls.createUser, signUp);
  } catch (failure) {
    throw readServiceError(failure);
  }
}

export async function login(email: string, password: string) {
  try {
    return await signIn(v3Urls.login, {
      email,
      password,
      loginSource: AppConfig.loginTrackingTag,
    });
  } catch (failure) {
    if (isOutage(failure)) throw failure;
    throw new Error('Unauthorised');
  }
}

export const loginViaApple = ({ identityToken, authorizationCode }: AppleCredential) =>
  signIn(v3Urls.loginWithApple, {
    idToken: identityToken,
    code: authorizationCode,
    source: loginSource(),
  });

export const loginViaFacebook = (facebookId: string, accessToken: string) =>
  signIn(v3Urls.loginFacebook, { accessToken, facebookId, source: loginSource() });

/** A refusal is thrown as the service words it, after it has been reported. */
export async function biometricLogin(installationId: string, timestamp: string, signature: string) {
  try {
    return await signIn(v3Urls.biometricsLogin, { installationId, timestamp, signature });
  } catch (failure) {
    submitApiError(failure);
    throw readServiceError(failure);
  }
}

export async function logout() {
  facebookLogin.logOut();
  await endSession();
}

const endSession = reporting(async () => {
  await requestHandler.logout();
});

export async function getUserData(): Promise<UserSession> {
  return { ...readSession(await asMember.get(v3Urls.userMe)), nextScreen: ROUTES.HomeTab };
}

/** Whose session it is that the request handler has opened and not yet taken. */
export async function getUserOfSession({ body }: { body: unknown }) {
  const headers = authorisation(readTokens(body).accessToken);
  const answer = await requestHandler.get({ url: v3Urls.userMe, clientOptions: { headers } });
  return readSession(answer.body).userDataResponse.user;
}

export const getSupporterTerms = sharing(
  reporting(async () =>
    readDetail<MemberTerms>(
      await publicly.get(v3Urls.terms, { whitelabel: AppConfig.appName }),
      'terms',
    ),
  ),
);

export const addBiometricPublicKey = reporting(
  async (installationId: string, publicKey: string) =>
    (await asMember.post(v3Urls.biometrics, { data: { installationId, publicKey } })) as {
      details?: { success?: boolean };
    },
);

export const deleteBiometricPublicKey = reporting(async (installationId: string) => {
  await asMember.delete(`${v3Urls.biometrics}/${pathSegment(installationId)}`);
});
