import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { useAppSelector } from '@/core/store';

import { LoadedSummary } from './LoadedSummary';
import { SummaryPlaybackYearlyContext } from './SummaryPlaybackYearlyContext';
import { useFetchSummaryPlaybackYearlyData } from './useFetchSummaryPlaybackYearlyData';

/** The member's year on Donation Day: a playback, then an overview to share. */
export function SummaryPlaybackYearlyTray({ children }: { children: ReactNode }) {
  const { screen, param } = useAppSelector((state) => state.appState.initialDeepLinkState);
  const year = useFetchSummaryPlaybackYearlyData();

  const reportDisplay = useEffectEvent(() => {
    if (screen) {
      const params = param && { params: param };
      Analytics.dataPlayback('dataPlaybackDeeplinkUsed', { screen, ...params });
    }
    Analytics.dataPlayback('dataPlaybackJourneyDisplayed');
  });
  useEffect(() => {
    reportDisplay();
  }, []);

  return (
    <LoadedSummary of={year}>
      {(summary) => (
        <SummaryPlaybackYearlyContext value={summary}>{children}</SummaryPlaybackYearlyContext>
      )}
    </LoadedSummary>
  );
}
