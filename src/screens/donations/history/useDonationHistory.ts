import { useCallback, useEffect, useRef, useState } from 'react';

import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import type { MappedTransaction } from '@/core/store/slices/causeTransactions';
import type { Paging, TransactionStats } from '@/core/api/transactionPages';

import { DEFAULT_PAGING, DEFAULT_STATS } from '../transactionTables';
import { transactionMapper } from '../transactions';

type History = { rows: MappedTransaction[]; stats: TransactionStats; paging: Paging };

const NOTHING: History = { rows: [], stats: DEFAULT_STATS, paging: DEFAULT_PAGING };

/** The member's donations, in the service's order and as far as they have been asked for. */
export function useDonationHistory() {
  const [history, setHistory] = useState(NOTHING);
  const [state, setState] = useState<'loading' | 'failed' | 'idle'>('loading');
  /** Known at once, not only when the next drawing begins: no page is asked for twice. */
  const isBusy = useRef(false);

  const load = useCallback(async (currentPage: number) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setState('loading');
    try {
      const page = await ApiClient.getUserTransactions({ ...DEFAULT_PAGING, currentPage });
      const more = page.transactions.map(transactionMapper);
      setHistory(({ rows }) => ({
        rows: [...rows, ...more],
        stats: page.stats,
        paging: page.paging,
      }));
      setState('idle');
    } catch (error) {
      reportFailure('Failed to load a page of the donations', error);
      setState('failed');
    }
    isBusy.current = false;
  }, []);

  useEffect(() => {
    load(DEFAULT_PAGING.currentPage);
  }, [load]);

  const { currentPage, lastPage } = history.paging;
  const isFirstPage = lastPage == null;
  const hasMore = !isFirstPage && currentPage < lastPage;

  /** Also asks again for a page that failed. */
  const loadNext = () => {
    if (isFirstPage) load(currentPage);
    else if (hasMore) load(currentPage + 1);
  };

  return { ...history, isFirstPage, hasMore, state, loadNext };
}
