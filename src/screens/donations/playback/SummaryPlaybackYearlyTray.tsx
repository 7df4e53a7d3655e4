import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';

import { SummaryPlaybackYearlyContext } from './SummaryPlaybackYearlyContext';
import { useFetchSummaryPlaybackYearlyData } from './useFetchSummaryPlaybackYearlyData';

/** The member's year on Donation Day: a playback, then an overview to share. */
export function SummaryPlaybackYearlyTray({ children }: { children: ReactNode }) {
  const { screen, param } = useAppSelector((state) => state.appState.initialDeepLinkState);
  const { summaryPlayback, error } = useFetchSummaryPlaybackYearlyData();

  const reportDisplay = useEffectEvent(() => {
    if (screen) {
      const params = param && { params: param };
      Analytics.dataPlayback(Event.DataPlaybackDeeplinkUsed, { screen, ...params });
    }
    Analytics.dataPlayback(Event.DataPlaybackJourneyDisplayed);
  });
  useEffect(() => {
    reportDisplay();
  }, []);

  useEffect(() => {
    if (error) navigate(ROUTES.CauseTab);
  }, [error]);

  if (!summaryPlayback) return <FullScreenSpinner />;
  return (
    <SummaryPlaybackYearlyContext value={summaryPlayback}>{children}</SummaryPlaybackYearlyContext>
  );
}
