import { isCauseAdmin } from '@/core/causes';
import { useContentQuery } from '@/core/content/graphql';
import { useAppSelector } from '@/core/store';

import {
  CauseReferralDetailsReference,
  mapCauseReferralDetails,
  type ReferralSection,
} from './causeReferral';

export const GET_CAUSE_REFERRAL_DETAILS = `
  query GetCauseReferralDetails($causeReferralDetailsReference: String!) {
    all_referral_section(where: { content_reference: $causeReferralDetailsReference }) {
      items {
        terms_conditions {
          href
        }
        paragraph
        heading
        email_text
        app_referral_cta_text
      }
    }
  }
`;

type Answer = { all_referral_section?: { items?: ReferralSection[] | null } | null };

/** The texts with which a member invites others; administrators of a cause have their own. */
export function useReferralDetails() {
  const isAdmin = useAppSelector((state) => isCauseAdmin(state.appState.user.isCauseAdmin));
  const { admin, supporter } = CauseReferralDetailsReference;
  const { loading, error, data } = useContentQuery<Answer>(GET_CAUSE_REFERRAL_DETAILS, {
    causeReferralDetailsReference: isAdmin ? admin : supporter,
  });
  const section = data?.all_referral_section?.items?.[0];
  return {
    isLoading: loading,
    error,
    causeReferralDetails: section && mapCauseReferralDetails(section),
  };
}
