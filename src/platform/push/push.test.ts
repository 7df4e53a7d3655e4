/*
 * Runs the phone's `push` against a mocked notification SDK: a test sets what the SDK answers,
 * then checks the status, token or rejection that comes out. The platform stays at the test
 * preset's iOS, which the last test asserts.
 */
import { Platform } from 'react-native';

import type { Push } from './types';

const mockSdk = {
  getPermissionsAsync: jest.fn(),
  getDevicePushTokenAsync: jest.fn(),
};
// Jest lifts this call above the imports and lets the factory use an outside variable because its
// name begins with "mock".
jest.mock('expo-notifications', () => mockSdk);

const { push } = jest.requireActual<{ push: Push }>('./index');

// The iOS rows are decided by the number alone, so status 3 gives 'provisional'. The Android rows
// have no `ios` part and fall back on `granted`, which turns 'undetermined' into 'denied'.
test.each([
  ['iOS, not asked yet', { granted: false, ios: { status: 0 } }, 'notDetermined'],
  ['iOS, refused', { granted: false, ios: { status: 1 } }, 'denied'],
  ['iOS, allowed', { granted: true, ios: { status: 2 } }, 'authorised'],
  ['iOS, provisional', { granted: true, ios: { status: 3 } }, 'provisional'],
  ['Android, allowed', { granted: true, status: 'granted' }, 'authorised'],
  ['Android, not asked yet', { granted: false, status: 'undetermined' }, 'denied'],
])('%s', async (_, permissions, status) => {
  mockSdk.getPermissionsAsync.mockResolvedValue(permissions);
  expect(await push.getAuthorisationStatus()).toBe(status);
});

test('without a push service there is no token', async () => {
  mockSdk.getDevicePushTokenAsync.mockRejectedValue(new Error('not set up'));
  await expect(push.getToken()).rejects.toThrow('not set up');
});

test('only iOS has a second token', async () => {
  mockSdk.getDevicePushTokenAsync.mockResolvedValue({ type: 'ios', data: 'abcd' });
  expect(Platform.OS).toBe('ios');
  expect([await push.getToken(), await push.getAPNSToken()]).toEqual(['abcd', 'abcd']);
});
