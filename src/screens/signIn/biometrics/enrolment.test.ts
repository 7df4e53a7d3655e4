/*
 * Exercises enrolment, biometric sign-in and key removal from end to end, with only the edges
 * replaced: onDevice spies on the sensor and key store, and fakeMemberService answers for the
 * service. Flags and key owner go through the storage module and are read back to check what a
 * call left behind. That state is shared, so beforeEach resets it and installs a default device
 * with a fingerprint sensor and no keys. A test that needs another device or other answers sets
 * them up again before it acts.
 */
import { AppConfig } from '@/core/config/AppConfig';
import type { UserSession } from '@/core/api/signIn';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { getKeyOwner, setKeyOwner } from '@/core/session/biometricKey';
import { setupStore } from '@/core/store';
import { biometrics, type SensorType, type SignatureFailure } from '@/platform/biometrics';
import { storage } from '@/platform/storage';

import {
  deleteKeys,
  enrollUserBiometrics,
  enrollUserBiometricsInAppSettings,
  shouldShowBiometricsWarning,
} from './enrolment';
import { loginWithBiometrics } from './biometricSignIn';
import {
  fakeMemberService,
  INSTALL_ID,
  refusal,
  settled,
  storeInstall,
} from '@/core/session/testing';

const WANTED = AppConfig.biometricPermissionCheckFlag;
const OFFERED = AppConfig.biometricDialogDisplayedFlag;
const flags = async () => [await storage.getItem(WANTED), await storage.getItem(OFFERED)];

/** A device whose member passes every prompt, unless told otherwise. */
function onDevice({ passes = true, hasKeys = false } = {}) {
  // Shared by the three key spies below, so that keyPairExists reflects what the tested code
  // created or deleted.
  let keyExists = hasKeys;
  jest.spyOn(biometrics, 'sensorType').mockResolvedValue('TouchID');
  jest.spyOn(biometrics, 'keyPairExists').mockImplementation(async () => keyExists);
  jest.spyOn(biometrics, 'createKeyPair').mockImplementation(async () => {
    keyExists = true;
    return 'PUBLIC';
  });
  jest.spyOn(biometrics, 'deleteKeyPair').mockImplementation(async () => {
    keyExists = false;
    return true;
  });
  jest
    .spyOn(biometrics, 'sign')
    .mockResolvedValue(passes ? { signature: 'SIGNED' } : { failure: 'cancelled' });
  jest.spyOn(biometrics, 'prompt').mockResolvedValue({ success: passes });
}

beforeEach(async () => {
  await storeInstall('ACCESS');
  await storage.removeItem(WANTED);
  await storage.removeItem(OFFERED);
  await setKeyOwner(null);
  onDevice();
});

/**
 * Enrolment reads only the user's id from the session; the cast stands in for the rest.
 */
const SESSION = { userDataResponse: { user: { id: 42 } } } as UserSession;

type Enrolment = [boolean, boolean, boolean, boolean, boolean, (string | null)[]];

// The form's switch, wanted, offered before, keys present: the answer, and both flags afterwards.
test.each<Enrolment>([
  [false, false, false, false, false, [null, null]],
  [false, true, true, true, false, [null, null]],
  [true, false, true, false, false, [null, null]],
  [true, false, true, true, false, [null, null]],
  [true, true, true, true, false, ['false', 'false']],
  [true, false, false, false, true, ['true', 'true']],
  // The switch was left on, and the form not sent.
  [true, true, false, false, true, ['true', 'true']],
  [true, true, true, false, false, [null, null]],
  [true, false, false, true, false, [null, null]],
])(
  'enrolment at sign-in: switch %s, wanted %s, offered %s, keys %s',
  async (enableBiometrics, isWanted, wasOffered, isEnabled, isEnrolled, flagsAfter) => {
    const service = fakeMemberService();
    // The wish and the earlier offer are passed in directly, while storage starts without them. A
    // null flag afterwards therefore means that the call wrote nothing.
    const options = {
      enableBiometrics,
      sensorType: 'TouchID' as const,
      isBiometricsPermissionCheck: isWanted,
      isBiometrcisDisplayPrompt: wasOffered,
      isEnabled,
    };
    expect(await enrollUserBiometrics(options, SESSION)).toBe(isEnrolled);
    expect(await flags()).toEqual(flagsAfter);
    // Without a request there is no body, so undefined also proves that the service was not
    // contacted.
    expect(service.requestTo('user/me/biometrics')?.body).toEqual(
      isEnrolled ? { installationId: INSTALL_ID, publicKey: 'PUBLIC' } : undefined,
    );
  },
);

