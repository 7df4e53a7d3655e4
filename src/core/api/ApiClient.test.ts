/*
 * Runs operations of ApiClient against a fake service that records every request and answers from
 * a function. The tests then compare addresses, headers, bodies, results and thrown errors with
 * what is expected. Analytic reports go through the same fake, so the helpers split the recorded
 * requests into reports and service calls. Each test starts with a signed-in installation in
 * storage. Reports are posted unawaited, so a test must wait for them before it counts them.
 */
import { storage } from '@/platform/storage';

import { AppConfig } from '../config/AppConfig';
import { ApiClient } from './ApiClient';
import { fakeService, OFFLINE, type SentRequest } from '../http/testing';

const { baseEndpointV3: API, v3Urls, tallyoApiBase } = AppConfig;
const HASH = 'a'.repeat(40);

const signedIn = { accessToken: 'ACCESS', refreshToken: 'REFRESH' };
const storeInstall = (tokens: object) =>
  storage.setItem(
    AppConfig.installStorageKey,
    JSON.stringify({ installId: 'f'.repeat(32), tokens, version: '1' }),
  );

/**
 * Matches by prefix, so an address that merely continues the event address counts as a report too.
 */
const isEvent = ({ url }: SentRequest) => url.startsWith(AppConfig.analyticEventUrl);
const eventsOf = (sent: SentRequest[]) =>
  sent.filter(isEvent).map(({ body }) => body as { level: string; eventData: any });
/**
 * Filtering keeps the order of sending, so the first element is the first call that is not a
 * report.
 */
const serviceCalls = (sent: SentRequest[]) => sent.filter((request) => !isEvent(request));

/** The services answer everything with these details. */
const answering = (details: object) => fakeService(() => ({ details }));

/**
 * The code stands both as the HTTP status and inside the body, and X1 is the request id that a
 * report is expected to repeat.
 */
const refusal = (code: number, message: string) => ({
  status: code,
  data: { error: { code, message, details: { xRequestId: 'X1' } } },
});

/** Reports are posted without anybody waiting for them. */
const reportsSent = () => new Promise((resolve) => setTimeout(resolve, 20));

// The promise is returned so that the runner waits for the write before the test begins.
beforeEach(() => storeInstall(signedIn));

/**
 * The ampersand of "tea & cake" must arrive as %26, or it would end the q field and begin another.
 * Two rows share this address, one with paging and one without.
 */
const search = `${v3Urls.searchQuery}?q=tea%20%26%20cake&supportingRegisteredCharity=false&whitelabel=quillbury`;

// Each row holds a name, the call, the expected method and address, and a body where one is sent.
// A category keeps the slash in "fashion/shoes" as a path separator, while a hash or an id has its
// slashes and question marks encoded so that it stays one segment. In the cause search the
// filter's perPage of 5 replaces the 10 given before it, yet keeps its place ahead of page.
test.each<[string, () => Promise<unknown>, string, unknown?]>([
  [
    'a retailer search',
    () => ApiClient.getRetailerSearch('tea & cake', false, 20, 1),
    `GET ${search}&perPage=20&page=1`,
  ],
  ['a short search', () => ApiClient.getRetailerSearch('tea & cake', false), `GET ${search}`],
  [
    'a cause search',
    () => ApiClient.getCauseSearch('a&b', 10, 2, { filterType: 'partnerUri', perPage: 5 }),
    `GET ${v3Urls.causeSearchQuery}?q=a%26b&perPage=5&page=2&filterType=partnerUri`,
  ],
  [
    'a category',
    () => ApiClient.getRetailerCategoryContents('fashion/shoes', true, 6),
    `GET ${API}retailers/categories/fashion/shoes?supportingRegisteredCharity=true&whitelabel=quillbury&retailers=6`,
  ],
  [
    'a retailer hash from a crafted link',
    () => ApiClient.getRetailerByHash('x/../../user?a=b', true),
    `GET ${API}retailer/x%2F..%2F..%2Fuser%3Fa%3Db?supportingRegisteredCharity=true`,
  ],
  ['a cause by id', () => ApiClient.getCauseById('12/me'), `GET ${API}cause/id:12%2Fme`],
  [
    'a favourite',
    () => ApiClient.addUserFavourite(HASH),
    `PUT ${API}user/me/favourites/retailers/${HASH}`,
  ],
  [
    'bulk stamps',
    () => ApiClient.addBulkStamps(2, 3),
    `POST ${tallyoApiBase}/1.0/programmes/2/bulkAddStamps`,
    Array(3).fill({ bonus: 'mobile-bring-people-back-experiment' }),
  ],
  [
    'donation statistics',
    () => ApiClient.getDonationsStats(5, '2024-01-01T00:00:00.000Z', '2024-01-31T23:59:59.999Z'),
    `GET ${v3Urls.donationsStats}/?causeId=5&startDate=2024-01-01T00:00:00.000Z&endDate=2024-01-31T23:59:59.999Z`,
  ],
  [
    'a click on an embedded message',
    () => ApiClient.trackEmbeddedMessageClick('a@b.uk', 'm1'),
    `POST ${AppConfig.iterableHost}/embedded-messaging/events/click`,
    { email: 'a@b.uk', messageId: 'm1', buttonId: '' },
  ],
])('%s goes to its address', async (...[, call, address, body]) => {
  // One answer serves all rows: searches need a result list, the others a retailer or a cause, and
  // an operation that misses its detail would reject.
  const sent = answering({ result: { results: [] }, retailer: {}, cause: {} });
  await call();
  const [request] = serviceCalls(sent);
  expect(`${request.method} ${request.url}`).toBe(address);
  expect(request.body).toEqual(body);
});

