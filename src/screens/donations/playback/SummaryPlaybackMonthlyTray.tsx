import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { useAppSelector } from '@/core/store';

/** How the last month went for a cause: a playback, then an overview to share. */
export function SummaryPlaybackMonthlyTray({ children }: { children: ReactNode }) {
  const { screen, param } = useAppSelector((state) => state.appState.initialDeepLinkState);

  const reportDisplay = useEffectEvent(() =>
    Analytics.experimentAction('CauseStatsJourneyDisplayed', {
      ...(screen && { screen }),
      ...(param && { params: param }),
    }),
  );
  useEffect(() => {
    reportDisplay();
  }, []);

  return children;
}
