/*
 * Runs the phones' `clear` on either system and notes in `mockCleared` which store was emptied, in
 * order, as the order matters on iOS.
 */
import { Networking, Platform } from 'react-native';

import type { WebCookies } from './types';

const mockCleared: string[] = [];
jest.mock('expo', () => ({
  requireNativeModule: (name: string) => ({
    clear: async () => {
      // Delays the native clearing by a turn: if `clear` didn't await it, 'app' would be noted
      // first and the iOS row would fail.
      await null;
      mockCleared.push(name);
    },
  }),
}));

const { webCookies } = jest.requireActual<{ webCookies: WebCookies }>('./index');

test.each([
  ['android', ['app']],
  // The other way round, the web views would give the app their cookies again.
  ['ios', ['WebCookies', 'app']],
] as const)('%s forgets the cookies of web sites', async (system, stores) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(Networking, 'clearCookies').mockImplementation(() => void mockCleared.push('app'));
  mockCleared.length = 0;
  await webCookies.clear();
  expect(mockCleared).toEqual(stores);
});
