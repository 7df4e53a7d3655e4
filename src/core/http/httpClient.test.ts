/*
 * Runs the client against a faked service: one table checks the address built from the parameters,
 * one how an answer's text becomes data, and one what a failure carries. Each case installs its
 * fake before it asks.
 */
import { fakeService, OFFLINE } from './testing';
import { httpClient } from './httpClient';

const URL = 'https://service.test/path';

// Zero stays in the query, as only null and undefined are dropped. When no pair is left, the
// address gets no question mark either.
test.each([
  [URL, { a: 'x y&z', b: 0, c: undefined, d: null }, `${URL}?a=x%20y%26z&b=0`],
  [`${URL}?a=1`, { b: 'ü' }, `${URL}?a=1&b=%C3%BC`],
  [URL, { a: undefined }, URL],
])('%s with %p asks for %s', async (url, params, address) => {
  const sent = fakeService(() => ({}));
  await httpClient.get(url, { params });
  expect(sent[0].url).toBe(address);
});

test.each([
  ['{"a":1}', { a: 1 }],
  ['<p>Busy</p>', '<p>Busy</p>'],
  ['', ''],
])('the answer %p is read as %p', async (text, data) => {
  fakeService(() => text);
  const answer = await httpClient.post(URL);
  expect(answer.data).toEqual(data);
  expect(answer.headers).toEqual({});
});

test.each([
  [{ status: 404, data: { error: 'gone' } }, 'ERR_BAD_REQUEST', 'status code 404', 404],
  [{ status: 503, data: 'busy' }, 'ERR_BAD_RESPONSE', 'status code 503', 503],
  [OFFLINE, 'ERR_NETWORK', 'Network Error', undefined],
])('a failed request tells why: %p', async (answer, code, message, status) => {
  fakeService(() => answer);
  // An offline failure has no response, hence the optional chaining below.
  const failure = await httpClient.get(URL).catch((error) => error);
  expect(failure).toMatchObject({ code, message: expect.stringContaining(message) });
  expect(failure.response?.status).toBe(status);
});
