/** The member’s donations. */
import { Analytics } from '../analytics/Analytics';
import { Level } from '../analytics/tables';
import { AppConfig } from '../config/AppConfig';
import { pathSegment } from '../http/paths';
import { getFeatureToggles } from './flags';
import { getApiErrorDetails, submitApiError } from './submitApiError';
import { asMember, type Id, publicly, readDetail, readDetails, reporting } from './requests';
import {
  fetchTransactions,
  makePage,
  pageParams,
  type Paging,
  type Transaction,
  type TransactionPage,
} from './transactionPages';

const { v3Urls } = AppConfig;

export type DonationConfirmationDetails = {
  /** In pence. */
  donationAmount: number;
  user: { firstName: string };
  retailer: { name: string };
  cause: { name: string };
};

/** The last page can bring more rows than there are donations left. */
function cutLastPage(page: TransactionPage): TransactionPage {
  // With 45 donations at 20 a page, `rest` is 5: page 3, the last, keeps its first 5 rows, while
  // pages 1 and 2 pass unchanged.
  const { currentPage, lastPage, perPage } = page.paging;
  const rest = page.stats.totalTransactions % perPage;
  // A `rest` of 0 means that the last page is full; without this check the slice would empty it.
  if (currentPage !== lastPage || rest === 0) return page;
  return { ...page, transactions: page.transactions.slice(0, rest) };
}

/**
 * Gives one page of donations, trimmed if it is the last. The `catch` below submits the failure
 * itself, so wrapping this in `reporting` as well would submit it twice.
 */
export async function getUserTransactions(paging: Paging): Promise<TransactionPage> {
  // Stays outside the `try`: `getFeatureToggles` has already submitted its own failure, which ends
  // the call before any donations are asked for.
  const toggles = await getFeatureToggles();
  const isLogged = toggles['mobile-app-user-transactions-additional-logger'] === true;
  const apiParams = pageParams(paging);
  try {
    const answer = await fetchTransactions(v3Urls.transactions, paging);
    if (isLogged) {
      const { transactions, stats, filters, xRequestId } = answer;
      // Logged before `cutLastPage`, so the record shows the rows as they were fetched, surplus
      // ones included.
      Analytics.monitoring(Level.Info, {
        message: 'Get user transactions request data',
        apiXRequestId: xRequestId,
        apiParams,
        response: { transactions, stats, filters },
      });
    }
    return cutLastPage(makePage(answer, paging));
  } catch (failure) {
    if (isLogged) {
      const { message, apiXRequestId } = getApiErrorDetails(failure);
      Analytics.monitoring(Level.Info, {
        message: 'Get user transactions request error',
        errorMessage: message,
        apiXRequestId,
        apiParams,
      });
    }
    submitApiError(failure);
    throw failure;
  }
}

/**
 * An answer without `stats` counts as a failure.
 */
export const getUserTransactionStats = reporting(async () =>
  readDetail<Record<string, number>>(await asMember.get(v3Urls.transactionStats), 'stats'),
);

/** The service may know of a donation without telling anything about it. */
export const getTransactionDetailById = reporting(
  async (id: Id) =>
    readDetails<{ transaction?: Transaction | null }>(
      await asMember.get(`${v3Urls.transactions}/${pathSegment(id)}`),
    ).transaction ?? undefined,
);

/**
 * Needs no signed-in member. The id is joined straight to the configured address, with no slash
 * added here. Unlike in `getTransactionDetailById`, a missing result is thrown as a failure.
 */
export const getDonationDetails = reporting(async (id: Id) =>
  readDetail<DonationConfirmationDetails>(
    await publicly.get(v3Urls.donationConfirmation + pathSegment(id)),
    'donationConfirmation',
  ),
);
