export type SensorType = 'FaceID' | 'TouchID' | 'Biometrics';

/** A key ends for good when a finger or a face is added to the phone. */
export type SignatureFailure = 'cancelled' | 'keyEnded' | 'other';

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
  ) => Promise<{ signature: string } | { failure: SignatureFailure }>;
  /** Whether no key pair is left. */
  deleteKeyPair: () => Promise<boolean>;
  prompt: (message: string) => Promise<{ success: boolean }>;
};