// Only Face ID asks for permission first. The fingerprint rows enrol although the prompt would
// fail, because it is not shown for them.
test.each<[SensorType, boolean, boolean]>([
  ['FaceID', true, true],
  ['FaceID', false, false],
  ['TouchID', false, true],
  ['Biometrics', false, true],
])('the settings enrol %s, prompt passed: %s', async (sensorType, passes, isEnrolled) => {
  fakeMemberService();
  onDevice({ passes });
  const options = { sensorType, isEnabled: false };
  expect(await enrollUserBiometricsInAppSettings(options, '42')).toBe(isEnrolled);
  expect(await getKeyOwner()).toBe(isEnrolled ? '42' : null);
});

test('a key that the service did not take is not kept', async () => {
  fakeMemberService({ answers: { 'user/me/biometrics': refusal(500, 'Broken') } });
  const options = { sensorType: 'TouchID' as const, isEnabled: false };
  // Null marks a failure on the way; false would mean a declined prompt or an answer without
  // success.
  expect(await enrollUserBiometricsInAppSettings(options, '42')).toBeNull();
  expect(await biometrics.keyPairExists()).toBe(false);
  expect(await storage.getItem(WANTED)).toBe('false');
});

test.each([
  ['registered', { details: { success: true } }],
  ['refused', refusal(500, 'Broken')],
])('a key that is %s after its member has logged out goes', async (_, outcome) => {
  const options = { sensorType: 'TouchID' as const, isEnabled: false };
  // Starts an enrolment whose registration hangs. The function it returns releases the answer and
  // waits for the end, which lets a test put a logout in between.
  const enrolLate = () => {
    let answer = (_: object) => {};
    // The executor runs at once, so answer already holds the real resolver when the service is
    // faked.
    const late = new Promise<object>((resolve) => (answer = resolve));
    fakeMemberService({ answers: { 'user/me/biometrics': () => late } });
    const enrolment = enrollUserBiometricsInAppSettings(options, '42');
    return async () => {
      answer(outcome);
      // A late success gives false and a late refusal gives null, so the check only rules out
      // true.
      expect(await enrolment).not.toBe(true);
    };
  };
  const answerFirst = enrolLate();
  // Lets the enrolment reach the held request, so that the logout falls while it is waiting.
  await settled();
  await requestHandler.logout();
  await answerFirst();
  expect(await biometrics.keyPairExists()).toBe(false);
  expect(await storage.getItem(WANTED)).toBe('false');

  // Unless it is the next member's own by then.
  await storeInstall('ACCESS');
  const answerSecond = enrolLate();
  await settled();
  await requestHandler.logout();
  await storeInstall('ACCESS');
  fakeMemberService();
  // This second enrolment overtakes the first. The late answer for member 42 then finds its pair
  // replaced and drops neither the key nor the wish.
  await enrollUserBiometricsInAppSettings(options, '43');
  // Written by hand, since a successful fingerprint enrolment from the settings does not store the
  // wish itself; the screen does that.
  await storage.setItem(WANTED, 'true');
  await answerSecond();
  expect(await biometrics.keyPairExists()).toBe(true);
  expect(await getKeyOwner()).toBe('43');
  expect(await storage.getItem(WANTED)).toBe('true');
});

test('a fingerprint signs the member in', async () => {
  // Fixes the clock so that the signed timestamp is predictable, but leaves setTimeout real for
  // code that waits on it.
  jest.useFakeTimers({ now: new Date('2024-05-01T09:30:00Z'), doNotFake: ['setTimeout'] });
  const service = fakeMemberService();
  const store = setupStore();
  await store.dispatch(loginWithBiometrics('TouchID'));
  jest.useRealTimers();

  const timestamp = '2024-05-01T09:30:00.000Z';
  // The text is compared as a whole string because key order and spacing are part of what gets
  // signed.
  expect(biometrics.sign).toHaveBeenCalledWith(
    'TouchID is required to log in to quillbury',
    `{"installationId":"${INSTALL_ID}","timestamp":"${timestamp}"}`,
  );
  expect(service.requestTo('login-biometric')?.body).toEqual({
    installationId: INSTALL_ID,
    timestamp,
    signature: 'SIGNED',
  });
  expect(store.getState().appState.initialNavigationState.isAuthenticated).toBe(true);
});

