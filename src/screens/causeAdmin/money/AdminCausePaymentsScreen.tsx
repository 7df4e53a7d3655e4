import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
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
    {(causeId) => <CausePayments causeId={causeId} />}
  </CauseFiguresPage>
);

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
