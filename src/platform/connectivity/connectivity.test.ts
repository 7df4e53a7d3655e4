/*
 * Plays a phone whose first answer is "unknown" and whose listener learns more after 200 ms, or
 * never does. The fake clock lets the wait run out at once.
 */
import type { NetInfoState } from '@react-native-community/netinfo';

const state = (type: string, isConnected: boolean) => ({ type, isConnected }) as NetInfoState;
const unknown = state('unknown', false);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['online', state('wifi', true), true],
  ['offline', state('none', false), false],
  ['silent', unknown, undefined],
])('a phone that has not looked yet is asked again, and turns out %s', async (_, later, told) => {
  // The facility remembers that it has looked, so each row needs a fresh copy; otherwise the
  // second would not wait. NetInfo is imported after the reset too, to be the same copy that the
  // facility uses.
  jest.resetModules();
  const { default: NetInfo } = await import('@react-native-community/netinfo');
  const { connectivity } = await import('.');
  const stop = jest.fn();
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce(unknown);
  jest.mocked(NetInfo.addEventListener).mockImplementationOnce((listener) => {
    listener(unknown);
    setTimeout(() => listener(later), 200);
    return stop;
  });
  const answer = connectivity.fetch();
  // In the silent row nothing but the 3000 ms limit ends the wait.
  await jest.runAllTimersAsync();
  expect(await answer).toEqual({ isConnected: told });
  expect(stop).toHaveBeenCalled();
});
