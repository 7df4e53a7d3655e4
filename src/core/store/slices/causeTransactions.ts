import type { MappedTransaction, Paging, TransactionStats } from '../../types';
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type CauseTransactionsState = {
  transactions: MappedTransaction[];
  stats: TransactionStats;
  paging: Paging;
  isLoading: boolean;
};

const initialState: CauseTransactionsState = {
  transactions: [],
  stats: { totalAmount: 0, totalTransactions: 0 },
  paging: { perPage: 20, currentPage: 1 },
  isLoading: true,
};

const replace = replaceField<CauseTransactionsState>();

export const causeTransactions = sliceReducer(initialState, {
  [ACTIONS.SetCauseTransactions]: replace('transactions'),
  [ACTIONS.AppendCauseTransactions]: (state, more: MappedTransaction[]) => ({
    ...state,
    transactions: [...state.transactions, ...more],
  }),
  [ACTIONS.SetCauseTransactionStats]: replace('stats'),
  [ACTIONS.SetCauseTransactionPaging]: replace('paging'),
  [ACTIONS.SetCauseTransactionsLoading]: replace('isLoading'),
  [ACTIONS.ResetCauseTransactions]: () => initialState,
});
