import { useLoaded } from '@/components/loading/useLoaded';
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
  ]).catch((error: unknown) => {
    reportFailure('Error fetching cause stats data', error);
    throw error;
  });
  return {
    donationTotal: readFigure(donations.donationTotal),
    numberDonations: readFigure(donations.numberDonations),
    supporterCountFromTo: readFigure(cause.supporterCountFromTo),
    supporterCount: readFigure(cause.supporterCount),
  };
}

type Range = { from: string; to: string };

/**
 * The figures of a cause between two times, given as ISO 8601 texts. While a month goes on, its figures
 * stay until `renew` brings those up to the new day.
 */
export const useCauseDateRangeSummary = (causeId: number, { from, to }: Range) =>
  useLoaded(() => fetchSummary(causeId, from, to), [causeId, from]);
