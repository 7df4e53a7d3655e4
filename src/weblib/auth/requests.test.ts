/*
 * Exercises the whole path of a request with credentials: reading cookies, judging the access
 * token, renewing it and sending the request itself. A page with cookies is opened where a browser
 * is meant, and fetch is replaced by answers that record what was sent. The tests then compare
 * those records and the warnings. Clock, address and page are set up and cleared around each test,
 * as the auth modules keep state between calls.
 */
import { cancelSource } from '../clients/http';
import { answerWith, closePage, OFFLINE, openPage, tokenUntil } from '../testing';
import { getCookie } from './cookies';
import { withAuthFetch, withAuthHttpClient } from './requests';
import { configureAuth, ssrCheckToken } from './tokens';

const REFRESH = 'https://api.example/auth/refresh';
const SESSION = 'PHPSESSID=S; checkSupporter=C';
/**
 * Token expiry is counted in seconds, the clock in milliseconds.
 */
const inMs = (ms: number) => tokenUntil((Date.now() + ms) / 1000);

let warn: jest.SpyInstance;

beforeEach(() => {
  // The frozen clock keeps margins of a few milliseconds exact. The two timers left real let
  // promises and the cancelling below go on without advancing it.
  jest.useFakeTimers({ now: 1_800_000_000_000, doNotFake: ['nextTick', 'setImmediate'] });
  warn = jest.spyOn(console, 'warn').mockImplementation();
  configureAuth({ endpoint: 'https://api.example' });
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  closePage();
});

// The last column lists the expected calls of console.warn: one warning for three requests shows
// that the failure was shared too.
test.each([
  ['works', {}, []],
  ['fails', { status: 500 }, [["We couldn't refresh your token."]]],
  ['gets no answer', OFFLINE, [["We couldn't refresh your token."]]],
] as const)('requests made at once share one refresh that %s', async (_, answer, warnings) => {
  openPage({ cookie: `access_token=${inMs(-1000)}; refresh_token=R; ${SESSION}` });
  const sent = answerWith(({ url }) => (url === REFRESH ? answer : {}));
  // All three check the token before the refresh can settle, so the first starts it and the others
  // wait for it.
  await Promise.all(['a', 'b', 'c'].map((name) => withAuthFetch(`https://site.example/${name}`)));

  expect(sent.map(({ url }) => url)).toEqual([
    REFRESH,
    'https://site.example/a',
    'https://site.example/b',
    'https://site.example/c',
  ]);
  expect(sent[0]).toMatchObject({
    method: 'POST',
    headers: { Authorization: 'Bearer R' },
    body: undefined,
    credentials: 'include',
  });
  // The last record is request c: it carries the session cookies as headers, and so went out even
  // where the refresh had failed.
  expect(sent[3].headers).toEqual({ PHPSESSID: 'S', checkSupporter: 'C' });
  expect(warn.mock.calls).toEqual(warnings);

  // The page still has the old token, so that the next request tries again.
  await withAuthFetch('https://site.example/d');
  expect(sent.filter(({ url }) => url === REFRESH)).toHaveLength(2);
});

test('a refresh token goes nowhere while no address is set', async () => {
  // Takes back the address set before each test. The refresh then stops before sending anything,
  // and the request itself still goes out.
  configureAuth({});
  openPage({ cookie: 'refresh_token=R' });
  const sent = answerWith(() => ({}));
  await withAuthFetch('https://site.example/a');
  expect(sent.map(({ url }) => url)).toEqual(['https://site.example/a']);
  expect(warn).toHaveBeenCalledWith("We couldn't refresh your token.");
});

// A token counts as expired 30 ms early: with 40 ms left there are 10 to spare, with 20 it is 10
// too late. The other rows are read as expiry 0 and so are renewed.
test.each([
  ['expires in 40 ms', () => inMs(40), 0],
  ['expires in 20 ms', () => inMs(20), 1],
  ['has no time of expiry', () => tokenUntil(undefined), 1],
  ['expires at no number', () => tokenUntil('never'), 1],
  ['is no token', () => 'nonsense', 1],
])('a token that %s', async (_, token, refreshes) => {
  // The rows hold functions because the table is made before the clock is frozen; the token has to
  // be made here.
  openPage({ cookie: `access_token=${token()}; refresh_token=R` });
  const sent = answerWith(() => ({}));
  await withAuthFetch('https://site.example/a');
  expect(sent.filter(({ url }) => url === REFRESH)).toHaveLength(refreshes);
});

