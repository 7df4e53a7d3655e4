/** The key pair in the device's biometric key store. */
import { reportFailure } from '@/core/analytics/reportFailure';
import { biometrics } from '@/platform/biometrics';

/** The sensor, if any, and whether there is a key pair to sign in with. */
export async function getSensorAndIsEnabled() {
  try {
    const [sensorType, enabled] = await Promise.all([
      biometrics.sensorType(),
      biometrics.keyPairExists(),
    ]);
    return { sensorType, enabled };
  } catch (error) {
    reportFailure('Error getting biometric sensor type and availability', error);
    return { sensorType: undefined, enabled: false };
  }
}

/** Leaves the service's copy of the public key alone. */
export async function deleteDeviceKeys() {
  try {
    return { keysDeleted: await biometrics.deleteKeyPair() };
  } catch (error) {
    reportFailure('Error deleting biometric keys', error);
    return { keysDeleted: false };
  }
}
