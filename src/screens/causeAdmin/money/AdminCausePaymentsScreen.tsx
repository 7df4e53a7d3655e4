/*
 * Shows the payments of one cause in one of two layouts, chosen by a feature toggle.
 * `CausePayments` waits for the toggle, then mounts `Totals` or `Payments`, each of which loads
 * its own payment details. Both get the same handler for opening the statements. Their reload goes
 * back up to the toggle instead of repeating only their own request.
 */
import { useEffect } from 'react';

import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { useOnView } from '@/components/loading/useOnView';
import { adobeTrackState } from '@/core/analytics/tracking';
import { useToggle } from '@/core/flags/features';
import { createCauseUrl } from '@/core/links/accountUrls';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { useAccountUrls } from '@/screens/account';
import { CauseAdminScreen } from '@/strings/causeAdmin';

import { CauseFiguresPage } from '../CauseAdminPage';
import { getCausePaymentDetails } from './causePaymentDetails';
import { DonationsScreen } from './DonationsScreen';
import { PaymentsScreen } from './PaymentsScreen';
import { useCauseDonations } from './useCauseDonations';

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

const WITH_TOTALS = 'mobile-app-admin-show-donations-totals';

type CausePaymentsProps = {
  causeId: number;
  /** For a page that tells product analytics itself that it is on view. */
  suppressAdobeEvents?: boolean;
};

export function CausePayments({ causeId, suppressAdobeEvents }: CausePaymentsProps) {
  // `readToggle` is called with the same name on refresh, so a changed toggle can switch the
  // layout without leaving the page.
  const [withTotals, isToggleLoading, readToggle] = useToggle(WITH_TOTALS);
  const { statements } = useAccountUrls();
  useEffect(() => {
    if (!suppressAdobeEvents) adobeTrackState('donation screen - payments');
  }, [suppressAdobeEvents]);
  // Stands after the hooks, which have to run in the same order on each render. Until the toggle
  // is known neither layout is mounted, so no details are requested for the wrong one.
  if (isToggleLoading) return <FullScreenSpinner />;

  // Two components rather than one with conditions, because `Payments` uses one more hook than
  // `Totals`. A change of toggle unmounts one and mounts the other with fresh state.
  const Figures = withTotals ? Totals : Payments;
  return (
    <Figures
      causeId={causeId}
      onPressStatements={() => openAuthenticatedUrl(createCauseUrl(statements, causeId))}
      // With the toggle the whole page begins anew.
      onRefresh={() => readToggle(WITH_TOTALS)}
    />
  );
}

type FiguresProps = { causeId: number; onPressStatements: () => void; onRefresh: () => void };

function Totals({ causeId, onPressStatements, onRefresh }: FiguresProps) {
  // The second argument tells the loader which layout it works for; it must match the component,
  // which reads different parts of the result.
  const details = useLoaded((id) => getCausePaymentDetails(id, true), causeId);
  useOnView(details.renew);
  // `reload` comes after the spread so that it takes the place of any in `details`. The other way
  // round, a retry could repeat the request but leave the toggle as it was.
  return (
    <Loaded of={{ ...details, reload: onRefresh }}>
      {({ stats, content }) => (
        <DonationsScreen
          paymentStats={stats}
          nextPaymentDate={content.paymentDate}
          onPress={onPressStatements}
        />
      )}
    </Loaded>
  );
}

function Payments({ causeId, onPressStatements, onRefresh }: FiguresProps) {
  const details = useLoaded((id) => getCausePaymentDetails(id, false), causeId);
  useOnView(details.renew);
  // Passed on in its loading state and not unwrapped here, so `Loaded` waits for the payment
  // details alone and `PaymentsScreen` deals with donations that are not there yet.
  const causeTransactions = useCauseDonations(causeId);
  return (
    <Loaded of={{ ...details, reload: onRefresh }}>
      {({ content, stats, lastPaid }) => (
        <PaymentsScreen
          causeTransactions={causeTransactions}
          nextPaymentDate={content.paymentDate}
          paymentStats={stats}
          lastPaidDetails={lastPaid}
          onDetailsPress={onPressStatements}
        />
      )}
    </Loaded>
  );
}