test('public requests carry the public key and nothing of the member', async () => {
  const sent = answering({ terms: {} });
  await ApiClient.getSupporterTerms();
  const [{ url, headers }] = serviceCalls(sent);
  expect(url).toBe(`${v3Urls.terms}?whitelabel=quillbury`);
  expect(headers).toMatchObject({
    'X-Authorization': AppConfig.apiV3AuthorisationKey,
    'Content-Type': 'application/json',
    'Cache-Control': 'no-cache',
  });
  // Searching the serialised headers finds the member's token under any header name, also inside a
  // longer value.
  expect(JSON.stringify(headers)).not.toContain('ACCESS');
});

test('the proxy gets its own token in place of the member’s', async () => {
  const sent = answering({});
  await ApiClient.getUserDataFromIterable('a@b.uk');
  // Takes the last service call, so requests sent ahead of it do not matter.
  const [{ headers }] = serviceCalls(sent).slice(-1);
  expect(headers.Authorization).toBe(`Bearer ${AppConfig.iterableAuthToken}`);
});

test('no request waits for its answer for ever', async () => {
  const sent = answering({ flags: {}, stats: {} });
  await ApiClient.getFeatureToggles();
  await ApiClient.getUserTransactionStats();
  // Catches a timeout of zero as well as a missing one, and a failure prints the requests
  // concerned.
  expect(sent.filter(({ timeout }) => !timeout)).toEqual([]);
});

test('a sign-in stores the tokens before it gives the session', async () => {
  // Replaces the signed-in installation from the common setup, so the tokens found later can only
  // come from this sign-in.
  await storeInstall({ accessToken: null, refreshToken: null });
  const user = { id: 5 };
  const cause = { id: 6 };
  const sent = answering({ user, cause, tokens: signedIn });
  // The answered cause lacks the charity flag, which is filled in as false, and an answer without
  // member values gives an empty udo.
  expect(await ApiClient.login('a@b.uk', 'pw')).toEqual({
    userDataResponse: { user, cause: { id: 6, isRegisteredCharity: false }, udo: {} },
  });
  // Read as soon as login resolves, with no wait between, so the write has to be finished by then.
  expect(JSON.parse((await storage.getItem(AppConfig.installStorageKey))!).tokens).toEqual(
    signedIn,
  );
  expect(sent[0]).toMatchObject({
    method: 'POST',
    url: v3Urls.login,
    body: { email: 'a@b.uk', password: 'pw', loginSource: AppConfig.loginTrackingTag },
  });
  expect(sent[0].headers).not.toHaveProperty('Authorization');
});

