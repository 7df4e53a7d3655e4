/*
 * Exercises the assembled request handler from its public calls down to storage, with only the
 * service faked. Before each test the install record is written with an access token the fake
 * refuses and a refresh token it accepts, so a member's request goes through refusal, refresh and
 * retry. The tests then compare what was sent, in order, with the tokens left in the record.
 * Several of them overlap a request, a log-out and a sign-in, because these change the same
 * record.
 */
import { storage } from '@/platform/storage';

import { AppConfig } from '../config/AppConfig';
import { fakeService, OFFLINE, type SentRequest } from './testing';
import { checkIfUserIsAuthenticated } from '../session/installRecord';
import { getTokens } from './installStore';
import { requestHandler } from './requestHandlerInstance';

const API = AppConfig.baseEndpointV3;
const REFUSED = { status: 401, data: { error: { message: 'Unauthorized' } } };

/**
 * Writes the whole record straight into storage, past the store's queue, so a test can start from
 * any pair of tokens. Nulls give an install on which nobody has signed in yet.
 */
const saveInstall = (accessToken: string | null, refreshToken: string | null) =>
  storage.setItem(
    AppConfig.installStorageKey,
    JSON.stringify({
      installId: 'f'.repeat(32),
      tokens: { accessToken, refreshToken },
      version: '1',
    }),
  );

/**
 * Called with one argument, this gives an answer that renews the access token alone.
 */
const tokens = (accessToken: string, refreshToken?: string) => ({
  details: { tokens: { accessToken, refreshToken } },
});

/**
 * A request without the header gives the text "undefined" here instead of throwing, and so matches
 * no token.
 */
const tokenOf = ({ headers }: SentRequest) => String(headers.Authorization).replace('Bearer ', '');
const paths = (sent: SentRequest[]) => sent.map(({ url }) => url.replace(API, ''));

/** Takes the access token "new" alone, and gives it for the refresh token "refresh". */
const service = (request: SentRequest) => {
  // The refresh call carries the refresh token as its own bearer token, so the same helper reads
  // both kinds.
  if (request.url === `${API}auth/refresh`) {
    return tokenOf(request) === 'refresh' ? tokens('new', 'next') : REFUSED;
  }
  return tokenOf(request) === 'new' ? { url: request.url } : REFUSED;
};

const asMember = (path: string) => requestHandler.get({ url: API + path, requiresAuth: true });

// The promise is returned so that Jest waits for the write before the test begins.
beforeEach(() => saveInstall('old', 'refresh'));

test('one refresh serves all requests whose access token has expired', async () => {
  const sent = fakeService(service);
  const answers = await Promise.all(['a', 'b', 'c'].map(asMember));

  expect(answers.map(({ body }) => body)).toEqual(
    ['a', 'b', 'c'].map((path) => ({ url: API + path })),
  );
  expect(paths(sent).filter((path) => path === 'auth/refresh')).toHaveLength(1);
  expect(await getTokens()).toEqual({ accessToken: 'new', refreshToken: 'next' });

  // Empties the very array the fake goes on recording into; assigning a new one would lose the
  // later requests.
  sent.length = 0;
  await asMember('d');
  expect(paths(sent)).toEqual(['d']);
});

test('a request that is still refused after the refresh fails', async () => {
  const sent = fakeService(({ url }) => (url === `${API}auth/refresh` ? tokens('new') : REFUSED));
  await expect(asMember('a')).rejects.toMatchObject({ status: 401 });
  // The exact list shows that a second refusal leads to neither another refresh nor a third try.
  expect(paths(sent)).toEqual(['a', 'auth/refresh', 'a']);
  // The refresh answer named no refresh token, so the stored one has to survive. A key with the
  // value undefined, passed on to setTokens, would overwrite it, since spreading copies such keys
  // too.
  expect(await getTokens()).toEqual({ accessToken: 'new', refreshToken: 'refresh' });
});

