import { Platform } from 'react-native';

import type { Biometrics, SensorType } from './types';

export type * from './types';

const sdk = () => import('@sbaiahmed1/react-native-biometrics');

const sensorTypes: readonly string[] = ['FaceID', 'TouchID', 'Biometrics'] satisfies SensorType[];

const isSensorType = (type?: string): type is SensorType =>
  type !== undefined && sensorTypes.includes(type);

/** What comes before the numbers of a 2048-bit RSA key in the form that Android gives. */
const RSA_KEY_HEADER = 'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8A';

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
    const { publicKey } = await (await sdk()).createKeys(undefined, 'rsa2048');
    // iOS gives the bare numbers, and the service must be able to read both.
    return Platform.OS === 'ios' ? RSA_KEY_HEADER + publicKey : publicKey;
  },
  sign: async (promptTitle, data) => (await sdk()).signWithOptions({ data, promptTitle }),
  deleteKeyPair: async () => (await (await sdk()).deleteKeys()).success,
  prompt: async (title, fallbackLabel) =>
    (await sdk()).authenticateWithOptions({ title, fallbackLabel }),
};
