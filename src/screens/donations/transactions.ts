/** Donations as the member reads them. */
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import { formatDay } from '@/core/helpers/dates';
import { highPrecisionCurrencyFormat } from '@/core/helpers/money';
import type { AppThunk } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import type { MappedTransaction } from '@/core/store/slices/causeTransactions';
import type { Paging, Transaction } from '@/core/api/transactionPages';
import { QBY_ICON } from '@/theme/assets';

import { nameDonationType } from './transactionTables';

/** By the service's status in lower case. */
export const statusMapper = {
  pending: 'Pending',
  confirmed: 'Confirmed',
  paid: 'Confirmed',
  declined: 'Declined',
  investigating: 'Pending',
  tobepaid: 'Confirmed',
  default: 'Pending',
} as const;

type KnownStatus = keyof typeof statusMapper;

const isKnown = (status: string): status is KnownStatus => Object.hasOwn(statusMapper, status);

export function displayStatus(
  status: string | null | undefined,
  words: Record<KnownStatus, string> = statusMapper,
) {
  const name = status?.toLowerCase() ?? '';
  return isKnown(name) ? words[name] : words.default;
}

/** An amount in pence; empty when there is none. Nothing spent is an amount, too. */
export const displayAmount = (pence?: number | null) =>
  pence == null ? '' : highPrecisionCurrencyFormat(pence);

/** The kind of a donation from a shop, and the name of one that is not known any more. */
const SHOP = 'Shop';

/** What the service does not name came about as most donations do. */
const nameSource = (type?: string | null) => (type == null || type === 'Retailer' ? SHOP : type);

function describeSource({ transactionType, visit }: Transaction) {
  const source = nameSource(transactionType);
  if (source !== SHOP) return { retailerName: nameDonationType(source), retailerLogo: QBY_ICON };
  return {
    retailerName: visit?.retailerName || SHOP,
    retailerLogo: visit?.retailerLogo ? { uri: visit.retailerLogo } : QBY_ICON,
  };
}

/** What a donation shows alike to the member and to the cause. */
export const describeDonation = ({
  transactionType,
  status,
  donationAmount,
  transactionValue,
  donationDate,
}: Transaction) => ({
  transactionType: nameSource(transactionType),
  createdDate: formatDay(donationDate) ?? '',
  // The amount may still change.
  donationAmount: status === 'Investigating' ? '' : highPrecisionCurrencyFormat(donationAmount),
  transactionValue: displayAmount(transactionValue),
  donationAmountNotFormatted: donationAmount,
  transactionStatus: status,
});

export const transactionMapper = (transaction: Transaction): MappedTransaction => ({
  ...transaction,
  ...describeSource(transaction),
  ...describeDonation(transaction),
  status: displayStatus(transaction.status),
});

/** Adds a page of the member's donations to those in the store. */
export const getMoreTransactions =
  (paging: Paging): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const page = await ApiClient.getUserTransactions(paging);
      const transactions = page.transactions.map(transactionMapper);
      dispatch({ type: ACTIONS.SetUserTransactionPaging, payload: page.paging });
      dispatch({ type: ACTIONS.SetUserTransactionStats, payload: page.stats });
      dispatch({ type: ACTIONS.AppendUserTransactions, payload: transactions });
    } catch (error) {
      reportFailure('Error fetching user transactions', error);
    }
  };
