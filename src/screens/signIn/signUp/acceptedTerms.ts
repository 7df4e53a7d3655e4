/** How the request for a new account tells which texts the member was shown and what they answered. */
import type { SignUpPayload, TermsPolicy } from '@/core/api/signIn';
import type { TermsAndConditionsState } from '@/core/store/slices/termsAndConditions';
import type { SignUpSource } from '@/core/session/begin';

const pathOf = (causeHash: string, source: SignUpSource) =>
  `qby://signup/cause/${causeHash}/${source}`;

const generateUserTermsFields = (
  userTerms: Partial<TermsPolicy>,
  causeHash: string,
  source: SignUpSource,
) => ({
  userTerms: true,
  userTermsId: userTerms.uid,
  userTermsStatement: userTerms.statement,
  userTermsPath: pathOf(causeHash, source),
  userTermsVersion: userTerms._version,
});

/** `custom` names the fields of the edition's own question. */
function generateMarketingPreferencesFields(
  preferences: Partial<TermsPolicy>,
  consent: boolean,
  causeHash: string,
  source: SignUpSource,
  custom = false,
) {
  const name = custom ? 'marketingPreferencesCustom' : 'marketingPreferences';
  return {
    [name]: consent,
    [`${name}Id`]: preferences.uid,
    [`${name}Statement`]: preferences.agreement,
    [`${name}Path`]: pathOf(causeHash, source),
    [`${name}Version`]: preferences._version,
  };
}

type AcceptedTerms = Pick<SignUpPayload, 'policies' | 'userTerms' | 'marketingPreferences'>;

/** Everything that a request for an account takes from the terms. */
export const acceptedTerms = (
  terms: TermsAndConditionsState,
  causeHash: string,
  source: SignUpSource,
): AcceptedTerms => ({
  policies: terms.policies,
  ...generateUserTermsFields(terms.userTerms, causeHash, source),
  marketingPreferences: terms.marketingConsent,
  ...generateMarketingPreferencesFields(
    terms.marketingPreferences,
    terms.marketingConsent,
    causeHash,
    source,
  ),
  ...(terms.marketingPreferencesCustom &&
    generateMarketingPreferencesFields(
      terms.marketingPreferencesCustom,
      terms.marketingConsentCustom,
      causeHash,
      source,
      true,
    )),
});
