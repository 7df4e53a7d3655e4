/*
 * Holds a member's referrals, the accompanying content and the referral link. It starts as
 * loading, and since the data actions leave that flag alone, only SetReferralLoading ends it.
 */
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type ReferAndEarnState = {
  isLoading: boolean;
  referrals: unknown[];
  content: Record<string, unknown>;
  referralLink: string;
};

const replace = replaceField<ReferAndEarnState>();

export const referAndEarn = sliceReducer<ReferAndEarnState>(
  { isLoading: true, referrals: [], content: {}, referralLink: '' },
  {
    [ACTIONS.SetReferralLoading]: replace('isLoading'),
    [ACTIONS.SetReferrals]: replace('referrals'),
    [ACTIONS.SetReferralContent]: replace('content'),
    [ACTIONS.SetReferralLink]: replace('referralLink'),
  },
);
