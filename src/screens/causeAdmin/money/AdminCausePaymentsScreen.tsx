import { useEffect } from 'react';

import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { adobeTrackState } from '@/core/analytics/tracking';
import { useToggle } from '@/core/flags/features';
import { createCauseUrl } from '@/core/links/accountUrls';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { useAppSelector } from '@/core/store';
import { useAccountUrls } from '@/screens/account';
import { CauseAdminScreen } from '@/strings/causeAdmin';

import { CauseAdminPage } from '../CauseAdminPage';
import { PaymentsView } from './PaymentsView';
import { TotalsView } from './TotalsView';

/** What the administered cause has been paid, and what it will be. */
export function AdminCausePaymentsScreen() {
  const causeId = useAppSelector((state) => state.adminCauses.activeCause?.id);

  useEffect(() => {
    adobeTrackState('Cause area - payments');
  }, []);

  return (
    <CauseAdminPage
      title={CauseAdminScreen.screens.adminCausePaymentsScreen.headerText}
      closingEvent="dashboardTappedClosePaymentReceived"
    >
      {causeId !== undefined && <CausePayments causeId={causeId} />}
    </CauseAdminPage>
  );
}

function CausePayments({ causeId }: { causeId: number }) {
  const [withTotals, isToggleLoading] = useToggle('mobile-app-admin-show-donations-totals');
  const { statements } = useAccountUrls();
  if (isToggleLoading) return <FullScreenSpinner />;

  const Figures = withTotals ? TotalsView : PaymentsView;
  return (
    <Figures
      causeId={causeId}
      onPressStatements={() => openAuthenticatedUrl(createCauseUrl(statements, causeId))}
    />
  );
}
