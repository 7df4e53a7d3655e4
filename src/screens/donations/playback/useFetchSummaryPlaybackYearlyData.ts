import { useLoaded } from '@/components/loading/useLoaded';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import { useAppSelector } from '@/core/store';
import type { Cause } from '@/core/api/causes';

import { makeYearlyData } from './yearlySummary';

async function loadYear({ name }: Pick<Cause, 'id' | 'name'>) {
  try {
    return makeYearlyData(await ApiClient.getSummaryPlaybackYearlyStats(), name ?? '');
  } catch (error) {
    reportFailure('Error fetching yearly stats data', error);
    throw error;
  }
}

/** The member's year; it is asked for again when the member's cause changes, but not for its figures. */
export function useFetchSummaryPlaybackYearlyData() {
  const { id, name } = useAppSelector((state) => state.appState.cause);
  return useLoaded(loadYear, { id, name });
}
