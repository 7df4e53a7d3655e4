/** Lists of donations come in pages, the member’s and a cause’s alike. */
import { asMember, readDetails } from './requests';

/** One donation. Amounts are in pence and may carry a fraction of a penny. */
export type Transaction = {
  id: number | string;
  transactionType: string | null;
  visit?: { retailerName: string; retailerLogo: string } | null;
  status: string;
  donationAmount: number;
  transactionValue?: number | null;
  donationDate: string;
  transactionDate?: string | null;
  causeName?: string;
  comments?: string | null;
  /** Who raised it, as the cause is told. */
  userName?: string;
  reason?: string | null;
};

export type TransactionStats = { totalAmount: number; totalTransactions: number };

/** `lastPage` is null until a page has been answered. */
export type Paging = { perPage: number; currentPage: number; lastPage?: number | null };

export type TransactionPage = {
  transactions: Transaction[];
  stats: TransactionStats;
  filters?: unknown;
  paging: Paging;
};

type TransactionAnswer = Omit<TransactionPage, 'paging'> & { xRequestId?: string };

export const pageParams = ({ currentPage, perPage }: Paging) => ({ page: currentPage, perPage });

export const fetchTransactions = async (url: string, paging: Paging) =>
  readDetails<TransactionAnswer>(
    await asMember.get(url, { clientOptions: { params: pageParams(paging) } }),
  );

export function makePage(
  { transactions, stats, filters }: TransactionAnswer,
  paging: Paging,
): TransactionPage {
  const lastPage = Math.ceil(stats.totalTransactions / paging.perPage);
  return { transactions, stats, filters, paging: { ...paging, lastPage } };
}
