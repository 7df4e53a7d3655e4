import { useEffect, useState } from 'react';

import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';

import type { CauseDateRangeSummary } from './monthlySummary';

/** The services sometimes send a figure as text, or leave it out. */
const readFigure = (value: unknown) => {
  const figure = typeof value === 'string' ? Number(value) : value;
  return typeof figure === 'number' && Number.isFinite(figure) ? figure : 0;
};

async function fetchSummary(
  causeId: number,
  from: string,
  to: string,
): Promise<CauseDateRangeSummary> {
  const [donations, cause] = await Promise.all([
    ApiClient.getDonationsStats(causeId, from, to),
    ApiClient.getCauseStats(causeId, from, to),
  ]);
  return {
    donationTotal: readFigure(donations.donationTotal),
    numberDonations: readFigure(donations.numberDonations),
    supporterCountFromTo: readFigure(cause.supporterCountFromTo),
    supporterCount: readFigure(cause.supporterCount),
  };
}

type Outcome = { request: string; causeId: number; summary?: CauseDateRangeSummary };

/**
 * The figures of a cause between two times, given as ISO 8601 texts. After a failure the last known
 * ones of the same cause stay.
 */
export function useCauseDateRangeSummary(
  causeId: number,
  { from, to }: { from: string; to: string },
) {
  const request = [causeId, from, to].join();
  const [outcome, setOutcome] = useState<Outcome>();

  useEffect(() => {
    let isNewest = true;
    const settle = (summary?: CauseDateRangeSummary) => {
      if (!isNewest) return;
      setOutcome((last) => {
        const known = last?.causeId === causeId ? last.summary : undefined;
        return { request, causeId, summary: summary ?? known };
      });
    };
    fetchSummary(causeId, from, to).then(settle, (error: unknown) => {
      reportFailure('Error fetching cause stats data', error);
      settle();
    });
    return () => {
      isNewest = false;
    };
  }, [request, causeId, from, to]);

  return {
    isLoading: outcome?.request !== request,
    causeDateRangeSummary: outcome?.causeId === causeId ? outcome.summary : undefined,
  };
}