test('the form is busy while the service is asked, and not yet behind the prompt', async () => {
  const store = setupStore();
  // Records the loading state at each call: during the prompt, during the request and after the
  // sign-in.
  const isBusy = jest.fn(() => store.getState().appState.isLoading);
  jest.spyOn(biometrics, 'sign').mockImplementation(async () => {
    isBusy();
    return { signature: 'SIGNED' };
  });
  // The refusal is returned only if the form is busy at that moment.
  fakeMemberService({ answers: { 'login-biometric': () => isBusy() && refusal(503, 'Down') } });
  await store.dispatch(loginWithBiometrics('TouchID'));
  isBusy();
  // The busy state starts once the signature is there and ends in the finally block, even though
  // the service refused.
  expect(isBusy.mock.results.map(({ value }) => value)).toEqual([false, true, false]);
});

test('an install that the service does not know loses its key and its wish', async () => {
  // Code, message and status must all match for the install to count as unknown; another 401 would
  // leave the key alone.
  const unknown = refusal(401, 'Installation ID not found', 'Unauthorized');
  // Removing the public key is refused as well, as nobody is signed in. That must not keep the
  // device's key or the wish alive.
  const service = fakeMemberService({
    answers: {
      'login-biometric': unknown,
      [`user/me/biometrics/${INSTALL_ID}`]: refusal(401, 'Nobody is signed in'),
    },
  });
  const store = setupStore();
  await storage.setItem(WANTED, 'true');
  await store.dispatch(loginWithBiometrics('TouchID'));
  await settled();

  expect(biometrics.deleteKeyPair).toHaveBeenCalled();
  expect(await storage.getItem(WANTED)).toBe('false');
  expect(service.events('login', 'source')).toContainEqual(['loginFail', 'biometrics']);
});

test('a member who cancels the prompt stays on the form, without a message', async () => {
  onDevice({ passes: false });
  const service = fakeMemberService();
  const store = setupStore();
  await store.dispatch(loginWithBiometrics('TouchID'));
  await settled();

  // Cancelling is recorded as biometricFail but not as loginFail, because biometricLogin returns
  // null instead of throwing.
  expect(service.events('login')).toEqual([['displayedBiometric'], ['biometricFail']]);
  expect(store.getState().appState).toMatchObject({ isLoading: false, errorMessage: '' });
});

// A string is the phone's failure, an object the service's answer. 'other' carries no code, counts
// as 500 and reads like the 503; 'keyEnded' becomes a 401 and points to the form, as does the 403
// without details. Only 'keyEnded' removes the key.
test.each<[string, SignatureFailure | object, RegExp, boolean]>([
  ['the phone has locked its sensor', 'other', /Try again shortly/, true],
  ['a face was added to the phone', 'keyEnded', /Enter your email address/, false],
  ['the service is down', refusal(503, 'Away'), /Try again shortly/, true],
  ['the service refuses', refusal(403, 'Blocked'), /Enter your email address/, true],
  [
    'the service says why',
    { status: 403, data: { error: { code: 403, details: { message: 'Your account is closed' } } } },
    /^Your account is closed$/,
    true,
  ],
])('a member reads why they are not in: %s', async (_, cause, text, keepsKey) => {
  onDevice({ hasKeys: true });
  if (typeof cause === 'string') {
    // Replaces the passing signature that onDevice has just set, so it has to come after it.
    jest.spyOn(biometrics, 'sign').mockResolvedValue({ failure: cause });
    fakeMemberService();
  } else {
    fakeMemberService({ answers: { 'login-biometric': cause } });
  }
  const store = setupStore();
  await store.dispatch(loginWithBiometrics('TouchID'));
  expect(store.getState().appState.errorMessage).toMatch(text);
  expect(await biometrics.keyPairExists()).toBe(keepsKey);
});

test('a key that the device keeps stays with the service too', async () => {
  const service = fakeMemberService();
  jest.spyOn(biometrics, 'deleteKeyPair').mockRejectedValue(new Error('Locked'));
  expect(await deleteKeys()).toBe(false);
  // The device's pair is deleted first, and its failure ends the removal before any request. The
  // service thus still knows a key that the device can sign with.
  expect(service.calls()).toEqual([]);
});

test('the warning shows while a sensor lies idle and the settings were never seen', async () => {
  // The default device has a sensor and no keys. Each later step changes one condition, and that
  // alone is enough to hide the warning.
  expect(await shouldShowBiometricsWarning()).toBe(true);
  onDevice({ hasKeys: true });
  expect(await shouldShowBiometricsWarning()).toBe(false);
  onDevice();
  await storage.setItem(AppConfig.biometricsWarningShownKey, 'true');
  expect(await shouldShowBiometricsWarning()).toBe(false);
});
