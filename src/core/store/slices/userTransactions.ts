/*
 * Holds the member's donations with their totals and paging. List, stats and paging are set by
 * separate actions, so whoever loads a page must dispatch each of them to keep them in step.
 */
import type { Paging, Transaction, TransactionStats } from '../../api/transactionPages';
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type PaymentStats = Record<
  'confirmed' | 'declined' | 'paid' | 'pending' | 'tobepaid',
  number
>;

export type UserTransactionsState = {
  transactions: Transaction[];
  stats: TransactionStats;
  paging: Paging;
  paymentStats: PaymentStats;
  isLoading: boolean;
  latestTransaction?: Transaction;
};

/**
 * `isLoading` starts true, so a list not yet fetched can be told from an empty one.
 */
const initialState: UserTransactionsState = {
  transactions: [],
  stats: { totalAmount: 0, totalTransactions: 0 },
  paging: { perPage: 20, currentPage: 1, lastPage: null },
  paymentStats: { confirmed: 0, declined: 0, paid: 0, pending: 0, tobepaid: 0 },
  isLoading: true,
};

const replace = replaceField<UserTransactionsState>();

export const userTransactions = sliceReducer(initialState, {
  [ACTIONS.SetUserTransactions]: replace('transactions'),
  // Adds at the end without looking for duplicates.
  [ACTIONS.AppendUserTransactions]: (state, more: Transaction[]) => ({
    ...state,
    transactions: [...state.transactions, ...more],
  }),
  [ACTIONS.SetUserTransactionStats]: replace('stats'),
  [ACTIONS.SetUserTransactionPaging]: replace('paging'),
  [ACTIONS.SetUserTransactionPaymentStats]: replace('paymentStats'),
  [ACTIONS.SetUserTransactionsLoading]: replace('isLoading'),
  [ACTIONS.SetLatestTransaction]: replace('latestTransaction'),
  // Also drops `latestTransaction`, which the initial state lacks.
  [ACTIONS.ResetUserTransactions]: () => initialState,
});
