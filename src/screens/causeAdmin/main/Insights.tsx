/*
 * Shows the cause's donations, completed shops and new supporters for the current month on one
 * card. The month's first and last day become the range of the summary request, and renew is
 * handed to useOnView to refresh it. CardWithMessages deals with loading and failure, and the
 * footer opens the monthly playback.
 */
import { useOnView } from '@/components/loading/useOnView';
import { Analytics } from '@/core/analytics/Analytics';
import type { AdministeredCause } from '@/core/api/account';
import { formatDateRangeToISO, getCurrentMonthDates } from '@/core/helpers/dates';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useCauseDateRangeSummary } from '@/screens/donations';
import { InsightsStrings as strings } from '@/strings/causeAdmin';

import { CardWithMessages } from './CardWithMessages';
import { InsightsCard } from './InsightsCard';
import { useTabMessages } from './TabMessages';
import { useTabDisplayed } from './useTabDisplayed';

/** How the cause has done this month, with the way to the playback of the last one. */
export function Insights({ cause: { id, name, uri } }: { cause: AdministeredCause }) {
  // The dates and the month's name come from one call, so the title always names the month that
  // the figures were asked for.
  const { firstDay, lastDay, monthName } = getCurrentMonthDates();
  const summary = useCauseDateRangeSummary(id, formatDateRangeToISO(firstDay, lastDay));
  useOnView(summary.renew);
  const messages = useTabMessages('INSIGHTS');
  useTabDisplayed('insightsTabDisplayed', 'Insights');

  // The target is a screen nested in a tray, so the cause travels in the inner params. No month is
  // passed along.
  const playLastMonth = () => {
    Analytics.causeAdmin('insightsTappedMonthlySummary');
    navigate(ROUTES.SummaryPlaybackMonthlyTray, {
      screen: ROUTES.SummaryPlaybackMonthlyCarouselScreen,
      params: { causeId: id, causeName: name, causeUri: uri },
    });
  };

  // The total is written with two decimals, so 12.5 becomes £12.50 and 0 becomes £0.00. The counts
  // are whole numbers turned to text, as the card takes strings.
  return (
    <CardWithMessages of={summary} messages={messages}>
      {({ donationTotal, numberDonations, supporterCountFromTo }) => (
        <InsightsCard
          title={strings.summaryTitle(monthName)}
          summaryData={[
            { title: strings.donationsRaised, value: `£${donationTotal.toFixed(2)}` },
            { title: strings.shopsCompleted, value: String(numberDonations) },
            { title: strings.supportersRecruited, value: String(supporterCountFromTo) },
          ]}
          footerLabel={strings.footerLabel}
          onFooterTap={playLastMonth}
        />
      )}
    </CardWithMessages>
  );
}
