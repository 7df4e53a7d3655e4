import type { Paging, Transaction, TransactionStats } from '../../api/transactionPages';
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

/** A donation in its display form: texts instead of amounts and dates. */
export type MappedTransaction = Omit<
  Transaction,
  'transactionType' | 'donationAmount' | 'transactionValue'
> & {
  transactionType: string;
  retailerName: string;
  /** A picture address as a source record, or a bundled picture. */
  retailerLogo: { uri: string } | number | string;
  createdDate: string;
  donationAmount: string;
  transactionValue: string;
  donationAmountNotFormatted: number;
  transactionStatus: string;
};

export type CauseTransactionsState = {
  transactions: MappedTransaction[];
  stats: TransactionStats;
  /** How far the donations have been loaded, and whose they are. */
  paging: Paging & { causeId?: number };
  isLoading: boolean;
};

const initialState: CauseTransactionsState = {
  transactions: [],
  stats: { totalAmount: 0, totalTransactions: 0 },
  paging: { perPage: 20, currentPage: 1, lastPage: null },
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
