/*
 * Chooses a cause, loads its summary for the previous month and plays it as pages, reporting the
 * taps on the way. The cause comes from the route or, without route params, from the store; one
 * without an id ends in a report instead of a playback. After the last page the same summary
 * travels on to the overview as route params, so that screen has nothing to fetch.
 */
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { formatDateRangeToISO, getPreviousMonthDates } from '@/core/helpers/dates';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';

import { LeaveWithReport } from './LeaveWithReport';
import { LoadedSummary } from './LoadedSummary';
import { getCauseStatsItemsData, type CauseDateRangeSummary } from './monthlySummary';
import { SummaryPlaybackCarousel } from './SummaryPlaybackCarousel';
import { useCauseDateRangeSummary } from './useCauseDateRangeSummary';

type PlayedCause = { causeId?: number; causeName?: string; causeUri?: string };

type MonthlyPlaybackProps = PlayedCause & { summary: CauseDateRangeSummary };

/**
 * The name and address fall back to empty strings, so the page texts and the overview's params get
 * strings even when the cause has neither.
 */
function MonthlyPlayback({ summary, causeName = '', causeUri = '' }: MonthlyPlaybackProps) {
  const pages = getCauseStatsItemsData(summary, causeName);
  // Takes the event first and the page index later, so one function serves as the handler for
  // closing, going on and going back. The index must be that of an existing page, since its entry
  // is destructured.
  const report = (event: EventName) => (index: number) => {
    const { itemTitleKey, variant } = pages[index];
    Analytics.experimentAction(event, { itemTitleKey, variant });
  };
  const goOn = (index: number) => {
    report('CauseStatsCarouselGoToNextItemTapped')(index);
    // The tap is reported on the last page too, before leaving. With four pages, indexes 0 to 2
    // stop here and index 3 opens the overview.
    if (index < pages.length - 1) return;
    navigate(ROUTES.SummaryPlaybackMonthlyTray, {
      screen: ROUTES.SummaryPlaybackMonthlyOverviewScreen,
      params: { causeStats: summary, causeName, causeUri },
    });
  };

  return (
    <SummaryPlaybackCarousel
      summaryPlaybackItemData={pages}
      statsCarouselType="monthly"
      onInitCallback={() => Analytics.experimentAction('CauseStatsCarouselDisplayed')}
      onClosePressCallback={report('CauseStatsCarouselCloseTapped')}
      onNextPressCallback={goOn}
      onBackPressCallback={report('CauseStatsCarouselGoToPrevItemTapped')}
    />
  );
}

/**
 * Kept apart from the exported component because hooks can't be called conditionally: the summary
 * is requested here, where the id is known to be a number.
 */
function LoadedMonth(cause: PlayedCause & { causeId: number }) {
  const { firstDay, lastDay } = getPreviousMonthDates();
  const summary = useCauseDateRangeSummary(cause.causeId, formatDateRangeToISO(firstDay, lastDay));
  return (
    <LoadedSummary of={summary}>
      {(figures) => <MonthlyPlayback summary={figures} {...cause} />}
    </LoadedSummary>
  );
}

/** Plays the month of the cause that the route names, or else of the member's own. */
export function SummaryPlaybackMonthlyCarousel({ route }: { route: { params?: PlayedCause } }) {
  const { id, name, uri } = useAppSelector((state) => state.appState.cause);
  // The params replace the stored cause as a whole and aren't merged with it. Params without a
  // causeId therefore lead to the report below, even when the store holds a cause. An id of 0
  // counts as defined.
  const cause = route.params ?? { causeId: id, causeName: name, causeUri: uri };

  if (cause.causeId === undefined) {
    return <LeaveWithReport message="SummaryPlaybackMonthlyCarousel: causeId is not defined" />;
  }
  return <LoadedMonth {...cause} causeId={cause.causeId} />;
}
