import { generateKeyPairSync } from 'node:crypto';

import { Platform } from 'react-native';

import type { Biometrics } from './types';

const mockSdk = {
  BiometricStrength: { Strong: 'strong', Weak: 'weak' },
  isSensorAvailable: jest.fn(),
  createKeys: jest.fn(),
};
jest.mock('@sbaiahmed1/react-native-biometrics', () => mockSdk);

const { biometrics } = jest.requireActual<{ biometrics: Biometrics }>('./index');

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
});
