/** Signing in and out, the member's own data and the account. */
import { facebookLogin } from '@/platform/facebookLogin';

import { AppConfig } from '../config/AppConfig';
import { isIOS } from '../config/device';
import { ROUTES } from '../navigation/routes';
import type {
  FeatureToggleMap,
  MemberTerms,
  PolicyReference,
  UDO,
  UserData,
  UserSession,
} from '../types';
import { httpClient } from '../http/httpClient';
import { pathSegment } from '../http/paths';
import { submitApiError } from './reportFailure';
import { requestHandler } from '../http/requestHandlerInstance';
import {
  asMember,
  publicly,
  readDetail,
  readDetails,
  readServiceError,
  reporting,
} from './requests';

export type { ServiceError } from './requests';

const { v3Urls } = AppConfig;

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
  return { userDataResponse: { user, cause, udo: {} } };
}

/** The member's tokens are stored before the session is given, so that member requests work. */
async function signIn(url: string, data: unknown): Promise<UserSession> {
  const answer = await requestHandler.post({ url, requiresAuth: false, data });
  await requestHandler.login(answer);
  return readSession(answer.body);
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
  } catch {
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

export const getUDO = reporting(async () => {
  const { UDO } = readDetails<{ UDO?: UDO | null }>(await asMember.get(v3Urls.getUdo));
  return UDO ?? {};
});

export const getSupporterTerms = reporting(async () =>
  readDetail<MemberTerms>(
    await publicly.get(v3Urls.terms, { whitelabel: AppConfig.appName }),
    'terms',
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

/** The slugs of the edition's partner causes. */
export const getPartnerships = reporting(async () =>
  readDetail<string[]>((await httpClient.get(v3Urls.whitelabelPartnerships)).data, 'partnerSlugs'),
);

/** Asks the service each time; a name that is missing from the map is off. */
export const getFeatureToggles = reporting(async () =>
  readDetail<FeatureToggleMap>(await publicly.get(v3Urls.featureFlags), 'flags'),
);
