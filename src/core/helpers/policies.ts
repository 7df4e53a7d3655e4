import type { MemberTerms, PolicyReference } from '../types';

/** Policies that are no part of what a new member accepts. */
const NOT_ACCEPTED = ['causeTerms', 'cookieConsent', 'marketingPreferences'];

/** The policies that a new member accepts, as the sign-up request names them. */
export const makePoliciesArray = (terms: MemberTerms): PolicyReference[] =>
  Object.entries(terms)
    .filter(([name]) => !NOT_ACCEPTED.includes(name))
    .map(([, { uid, _version }]) => ({ policy_id: uid, policy_version: _version }));
