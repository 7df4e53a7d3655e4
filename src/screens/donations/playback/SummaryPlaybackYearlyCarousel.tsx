/*
 * Joins three lists of yearly pages into one playback and reports the taps on it by page id. The
 * data comes from the surrounding context, so it is already loaded when this renders. Passing the
 * last page opens the yearly overview, which reads the same context and needs no params.
 */
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';

import { SummaryPlaybackCarousel } from './SummaryPlaybackCarousel';
import { useSummaryPlaybackYearlyData } from './SummaryPlaybackYearlyContext';

/** Plays what the member, the member's cause and everybody raised in the year. */
export function SummaryPlaybackYearlyCarousel() {
  const { personalStats, causeStats, generalStats } = useSummaryPlaybackYearlyData();
  // This order is the order of play, and the indexes passed to the callbacks count through the
  // joined list.
  const pages = [...personalStats, ...causeStats, ...generalStats];

  const report = (event: EventName) => (index: number) => {
    Analytics.dataPlayback(event, { pageId: pages[index].pageId });
  };
  // Reports first, then leaves if this was the last page: with ten pages that is index 9.
  const goOn = (index: number) => {
    report('dataPlaybackGoToNextItemTapped')(index);
    if (index === pages.length - 1) navigate(ROUTES.SummaryPlaybackYearlyOverviewScreen);
  };

  return (
    <SummaryPlaybackCarousel
      summaryPlaybackItemData={pages}
      statsCarouselType="yearly"
      onInitCallback={() => Analytics.dataPlayback('dataPlaybackCarouselDisplayed')}
      onClosePressCallback={report('dataPlaybackCarouselCloseTapped')}
      onNextPressCallback={goOn}
      onBackPressCallback={report('dataPlaybackCarouselGoToPrevItemTapped')}
      onSharePressCallback={report('dataPlaybackCarouselItemShareTapped')}
    />
  );
}
