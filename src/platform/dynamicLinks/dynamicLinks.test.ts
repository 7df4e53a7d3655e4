/*
 * Checks that a URL reaches either the listener for ordinary links or the one for hosted links,
 * but never both, and that the link which opened the app is sorted by the same rule.
 */
import * as Linking from 'expo-linking';

import { links } from '../links';
import { dynamicLinks } from './index';

jest.mock('expo-linking', () => ({ addEventListener: jest.fn(), getInitialURL: jest.fn() }));

const seen: string[] = [];

beforeAll(() => {
  dynamicLinks.initialise('https://go.example.org');
  jest.mocked(Linking.addEventListener).mockReturnValue({ remove: () => {} } as never);
  links.onUrl(({ url }) => seen.push(`link ${url}`));
  dynamicLinks.onLink(({ url }) => seen.push(`hosted ${url}`));
});

// Comparing only the beginning would take the third address for a hosted one, and searching the
// whole text would take the fourth.
test.each([
  ['https://go.example.org/a?link=b', 'hosted'],
  ['https://go.example.org?mobile=home', 'hosted'],
  ['https://go.example.org.evil.example/a', 'link'],
  ['https://www.example.org/?at=https://go.example.org/', 'link'],
  ['qby://offers', 'link'],
])('%s reaches one listener: %s', async (url, listener) => {
  // Emptied in place, because the listeners added in `beforeAll` keep writing to this same array.
  seen.length = 0;
  // Hands the URL to every registered handler, as the system would.
  for (const [, notice] of jest.mocked(Linking.addEventListener).mock.calls) {
    notice({ url } as Parameters<typeof notice>[0]);
  }
  expect(seen).toEqual([`${listener} ${url}`]);

  jest.mocked(Linking.getInitialURL).mockResolvedValue(url);
  expect(await dynamicLinks.getInitialLink()).toEqual(listener === 'hosted' ? { url } : null);
});
