import { usePages } from '@/components/loading/usePages';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';

import { DEFAULT_PAGING } from '../transactionTables';
import { transactionMapper } from '../transactions';

async function loadPage(currentPage: number) {
  try {
    const answer = await ApiClient.getUserTransactions({ ...DEFAULT_PAGING, currentPage });
    const { transactions, stats, paging } = answer;
    const isLast = currentPage >= (paging.lastPage ?? 0);
    return { items: transactions.map(transactionMapper), isLast, stats };
  } catch (error) {
    reportFailure('Failed to load a page of the donations', error);
    throw error;
  }
}

/** The member's donations, in the service's order and as far as they have been asked for. */
export const useDonationHistory = () => usePages(loadPage);
