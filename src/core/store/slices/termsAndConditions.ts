import { AppConfig } from '../../config/AppConfig';
import { WhitelabelSelector } from '../../config/edition';
import { makePoliciesArray } from '../../helpers/policies';
import type { MarketingRadioGroup, MemberTerms, PolicyReference, TermsPolicy } from '../../types';
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

/** The member terms with the member's answers. Further policies of the terms stand beside these. */
export type TermsAndConditionsState = {
  isLoading: boolean;
  isAvailable: boolean;
  marketingConsent: boolean;
  marketingConsentCustom: boolean;
  policies: PolicyReference[];
  /** Empty until the terms arrive, as is `marketingPreferences`. */
  userTerms: Partial<TermsPolicy>;
  marketingPreferences: Partial<TermsPolicy>;
  marketingPreferencesRadioGroup?: MarketingRadioGroup;
  /** The edition's own marketing question. */
  marketingPreferencesCustom?: TermsPolicy;
};

const defaultConsent = () => WhitelabelSelector.select({ qby: true, default: false });

const replace = replaceField<TermsAndConditionsState>();

export const termsAndConditions = sliceReducer<TermsAndConditionsState>(
  {
    isLoading: false,
    isAvailable: false,
    marketingConsent: defaultConsent(),
    marketingConsentCustom: false,
    policies: [],
    userTerms: {},
    marketingPreferences: {},
  },
  {
    [ACTIONS.SetTermsLoading]: replace('isLoading'),
    [ACTIONS.SetTermsMarketingConsent]: replace('marketingConsent'),
    [ACTIONS.SetCustomTermsMarketingConsent]: replace('marketingConsentCustom'),
    [ACTIONS.SetTermsContent]: (_, terms: MemberTerms) => {
      const { [`marketingPreferences_${AppConfig.appName}`]: editionQuestion, ...shared } = terms;
      return {
        ...shared,
        userTerms: shared.userTerms ?? {},
        marketingPreferences: shared.marketingPreferences ?? {},
        isLoading: false,
        isAvailable: true,
        marketingConsent: defaultConsent(),
        marketingConsentCustom: false,
        policies: makePoliciesArray(shared),
        marketingPreferencesCustom: editionQuestion,
      };
    },
  },
);
