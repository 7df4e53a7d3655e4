/*
 * Checks how the app reads the push permission, signs members up for push campaigns and reports
 * the campaign behind an install. The platform, the push service and the native bridges are
 * replaced by spies whose answers each test chooses. Results are read from the return value, from
 * the store, from the calls to a bridge or from the events that reach the fake service.
 */
import { nativeModules } from '@/platform/nativeModules';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';

import { setPushPermission } from '../appState/actions';
import { AppConfig } from '../config/AppConfig';
import * as device from '../config/device';
import { fakeService, type SentRequest } from '../http/testing';
import { store } from '../store';
import {
  GetCurrentNotificationPermission,
  RegisterUserIdForPushNotifications,
  RequestPlaystoreReferralDetails,
  rereadPushPermission,
} from './push';

/**
 * The registration is expected on `Bridge` under iOS and on `QuillburyBridge` under Android, so a
 * test has to spy on the one that fits its platform.
 */
const { Bridge, QuillburyBridge } = nativeModules;

/**
 * Both answers are set together, because the code asks `isIOS` in some places and `isAndroid` in
 * others.
 */
const onPlatform = (name: 'ios' | 'android') => {
  jest.spyOn(device, 'isIOS').mockReturnValue(name === 'ios');
  jest.spyOn(device, 'isAndroid').mockReturnValue(name === 'android');
};

let sent: SentRequest[];
beforeEach(() => {
  sent = fakeService(() => ({}));
});
// Without this the platform and the push answers of one test would carry over into the next.
afterEach(() => jest.restoreAllMocks());

/** Events are posted without anybody waiting for them. */
async function sentEvents() {
  // A pause of 20 ms lets the posted events arrive in `sent` before they are read.
  await new Promise((resolve) => setTimeout(resolve, 20));
  return sent.map(({ body }) => body as { category: string; event: string; level: string });
}

// A refusal that Android would still explain with a rationale can be asked again, so it reads as
// not determined. iOS returns before the rationale matters, which is why the first case stays
// DENIED despite true.
test.each([
  ['ios', 'denied', true, 'DENIED'],
  ['android', 'denied', true, 'NOT DETERMINED'],
  ['android', 'denied', false, 'DENIED'],
  ['android', 'authorised', false, 'AUTHORISED'],
] as const)(
  'on %s, %s with a rationale %s reads as %s',
  async (name, status, rationale, expected) => {
    onPlatform(name);
    jest.spyOn(push, 'getAuthorisationStatus').mockResolvedValue(status);
    jest
      .spyOn(QuillburyBridge, 'shouldShowPermissionRationale')
      .mockImplementation((callback) => callback(rationale));
    expect(await GetCurrentNotificationPermission()).toBe(expected);
  },
);

test('a push service that fails reads as denied', async () => {
  jest.spyOn(push, 'getAuthorisationStatus').mockRejectedValue(new Error('away'));
  expect(await GetCurrentNotificationPermission()).toBe('DENIED');
});

// The third case is the special one: denied with a rationale maps to NOT DETERMINED, but a stored
// DENIED is kept, so that the app does not ask again right after a refusal. With AUTHORISED
// before, the same answer is stored. A failed read, 'away', leaves the store as it was.
test.each([
  ['android', 'DENIED', 'authorised', 'AUTHORISED'],
  ['android', 'AUTHORISED', 'denied', 'NOT DETERMINED'],
  ['android', 'DENIED', 'denied', 'DENIED'],
  ['ios', 'AUTHORISED', 'denied', 'DENIED'],
  ['ios', 'AUTHORISED', 'away', 'AUTHORISED'],
] as const)('a return on %s with %s finds %s', async (name, before, status, expected) => {
  onPlatform(name);
  const read = jest.spyOn(push, 'getAuthorisationStatus');
  if (status === 'away') read.mockRejectedValue(new Error('away'));
  else read.mockResolvedValue(status);
  jest
    .spyOn(QuillburyBridge, 'shouldShowPermissionRationale')
    .mockImplementation((callback) => callback(true));
  store.dispatch(setPushPermission(before));
  await rereadPushPermission();
  expect(store.getState().appState.pushNotificationPermission).toBe(expected);
});

