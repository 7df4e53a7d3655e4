import { usePages } from '@/components/loading/usePages';
import { ApiClient } from '@/core/api/ApiClient';
import { toListPage } from '@/screens/donations';

import { causeTransactionMapper } from './causeTransactions';

export const loadCauseDonations = (causeId: number, currentPage: number) =>
  toListPage(
    ApiClient.getCauseTransactions({ perPage: 20, currentPage }, causeId),
    causeTransactionMapper,
    'Error fetching cause transactions',
  );

/** The donations to a cause, in the service's order and as far as they have been asked for. */
export const useCauseDonations = (causeId: number) =>
  usePages((page) => loadCauseDonations(causeId, page), causeId);
