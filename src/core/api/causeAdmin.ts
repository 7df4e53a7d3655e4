/** What administrators see of their cause’s money. */
import { AppConfig } from '../config/AppConfig';
import { pathSegment } from '../http/paths';
import { asMember, type Id, readDetail, reporting } from './requests';
import { fetchTransactions, makePage, type Paging } from './transactionPages';

const { v3Urls } = AppConfig;

/** Sums in pence by status. */
export type CauseDonationTotals = Record<
  'Paid' | 'Tobepaid' | 'Confirmed' | 'Pending' | 'Investigating',
  number
>;

export type CauseTransactionStats = Record<string, number>;

/** `value` is in pounds. */
export type CauseStatement = { title: string; value: number; paid: boolean };

/**
 * The id is encoded as one path segment, so "12/me" becomes id:12%2Fme. The list goes in as it is,
 * because "transactions/stats" needs its slash.
 */
const causeUrl = (causeId: Id, list: string) =>
  `${v3Urls.causeTransactions}id:${pathSegment(causeId)}/${list}`;

/**
 * The same paging goes to the request and to makePage, so the page describes what was asked for.
 */
export const getCauseTransactions = reporting(async (paging: Paging, causeId: Id) =>
  makePage(await fetchTransactions(causeUrl(causeId, 'transactions'), paging), paging),
);

/**
 * An answer without stats is rejected rather than given as undefined.
 */
export const getCauseTransactionStats = reporting(async (causeId: Id) =>
  readDetail<CauseTransactionStats>(
    await asMember.get(causeUrl(causeId, 'transactions/stats')),
    'stats',
  ),
);

export const getCauseDonationTotals = reporting(async (causeId: Id) =>
  readDetail<CauseDonationTotals>(
    await asMember.get(causeUrl(causeId, 'donations/totals')),
    'totals',
  ),
);

/**
 * These values are in pounds, unlike the pence of the donation totals, so the two cannot be added
 * or compared directly.
 */
export const getCauseStatements = reporting(async (causeId: Id) =>
  readDetail<CauseStatement[]>(await asMember.get(causeUrl(causeId, 'statements')), 'statements'),
);