test('a request may bring its own tokens and session, and is left as it was', async () => {
  openPage({ cookie: `refresh_token=R; ${SESSION}` });
  const sent = answerWith(() => ({}));
  // The caller's PHPSESSID wins over the cookie, while the missing checkSupporter is filled in.
  // Having tokens skips the refresh, and they are not passed on to fetch.
  const options = { method: 'PUT', headers: { PHPSESSID: 'own' }, tokens: { accessToken: 'A' } };
  await withAuthFetch('https://site.example/a', options);
  expect(sent).toEqual([
    {
      url: 'https://site.example/a',
      method: 'PUT',
      headers: { PHPSESSID: 'own', checkSupporter: 'C' },
    },
  ]);
  // The headers are filled in on a copy, so options can be used again.
  expect(options.headers).toEqual({ PHPSESSID: 'own' });
});

test('the HTTP client gives the parsed answer, and fails when refused or cancelled', async () => {
  openPage({ cookie: `access_token=${inMs(60_000)}` });
  answerWith(({ url }) => ({ status: url.endsWith('/gone') ? 404 : 200, body: { tea: 1 } }));
  expect(await withAuthHttpClient('https://site.example/a')).toMatchObject({
    status: 200,
    data: { tea: 1 },
  });
  await expect(withAuthHttpClient('https://site.example/gone')).rejects.toMatchObject({
    response: { status: 404, data: { tea: 1 } },
  });

  // A body that is not JSON comes back as text instead of failing.
  globalThis.fetch = async () => new Response('Be back soon');
  expect(await withAuthHttpClient('https://site.example/a')).toMatchObject({
    data: 'Be back soon',
  });

  // This request never ends by itself; only the abort signal settles it.
  globalThis.fetch = (_url, options) =>
    new Promise((_resolve, reject) => {
      options?.signal?.addEventListener('abort', () => reject(new Error('cancelled')));
    });
  const { token, cancel } = cancelSource();
  const answer = withAuthHttpClient({ url: 'https://site.example/slow', signal: token });
  // Waits until the pending promise steps have run, so that the listener is in place when the
  // abort comes.
  setImmediate(cancel);
  await expect(answer).rejects.toThrow('cancelled');
});

test('a server gets the renewed tokens, with the cookies for the browser', async () => {
  const valid = inMs(60_000);
  const renewed = { accessToken: 'new', refreshToken: 'R2' };
  const sent = answerWith(() => ({
    headers: { 'set-cookie': 'access_token=new; Path=/' },
    body: { details: { tokens: renewed } },
  }));
  // The cookie's name goes before accessToken when both are given, and a valid token causes no
  // request.
  expect(await ssrCheckToken({ access_token: valid, accessToken: 'B' })).toEqual({
    cookies: undefined,
    tokens: { accessToken: valid, refreshToken: undefined },
  });
  expect(sent).toEqual([]);

  const old = { accessToken: inMs(-1), refreshToken: 'R' };
  expect(await ssrCheckToken(old)).toEqual({
    cookies: ['access_token=new; Path=/'],
    tokens: renewed,
  });
  // When the refresh fails, the old tokens are handed back without cookies.
  answerWith(() => OFFLINE);
  expect(await ssrCheckToken(old)).toEqual({ cookies: undefined, tokens: old });
  // With no tokens at all there is nothing to renew with, so the result is empty rather than an
  // error.
  expect(await ssrCheckToken(null)).toEqual({ cookies: undefined, tokens: {} });
});

test('a cookie is found by its whole name, if there is one only', () => {
  expect(getCookie('a')).toBeUndefined();
  openPage({ cookie: 'twice=1; my_token=M; twice=2; last=x=y' });
  // Looking for token must not find my_token, a name that occurs twice counts as ambiguous, and a
  // value may itself contain an equals sign.
  expect(['token', 'my_token', 'twice', 'last'].map(getCookie)).toEqual(['', 'M', '', 'x=y']);
});
