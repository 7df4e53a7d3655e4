import type { Biometrics } from './types';

export type * from './types';

/** A phone without a sensor. */
export const biometrics: Biometrics = {
  sensorType: async () => undefined,
  keyPairExists: async () => false,
  createKeyPair: async () => {
    throw new Error('There is no sensor.');
  },
  sign: async () => ({ failure: 'keyEnded' }),
  deleteKeyPair: async () => false,
  prompt: async () => ({ success: false }),
};
