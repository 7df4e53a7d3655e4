import type { SensorType } from '@/platform/biometrics';

/** What a sign-in or sign-up form knows of the device's biometrics. */
export type BiometricEnrolmentOptions = {
  /** The form's switch. */
  enableBiometrics: boolean;
  /** Null until it has been read, undefined without a usable sensor. */
  sensorType?: SensorType | null;
  /** The member wants to sign in with biometrics. */
  isBiometricsPermissionCheck: boolean;
  /** Enrolment has run once on this device. */
  isBiometrcisDisplayPrompt: boolean;
  /** The device holds a key pair. */
  isEnabled: boolean;
};
