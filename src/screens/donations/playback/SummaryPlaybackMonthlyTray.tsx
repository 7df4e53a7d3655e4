import type { ReactNode } from 'react';

import { Analytics } from '@/core/analytics/Analytics';

import { useDisplayReport } from './useDisplayReport';

/** How the last month went for a cause: a playback, then an overview to share. */
export function SummaryPlaybackMonthlyTray({ children }: { children: ReactNode }) {
  useDisplayReport((link) => Analytics.experimentAction('CauseStatsJourneyDisplayed', link));
  return children;
}
