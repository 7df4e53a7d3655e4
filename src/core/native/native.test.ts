import { nativeModules } from '@/platform/nativeModules';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';

import { fakeService, type SentRequest } from '../http/testing';
import { AppConfig } from '../config/AppConfig';
import * as device from '../config/device';
import { displayFatalError } from '../appState/network';
import { setupStore } from '../store';
import { isDREnabled, LogObject, RequestNotificationPermission } from './NativeBridge';
import {
  GetCurrentNotificationPermission,
  RegisterUserIdForPushNotifications,
  RequestPlaystoreReferralDetails,
} from './push';

const { Bridge, QuillburyBridge } = nativeModules;

const onPlatform = (name: 'ios' | 'android') => {
  jest.spyOn(device, 'isIOS').mockReturnValue(name === 'ios');
  jest.spyOn(device, 'isAndroid').mockReturnValue(name === 'android');
};

let sent: SentRequest[];
beforeEach(() => {
  sent = fakeService(() => ({}));
});
afterEach(() => jest.restoreAllMocks());

/** Events are posted without anybody waiting for them. */
async function sentEvents() {
  await new Promise((resolve) => setTimeout(resolve, 20));
  return sent.map(({ body }) => body as { category: string; event: string; level: string });
}

function readLog() {
  const lines: string[] = [];
  jest.spyOn(Bridge, 'logMessage').mockImplementation((text) => lines.push(text));
  return lines;
}

test('the log shows a record in readable lines', () => {
  onPlatform('ios');
  const lines = readLog();
  LogObject('title', { text: 'a', list: [1, { b: null }], call: () => {}, none: undefined });
  expect(lines).toEqual([
    'LOG OBJECT - title',
    'text = [a]',
    'list = [ARRAY]...',
    '   [T::number] 1',
    'list = [ARRAY]...',
    '   b = [OBJECT]...',
    '      [null]',
    'call = FUNCTION...',
    'none = [undefined]',
    '-'.repeat(30),
  ]);
});

test('the error screen appears for a failure that contains itself', () => {
  onPlatform('ios');
  const lines = readLog();
  const cyclic: Record<string, unknown> = { message: 'round' };
  cyclic.self = [cyclic];
  LogObject('cyclic', cyclic);

  const store = setupStore();
  store.dispatch(displayFatalError('It broke', cyclic));
  expect(store.getState().appState).toMatchObject({
    fatalError: true,
    initialNavigationState: { fatalError: true, appIsLoading: false },
  });
  expect(lines).toContain('stringifiedError = [{"message":"round"}]');
});

test('only Android is asked for the donation reminder', () => {
  const ask = jest
    .spyOn(QuillburyBridge, 'isDREnabled')
    .mockImplementation((answer) => answer(true));
  const callback = jest.fn();
  onPlatform('ios');
  isDREnabled(callback);
  expect(ask).not.toHaveBeenCalled();
  onPlatform('android');
  isDREnabled(callback);
  expect(callback).toHaveBeenCalledWith(true);
});

test.each([
  ['YES', true],
  ['yes', false],
])('the answer %s to the permission question counts as %s', async (answer, expected) => {
  onPlatform('ios');
  jest
    .spyOn(Bridge, 'askForNotificationPermission')
    .mockImplementation((callback) => callback(answer));
  expect(await RequestNotificationPermission()).toBe(expected);
});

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

test('a registration for push campaigns is reported with the bare token', async () => {
  onPlatform('ios');
  jest.spyOn(push, 'getToken').mockResolvedValue('firebase');
  jest.spyOn(push, 'getAPNSToken').mockResolvedValue('apns');
  jest.spyOn(push, 'getAuthorisationStatus').mockResolvedValue('authorised');
  const register = jest
    .spyOn(Bridge, 'registerUserIdForNeolane')
    .mockImplementation((_, onSuccess) => onSuccess('done', '<ab12 cd34>'));
  await RegisterUserIdForPushNotifications(42);

  register.mockImplementation((_, _onSuccess, onFailure) => onFailure('refused'));
  await RegisterUserIdForPushNotifications('0');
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

test('the campaign of an install is reported once, after the store could be asked', async () => {
  onPlatform('android');
  await storage.removeItem(AppConfig.campaignTrackingStorageKey);
  const ask = jest
    .spyOn(QuillburyBridge, 'requestPlaystoreReferralDetails')
    .mockImplementationOnce((callback) => callback(false, 'SERVICE UNAVAILABLE'))
    .mockImplementation((callback) => callback(true, 'OK', 'https://play.example'));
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
