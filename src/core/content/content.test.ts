/*
 * Tests the two ways to content: stored entries read through ContentCacheClient, and GraphQL
 * queries sent by queryContent and useContentQuery. The first way runs against a faked service
 * that records what was sent, the second against a mocked global fetch. Failure reports go through
 * the faked service in both cases, so a test sets that up before it provokes a failure and then
 * reads the messages back with reportsOf.
 */
import { renderHook, waitFor } from '@testing-library/react-native';

import { fakeService, OFFLINE, type SentRequest } from '../http/testing';
import { AppConfig } from '../config/AppConfig';
import { ContentCacheClient } from './ContentCacheClient';
import { queryContent, useContentQuery } from './graphql';

/**
 * Reports and content requests land in the same list of sent requests and are told apart by
 * address.
 */
const isEvent = ({ url }: SentRequest) => url === AppConfig.analyticEventUrl;

/** The messages of what was reported, once everything has been posted. */
async function reportsOf(sent: SentRequest[]) {
  // Reports are not awaited by the code that sends them. One posted later than these 20 ms would
  // be missed.
  await new Promise((resolve) => setTimeout(resolve, 20));
  return sent
    .filter(isEvent)
    .map(({ body }) => (body as { eventData: { message: string } }).eventData.message);
}

/**
 * Reports get an empty answer of their own, so an answer such as OFFLINE strikes the content
 * request alone.
 */
const answering = (answer: unknown) => fakeService((request) => (isEvent(request) ? {} : answer));

/**
 * Each stored item carries its JSON as a string under payload.S, so an entry has to be parsed a
 * second time after the response itself.
 */
const stored = (...texts: string[]) => ({ Items: texts.map((S) => ({ payload: { S } })) });

test('an entry is asked for by its uid and read from the first stored item', async () => {
  const sent = answering(stored('{"entry":{"title":"A"}}', '{"entry":{"title":"B"}}'));
  expect(await ContentCacheClient.getContentStackContent('https://cache.example/x', 'u1')).toEqual({
    title: 'A',
  });
  // This interface takes the uid as a header, unlike the one in the next test.
  expect(sent[0]).toMatchObject({ method: 'GET', headers: { uid: 'u1' }, timeout: 15000 });
});

test('a uid of the second interface is a query field', async () => {
  const sent = answering({ uid: 'u&1' });
  await ContentCacheClient.getContentByUid('u&1');
  // The ampersand is encoded as %26, so u&1 arrives as u%261 and does not split into two query
  // fields.
  expect(sent[0].url).toBe(`${AppConfig.v2ContentCacheEndpoint}uid?uid=u%261`);
});

/**
 * The table calls these without their object, so they must not rely on the this keyword.
 */
const { getContentStackContent, getFeaturedCauses, getReferralContent, getOnboardingData } =
  ContentCacheClient;

// Each row holds a name, the call, the answer and the exact reports in order. An unreadable answer
// is reported twice, first for the parsing and then for the call around it, while getContentByUid
// rejects without any report.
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
  // The same empty list makes getContentStackContent reject; here it simply means that there is no
  // referral content.
  expect(await getReferralContent()).toBeNull();
  expect(await reportsOf(sent)).toEqual([]);
  answering(OFFLINE);
  expect(await ContentCacheClient.getHomePageHeader('h1')).toEqual({
    type: 'homeHeader',
    content: null,
  });
});

