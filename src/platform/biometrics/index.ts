import type { Biometrics, SensorType } from './types';

export type * from './types';

const sdk = () => import('@sbaiahmed1/react-native-biometrics');

const sensorTypes: readonly string[] = ['FaceID', 'TouchID', 'Biometrics'] satisfies SensorType[];

const isSensorType = (type?: string): type is SensorType =>
  type !== undefined && sensorTypes.includes(type);

export const biometrics: Biometrics = {
  sensorType: async () => {
    const { available, biometryType } = await (await sdk()).isSensorAvailable();
    return available && isSensorType(biometryType) ? biometryType : undefined;
  },
  keyPairExists: async () => (await (await sdk()).getKeyAttributes()).exists,
  createKeyPair: async () => (await (await sdk()).createKeys(undefined, 'rsa2048')).publicKey,
  sign: async (promptTitle, data) => (await sdk()).signWithOptions({ data, promptTitle }),
  deleteKeyPair: async () => (await (await sdk()).deleteKeys()).success,
  prompt: async (title, fallbackLabel) =>
    (await sdk()).authenticateWithOptions({ title, fallbackLabel }),
};
