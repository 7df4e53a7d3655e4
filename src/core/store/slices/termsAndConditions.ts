import type { MemberTerms, PolicyReference, TermsPolicy } from '../../api/signIn';
import { AppConfig } from '../../config/AppConfig';
import { WhitelabelSelector } from '../../config/edition';
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

/** Stands in the terms in place of a checkbox, when the marketing question is a choice of two. */
export type MarketingRadioGroup = { heading: string; agreetext: string; disagreetext: string };

/** Policies that are no part of what a new member accepts. */
const NOT_ACCEPTED = ['causeTerms', 'cookieConsent', 'marketingPreferences'];

/** The policies that a new member accepts, as the sign-up request names them. */
const makePoliciesArray = (terms: MemberTerms): PolicyReference[] =>
  Object.entries(terms)
    .filter(([name]) => !NOT_ACCEPTED.includes(name))
    .map(([, { uid, _version }]) => ({ policy_id: uid, policy_version: _version }));

/** The member terms with the member's answers. Further policies of the terms stand beside these. */
export type TermsAndConditionsState = {
  isLoading: boolean;
  isAvailable: boolean;
  /** The visitor has answered the marketing question; before that, `marketingConsent` is a proposal. */
  isMarketingAnswered: boolean;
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

/** A box may come ticked, but of two answers neither is given for the visitor. */
const proposeConsent = (terms: { marketingPreferencesRadioGroup?: unknown }) =>
  !terms.marketingPreferencesRadioGroup && defaultConsent();

const replace = replaceField<TermsAndConditionsState>();

export const termsAndConditions = sliceReducer<TermsAndConditionsState>(
  {
    isLoading: false,
    isAvailable: false,
    isMarketingAnswered: false,
    marketingConsent: defaultConsent(),
    marketingConsentCustom: false,
    policies: [],
    userTerms: {},
    marketingPreferences: {},
  },
  {
    [ACTIONS.SetTermsLoading]: replace('isLoading'),
    [ACTIONS.SetTermsMarketingConsent]: (state, marketingConsent: boolean) => ({
      ...state,
      marketingConsent,
      isMarketingAnswered: true,
    }),
    [ACTIONS.SetCustomTermsMarketingConsent]: replace('marketingConsentCustom'),
    [ACTIONS.ResetTermsConsent]: (state) => ({
      ...state,
      isMarketingAnswered: false,
      marketingConsent: proposeConsent(state),
      marketingConsentCustom: false,
    }),
    [ACTIONS.SetTermsContent]: (state, terms: MemberTerms) => {
      const { [`marketingPreferences_${AppConfig.appName}`]: editionQuestion, ...shared } = terms;
      return {
        ...shared,
        userTerms: shared.userTerms ?? {},
        marketingPreferences: shared.marketingPreferences ?? {},
        isLoading: false,
        isAvailable: true,
        isMarketingAnswered: state.isMarketingAnswered,
        marketingConsent: state.isMarketingAnswered
          ? state.marketingConsent
          : proposeConsent(shared),
        marketingConsentCustom: state.marketingConsentCustom,
        policies: makePoliciesArray(shared),
        marketingPreferencesCustom: editionQuestion,
      };
    },
  },
);
