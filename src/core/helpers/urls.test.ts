import { Analytics } from '../analytics/Analytics';
import { decodeUrl } from './urls';
import { buildTrackedUrl } from '../links/visitLinks';

test('a tracked link names the install and the member, each at its first place', () => {
  jest.spyOn(Analytics, 'getInstallId').mockReturnValue('$&');
  const url = 'https://x.example/?i=[INSTALLATION_ID]&u=[USER_ID]&v=[USER_ID]';
  expect(buildTrackedUrl(url)).toBe('https://x.example/?i=$&&u=[USER_ID]&v=[USER_ID]');
  expect(buildTrackedUrl(url, 7)).toBe('https://x.example/?i=$&&u=7&v=[USER_ID]');
});

test.each([
  ['a%20b%2Bc+d', 'a b+c+d'],
  ['50% off', '50% off'],
  [undefined, undefined],
])('%j is decoded to %j', (text, decoded) => {
  expect(decodeUrl(text)).toBe(decoded);
});
