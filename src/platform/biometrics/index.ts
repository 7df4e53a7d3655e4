import { Platform } from 'react-native';

import type { Biometrics, SensorType, SignatureFailure } from './types';

export type * from './types';

const sdk = () => import('@sbaiahmed1/react-native-biometrics');

const sensorTypes: readonly string[] = ['FaceID', 'TouchID', 'Biometrics'] satisfies SensorType[];

const isSensorType = (type?: string): type is SensorType =>
  type !== undefined && sensorTypes.includes(type);

/** What comes before the numbers of a 2048-bit RSA key in the form that Android gives. */
const RSA_KEY_HEADER = 'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8A';

function readFailure(errorCode = ''): SignatureFailure {
  if (errorCode === 'SIGNATURE_CREATION_FAILED') {
    // Android's word for a key that has ended, but on iPhones it can be a mere "Cancel".
    return Platform.OS === 'ios' ? 'cancelled' : 'keyEnded';
  }
  if (errorCode === 'BIOMETRY_CURRENT_SET_CHANGED' || errorCode === 'KEY_NOT_FOUND') {
    return 'keyEnded';
  }
  return errorCode.includes('CANCEL') ? 'cancelled' : 'other';
}

export const biometrics: Biometrics = {
  sensorType: async () => {
    const { BiometricStrength, isSensorAvailable } = await sdk();
    const { available, biometryType, biometricStrength } = await isSensorAvailable();
    // Android lets a simple face recognition unlock the phone, but no key.
    const isUsable = available && biometricStrength !== BiometricStrength.Weak;
    return isUsable && isSensorType(biometryType) ? biometryType : undefined;
  },
  keyPairExists: async () => (await (await sdk()).getKeyAttributes()).exists,
  createKeyPair: async () => {
    const { BiometricStrength, createKeys } = await sdk();
    // A strong key ends with the next finger or face that is added to the phone. Android's always do.
    const { publicKey } = await createKeys(undefined, 'rsa2048', BiometricStrength.Strong);
    // iOS gives the bare numbers, and the service must be able to read both.
    return Platform.OS === 'ios' ? RSA_KEY_HEADER + publicKey : publicKey;
  },
  sign: async (promptTitle, data) => {
    const { signWithOptions } = await sdk();
    const { signature, errorCode } = await signWithOptions({
      data,
      promptTitle,
      promptSubtitle: '',
    });
    return signature ? { signature } : { failure: readFailure(errorCode) };
  },
  deleteKeyPair: async () => (await (await sdk()).deleteKeys()).success,
  // Without these, the SDK adds a button and a line of its own.
  prompt: async (title) =>
    (await sdk()).authenticateWithOptions({ title, subtitle: '', disableDeviceFallback: true }),
};