// The expected text need only be part of the thrown message, so "500" may stand inside a longer
// sentence.
test.each([
  ['wrong password', refusal(401, 'Wrong password'), 'Unauthorised'],
  ['broken service', { status: 500, data: '' }, '500'],
  ['no network', OFFLINE, 'Network Error'],
])(
  'e-mail sign-in, %s: tells only an outage apart, and reports none',
  async (_, answer, message) => {
    const sent = fakeService(() => answer);
    await expect(ApiClient.login('a@b.uk', 'pw')).rejects.toThrow(message);
    // Without this wait the check below would pass even if a report were still on its way.
    await reportsSent();
    expect(eventsOf(sent)).toEqual([]);
  },
);

test('a refused sign-up gives the service’s own words, a lost one gives none', async () => {
  const signUp = { email: 'a@b.uk' } as Parameters<typeof ApiClient.createUser>[0];
  const sent = fakeService(() => refusal(409, 'You have an account'));
  await expect(ApiClient.createUser(signUp)).rejects.toMatchObject({
    code: 409,
    message: 'You have an account',
  });
  fakeService(() => OFFLINE);
  // A set code or message would fail this comparison, so a caller can tell a lost request from a
  // refusal by their absence.
  await expect(ApiClient.createUser(signUp)).rejects.toEqual({});
  await reportsSent();
  expect(eventsOf(sent)).toEqual([]);
});

test('a failure is reported once, with what it concerned and without secrets, and thrown on', async () => {
  // Reports are answered normally and everything else is refused, so that posting the report does
  // not fail in its turn.
  const sent = fakeService((request) => (isEvent(request) ? {} : refusal(404, 'No such retailer')));
  await expect(ApiClient.getRetailerByHash(HASH, true)).rejects.toMatchObject({
    response: { status: 404 },
  });
  await reportsSent();
  // The rest of the list is kept in order to prove that there was exactly one report.
  const [{ level, eventData }, ...more] = eventsOf(sent);
  expect(more).toEqual([]);
  expect(level).toBe('Error');
  expect(eventData).toMatchObject({
    message: 'No such retailer',
    apiXRequestId: 'X1',
    status: 404,
  });
  // What the call concerned belongs in jsonData, which is a JSON text and has to be parsed, not
  // among the fields of the event itself.
  expect(eventData).not.toHaveProperty('retailerHash');
  expect(JSON.parse(eventData.jsonData)).toMatchObject({ retailerHash: HASH });
  expect(JSON.stringify(eventData)).not.toContain(AppConfig.apiV3AuthorisationKey);
});

// The request itself succeeds here; the rejection comes from reading the answer, and its message
// names the absent detail.
test('an answer without the expected result is a failure', async () => {
  answering({});
  await expect(ApiClient.getCauseByHash(HASH)).rejects.toThrow('The answer has no cause');
});

test('retailers of a category are given in one form, whichever the service uses', async () => {
  const retailer = { hash: HASH };
  // The first retailer comes bare and the second already wrapped; both must leave in the wrapped
  // form.
  answering({ result: { retailers: [retailer, { retailer }] } });
  const { retailers } = await ApiClient.getRetailerCategoryContents('a', false);
  expect(retailers).toEqual([{ retailer }, { retailer }]);
});

test('an empty bulk answer is given, with a warning that names the retailers', async () => {
  const sent = answering({ retailers: [], xRequestId: 'X2' });
  expect(await ApiClient.getRetailerBulkData([HASH], false)).toEqual([]);
  await reportsSent();
  const [{ level, eventData }] = eventsOf(sent);
  expect(level).toBe('warn');
  expect(JSON.parse(eventData.jsonData)).toMatchObject({ xRequestId: 'X2', idList: [HASH] });
});

