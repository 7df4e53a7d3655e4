/** Donations, stamp cards, statistics, and the marketing platform's messages. */
import { Analytics } from '../analytics/Analytics';
import { Level } from '../analytics/tables';
import { AppConfig } from '../config/AppConfig';
import type { Paging, StampCardProgramme, Transaction, TransactionPage } from '../types';
import { getFeatureToggles } from './member';
import { pathSegment } from '../http/paths';
import { getApiErrorDetails, submitApiError } from './reportFailure';
import { asMember, publicly, readDetail, readDetails, reporting, withoutMember } from './requests';

/**
 * These addresses are read once, when the module loads, while the credentials further down are
 * read from AppConfig on each call.
 */
const { v3Urls, tallyoApiBase, iterableHost, routingServiceUrls } = AppConfig;

type Id = number | string;

export type DonationConfirmationDetails = {
  /** In pence. */
  donationAmount: number;
  user: { firstName: string };
  retailer: { name: string };
  cause: { name: string };
};

/** Sums in pence by status. */
export type CauseDonationTotals = Record<
  'Paid' | 'Tobepaid' | 'Confirmed' | 'Pending' | 'Investigating',
  number
>;

/**
 * The keys are open, unlike those of CauseDonationTotals, so looking up an absent one can give
 * undefined where the type says number.
 */
export type CauseTransactionStats = Record<string, number>;

/** `value` is in pounds. */
export type CauseStatement = { title: string; value: number; paid: boolean };

/** `raisedSoFar` is in pence. */
export type ReferralRecord = { raisedSoFar?: number; referralExpiryDate?: string };

/** `donationTotal` is in pounds. */
export type DonationsStats = { donationTotal: number; numberDonations: number };

/** Supporters who joined within the range, and all of them. */
export type CauseStats = { supporterCountFromTo: number; supporterCount: number };

/**
 * Every field is optional, and the logo list can also be null, so a reader has to check each one
 * before showing it.
 */
export type SummaryPlaybackResponseItem = {
  supporter_id?: string;
  screen_type?: string;
  big_number?: string;
  title_text?: string;
  body_text?: string;
  share_text?: string;
  retailer_logo_urls?: string[] | null;
};

export type SummaryPlaybackYearlyStats = {
  wrappedData: {
    personal: SummaryPlaybackResponseItem[];
    cause: SummaryPlaybackResponseItem[];
    general?: SummaryPlaybackResponseItem[];
  };
  wrappedSummaryData: {
    page_title: string;
    first_content_title: string;
    stats_cards: string[];
    second_content_title: string;
    bullet_points: string[];
    share_text: string;
  };
};

export type EmbeddedMessageAction = { type?: string; data?: string };

/** A card that the marketing platform places inside a screen. */
export type EmbeddedMessage = {
  metadata: {
    messageId: string;
    placementId: number;
    /** Lower comes first. */
    priorityOrder: number;
    campaignId?: number;
    isProof?: boolean;
  };
  elements: {
    title?: string;
    body?: string;
    mediaUrl?: string;
    defaultAction?: EmbeddedMessageAction;
    buttons?: { id: string; title: string; action?: EmbeddedMessageAction }[];
  };
};

/** One display of an embedded message; times in milliseconds. */
export type EmbeddedMessageSession = {
  session: { id: string; start: number; end: number };
  impressions: {
    displayCount: number;
    displayDuration: number;
    messageId: string;
    placementId: number;
  }[];
};

/**
 * The answer carries no paging of its own: makePage adds it from the request. The request id is
 * there for the log alone and does not reach the page.
 */
type TransactionAnswer = Omit<TransactionPage, 'paging'> & { xRequestId?: string };

/**
 * Renames `currentPage` to `page` for the query and leaves `lastPage` out, since that is worked
 * out here and not asked for.
 */
const pageParams = ({ currentPage, perPage }: Paging) => ({ page: currentPage, perPage });

/**
 * Does not submit a failure itself. getUserTransactions does so in its own catch, where it also
 * knows whether to log the request.
 */
const fetchTransactions = async (url: string, paging: Paging) =>
  readDetails<TransactionAnswer>(
    await asMember.get(url, { clientOptions: { params: pageParams(paging) } }),
  );

function makePage(
  { transactions, stats, filters }: TransactionAnswer,
  paging: Paging,
): TransactionPage {
  // Rounds up so that a part-filled page counts: 45 donations at 20 a page give 3, and none give
  // 0. `perPage` must be above zero, or the division gives no usable number. The new value is
  // spread in last and so replaces a `lastPage` that the caller passed.
  const lastPage = Math.ceil(stats.totalTransactions / paging.perPage);
  return { transactions, stats, filters, paging: { ...paging, lastPage } };
}

