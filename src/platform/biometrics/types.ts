export type SensorType = 'FaceID' | 'TouchID' | 'Biometrics';

/** A key pair that lives in the phone's key store; the private key signs only after a prompt. */
export type Biometrics = {
  /** Undefined without a usable sensor. */
  sensorType: () => Promise<SensorType | undefined>;
  keyPairExists: () => Promise<boolean>;
  /** Gives the public key as Base64 of its X.509 form. */
  createKeyPair: () => Promise<string>;
  sign: (
    promptMessage: string,
    payload: string,
  ) => Promise<{ success: boolean; signature?: string }>;
  /** Whether no key pair is left. */
  deleteKeyPair: () => Promise<boolean>;
  prompt: (message: string, fallbackMessage: string) => Promise<{ success: boolean }>;
};
