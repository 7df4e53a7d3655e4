import { Platform } from 'react-native';

import type { Push } from './types';

const mockSdk = {
  getPermissionsAsync: jest.fn(),
  getDevicePushTokenAsync: jest.fn(),
};
jest.mock('expo-notifications', () => mockSdk);

const { push } = jest.requireActual<{ push: Push }>('./index');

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

describe('without a push service', () => {
  beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
  afterEach(() => jest.restoreAllMocks());

  test('there is an empty token', async () => {
    mockSdk.getDevicePushTokenAsync.mockRejectedValue(new Error('not set up'));
    expect(await push.getToken()).toBe('');
    expect(await push.getAPNSToken()).toBeNull();
  });

  test('a silent one holds nobody up', async () => {
    jest.useFakeTimers();
    mockSdk.getDevicePushTokenAsync.mockReturnValue(new Promise(() => {}));
    const token = push.getToken();
    await jest.runAllTimersAsync();
    expect(await token).toBe('');
    jest.useRealTimers();
  });
});

test('only iOS has a second token', async () => {
  mockSdk.getDevicePushTokenAsync.mockResolvedValue({ type: 'ios', data: 'abcd' });
  expect(Platform.OS).toBe('ios');
  expect([await push.getToken(), await push.getAPNSToken()]).toEqual(['abcd', 'abcd']);
});