/** The last page can bring more rows than there are donations left. */
function cutLastPage(page: TransactionPage): TransactionPage {
  const { currentPage, lastPage, perPage } = page.paging;
  // With 45 donations at 20 a page, page 3 has a rest of 5 and keeps its first five rows. With 40
  // the rest is 0, which means a full last page; without that check `slice(0, 0)` would empty it.
  // An empty list also has a rest of 0 and is returned as it is.
  const rest = page.stats.totalTransactions % perPage;
  if (currentPage !== lastPage || rest === 0) return page;
  return { ...page, transactions: page.transactions.slice(0, rest) };
}

/**
 * Handles its own failures instead of being wrapped in `reporting`, because the optional log entry
 * needs the paging parameters. The toggles are read before the `try`, so a failure there rejects
 * without being logged or submitted by the catch below.
 */
export async function getUserTransactions(paging: Paging): Promise<TransactionPage> {
  const toggles = await getFeatureToggles();
  // Compared strictly, so a missing toggle, or a value that is merely truthy, leaves the extra log
  // off.
  const isLogged = toggles['mobile-app-user-transactions-additional-logger'] === true;
  const apiParams = pageParams(paging);
  try {
    const answer = await fetchTransactions(v3Urls.transactions, paging);
    if (isLogged) {
      // Logged before makePage and cutLastPage run, so the entry shows the rows as they were
      // answered, including those that the last page then drops.
      const { transactions, stats, filters, xRequestId } = answer;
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
    // Happens whether or not the extra log is on. The failure is then thrown again, so the caller
    // still has to handle it.
    submitApiError(failure);
    throw failure;
  }
}

export const getUserTransactionStats = reporting(async () =>
  readDetail<Record<string, number>>(await asMember.get(v3Urls.transactionStats), 'stats'),
);

export const getTransactionDetailById = reporting(async (id: Id) =>
  readDetail<Transaction>(
    await asMember.get(`${v3Urls.transactions}/${pathSegment(id)}`),
    'transaction',
  ),
);

/**
 * `id:` follows the base address directly, so that address has to end with its own separator. Only
 * the cause id goes through pathSegment: `list` is inserted as it is, which keeps the slash in
 * 'transactions/stats'. Pass fixed text there, not input.
 */
const causeUrl = (causeId: Id, list: string) =>
  `${v3Urls.causeTransactions}id:${pathSegment(causeId)}/${list}`;

/**
 * `paging` is used twice: for the query, and for working out `lastPage`. The rows are given as
 * they came, without the cut that getUserTransactions makes.
 */
export const getCauseTransactions = reporting(async (paging: Paging, causeId: Id) =>
  makePage(await fetchTransactions(causeUrl(causeId, 'transactions'), paging), paging),
);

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

export const getCauseStatements = reporting(async (causeId: Id) =>
  readDetail<CauseStatement[]>(await asMember.get(causeUrl(causeId, 'statements')), 'statements'),
);

/**
 * The id is joined on without a slash, so the configured address must already end where the id can
 * follow.
 */
export const getDonationDetails = reporting(async (id: Id) =>
  readDetail<DonationConfirmationDetails>(
    await publicly.get(v3Urls.donationConfirmation + pathSegment(id)),
    'donationConfirmation',
  ),
);

/**
 * Stands in when a caller of addStampCard or addBulkStamps leaves the bonus out or passes
 * undefined.
 */
const DEFAULT_BONUS = 'mobile-bring-people-back-experiment';

const programmeUrl = (programmeId: Id) =>
  `${tallyoApiBase}/1.0/programmes/${pathSegment(programmeId)}`;

/** `options` go into the request as they are, such as a token that can cancel it. */
export const getCardsForProgramme = reporting(
  async (programmeId: Id, options?: Record<string, unknown>) =>
    (await asMember.get(`${programmeUrl(programmeId)}/cards`, options)) as StampCardProgramme,
);

/**
 * Each id is encoded on its own, so neither can add a further part to the address.
 */
export const redeemStampCard = reporting((programmeId: Id, cardId: Id) =>
  asMember.post(`${programmeUrl(programmeId)}/cards/${pathSegment(cardId)}/redeem`, {
    data: { type: 'competitionPrize' },
  }),
);

export const addStampCard = reporting((programmeId: Id, bonus: string = DEFAULT_BONUS) =>
  asMember.post(`${programmeUrl(programmeId)}/addStamp`, { data: { bonus } }),
);

/**
 * The body is a list with one entry per stamp, so a count of 3 sends three equal entries. A count
 * of 0 or below gives an empty list, which is still posted, and a fraction is rounded down.
 */
export const addBulkStamps = reporting(
  (programmeId: Id, count: number, bonus: string = DEFAULT_BONUS) =>
    asMember.post(`${programmeUrl(programmeId)}/bulkAddStamps`, {
      data: Array.from({ length: count }, () => ({ bonus })),
    }),
);

/** Fails with code 404 when the member has not been referred. */
export const getReferralDetails = reporting(async () =>
  readDetails<ReferralRecord>(await asMember.get(v3Urls.userReferrals)),
);

/** The marketing proxy and the cause statistics ask for this token in place of the member's. */
const proxyToken = () => ({
  clientOptions: { headers: { Authorization: `Bearer ${AppConfig.iterableAuthToken}` } },
});

/** The dates go into the address as they are: the service does not decode them. */
export const getDonationsStats = reporting(
  async (causeId: Id, startDate: string, endDate: string) =>
    (await asMember.get(
      `${v3Urls.donationsStats}/?causeId=${encodeURIComponent(causeId)}&startDate=${startDate}&endDate=${endDate}`,
      proxyToken(),
    )) as DonationsStats,
);

/**
 * The dates are inserted unencoded here too, so they must not contain characters such as `&` or
 * `#` that would change the query. The cause is part of the path here, not a parameter.
 */
export const getCauseStats = reporting(
  async (causeId: Id, startDate: string, endDate: string) =>
    (await asMember.get(
      `${v3Urls.causeStats}/${pathSegment(causeId)}/?startDate=${startDate}&endDate=${endDate}`,
      proxyToken(),
    )) as CauseStats,
);

/**
 * The spread puts `clientOptions` beside `data`. It works because proxyToken returns no `data` of
 * its own, which would replace the email.
 */
export const getUserDataFromIterable = reporting(
  async (email: string) =>
    (await asMember.post(routingServiceUrls.iterableGetByEmail, {
      data: { email },
      ...proxyToken(),
    })) as { user?: { dataFields?: Record<string, unknown> } },
);

export const getSummaryPlaybackYearlyStats = reporting(async () =>
  readDetails<SummaryPlaybackYearlyStats>(await asMember.get(v3Urls.summaryPlaybackUrl)),
);

/**
 * Used for the calls that go straight to `iterableHost`, which are sent through `withoutMember`;
 * the proxied calls take proxyToken instead.
 */
const marketingKey = () => ({ 'Api-Key': AppConfig.iterableApiKey });

export const getIterableEmbeddedMessages = reporting(
  async (email: string) =>
    (await withoutMember.get(`${iterableHost}/embedded-messaging/messages`, {
      clientOptions: { params: { email }, headers: marketingKey() },
    })) as { placements?: { placementId: number; embeddedMessages: EmbeddedMessage[] }[] },
);

/**
 * `event` becomes the last part of the address unencoded, so it has to be a fixed word like those
 * below. The answer is dropped. The three exported trackers each add `reporting`, which this
 * helper leaves to them.
 */
const trackEmbeddedMessage = async (event: string, data: object) => {
  await withoutMember.post(`${iterableHost}/embedded-messaging/events/${event}`, {
    data,
    clientOptions: { headers: marketingKey() },
  });
};

export const trackEmbeddedMessageReceived = reporting((email: string, messageId: string) =>
  trackEmbeddedMessage('received', { email, messageId }),
);

/**
 * The default keeps the `buttonId` field in the body when no button is named; an undefined value
 * would be left out of the JSON.
 */
export const trackEmbeddedMessageClick = reporting(
  (email: string, messageId: string, buttonId: string = '') =>
    trackEmbeddedMessage('click', { email, messageId, buttonId }),
);

/**
 * The record is the whole body, so the email sits at the top level beside `session` and
 * `impressions`.
 */
export const trackEmbeddedMessageSession = reporting(
  (record: EmbeddedMessageSession & { email: string }) => trackEmbeddedMessage('session', record),
);

/**
 * The caller picks the event name, while the `egg_hunt_entry` mark is the same for every entry.
 * `success` may be absent, so test for true.
 */
export const sendEggHuntEntry = reporting(
  async (eventName: string, daynumber: number | string, clickPlatform: string) =>
    readDetails<{ success?: boolean }>(
      await asMember.post(v3Urls.campaignIterableUrl, {
        data: { eventName, dataFields: { egg_hunt_entry: true, daynumber, clickPlatform } },
      }),
    ),
);
