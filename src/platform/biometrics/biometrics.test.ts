/*
 * Runs the real facility against a fake SDK, with one table each for sensors, public keys and
 * failed signatures. The platform is switched per row, which works because the facility reads
 * `Platform.OS` at each call and not once at loading.
 */
import { generateKeyPairSync } from 'node:crypto';

import { Platform } from 'react-native';

import type { Biometrics } from './types';

const mockSdk = {
  BiometricStrength: { Strong: 'strong', Weak: 'weak' },
  isSensorAvailable: jest.fn(),
  createKeys: jest.fn(),
  signWithOptions: jest.fn(),
};
jest.mock('@sbaiahmed1/react-native-biometrics', () => mockSdk);

const { biometrics } = jest.requireActual<{ biometrics: Biometrics }>('./index');

// The second row differs from the first only in its strength, so it proves that a weak sensor
// counts as none. Face ID comes without a strength and must still pass.
test.each([
  ['a fingerprint', { biometryType: 'Biometrics', biometricStrength: 'strong' }, 'Biometrics'],
  [
    'a face that unlocks no key',
    { biometryType: 'Biometrics', biometricStrength: 'weak' },
    undefined,
  ],
  ['Face ID', { biometryType: 'FaceID' }, 'FaceID'],
])('%s', async (_, sensor, type) => {
  mockSdk.isSensorAvailable.mockResolvedValue({ available: true, ...sensor });
  expect(await biometrics.sensorType()).toBe(type);
});

// Node's `spki` form is the `pkcs1` form behind a header. For 2048 bits and the usual exponent
// that is 294 bytes against 270. The 24 bytes between them divide by three, so their Base64 has no
// padding and can simply be put before the rest. Another key size would need another header.
test.each([
  ['android', 'spki'],
  ['ios', 'pkcs1'],
] as const)('the service gets the public key of %s in the same form', async (system, type) => {
  jest.replaceProperty(Platform, 'OS', system);
  const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const encode = (form: 'spki' | 'pkcs1') =>
    publicKey.export({ type: form, format: 'der' }).toString('base64');
  mockSdk.createKeys.mockResolvedValue({ publicKey: encode(type) });
  expect(await biometrics.createKeyPair()).toBe(encode('spki'));
  // Else a face that is added later could sign in on iPhones.
  expect(mockSdk.createKeys).toHaveBeenCalledWith(undefined, 'rsa2048', 'strong');
});

// One code, SIGNATURE_CREATION_FAILED, has two meanings, so it stands here once per platform.
// USER_CANCEL and USER_CANCELED are both caught by their common part, "CANCEL".
test.each([
  ['ios', 'USER_CANCEL', 'cancelled'],
  ['ios', 'SIGNATURE_CREATION_FAILED', 'cancelled'],
  ['ios', 'BIOMETRY_CURRENT_SET_CHANGED', 'keyEnded'],
  ['ios', 'AUTHENTICATION_FAILED', 'other'],
  ['android', 'USER_CANCELED', 'cancelled'],
  ['android', 'SIGNATURE_CREATION_FAILED', 'keyEnded'],
  ['android', 'BIOMETRIC_LOCKOUT', 'other'],
] as const)('on %s, %s means "%s"', async (system, errorCode, failure) => {
  jest.replaceProperty(Platform, 'OS', system);
  // The missing signature is what makes this a failure; `sign` doesn't look at `success`.
  mockSdk.signWithOptions.mockResolvedValue({ success: false, errorCode });
  expect(await biometrics.sign('Log in', 'text')).toEqual({ failure });
});
