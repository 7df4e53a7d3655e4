import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';

import { SummaryPlaybackCarousel } from './SummaryPlaybackCarousel';
import { useSummaryPlaybackYearlyData } from './SummaryPlaybackYearlyContext';

/** Plays what the member, the member's cause and everybody raised in the year. */
export function SummaryPlaybackYearlyCarousel() {
  const { personalStats, causeStats, generalStats } = useSummaryPlaybackYearlyData();
  const pages = [...personalStats, ...causeStats, ...generalStats];

  const report = (event: string) => (index: number) => {
    Analytics.dataPlayback(event, { pageId: pages[index].pageId });
  };
  const goOn = (index: number) => {
    report(Event.DataPlaybackGoToNextItemTapped)(index);
    if (index === pages.length - 1) navigate(ROUTES.SummaryPlaybackYearlyOverviewScreen);
  };

  return (
    <SummaryPlaybackCarousel
      summaryPlaybackItemData={pages}
      statsCarouselType="yearly"
      onInitCallback={() => Analytics.dataPlayback(Event.DataPlaybackCarouselDisplayed)}
      onClosePressCallback={report(Event.DataPlaybackCarouselCloseTapped)}
      onNextPressCallback={goOn}
      onBackPressCallback={report(Event.DataPlaybackCarouselGoToPrevItemTapped)}
      onSharePressCallback={report(Event.DataPlaybackCarouselItemShareTapped)}
    />
  );
}
