/*
 * Loads the yearly summary and provides it to the children through the context. They are rendered
 * from within the function that receives the loaded summary, so the context has its value by the
 * time they read it.
 */
import type { ReactNode } from 'react';

import { Analytics } from '@/core/analytics/Analytics';

import { LoadedSummary } from './LoadedSummary';
import { SummaryPlaybackYearlyContext } from './SummaryPlaybackYearlyContext';
import { useDisplayReport } from './useDisplayReport';
import { useFetchSummaryPlaybackYearlyData } from './useFetchSummaryPlaybackYearlyData';

/** The member's year on Donation Day: a playback, then an overview to share. */
export function SummaryPlaybackYearlyTray({ children }: { children: ReactNode }) {
  const year = useFetchSummaryPlaybackYearlyData();
  // A link that names a screen is reported before the journey itself. The report is set up outside
  // LoadedSummary and so isn't tied to the loaded figures.
  useDisplayReport((link) => {
    if (link.screen) Analytics.dataPlayback('dataPlaybackDeeplinkUsed', link);
    Analytics.dataPlayback('dataPlaybackJourneyDisplayed');
  });

  return (
    <LoadedSummary of={year}>
      {(summary) => (
        <SummaryPlaybackYearlyContext value={summary}>{children}</SummaryPlaybackYearlyContext>
      )}
    </LoadedSummary>
  );
}