describe('a content query', () => {
  const answers = jest.fn();
  // The reply is read from answers() at each call, and a fresh Response is made because a body can
  // be read only once.
  const fetch = jest.fn(
    async (..._request: Parameters<typeof globalThis.fetch>) =>
      new Response(JSON.stringify(answers()), {
        headers: { 'content-type': 'application/json' },
      }),
  );
  beforeAll(() => {
    globalThis.fetch = fetch;
  });

  test('goes to the content stack once and is answered from the cache after that', async () => {
    answers.mockReturnValue({ data: { all_pages: { items: [], __typename: 'Pages' } } });
    const query = 'query Pages { all_pages { items } }';
    expect(await queryContent(query)).toMatchObject({ all_pages: { items: [] } });
    await queryContent(query);
    // The mock's calls are not reset in this file, so this count and calls[0] rely on no earlier
    // test having used the mock.
    expect(fetch).toHaveBeenCalledTimes(1);
    const [url, options] = fetch.mock.calls[0];
    const { apiBase, apiKey, environment, accessToken } = AppConfig.contentStackV2Config;
    expect(url).toBe(`${apiBase}/stacks/${apiKey}?environment=${environment}`);
    expect(options?.headers).toMatchObject({ access_token: accessToken });
  });

  test('of a screen follows its variables and never shows an answer to earlier ones', async () => {
    const answerByRole = async (...[, options]: Parameters<typeof globalThis.fetch>) => {
      const { role } = JSON.parse(String(options?.body)).variables;
      // The first answer takes 50 ms, so it arrives after the screen has already moved on to the
      // other role.
      if (role === 'slow') await new Promise((resolve) => setTimeout(resolve, 50));
      return new Response(JSON.stringify({ data: { role } }), {
        headers: { 'content-type': 'application/json' },
      });
    };
    // For the two requests of the screen.
    fetch.mockImplementationOnce(answerByRole).mockImplementationOnce(answerByRole);
    const query = 'query Role($role: String!) { role(role: $role) }';
    const { result, rerender } = renderHook(
      ({ role }: { role: string }) => useContentQuery<{ role: string }>(query, { role }),
      { initialProps: { role: 'slow' } },
    );
    rerender({ role: 'quick' });
    // The check comes right after the rerender: the hook must show loading at once, without
    // waiting for its effect to finish.
    expect(result.current).toEqual({ loading: true, data: undefined, error: undefined });
    await waitFor(() => expect(result.current.data).toEqual({ role: 'quick' }));
    // Waits until the slow answer is in, by joining its request or reading the cache. Without this
    // the last check could pass before the late answer had a chance to do harm.
    await queryContent(query, { role: 'slow' });
    expect(result.current.data).toEqual({ role: 'quick' });
  });

  test('that nobody answers fails in the end', async () => {
    const sent = answering({});
    // This request never settles by itself; it rejects only when the client aborts it.
    fetch.mockImplementationOnce(
      (_url, options) =>
        new Promise((_resolve, reject) => {
          options?.signal?.addEventListener('abort', () => reject(new Error('Too late')));
        }),
    );
    // Fake timers have to be on before the query starts, so that the client's time limit is set on
    // the fake clock. The 60 seconds below must cover LONGEST_WAIT_MS.
    jest.useFakeTimers();
    // The expectation is attached before the clock moves, so the rejection already has a handler
    // when it comes.
    const failure = expect(queryContent('query Lost { a }')).rejects.toThrow('Too late');
    await jest.advanceTimersByTimeAsync(60_000);
    // reportsOf waits on a real timer and would hang under the fake ones.
    jest.useRealTimers();
    await failure;
    expect(await reportsOf(sent)).toEqual(['[Network error]']);
  });

  test('that the service refuses is reported error by error and fails', async () => {
    const sent = answering({});
    const locations = [
      { line: 1, column: 2 },
      { line: 3, column: 4 },
    ];
    // The second error has neither locations nor path, which must give empty places in the message
    // and not a crash.
    answers.mockReturnValue({
      errors: [{ message: 'No', locations, path: ['a', 'b'] }, { message: 'Never' }],
    });
    await expect(queryContent('query Refused { a }')).rejects.toBeDefined();
    expect(await reportsOf(sent)).toEqual([
      '[GraphQL error]: Message: No, Location: [ line: 1, column: 2 ], [ line: 3, column: 4 ], Path: a,b',
      '[GraphQL error]: Message: Never, Location: , Path: ',
    ]);
  });
});