describe('the member’s donations', () => {
  const LOGGER = 'mobile-app-user-transactions-additional-logger';
  // The same 25 rows come back whatever page is asked for, so a shorter last page can only result
  // from the total. The flags travel in the same answer because the toggles are read too.
  const withDonations = (total: number, flags = {}) =>
    answering({
      flags,
      transactions: Array.from({ length: 25 }, (_, id) => ({ id })),
      stats: { totalTransactions: total, totalAmount: 1 },
      xRequestId: 'X3',
    });

  // The columns are total, page, last page and rows. With 25 to a page, 60 donations need three
  // pages, and the third keeps 60 - 50 = 10 of the 25 rows sent. A total of 50 divides evenly, so
  // page 2 is both full and last.
  test.each([
    [60, 3, 3, 10],
    [60, 2, 3, 25],
    [50, 2, 2, 25],
    [25, 1, 1, 25],
  ])('of %i, page %i of %i has %i rows', async (total, currentPage, lastPage, rows) => {
    withDonations(total);
    const page = await ApiClient.getUserTransactions({ currentPage, perPage: 25 });
    expect(page.paging).toEqual({ currentPage, perPage: 25, lastPage });
    expect(page.transactions).toHaveLength(rows);
  });

  test('are logged with the request when the toggle says so', async () => {
    const sent = withDonations(25, { [LOGGER]: true });
    await ApiClient.getUserTransactions({ currentPage: 1, perPage: 25 });
    await reportsSent();
    const [{ level, eventData }] = eventsOf(sent);
    expect(level).toBe('info');
    expect(JSON.parse(eventData.jsonData)).toMatchObject({
      apiXRequestId: 'X3',
      apiParams: { page: 1, perPage: 25 },
      response: { stats: { totalTransactions: 25 } },
    });
  });

  test('are not asked for when the toggles cannot be read', async () => {
    const sent = fakeService(() => OFFLINE);
    await expect(
      ApiClient.getUserTransactions({ currentPage: 1, perPage: 25 }),
    ).rejects.toBeDefined();
    // Only the toggles were requested: their failure ends the operation before any donation is
    // asked for.
    expect(serviceCalls(sent).map(({ url }) => url)).toEqual([v3Urls.featureFlags]);
  });
});

test('names and rates come as people read them, and HTML as it was written', async () => {
  // Decoding this text would turn &lt; into the start of a tag, so descriptions and conditions
  // must keep their entities while names and rates lose theirs.
  const html = '<p>Spend &lt; &pound;5 &amp; smile</p>';
  answering({
    retailers: [
      {
        hash: HASH,
        retailer: {
          name: 'Salt &amp; Tar',
          headlineRates: { monetary: '&pound;4' },
          rates: [{ rate: '&pound;4' }],
          description: html,
          conditions: html,
        },
      },
    ],
  });
  const [{ retailer }] = await ApiClient.getRetailerBulkData([HASH], false);
  expect(retailer).toEqual({
    name: 'Salt & Tar',
    headlineRates: { monetary: '£4' },
    rates: [{ rate: '£4' }],
    description: html,
    conditions: html,
  });
});

/**
 * The hashes count up from the second argument: shops(3, 50) gives "50", "51" and "52". Pages with
 * overlapping numbers therefore repeat retailers.
 */
const shops = (count: number, first = 0) =>
  Array.from({ length: count }, (_, index) => ({ hash: String(first + index) }));

// The numbers are the favourites found after the first page and the requests made in all. A first
// page of 24 is not full, so nothing more is asked for. Pages of 25, 25 and 3 give 25 + 3 = 28
// further ones in three requests. A second page that repeats the first ends the search after two,
// although it is full.
test.each([
  ['there are few', [shops(24)], 0, 1],
  ['a page is not full', [shops(25), shops(25, 25), shops(3, 50)], 28, 3],
  ['a page brings nothing new', [shops(25), shops(25)], 0, 2],
])('favourites are asked for until %s', async (_, pages, further, requests) => {
  const sent = fakeService(({ url }) => {
    // Pages count from 1 and the array from 0.
    const page = Number(new URL(url).searchParams.get('page'));
    return { details: { retailers: pages[page - 1] } };
  });
  const first = await ApiClient.getUserFavourites();
  // The first call fetches one page only; the remaining pages wait until its result is handed to
  // getFurtherFavourites.
  expect(serviceCalls(sent)).toHaveLength(1);
  expect(await ApiClient.getFurtherFavourites(first)).toHaveLength(further);
  expect(serviceCalls(sent)).toHaveLength(requests);
});
