import { usePages } from '@/components/loading/usePages';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import type { Transaction, TransactionPage } from '@/core/api/transactionPages';
import type { MappedTransaction } from '@/core/store/slices/causeTransactions';

import { transactionMapper } from '../transactions';
import { DEFAULT_PAGING } from '../transactionTables';

/** Makes a page of the service one of the list on view; `failure` is what to report without it. */
export async function toListPage(
  answer: Promise<TransactionPage>,
  toRow: (transaction: Transaction) => MappedTransaction,
  failure: string,
) {
  try {
    const { transactions, stats, paging } = await answer;
    const isLast = paging.currentPage >= (paging.lastPage ?? 0);
    return { items: transactions.map(toRow), isLast, stats, paging };
  } catch (error) {
    reportFailure(failure, error);
    throw error;
  }
}

/** The member's donations, in the service's order and as far as they have been asked for. */
export const useDonationHistory = () =>
  usePages((currentPage) =>
    toListPage(
      ApiClient.getUserTransactions({ ...DEFAULT_PAGING, currentPage }),
      transactionMapper,
      'Failed to load a page of the donations',
    ),
  );
