import { useOnView } from '@/components/loading/useOnView';
import { usePages } from '@/components/loading/usePages';
import { useAppDispatch, useAppSelector } from '@/core/store';

import { getMoreCauseTransactions, getTransactions } from './causeTransactions';

/**
 * The donations to a cause, in the service's order and as far as they have been asked for. They renew
 * whenever they come into view, and the store keeps them for the next visit.
 */
export function useCauseDonations(causeId: number) {
  const dispatch = useAppDispatch();
  const { transactions, stats, paging } = useAppSelector((state) => state.causeTransactions);
  const isKept = paging.causeId === causeId;
  const donations = usePages(
    (currentPage, isOvertaken) => {
      const load = currentPage === 1 ? getTransactions : getMoreCauseTransactions;
      return dispatch(load(causeId, { perPage: 20, currentPage }, isOvertaken));
    },
    causeId,
    isKept ? { items: transactions, isLast: false, stats, paging } : undefined,
  );
  useOnView(donations.renew);
  return donations;
}
