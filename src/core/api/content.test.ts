/*
 * Checks how cached content entries and content stack queries are requested, read and reported,
 * using a fake service that records requests. Reports pass through the same fake, and their
 * messages are compared in the order in which they were sent. The query tests also cover which
 * answers are kept and reused, so they depend on how query texts differ.
 */
import { callRequestInterceptor } from '../http/httpClient';
import { fakeService, OFFLINE, type SentRequest } from '../http/testing';
import { AppConfig } from '../config/AppConfig';
import { ContentCacheClient } from './ContentCacheClient';
import { queryContent } from './queryContent';

const isEvent = ({ url }: SentRequest) => url === AppConfig.analyticEventUrl;

/** The messages of what was reported, once everything has been posted. */
async function reportsOf(sent: SentRequest[]) {
  // Reports are posted without being awaited, so reading the list at once could miss some.
  await new Promise((resolve) => setTimeout(resolve, 20));
  return sent
    .filter(isEvent)
    .map(({ body }) => (body as { eventData: { message: string } }).eventData.message);
}

/**
 * Reports get an empty success even when the content request is meant to fail.
 */
const answering = (answer: unknown) => fakeService((request) => (isEvent(request) ? {} : answer));

/**
 * Each text becomes one stored item; with no arguments the list is empty, which stands for a
 * missing record.
 */
const stored = (...texts: string[]) => ({ Items: texts.map((S) => ({ payload: { S } })) });

test('an entry is asked for by its uid and read from the first stored item', async () => {
  const sent = answering(stored('{"entry":{"title":"A"}}', '{"entry":{"title":"B"}}'));
  expect(await ContentCacheClient.getContentStackContent('https://cache.example/x', 'u1')).toEqual({
    title: 'A',
  });
  expect(sent[0]).toMatchObject({ method: 'GET', headers: { uid: 'u1' }, timeout: 15000 });
});

test('a uid of the second interface is a query field', async () => {
  const sent = answering({ uid: 'u&1' });
  await ContentCacheClient.getContentByUid('u&1');
  expect(sent[0].url).toBe(`${AppConfig.v2ContentCacheEndpoint}uid?uid=u%261`);
});

/**
 * These functions do not use "this", so they work when taken off the client.
 */
const { getContentStackContent, getFeaturedCauses, getReferralContent, getOnboardingData } =
  ContentCacheClient;

// The last column lists the expected reports in order. An empty list fails while its first item is
// read, so it counts as a parse failure. For featured causes the inner step reports before the
// outer one, hence two messages. Missing cards are noticed inside a single reporting step, hence
// one. Reading by uid has no reporting of its own, hence none.
test.each([
  [
    'an empty answer',
    () => getContentStackContent('https://cache.example/x', 'u1'),
    stored(),
    ['getContentStackContent JSON parse threw an error'],
  ],
  [
    'no answer',
    () => getContentStackContent('https://cache.example/x', 'u1'),
    OFFLINE,
    ['getContentStackContent threw an error'],
  ],
  [
    'an unreadable answer',
    getFeaturedCauses,
    stored('not JSON'),
    ['getFeaturedCauses JSON parse threw an error', 'getFeaturedCauses threw an error'],
  ],
  [
    'an entry without cards',
    getOnboardingData,
    stored('{"entry":{}}'),
    ['getOnboardingData threw an error'],
  ],
  ['no entry', () => ContentCacheClient.getContentByUid('u1'), OFFLINE, []],
])('%s fails and is reported as stated', async (_, read, answer, messages) => {
  const sent = answering(answer);
  await expect(read()).rejects.toBeDefined();
  expect(await reportsOf(sent)).toEqual(messages);
});

test('missing referral content and an unreadable header are no failures', async () => {
  const sent = answering(stored());
  expect(await getReferralContent()).toBeNull();
  expect(await reportsOf(sent)).toEqual([]);
  // A new fake takes over here; the header is caught and given as null content, where most other
  // readers would reject.
  answering(OFFLINE);
  expect(await ContentCacheClient.getHomePageHeader('h1')).toEqual({
    type: 'homeHeader',
    content: null,
  });
});

describe('a content query', () => {
  const { apiBase, apiKey, environment, accessToken } = AppConfig.contentStackV2Config;

  test('goes to the content stack once, however many ask, and without the edition', async () => {
    // An edition is set first, so that the missing namespace header checked below shows that it
    // was left out of this request.
    callRequestInterceptor('ambervale');
    const sent = answering({ data: { all_pages: { items: [] } } });
    const query = 'query Pages { all_pages { items } }';
    // Two simultaneous callers share one request, and the later call is served from the kept
    // answer, so the count stays at one.
    await Promise.all([queryContent(query), queryContent(query)]);
    expect(await queryContent(query)).toEqual({ all_pages: { items: [] } });
    expect(sent).toHaveLength(1);
    expect(sent[0]).toMatchObject({
      method: 'POST',
      url: `${apiBase}/stacks/${apiKey}?environment=${environment}`,
      headers: { access_token: accessToken },
      body: { query, variables: {} },
    });
    expect(sent[0].headers).not.toHaveProperty('namespace');

    // Other variables make it a different question, so the same text is sent a second time.
    await queryContent(query, { role: 'admin' });
    expect(sent[1].body).toMatchObject({ variables: { role: 'admin' } });
  });

  // A text that is not a proper answer is reported like a lost connection. A refusal gives one
  // report for each error, with its locations joined in order; an error without locations or path
  // leaves those places empty.
  test.each([
    ['that nobody answers', OFFLINE, ['[Network error]']],
    ['with an unreadable answer', '<p>Busy</p>', ['[Network error]']],
    [
      'that the service refuses',
      {
        errors: [
          {
            message: 'No',
            locations: [
              { line: 1, column: 2 },
              { line: 3, column: 4 },
            ],
            path: ['a', 'b'],
          },
          { message: 'Never' },
        ],
      },
      [
        '[GraphQL error]: Message: No, Location: [ line: 1, column: 2 ], [ line: 3, column: 4 ], Path: a,b',
        '[GraphQL error]: Message: Never, Location: , Path: ',
      ],
    ],
  ])('%s is reported, fails, and is asked again', async (name, answer, messages) => {
    // The row's name makes each query text unique, so no answer kept from another row can serve
    // it.
    const query = `query ${name} { a }`;
    const sent = answering(answer);
    await expect(queryContent(query)).rejects.toBeDefined();
    expect(await reportsOf(sent)).toEqual(messages);
    // The failure must not be kept: the same text now reaches the new fake and gets its answer.
    answering({ data: { a: 1 } });
    expect(await queryContent(query)).toEqual({ a: 1 });
  });
});