test('both tokens of a renewed session are kept in one write', async () => {
  fakeService(service);
  // The spy starts after the record has been prepared, so only the handler's own write counts.
  // With two writes, an app stopped in between could keep a new access token beside an old refresh
  // token.
  const write = jest.spyOn(storage, 'setItem');
  await asMember('a');
  expect(write).toHaveBeenCalledTimes(1);
  write.mockRestore();
});

test('a refused refresh ends the session; one without an answer does not', async () => {
  fakeService((request) => (request.url === `${API}auth/refresh` ? OFFLINE : service(request)));
  await expect(asMember('a')).rejects.toThrow('Network Error');
  // No answer says nothing about the session, so both tokens stay for a later try.
  expect(await getTokens()).toEqual({ accessToken: 'old', refreshToken: 'refresh' });

  await saveInstall('old', 'revoked');
  const sent = fakeService(service);
  await expect(asMember('a')).rejects.toMatchObject({ status: 401 });
  expect(await getTokens()).toEqual({ accessToken: '', refreshToken: '' });

  sent.length = 0;
  // With both tokens emptied the request fails before anything is sent, as the empty list below
  // confirms.
  await expect(asMember('a')).rejects.toThrow('Nobody is signed in');
  expect(sent).toEqual([]);
});

// The status alone does not decide. A 400 or 403 with an error object in its body ends the
// session, while a 403 with a page of HTML, a 401 whose error is plain text, or a 500 leaves the
// member signed in.
test.each([
  [400, REFUSED.data, true],
  [403, REFUSED.data, true],
  [403, '<h1>Forbidden</h1>', false],
  [401, { status: 401, error: 'Unauthorized' }, false],
  [500, REFUSED.data, false],
])('a refresh answered with %d and %j ends the session: %s', async (status, data, isOver) => {
  fakeService((request) =>
    request.url === `${API}auth/refresh` ? { status, data } : service(request),
  );
  await expect(asMember('a')).rejects.toThrow();
  expect(await requestHandler.isSignedIn()).toBe(!isOver);
});

test('a member who signs out during a refresh stays signed out', async () => {
  const sent = fakeService(service);
  const request = asMember('a');
  // Gives the promise a handler at once, so that a rejection during the log-out is not reported as
  // unhandled before the expectation below awaits it.
  request.catch(() => {});
  // Yields one microtask at a time until the refresh has been sent, so that the log-out starts
  // only after that.
  while (!paths(sent).includes('auth/refresh')) await Promise.resolve();
  await requestHandler.logout();
  await expect(request).rejects.toThrow('The session has ended');
  expect(await getTokens()).toEqual({ accessToken: '', refreshToken: '' });
});

test('signing out needs no answer from the service, but tells it', async () => {
  const sent = fakeService(() => OFFLINE);
  await requestHandler.logout();
  expect(await getTokens()).toEqual({ accessToken: '', refreshToken: '' });
  // The next member's tokens take over the record, yet the first member's refresh token must still
  // be told to the service later. That works because ended tokens are stored under a key of their
  // own.
  await saveInstall('next', 'of the next member');
  await requestHandler.logout();
  // Log-out resolves without waiting for the service, so the second notice may not have been sent
  // yet.
  while (sent.length < 2) await Promise.resolve();
  expect(paths(sent)).toEqual(['auth/logout', 'auth/logout']);

  // At the next chances, until the service has heard of both.
  const next = fakeService(() => ({}));
  await requestHandler.finishLogout();
  await requestHandler.finishLogout();
  // Two calls send two tokens in all: each goes out once, the older first.
  expect(next.map(tokenOf)).toEqual(['refresh', 'of the next member']);
});

test('a log-out that an earlier version has kept is told, too', async () => {
  // A bare text instead of a JSON list: whatever does not start with a bracket is read as a single
  // token.
  await storage.setItem(AppConfig.endedSessionStorageKey, 'token');
  const sent = fakeService(() => ({}));
  await requestHandler.finishLogout();
  expect(sent.map(tokenOf)).toEqual(['token']);
});