test('a registration for push campaigns is reported with the bare token', async () => {
  onPlatform('ios');
  jest.spyOn(push, 'getToken').mockResolvedValue('firebase');
  jest.spyOn(push, 'getAPNSToken').mockResolvedValue('apns');
  jest.spyOn(push, 'getAuthorisationStatus').mockResolvedValue('authorised');
  const register = jest
    .spyOn(Bridge, 'registerUserIdForNeolane')
    .mockImplementation((_, onSuccess) => onSuccess('done', '<ab12 cd34>'));
  // The bridge calls back at once, so the success event goes out before the permission event.
  // `<ab12 cd34>` loses its brackets and space and becomes `ab12cd34`.
  await RegisterUserIdForPushNotifications(42);

  register.mockImplementation((_, _onSuccess, onFailure) => onFailure('refused'));
  await RegisterUserIdForPushNotifications('0');
  // The array must match in length and order, but each event only in the fields named here.
  expect(await sentEvents()).toMatchObject([
    {
      category: 'system',
      event: 'pushNotificationSuccess',
      eventData: { deviceToken: 'ab12cd34' },
    },
    { event: 'pushNotificationPermission', eventData: { data: 42, deviceToken: 'apns' } },
    {
      category: 'monitoring',
      event: 'pushNotificationFailed',
      level: 'warn',
      eventData: { deviceToken: 'NO TOKEN', firebaseToken: 'firebase' },
    },
    { event: 'pushNotificationPermission', eventData: { data: '0' } },
  ]);
});

test('a token that comes late signs up nobody who has left, and without one nobody is signed up', async () => {
  onPlatform('android');
  // Filled in by the promise below, so that the test decides when the first token arrives.
  let answerFirst = (_token: string) => {};
  jest
    .spyOn(push, 'getToken')
    .mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)))
    .mockResolvedValueOnce('token')
    .mockRejectedValueOnce(new Error('No push service'));
  const register = jest.spyOn(QuillburyBridge, 'registerUserIdForNeolane');

  // Member 42 waits for a token while the later call for "0" runs to its end. The token then
  // arrives, but that registration is overtaken and returns before it reaches the bridge.
  const signIn = RegisterUserIdForPushNotifications(42);
  await RegisterUserIdForPushNotifications('0');
  answerFirst('token');
  await signIn;
  // The third call gets no token and rejects before the bridge is asked, which leaves the one
  // registration for "0".
  await expect(RegisterUserIdForPushNotifications(43)).rejects.toThrow('No push service');
  expect(register.mock.calls.map(([userId, token]) => [userId, token])).toEqual([['0', 'token']]);
});

test('the campaign of an install is reported once, after the store could be asked', async () => {
  onPlatform('android');
  // With a note left in the storage the function would return without asking.
  await storage.removeItem(AppConfig.campaignTrackingStorageKey);
  const ask = jest
    .spyOn(QuillburyBridge, 'requestPlaystoreReferralDetails')
    .mockImplementationOnce((callback) => callback(false, 'SERVICE UNAVAILABLE'))
    .mockImplementation((callback) => callback(true, 'OK', 'https://play.example'));
  // The first launch finds the store unavailable and leaves no note, the second gets its answer
  // and writes one, and the third finds it and stops. That makes two requests and two events, a
  // warning and then the campaign.
  for (let launch = 0; launch < 3; launch++) await RequestPlaystoreReferralDetails();

  expect(ask).toHaveBeenCalledTimes(2);
  expect(await sentEvents()).toMatchObject([
    { event: 'playStoreTracking', level: 'warn' },
    {
      event: 'playStoreTracking',
      level: 'info',
      eventData: { referrerUrl: 'https://play.example' },
    },
  ]);
});
