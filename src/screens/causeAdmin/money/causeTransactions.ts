/** A cause's donations as its administrators read them: with who raised them, and how far they are. */
import { ApiClient } from '@/core/api/ApiClient';
import type { Paging, Transaction } from '@/core/api/transactionPages';
import type { AppDispatch, RootState } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import type { MappedTransaction } from '@/core/store/slices/causeTransactions';
import { describeDonation, displayStatus, statusMapper, toListPage } from '@/screens/donations';

const causeStatusMapper = { ...statusMapper, paid: 'Paid', tobepaid: 'To be paid' };

export function causeTransactionMapper(transaction: Transaction): MappedTransaction {
  const { status, userName, reason } = transaction;
  return {
    ...transaction,
    ...describeDonation(transaction),
    status: displayStatus(status, causeStatusMapper),
    // Where members read the name of the shop.
    retailerName: userName ?? '',
    retailerLogo: '',
    comments: reason,
  };
}

/** A renewal that was broken off leaves fewer pages in the store than there are on view. */
const isNextInStore = ({ causeTransactions }: RootState, causeId: number, page: number) =>
  page === 1 ||
  (causeTransactions.paging.causeId === causeId &&
    causeTransactions.paging.currentPage === page - 1);

/** Loads a page, and puts it into the store unless nobody wants it any more. */
const loadPage =
  (type: string) =>
  (causeId: number, paging: Paging, isOvertaken = () => false) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const page = await toListPage(
      ApiClient.getCauseTransactions(paging, causeId),
      causeTransactionMapper,
      'Error fetching cause transactions',
    );
    if (!isOvertaken() && isNextInStore(getState(), causeId, paging.currentPage)) {
      const payload = { ...page.paging, causeId };
      dispatch({ type: ACTIONS.SetCauseTransactionPaging, payload });
      dispatch({ type: ACTIONS.SetCauseTransactionStats, payload: page.stats });
      dispatch({ type, payload: page.items });
    }
    return page;
  };

const replaceTransactions = loadPage(ACTIONS.SetCauseTransactions);

/** Loads the first page of a cause's donations, in place of what the store holds. */
export const getTransactions =
  (...page: Parameters<typeof replaceTransactions>) =>
  async (dispatch: AppDispatch) => {
    dispatch({ type: ACTIONS.SetCauseTransactionsLoading, payload: true });
    try {
      return await dispatch(replaceTransactions(...page));
    } finally {
      dispatch({ type: ACTIONS.SetCauseTransactionsLoading, payload: false });
    }
  };

/** Adds a further page to those in the store. */
export const getMoreCauseTransactions = loadPage(ACTIONS.AppendCauseTransactions);
