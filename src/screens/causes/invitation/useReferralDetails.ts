/*
 * Loads the invitation texts that suit the current user. The hook chooses a content reference by
 * whether the user administers a cause and hands it to useLoaded together with loadDetails, which
 * queries the service and maps the first section found to plain strings.
 */
import { useLoaded } from '@/components/loading/useLoaded';
import { reportFailure } from '@/core/analytics/reportFailure';
import { isCauseAdmin } from '@/core/store/slices/adminCauses';
import { queryContent } from '@/core/api/queryContent';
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

/**
 * Resolves to mapped texts or rejects; an answer without a section never passes as a set of empty
 * texts.
 */
async function loadDetails(causeReferralDetailsReference: CauseReferralDetailsReference) {
  const answer = await queryContent<Answer>(GET_CAUSE_REFERRAL_DETAILS, {
    causeReferralDetailsReference,
  });
  // A null section, null items and an empty list all end as undefined here. Items after the first
  // are ignored.
  const section = answer.all_referral_section?.items?.[0];
  if (section) return mapCauseReferralDetails(section);
  const message = `No invitation has the reference ${causeReferralDetailsReference}`;
  reportFailure(message);
  throw new Error(message);
}

/** The texts with which a member invites others; administrators of a cause have their own. */
export function useReferralDetails() {
  // Selects the yes or no and not the list, so a change of the list that leaves the answer the
  // same also leaves the reference the same.
  const isAdmin = useAppSelector((state) => isCauseAdmin(state.appState.user.isCauseAdmin));
  const { admin, supporter } = CauseReferralDetailsReference;
  return useLoaded(loadDetails, isAdmin ? admin : supporter);
}
