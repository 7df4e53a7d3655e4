import { useRef } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import { isOutage } from '@/core/api/requests';
import type { UserSession } from '@/core/api/signIn';
import { errorToText } from '@/core/helpers/failure';
import { generateGuid } from '@/core/helpers/ids';
import { validateName } from '@/core/helpers/validation';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { watchPage } from '@/core/navigation/watchPage';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { loginExistingUser, type SignUpSource } from '@/core/session/begin';
import { beginEntry } from '@/core/session/entries';
import type { AppleCredential } from '@/platform/appleSignIn';
import { SignUpOptionsStrings } from '@/strings/signUp';
import { WelcomeScreenStrings } from '@/strings/welcome';

import {
  readAppleAuthDetails,
  storeAppleAuthDetails,
  takeStartedAppleSignUp,
} from '../social/appleRecords';
import { authenticateWithApple, isAppleCancellation } from '../social/appleSignIn';
import {
  authenticateWithFacebook,
  makeFacebookData,
  NO_FACEBOOK_DETAILS,
  readFacebookProfile,
  type FacebookData,
} from '../social/facebookSignIn';
import { signUpSocial } from '../social/socialSignUp';
import { beginSignUp, endSignUp } from './createAccount';
import { useChosenCause, type Invitation } from './invitation';
import { makeSignUpPayload, type OAuthData } from './signUpPayload';
import { moveToChosenCause } from './unansweredSignUp';

export type SocialSource = Exclude<SignUpSource, 'Email'>;

/** What Apple or Facebook told of somebody, and what it vouches with. */
export type SocialData = {
  oAuthData: OAuthData;
  /** The e-mail address may be empty. */
  personalData: { firstName: string; lastName: string; email: string };
};

/** What comes of asking Apple or Facebook. Without a reason for anything else, the visitor gave up. */
type Answer = SocialData | UserSession | { reason?: string };
type Ask = () => Promise<Answer>;

async function askFacebook(): Promise<Answer> {
  const fail = (message: string) => {
    Analytics.signUpOptions('facebookError', { message });
    return { reason: NO_FACEBOOK_DETAILS };
  };
  let identity: Awaited<ReturnType<typeof authenticateWithFacebook>>;
  try {
    identity = await authenticateWithFacebook();
  } catch {
    return fail(NO_FACEBOOK_DETAILS);
  }
  if (!identity) {
    Analytics.signUpOptions('loginCancelled', { source: 'Facebook' });
    return {};
  }
  try {
    const profile = await readFacebookProfile(identity.accessToken, identity.isEmailDeclined);
    return makeFacebookData(identity, profile);
  } catch {
    return fail('GraphAPI request failed');
  }
}

/** Apple tells the name and the address only once: later they are those that the device has kept. */
async function readAppleData(credential: AppleCredential): Promise<SocialData> {
  const { user, email, fullName, authorizationCode, identityToken } = credential;
  const kept = email
    ? null
    : await readAppleAuthDetails(user).catch((error) => {
        // The next screen asks for them.
        reportFailure('Device storage - reading Apple details failed', error);
        return null;
      });
  const { givenName, familyName } = kept ?? fullName ?? {};
  return {
    oAuthData: {
      appleCredentials: { code: authorizationCode ?? '', idToken: identityToken ?? '' },
    },
    personalData: {
      firstName: validateName(givenName),
      lastName: validateName(familyName),
      email: email ?? kept?.email ?? '',
    },
  };
}

/** Whoever has an account already gives their session. */
async function askApple(): Promise<Answer> {
  let credential: AppleCredential;
  try {
    credential = await authenticateWithApple();
  } catch (failure) {
    if (typeof failure === 'string') {
      return { reason: failure === 'no email' ? SignUpOptionsStrings.accountExists : failure };
    }
    if (isAppleCancellation(failure)) {
      Analytics.signUpOptions('loginCancelled', { source: 'Apple' });
    }
    return {};
  }
  if (credential.email) storeAppleAuthDetails(credential);

  try {
    return await ApiClient.loginViaApple(credential);
  } catch (failure) {
    if (!isOutage(failure)) return readAppleData(credential);
    // Nobody knows whether there is an account.
    Analytics.signUpOptions('loginFail', { source: 'Apple', message: errorToText(failure) });
    return { reason: WelcomeScreenStrings.error.unavailable };
  }
}

/** Signing up with Apple or Facebook, from scratch or with what a sign-in has already brought. */
export function useSignUpSocial(invitation: Invitation) {
  const dispatch = useAppDispatch();
  const { isCreatingUser, errorMessage } = useAppSelector((state) => state.createAccountViewState);
  const terms = useAppSelector((state) => state.termsAndConditions);
  const cause = useChosenCause(invitation.cause);

  const makeAccount = async (source: SocialSource, { oAuthData, personalData }: SocialData) => {
    if (!personalData.email) {
      dispatch(endSignUp());
      navigate(ROUTES.SignUpAdditionalInformation, {
        oAuthData,
        personalData,
        source,
        ...invitation,
      });
      return;
    }
    const payload = makeSignUpPayload({
      // A password that nobody knows: the member signs in as they signed up.
      member: { ...personalData, password: generateGuid() },
      causeHash: cause.hash,
      terms,
      source,
      referralId: invitation.referralId,
      oAuthData,
    });
    await dispatch(signUpSocial(payload, source));
  };

  const signUpWith = async (source: SocialSource, ask: Ask, make = makeAccount) => {
    dispatch(beginSignUp());
    const hasLeft = watchPage();
    const answer = await ask();
    if ('userDataResponse' in answer) {
      const isOvertaken = beginEntry();
      const session = await moveToChosenCause(answer, cause.hash);
      await loginExistingUser(session, dispatch, source, isOvertaken);
      dispatch(endSignUp());
      return;
    }
    // A link may have opened another page, which is for another cause.
    if (hasLeft()) return;
    if ('personalData' in answer) await make(source, answer);
    else dispatch(endSignUp(answer.reason));
  };

  const continueWith = (source: SocialSource, ask: Ask) => {
    Analytics.signUpOptions(`tappedContinueWith${source}`);
    return signUpWith(source, ask);
  };

  // What Apple vouches with is good for one try: the next one asks anew.
  const hasTried = useRef(false);
  const onceWithApple = (first: Ask): Ask => {
    if (hasTried.current) return askApple;
    hasTried.current = true;
    return first;
  };

  const readStarted = async (): Promise<Answer> => {
    const credential = await takeStartedAppleSignUp().catch((error) => {
      reportFailure('Failed to get Apple Auth details', error);
      return null;
    });
    if (credential) return readAppleData(credential);
    dispatch(endSignUp());
    navigate(ROUTES.SignUp);
    return {};
  };

  return {
    isCreatingUser,
    errorMessage,
    causeName: cause.name,
    handleContinueWithApple: () => continueWith('Apple', askApple),
    handleContinueWithAppleStored: () => continueWith('Apple', onceWithApple(readStarted)),
    handleContinueWithFacebook: () => continueWith('Facebook', askFacebook),
    handleContinueWithFacebookStored: (facebookData: FacebookData) =>
      continueWith('Facebook', async () => facebookData),
    /** For a form that asks for the rest: `make` knows what the visitor has entered. */
    completeSignUp: (source: SocialSource, data: SocialData, make: typeof makeAccount) => {
      const ask = async () => data;
      return signUpWith(source, source === 'Apple' ? onceWithApple(ask) : ask, make);
    },
  };
}
