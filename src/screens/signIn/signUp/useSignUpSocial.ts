import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import { validateName } from '@/core/helpers/validation';
import { generateGuid } from '@/core/helpers/ids';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { createAccountIsBusy, setErrorMessage } from '@/core/store/slices/createAccountViewState';
import type { UserSession } from '@/core/api/signIn';
import { loginExistingUser, type SignUpSource } from '@/core/session/begin';
import type { AppleCredential } from '@/platform/appleSignIn';
import type { FacebookProfile } from '@/platform/facebookLogin/types';
import { SignUpOptionsStrings } from '@/strings/signUp';

import {
  readAppleAuthDetails,
  readStartedAppleSignUp,
  storeAppleAuthDetails,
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
import { useChosenCause, type Invitation } from './invitation';
import { makeSignUpPayload, type OAuthData } from './signUpPayload';

export type SocialSource = Exclude<SignUpSource, 'Email'>;

/** What Apple or Facebook told of somebody, and what it vouches with. */
export type SocialData = {
  oAuthData: OAuthData;
  /** The e-mail address may be empty. */
  personalData: { firstName: string; lastName: string; email: string };
};

type AppleDetails = {
  email?: string | null;
  givenName?: string | null;
  familyName?: string | null;
};

const makeAppleData = (
  { authorizationCode, identityToken }: AppleCredential,
  { email, givenName, familyName }: AppleDetails,
): SocialData => ({
  oAuthData: {
    appleCredentials: { code: authorizationCode ?? '', idToken: identityToken ?? '' },
  },
  personalData: {
    firstName: validateName(givenName),
    lastName: validateName(familyName),
    email: email ?? '',
  },
});

const ownDetails = ({ email, fullName }: AppleCredential): AppleDetails => ({ email, ...fullName });

/** Signing up with Apple or Facebook, from scratch or with what a sign-in has already brought. */
export function useSignUpSocial(invitation: Invitation) {
  const dispatch = useAppDispatch();
  const { isCreatingUser, errorMessage } = useAppSelector((state) => state.createAccountViewState);
  const terms = useAppSelector((state) => state.termsAndConditions);
  const cause = useChosenCause(invitation.cause);

  const begin = (event: EventName) => {
    Analytics.signUpOptions(event);
    dispatch(setErrorMessage(''));
    dispatch(createAccountIsBusy(true));
  };

  const end = () => dispatch(createAccountIsBusy(false));

  const handleSignUp = async (source: SocialSource, { oAuthData, personalData }: SocialData) => {
    if (!personalData.email) {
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

  const failWithFacebook = (message: string) => {
    Analytics.signUpOptions('facebookError', { message });
    dispatch(setErrorMessage(NO_FACEBOOK_DETAILS));
    end();
  };

  const handleContinueWithFacebook = async () => {
    begin('tappedContinueWithFacebook');
    let identity: Awaited<ReturnType<typeof authenticateWithFacebook>>;
    try {
      identity = await authenticateWithFacebook();
    } catch {
      failWithFacebook(NO_FACEBOOK_DETAILS);
      return;
    }
    if (!identity) {
      Analytics.signUpOptions('loginCancelled', { source: 'Facebook' });
      end();
      return;
    }
    let profile: FacebookProfile;
    try {
      profile = await readFacebookProfile(identity.accessToken, identity.isEmailDeclined);
    } catch {
      failWithFacebook('GraphAPI request failed');
      return;
    }
    await handleSignUp('Facebook', makeFacebookData(identity, profile));
  };

  const handleContinueWithFacebookStored = async (facebookData: FacebookData) => {
    begin('tappedContinueWithFacebook');
    await handleSignUp('Facebook', facebookData);
  };

  const handleContinueWithApple = async () => {
    begin('tappedContinueWithApple');
    let credential: AppleCredential;
    try {
      credential = await authenticateWithApple();
    } catch (failure) {
      if (typeof failure === 'string') {
        const isKnown = failure === 'no email';
        dispatch(setErrorMessage(isKnown ? SignUpOptionsStrings.accountExists : failure));
      } else if (isAppleCancellation(failure)) {
        Analytics.signUpOptions('loginCancelled', { source: 'Apple' });
      }
      end();
      return;
    }
    // Should the sign-up fail, the next attempt gets no name and no address from Apple.
    if (credential.email) storeAppleAuthDetails(credential);

    let session: UserSession;
    try {
      session = await ApiClient.loginViaApple(credential);
    } catch {
      await signUpWithApple(credential);
      return;
    }
    end();
    await loginExistingUser(session, dispatch, 'Apple');
  };

  const signUpWithApple = async (credential: AppleCredential) => {
    let details = ownDetails(credential);
    if (!details.email) {
      try {
        details = (await readAppleAuthDetails(credential.user)) ?? {};
      } catch (error) {
        // The next screen asks for them.
        reportFailure('Device storage - reading Apple details failed', error);
      }
    }
    await handleSignUp('Apple', makeAppleData(credential, details));
  };

  const handleContinueWithAppleStored = async () => {
    begin('tappedContinueWithApple');
    const credential = await readStartedAppleSignUp().catch((error) => {
      reportFailure('Failed to get Apple Auth details', error);
      return null;
    });
    if (credential) await handleSignUp('Apple', makeAppleData(credential, ownDetails(credential)));
    else navigate(ROUTES.SignUp);
  };

  return {
    isCreatingUser,
    errorMessage,
    causeName: cause.name,
    handleContinueWithApple,
    handleContinueWithAppleStored,
    handleContinueWithFacebook,
    handleContinueWithFacebookStored,
  };
}
