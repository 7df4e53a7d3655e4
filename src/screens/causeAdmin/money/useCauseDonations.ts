import { usePages } from '@/components/loading/usePages';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import { toListPage } from '@/screens/donations';

import { causeTransactionMapper } from './causeTransactions';

export async function loadCauseDonations(causeId: number, currentPage: number) {
  try {
    const page = await ApiClient.getCauseTransactions({ perPage: 20, currentPage }, causeId);
    return toListPage(page, causeTransactionMapper);
  } catch (error) {
    reportFailure('Error fetching cause transactions', error);
    throw error;
  }
}

/** The donations to a cause, in the service's order and as far as they have been asked for. */
export const useCauseDonations = (causeId: number) =>
  usePages((page) => loadCauseDonations(causeId, page), causeId);
