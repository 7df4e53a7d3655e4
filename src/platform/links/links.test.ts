/*
 * Runs the browser's links against a fake window that records each opened tab.
 */
import type { Links } from './types';

test('in a browser a page opens apart from the app, and a script not at all', async () => {
  const tab = { opener: window };
  const open = jest.fn(() => tab);
  // Must come before the require, because the module reads the page's address while it loads.
  Object.assign(window, { open, location: { href: 'http://localhost/' } });
  const { links } = jest.requireActual<{ links: Links }>('./index.web');

  await links.openURL('https://a.example/');
  expect(tab.opener).toBeNull();
  // Parsing the URL trims the space and lowers the scheme's case, so the check still sees
  // `javascript:`.
  await expect(links.openURL(' JavaScript:alert(1)')).rejects.toThrow('script');
  expect(open).toHaveBeenCalledTimes(1);
});