test('who signs in while somebody signs out keeps their tokens', async () => {
  fakeService(() => ({}));
  // The log-out reads and empties the tokens in one queued step, so the sign-in's write cannot
  // fall between the two and be wiped.
  await Promise.all([requestHandler.logout(), requestHandler.login({ body: tokens('A', 'R') })]);
  expect(await getTokens()).toEqual({ accessToken: 'A', refreshToken: 'R' });
});

test('a sign-in stores both tokens, and fails when they cannot be kept', async () => {
  const answer = { body: tokens('A', 'R') };
  await requestHandler.login(answer);
  expect(await getTokens()).toEqual({ accessToken: 'A', refreshToken: 'R' });

  await storage.removeItem(AppConfig.installStorageKey);
  // The store hands this error back as a result instead of throwing it, so the rejection depends
  // on the handler looking at that result.
  await expect(requestHandler.login(answer)).rejects.toThrow('Install data is not set');
  await expect(requestHandler.login({ body: { details: {} } })).rejects.toThrow('no tokens');
});

test('the fingerprint of a link is traded for its member, who can then have one made', async () => {
  await saveInstall(null, null);
  expect(await requestHandler.getFingerprint()).toBe('');
  expect(await checkIfUserIsAuthenticated()).toBe(false);

  const sent = fakeService(({ url }) =>
    url === `${API}auth/exchange` ? tokens('A', 'R') : { details: { fingerprint: 'F' } },
  );
  await requestHandler.exchangeFingerprint({ fingerprint: 'LINK' });
  // The caller gives the fingerprint alone; the installation id is added from the stored record.
  expect(sent[0].body).toEqual({ fingerprint: 'LINK', installationId: 'f'.repeat(32) });
  expect(await requestHandler.getFingerprint()).toBe('F');
  expect(tokenOf(sent[1])).toBe('A');
  expect(await checkIfUserIsAuthenticated()).toBe(true);
});

test('a refusal carries the answer where callers look for it', async () => {
  const envelope = { error: { code: 409, message: 'Taken', details: {} } };
  fakeService(() => ({ status: 409, data: envelope }));
  const url = `${API}user`;
  await expect(requestHandler.post({ url, data: {} })).rejects.toMatchObject({
    name: 'RequestError',
    body: envelope,
    status: 409,
    response: { status: 409, data: envelope, request: { responseURL: url } },
  });
});

test("the caller's headers win, and only the member's requests carry the member's token", async () => {
  const sent = fakeService(() => ({}));
  const url = 'https://marketing.example/messages';
  await requestHandler.get({
    url,
    clientOptions: { headers: { 'Api-Key': 'K' }, params: { a: 1 } },
  });
  await requestHandler.get({
    url,
    requiresAuth: true,
    clientOptions: { headers: { Authorization: 'mine' } },
  });
  expect(sent[0].url).toBe(`${url}?a=1`);
  expect(sent[0].headers).toMatchObject({ 'Api-Key': 'K' });
  // The names are joined into one text, so a single pattern covers them all. This request did not
  // ask for authorisation, so nothing of the member's may reach the other host.
  expect(Object.keys(sent[0].headers).join()).not.toMatch(/authorization|x-/i);
  expect(sent[1].headers.Authorization).toBe('mine');
});

test("a refusal of the caller's own authorisation leaves the member's session alone", async () => {
  const sent = fakeService(() => REFUSED);
  const clientOptions = { headers: { Authorization: 'mine' } };
  const request = requestHandler.get({ url: `${API}a`, requiresAuth: true, clientOptions });
  await expect(request).rejects.toMatchObject({ status: 401 });
  // A single request and no refresh: the refused token was the caller's, so renewing the member's
  // would not help.
  expect(paths(sent)).toEqual(['a']);
});

test('a request can be cancelled', async () => {
  fakeService(() => ({}));
  const cancellation = new AbortController();
  const request = requestHandler.get({ url: `${API}a`, signal: cancellation.signal });
  // The abort follows in the same tick, possibly before the client listens for it. For that case
  // the client also checks the signal right after sending.
  cancellation.abort();
  await expect(request).rejects.toMatchObject({
    name: 'SystemError',
    message: 'Api request is cancelled',
  });
});
