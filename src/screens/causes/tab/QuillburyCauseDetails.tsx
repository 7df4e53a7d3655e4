import { useEffect, useState } from 'react';

import { ReactiveComponent } from '@/components/layout/ReactiveComponent';
import { ApiClient } from '@/core/api/ApiClient';

import { useReferralDetails } from '../invitation/useReferralDetails';
import type { CauseDetailsRecord } from './causeDetailsRecord';
import { PhoneCausePage } from './PhoneCausePage';
import { TabletCausePage } from './TabletCausePage';
import type { CauseFacts } from './types';

/** What the editors allow the page to tell of a cause: nothing until that is known. */
function useCauseFacts() {
  const [facts, setFacts] = useState<CauseFacts>({ showCauseUrl: false, showCauseCharity: false });
  useEffect(() => {
    ApiClient.getFeatureToggles().then(
      (toggles) =>
        setFacts({
          showCauseUrl: toggles['mobile-app-cause-details-url'] ?? false,
          showCauseCharity: toggles['mobile-app-cause-details-charity'] ?? false,
        }),
      // The client has reported the failure.
      () => {},
    );
  }, []);
  return facts;
}

/** The Cause tab of the main edition. */
export function QuillburyCauseDetails({ causeDetails }: { causeDetails?: CauseDetailsRecord }) {
  const { causeReferralDetails } = useReferralDetails();
  const page = { causeDetails, inviteText: causeReferralDetails?.ctaTitle, facts: useCauseFacts() };
  return (
    <ReactiveComponent
      breakpoint375={<PhoneCausePage {...page} />}
      breakpoint768={<TabletCausePage {...page} windowWidth={768} />}
      breakpoint1024={<TabletCausePage {...page} windowWidth={1024} />}
      breakpoint1366={<TabletCausePage {...page} windowWidth={1366} />}
    />
  );
}
