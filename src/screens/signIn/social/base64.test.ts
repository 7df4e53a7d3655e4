import { Base64, decodeJWTPayload } from './base64';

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

test('what is no Base64 is refused', () => {
  expect(() => Base64.btoa('5 €')).toThrow('outside of the Latin1 range');
  expect(() => Base64.atob('YWJjZ')).toThrow('not correctly encoded');
});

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
