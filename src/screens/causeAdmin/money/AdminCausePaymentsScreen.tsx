import { useEffect } from 'react';

import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { adobeTrackState } from '@/core/analytics/tracking';
import { useToggle } from '@/core/flags/features';
import { createCauseUrl } from '@/core/links/accountUrls';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { useAccountUrls } from '@/screens/account';
import { CauseAdminScreen } from '@/strings/causeAdmin';

import { CauseFiguresPage } from '../CauseAdminPage';
import { PaymentsView } from './PaymentsView';
import { TotalsView } from './TotalsView';

/** What the administered cause has been paid, and what it will be. */
export const AdminCausePaymentsScreen = () => (
  <CauseFiguresPage
    title={CauseAdminScreen.screens.adminCausePaymentsScreen.headerText}
    closingEvent="dashboardTappedClosePaymentReceived"
    state="payments"
  >
    {(causeId) => <CausePayments causeId={causeId} suppressAdobeEvents />}
  </CauseFiguresPage>
);

type CausePaymentsProps = {
  causeId: number;
  /** For a page that tells product analytics itself that it is on view. */
  suppressAdobeEvents?: boolean;
};

export function CausePayments({ causeId, suppressAdobeEvents }: CausePaymentsProps) {
  const [withTotals, isToggleLoading] = useToggle('mobile-app-admin-show-donations-totals');
  const { statements } = useAccountUrls();
  useEffect(() => {
    if (!suppressAdobeEvents) adobeTrackState('donation screen - payments');
  }, [suppressAdobeEvents]);
  if (isToggleLoading) return <FullScreenSpinner />;

  const Figures = withTotals ? TotalsView : PaymentsView;
  return (
    <Figures
      causeId={causeId}
      onPressStatements={() => openAuthenticatedUrl(createCauseUrl(statements, causeId))}
    />
  );
}
