import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { formatDateRangeToISO, getPreviousMonthDates } from '@/core/helpers/dates';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';

import { LeaveWithReport } from './LeaveWithReport';
import { getCauseStatsItemsData } from './monthlySummary';
import { SummaryPlaybackCarousel } from './SummaryPlaybackCarousel';
import { useCauseDateRangeSummary } from './useCauseDateRangeSummary';

type PlayedCause = { causeId?: number; causeName?: string; causeUri?: string };

function MonthlyPlayback({
  causeId,
  causeName = '',
  causeUri = '',
}: PlayedCause & { causeId: number }) {
  const { firstDay, lastDay } = getPreviousMonthDates();
  const range = formatDateRangeToISO(firstDay, lastDay);
  const { isLoading, causeDateRangeSummary } = useCauseDateRangeSummary(causeId, range);

  if (isLoading) return <FullScreenSpinner />;
  if (!causeDateRangeSummary) {
    return <LeaveWithReport message="SummaryPlaybackMonthlyCarousel: causeStats is not defined" />;
  }

  const pages = getCauseStatsItemsData(causeDateRangeSummary, causeName);
  const report = (event: string) => (index: number) => {
    const { itemTitleKey, variant } = pages[index];
    Analytics.experimentAction(event, { itemTitleKey, variant });
  };
  const goOn = (index: number) => {
    report(Event.CauseStatsCarouselGoToNextItemTapped)(index);
    if (index < pages.length - 1) return;
    navigate(ROUTES.SummaryPlaybackMonthlyTray, {
      screen: ROUTES.SummaryPlaybackMonthlyOverviewScreen,
      params: { causeStats: causeDateRangeSummary, causeName, causeUri },
    });
  };

  return (
    <SummaryPlaybackCarousel
      summaryPlaybackItemData={pages}
      statsCarouselType="monthly"
      onInitCallback={() => Analytics.experimentAction(Event.CauseStatsCarouselDisplayed)}
      onClosePressCallback={report(Event.CauseStatsCarouselCloseTapped)}
      onNextPressCallback={goOn}
      onBackPressCallback={report(Event.CauseStatsCarouselGoToPrevItemTapped)}
    />
  );
}

/** Plays the month of the cause that the route names, or else of the member's own. */
export function SummaryPlaybackMonthlyCarousel({ route }: { route: { params?: PlayedCause } }) {
  const { id, name, uri } = useAppSelector((state) => state.appState.cause);
  const cause = route.params ?? { causeId: id, causeName: name, causeUri: uri };

  if (cause.causeId === undefined) {
    return <LeaveWithReport message="SummaryPlaybackMonthlyCarousel: causeId is not defined" />;
  }
  return <MonthlyPlayback {...cause} causeId={cause.causeId} />;
}
