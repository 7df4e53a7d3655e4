import { useEffect, useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { useAppSelector } from '@/core/store';
import type { Cause } from '@/core/types';

import { makeYearlyData, type SummaryPlaybackYearlyData } from './yearlySummary';

type Outcome = { cause: Cause; summaryPlayback?: SummaryPlaybackYearlyData; error?: unknown };

/** The member's year; it is asked for again when the member's cause changes. */
export function useFetchSummaryPlaybackYearlyData() {
  const cause = useAppSelector((state) => state.appState.cause);
  const [outcome, setOutcome] = useState<Outcome>();

  useEffect(() => {
    let isNewest = true;
    const settle = (found: Omit<Outcome, 'cause'>) => isNewest && setOutcome({ cause, ...found });

    ApiClient.getSummaryPlaybackYearlyStats()
      .then((stats) => settle({ summaryPlayback: makeYearlyData(stats, cause.name ?? '') }))
      .catch((error: unknown) => {
        Analytics.monitoring(Level.Error, { message: 'Error fetching yearly stats data', error });
        settle({ error });
      });
    return () => {
      isNewest = false;
    };
  }, [cause]);

  const current = outcome?.cause === cause ? outcome : undefined;
  return {
    isLoading: !current,
    summaryPlayback: current?.summaryPlayback,
    error: current?.error,
  };
}
