/** Where the money of an administered cause stands. Sums are in pence. */
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import type {
  CauseDonationTotals,
  CauseStatement,
  CauseTransactionStats,
} from '@/core/api/causeAdmin';
import { ContentCacheClient } from '@/core/api/ContentCacheClient';
import type { PaymentStats } from '@/core/store/slices/userTransactions';

export type DonationTotals = Record<
  'paid' | 'availableForPayment' | 'notReadyForPayment' | 'total',
  number
>;

export type PaymentDetails<Stats> = {
  /** The editors' words about the next payment run. */
  content: { paymentDate?: string };
  stats: Stats;
  /** The latest statement that has been paid out. */
  lastPaid: CauseStatement | null;
};

/** A sum that the service leaves out must not spoil the others. */
const readSum = (sum: unknown) => (typeof sum === 'number' && Number.isFinite(sum) ? sum : 0);

const addUp = (...sums: unknown[]) => sums.reduce<number>((total, sum) => total + readSum(sum), 0);

export function mapCauseDonations(totals: Partial<CauseDonationTotals>): DonationTotals {
  const { Paid, Tobepaid, Confirmed, Pending, Investigating } = totals;
  return {
    paid: readSum(Paid),
    availableForPayment: readSum(Tobepaid),
    notReadyForPayment: addUp(Confirmed, Pending, Investigating),
    total: addUp(Paid, Tobepaid, Confirmed, Pending, Investigating),
  };
}

export const mapCausePaymentStats = (stats: CauseTransactionStats): PaymentStats => ({
  confirmed: 0,
  declined: 0,
  paid: 0,
  pending: 0,
  tobepaid: 0,
  ...Object.fromEntries(
    Object.entries(stats).map(([status, sum]) => [status.toLowerCase(), readSum(sum)]),
  ),
});

/** `withTotals` asks for the sums by how close they are to being paid, instead of by status. */
export function getCausePaymentDetails(
  causeId: number,
  withTotals: true,
): Promise<PaymentDetails<DonationTotals>>;
export function getCausePaymentDetails(
  causeId: number,
  withTotals: false,
): Promise<PaymentDetails<PaymentStats>>;
export function getCausePaymentDetails(
  causeId: number,
  withTotals: boolean,
): Promise<PaymentDetails<DonationTotals | PaymentStats>>;
export async function getCausePaymentDetails(causeId: number, withTotals: boolean) {
  try {
    const content = await ContentCacheClient.getCauseNextPaymentDate();
    const statements = await ApiClient.getCauseStatements(causeId);
    const stats = withTotals
      ? mapCauseDonations(await ApiClient.getCauseDonationTotals(causeId))
      : mapCausePaymentStats(await ApiClient.getCauseTransactionStats(causeId));
    return { content, stats, lastPaid: statements.find(({ paid }) => paid) ?? null };
  } catch (error) {
    reportFailure('getCausePaymentDetails threw an error', error);
    throw error;
  }
}
