/*
 * Checks the Base64 conversion both ways, the reading of token payloads and the expiry margin.
 */
import { Base64, decodeJWTPayload, hasTokenExpired, readExpiryFromToken } from './base64';

test.each([
  ['', ''],
  ['a', 'YQ=='],
  ['ab', 'YWI='],
  ['abc', 'YWJj'],
  ['qby://apple?fp=[FP]', 'cWJ5Oi8vYXBwbGU/ZnA9W0ZQXQ=='],
  ['\u00ff\u00fe', '//4='],
])('"%s" is "%s" in Base64', (text, encoded) => {
  expect(Base64.btoa(text)).toBe(encoded);
  expect(Base64.atob(encoded)).toBe(text);
});

// The euro sign has a code above 255, and five characters leave a remainder of 1 when divided by
// 4.
test('what is no Base64 is refused', () => {
  expect(() => Base64.btoa('5 €')).toThrow('outside of the Latin1 range');
  expect(() => Base64.atob('YWJjZ')).toThrow('not correctly encoded');
});

/**
 * Padding is stripped, as in real tokens, so decoding must work without it.
 */
const tokenWith = (payload: string) => `head.${Base64.btoa(payload).replace(/=/g, '')}.signature`;

test.each([
  [tokenWith('{"sub":"F1","exp":2}'), { sub: 'F1', exp: 2 }],
  [tokenWith('no json'), {}],
  ['nodots', {}],
  ['', {}],
  [null, {}],
])('the token %s carries %j', (token, payload) => {
  expect(decodeJWTPayload(token)).toEqual(payload);
});

test('a token counts as expired 30 milliseconds early', () => {
  expect(readExpiryFromToken(tokenWith('{"exp":2}'))).toBe(2000);
  expect(readExpiryFromToken('nodots')).toBe(0);
  // With the clock at 1000, an expiry of 1020 counts from 990 and has passed, while 1040 counts
  // from 1010 and has not. A missing expiry is 0.
  jest.useFakeTimers({ now: 1000 });
  expect([hasTokenExpired(1020), hasTokenExpired(1040), hasTokenExpired()]).toEqual([
    true,
    false,
    true,
  ]);
  jest.useRealTimers();
});
