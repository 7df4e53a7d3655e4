/*
 * Checks what the native bridge writes to the log, which platform's module a call reaches and how
 * the answer comes back. The bridge asks for the platform on each call, so a test picks one before
 * calling and may switch halfway. Spies on the native modules record calls or give answers, and
 * are undone after each test.
 */
import { nativeModules } from '@/platform/nativeModules';
import { push } from '@/platform/push';

import { fakeService } from '../http/testing';
import * as device from '../config/device';
import { displayFatalError } from '../appState/network';
import { setupStore } from '../store';
import {
  isDREnabled,
  LogObject,
  NativeBridge,
  RequestNotificationPermission,
  SetInstallId,
  SetUserId,
} from './NativeBridge';

const { Bridge, QuillburyBridge } = nativeModules;

/**
 * Sets both answers together, so that the two checks cannot contradict each other.
 */
const onPlatform = (name: 'ios' | 'android') => {
  jest.spyOn(device, 'isIOS').mockReturnValue(name === 'ios');
  jest.spyOn(device, 'isAndroid').mockReturnValue(name === 'android');
};

beforeEach(() => {
  fakeService(() => ({}));
});
afterEach(() => jest.restoreAllMocks());

/**
 * Listens to the iOS module alone, so a test has to be on iOS before it logs.
 */
function readLog() {
  const lines: string[] = [];
  jest.spyOn(Bridge, 'logMessage').mockImplementation((text) => lines.push(text));
  return lines;
}

test('the log shows a record in readable lines', () => {
  onPlatform('ios');
  const lines = readLog();
  // An array gets no line of its own: each element repeats the key and follows one level deeper.
  // The null inside counts as an object, so it takes a line for its key and another, six spaces
  // in, for the value.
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
  // The record sits in its own list, so the dump meets it again one level down, finds it on the
  // path and ends there instead of recursing until the stack runs out.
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
  // Has to come before the switch, as the same spy is called on Android.
  expect(ask).not.toHaveBeenCalled();
  onPlatform('android');
  isDREnabled(callback);
  expect(callback).toHaveBeenCalledWith(true);
});

// The stand-ins refuse a call with too many arguments, as phones do.
test.each(['ios', 'android'] as const)('%s hears what the member answers', async (platform) => {
  onPlatform(platform);
  jest.spyOn(push, 'requestPermission').mockResolvedValue('authorised');
  expect(await RequestNotificationPermission()).toBe(true);
});

test('Android takes every call that it alone gets', () => {
  onPlatform('android');
  const answer = jest.fn();
  SetInstallId('i');
  SetUserId(1, answer, answer);
  isDREnabled(answer);
  NativeBridge.requestPlaystoreReferralDetails(answer);
  NativeBridge.registerUserIdForNeolane(1, 'TOKEN', answer, answer);
  // One call each for the user id, the reminder, the referral and the campaign sign-up, where
  // either success or failure answers. SetInstallId brings an empty callback of its own and adds
  // nothing.
  expect(answer).toHaveBeenCalledTimes(4);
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
