/** Donations as the member reads them. */
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';

import { highPrecisionCurrencyFormat } from '@/core/helpers/money';
import type { Transaction } from '@/core/api/transactionPages';
import { DonationStrings } from '@/strings/donations';
import { QBY_ICON } from '@/theme/assets';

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
};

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

/** The day on the member's calendar; empty for a text that is no date. */
export function displayDay(dateTime?: string | null) {
  const date = new Date(dateTime ?? '');
  return isValid(date) ? format(date, 'dd/MM/yyyy') : '';
}

/** An amount in pence; empty when there is none. Nothing spent is an amount, too. */
export const displayAmount = (pence?: number | null) =>
  pence == null ? '' : highPrecisionCurrencyFormat(pence);

function describeSource({ transactionType: type, visit }: Transaction) {
  // What the service does not name came about as most donations do.
  const transactionType = type ?? 'Retailer';
  if (transactionType === 'Retailer' && visit) {
    return {
      transactionType: 'Shop',
      retailerName: visit.retailerName,
      retailerLogo: { uri: visit.retailerLogo },
    };
  }
  return {
    transactionType,
    retailerName:
      transactionType === 'CompetitionPrize' ? DonationStrings.competitionPrize : transactionType,
    retailerLogo: QBY_ICON,
  };
}

/** What a donation shows alike to the member and to the cause. */
export const describeDonation = ({
  status,
  donationAmount,
  transactionValue,
  donationDate,
}: Transaction) => ({
  createdDate: displayDay(donationDate),
  // The amount may still change.
  donationAmount: status === 'Investigating' ? '' : highPrecisionCurrencyFormat(donationAmount),
  transactionValue: displayAmount(transactionValue),
});

export const transactionMapper = (transaction: Transaction): MappedTransaction => ({
  ...transaction,
  ...describeSource(transaction),
  ...describeDonation(transaction),
  status: displayStatus(transaction.status),
});
