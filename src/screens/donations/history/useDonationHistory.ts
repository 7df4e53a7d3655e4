import { usePages } from '@/components/loading/usePages';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import type { Transaction, TransactionPage } from '@/core/api/transactionPages';
import type { MappedTransaction } from '@/core/store/slices/causeTransactions';

import { DEFAULT_PAGING } from '../transactionTables';
import { transactionMapper } from '../transactions';

/** A page of the service as one of the list on view. */
export const toListPage = (
  { transactions, stats, paging: { currentPage, lastPage } }: TransactionPage,
  toRow: (transaction: Transaction) => MappedTransaction,
) => ({ items: transactions.map(toRow), isLast: currentPage >= (lastPage ?? 0), stats });

async function loadPage(currentPage: number) {
  try {
    const page = await ApiClient.getUserTransactions({ ...DEFAULT_PAGING, currentPage });
    return toListPage(page, transactionMapper);
  } catch (error) {
    reportFailure('Failed to load a page of the donations', error);
    throw error;
  }
}

/** The member's donations, in the service's order and as far as they have been asked for. */
export const useDonationHistory = () => usePages(loadPage);
