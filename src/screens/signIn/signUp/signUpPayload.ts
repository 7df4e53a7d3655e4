/*
 * Joins the member, the cause, the accepted terms, a usable referral and any OAuth data into the
 * body of the request for a new account.
 */
import type { SignUpPayload } from '@/core/api/signIn';
import { AppConfig } from '@/core/config/AppConfig';
import type { TermsAndConditionsState } from '@/core/store/slices/termsAndConditions';
import type { SignUpSource } from '@/core/session/begin';

import { acceptedTerms } from './acceptedTerms';

type NewMember = Pick<SignUpPayload, 'firstName' | 'lastName' | 'email' | 'password'>;

/** What Apple or Facebook vouches with. */
export type OAuthData = Pick<
  SignUpPayload,
  | 'oAuthProvider'
  | 'oAuthClientId'
  | 'oAuthClientUsername'
  | 'oAuthAccessToken'
  | 'appleCredentials'
>;

type SignUp = {
  member: NewMember;
  causeHash: string;
  terms: TermsAndConditionsState;
  source: SignUpSource;
  /** As the invitation's link gives it. */
  referralId?: string;
  oAuthData?: OAuthData;
};

/**
 * One to fifteen digits, which Number can hold exactly: "456" passes, while "4.5", "four" and a
 * missing text do not.
 */
const isWholeNumber = (text = '') => /^\d{1,15}$/.test(text);

/**
 * Spreading false or undefined adds no key, so an unusable referral or absent OAuth data leaves no
 * trace in the request.
 */
export const makeSignUpPayload = ({
  member,
  causeHash,
  terms,
  source,
  referralId,
  oAuthData,
}: SignUp): SignUpPayload => ({
  ...member,
  causeHash,
  registrationSource: AppConfig.registrationSource,
  ...acceptedTerms(terms, causeHash, source),
  ...(isWholeNumber(referralId) && { referralId: Number(referralId) }),
  ...oAuthData,
});
