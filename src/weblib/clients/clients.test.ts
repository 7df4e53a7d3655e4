/*
 * Checks the clients against a faked network and page. `answerWith` sets the reply and gathers
 * what was sent, while `openPage` provides the cookies. Both kinds of fake are put back after each
 * test, so no test sees the cookies or spies of the one before.
 */
import { answerWith, closePage, OFFLINE, openPage } from '../testing';
import { ApiV3Client } from './ApiV3Client';
import { Baseclient } from './Baseclient';
import { fetchUser } from './fetchUser';
import { SearchApiClient } from './SearchApiClient';

const apiV3Client = new ApiV3Client({ endpoint: 'https://api.example', apiKey: 'K' });

afterEach(() => {
  jest.restoreAllMocks();
  closePage();
});

test.each([
  ['api.example', 'https://api.example/a'],
  ['myhttp.example', 'https://myhttp.example/a'],
  ['HTTP://api.example/', 'http://api.example/a'],
  ['https://api.example/v3/', 'https://api.example/a'],
])('the endpoint %s', (endpoint, address) => {
  expect(new Baseclient({ endpoint }).buildUri('/a?old=1')).toBe(address);
});

test('the key of the client replaces that of a caller, however it is spelt', () => {
  const headers = { 'X-Authorization': 'mine', other: '1' };
  expect(apiV3Client.buildHeaders(headers)).toEqual({
    other: '1',
    'Content-Type': 'application/json',
    'x-authorization': 'K',
  });
  // This client has no key, so the caller's own `X-Authorization` stays.
  expect(new Baseclient({ endpoint: 'a.example' }).buildHeaders(headers)).toMatchObject(headers);
});

test('a search sends its defaults, and hides why it failed from the page', async () => {
  const client = new SearchApiClient({ endpoint: 'search.example', apiKey: 'K' });
  const results = [{ id: 1 }];
  const sent = answerWith(() => ({
    headers: { searchtype: 'exact' },
    body: { details: { result: { results } } },
  }));
  const answer = await client.getResults({ type: 'retailers', term: 'tea & co' });
  expect(answer).toEqual({ results, searchtype: 'exact', segmentation: undefined });
  // The `&` of the term goes out as `%26`, so it cannot begin another parameter.
  expect(sent[0].url).toBe(
    'https://search.example/retailers/search?q=tea+%26+co&perPage=10&supportingRegisteredCharity=false&userId=0',
  );

  jest.spyOn(console, 'warn').mockImplementation();
  const error = jest.spyOn(console, 'error').mockImplementation();
  answerWith(() => ({ status: 500 }));
  await expect(client.getResults({ type: 'retailers', term: 'tea' })).rejects.toThrow(
    'Failed to communicate with the API!',
  );
  // The details go to the console, whereas the caller got only the general message.
  expect(console.warn).toHaveBeenCalledWith('[API] /retailers/search term: tea false');
  expect(error.mock.calls).toEqual([
    ['Failed to get search results: non successful response from the search api!'],
  ]);
});

test('feature toggles that cannot be had are none', async () => {
  answerWith(() => ({ body: { details: { flags: { tea: true } } } }));
  expect(await apiV3Client.fetchFeatureFlags()).toEqual({ tea: true });
  // A refusal, a lost connection and a reply without flags end alike: undefined, and no error.
  for (const answer of [{ status: 401 }, OFFLINE, {}] as const) {
    answerWith(() => answer);
    expect(await apiV3Client.fetchFeatureFlags()).toBeUndefined();
  }
});

test('the cookies tell who the member is', async () => {
  const sent = answerWith(() => ({
    headers: { 'x-auth-type': 'checkSupporter' },
    body: { details: { user: { id: 42 }, cause: { id: 7 }, preferences: { mail: true } } },
  }));
  // First without a page, then with a page that has neither session cookie. Both are strangers,
  // and the empty `sent` proves that nobody was asked.
  expect(await fetchUser({ apiV3Client })).toBe(false);
  openPage({ cookie: 'other=1' });
  expect(await fetchUser({ apiV3Client })).toBe(false);
  expect(sent).toEqual([]);

  openPage({ cookie: 'checkSupporter=C' });
  expect(await fetchUser({ apiV3Client })).toEqual({
    id: 42,
    supportedCause: { id: 7 },
    preferences: { mail: true },
    authState: 'authenticated_semi',
  });
  // One cookie is enough for a request; the missing one goes along as empty text.
  expect(sent[0]).toMatchObject({
    url: 'https://api.example/user/me',
    headers: { checkSupporter: 'C', PHPSESSID: '', 'x-authorization': 'K' },
  });

  // A refusal means a stranger, but a lost connection stays an error. Otherwise members would seem
  // logged out whenever the network fails.
  answerWith(() => ({ status: 401 }));
  expect(await fetchUser({ apiV3Client })).toBe(false);
  answerWith(() => OFFLINE);
  await expect(fetchUser({ apiV3Client })).rejects.toThrow('Failed to fetch');
});
