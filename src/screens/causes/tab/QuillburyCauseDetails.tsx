/*
 * Loads the invitation and the facts beside the cause, and gives all three to both the phone and
 * the tablet layout. None waits for another, so the page can be drawn with any of them still to
 * come.
 */
import { ReactiveComponent } from '@/components/layout/ReactiveComponent';
import { ifLoaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { ApiClient } from '@/core/api/ApiClient';

import { useReferralDetails } from '../invitation/useReferralDetails';
import type { CauseDetailsRecord } from './causeDetailsRecord';
import { PhoneCausePage } from './PhoneCausePage';
import { TabletCausePage } from './TabletCausePage';
import type { CauseFacts } from './types';

/** What the editors allow the page to tell of a cause. The client reports a failure. */
async function loadFacts(): Promise<CauseFacts> {
  const toggles = await ApiClient.getFeatureToggles();
  return {
    showCauseUrl: toggles['mobile-app-cause-details-url'] ?? false,
    showCauseCharity: toggles['mobile-app-cause-details-charity'] ?? false,
  };
}

/**
 * Stands in while the toggles load and when they fail, so that a detail the editors have switched
 * off never shows for a moment.
 */
const NO_FACTS: CauseFacts = { showCauseUrl: false, showCauseCharity: false };

/** The Cause tab of the main edition. */
export function QuillburyCauseDetails({ causeDetails }: { causeDetails?: CauseDetailsRecord }) {
  const invitation = useReferralDetails();
  const facts = ifLoaded(useLoaded(loadFacts)) ?? NO_FACTS;
  // Loaded above the choice of layout, so turning the device to another width does not ask for it
  // again.
  const page = { causeDetails, invitation, facts };
  return (
    <ReactiveComponent
      breakpoint375={<PhoneCausePage {...page} />}
      breakpoint768={<TabletCausePage {...page} />}
    />
  );
}
