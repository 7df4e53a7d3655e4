/*
 * Shares the loaded yearly summary with the screens below a provider, so they needn't fetch it or
 * receive it as params.
 */
import { createContext, useContext } from 'react';

import type { SummaryPlaybackYearlyData } from './yearlySummary';

/** The member's year, for the screens of the open tray. */
export const SummaryPlaybackYearlyContext = createContext<SummaryPlaybackYearlyData | undefined>(
  undefined,
);

export function useSummaryPlaybackYearlyData() {
  const data = useContext(SummaryPlaybackYearlyContext);
  // Fails at once, which lets callers use the result without checking for undefined.
  if (!data) {
    throw new Error(
      '[useSummaryPlaybackYearlyData]: value is not set! useSummaryPlaybackYearlyData must be used within a SummaryPlaybackYearlyContext Provider',
    );
  }
  return data;
}
