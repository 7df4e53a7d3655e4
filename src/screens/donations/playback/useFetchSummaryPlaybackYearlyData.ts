import { useLoaded } from '@/components/loading/useLoaded';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import { useAppSelector } from '@/core/store';
import type { Cause } from '@/core/api/causes';

import { makeYearlyData } from './yearlySummary';

async function loadYear(cause: Cause) {
  try {
    return makeYearlyData(await ApiClient.getSummaryPlaybackYearlyStats(), cause.name ?? '');
  } catch (error) {
    reportFailure('Error fetching yearly stats data', error);
    throw error;
  }
}

/** The member's year; it is asked for again when the member's cause changes. */
export const useFetchSummaryPlaybackYearlyData = () =>
  useLoaded(
    loadYear,
    useAppSelector((state) => state.appState.cause),
  );
