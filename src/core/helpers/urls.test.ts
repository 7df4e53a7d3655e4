/*
 * Checks the decoding of query texts and the removal of identifying values from addresses before
 * they are logged.
 */
import { decodeUrl, withoutIdentity } from './urls';

test.each([
  ['a%20b%2Bc+d', 'a b+c+d'],
  ['50% off', '50% off'],
  [undefined, undefined],
])('%j is decoded to %j', (text, decoded) => {
  expect(decodeUrl(text)).toBe(decoded);
});

// The parameter's name stays and only its value goes, up to the next separator, plain or escaped;
// "cfp" merely ends in "fp" and is untouched.
test.each([
  ['https://a.example/?fp=F&b=1', 'https://a.example/?fp=&b=1'],
  ['qby://apple?x=1&fp=a%26b', 'qby://apple?x=1&fp='],
  [
    'qby://x?link=https%3A%2F%2Fa.example%2F%3Ffp%3DF%26b%3D1&c=2',
    'qby://x?link=https%3A%2F%2Fa.example%2F%3Ffp%3D%26b%3D1&c=2',
  ],
  [
    'could not open "https://a.example/?fp=F", sorry',
    'could not open "https://a.example/?fp=", sorry',
  ],
  ['https://a.example/?email=a%40b.uk&page=1', 'https://a.example/?email=&page=1'],
  ['https://a.example/?cfp=1', 'https://a.example/?cfp=1'],
])('%s is logged as %s', (text, logged) => {
  expect(withoutIdentity(text)).toBe(logged);
});
