/** Enrolment of the device's fingerprint or face, and the device's part of signing in with it. */
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { adobeTrackState } from '@/core/analytics/tracking';
import { ApiClient } from '@/core/api/ApiClient';
import { getInstallationId } from '@/core/http/installStore';
import type { ServiceError } from '@/core/api/requests';
import { AppConfig } from '@/core/config/AppConfig';
import type { UserSession } from '@/core/api/signIn';
import { biometrics, type SensorType } from '@/platform/biometrics';
import { storage } from '@/platform/storage';
import { BiometricsStrings } from '@/strings/signIn';

import { deleteDeviceKeys, getSensorAndIsEnabled } from './deviceKeys';
import type { BiometricEnrolmentOptions } from './types';

const readFlag = (key: string, message: string) => async () => {
  try {
    return (await storage.getItem(key)) === 'true';
  } catch (error) {
    reportFailure(message, error);
    return false;
  }
};

/** Nobody waits for the write: a read that follows still sees it. */
const writeFlag = (key: string, message: string) => (value: boolean) => {
  storage.setItem(key, String(value)).catch((error) => reportFailure(message, error));
};

/** Whether the member wants to sign in with biometrics. */
export const getBiometricPermissionCheck = readFlag(
  AppConfig.biometricPermissionCheckFlag,
  'Error getting biometrics permission check flag',
);
export const setBiometricPermissionCheckFlag = writeFlag(
  AppConfig.biometricPermissionCheckFlag,
  'Failed to save flag for biometric permission check',
);

/** Whether enrolment has run once on this device. */
export const getBiometricDisplayPrompt = readFlag(
  AppConfig.biometricDialogDisplayedFlag,
  'Error getting biometrics display prompt flag',
);
const setBiometricDialogDisplayedFlag = writeFlag(
  AppConfig.biometricDialogDisplayedFlag,
  'Failed to save flag for biometric dialog displayed',
);

async function showPrompt(message: string, fallbackMessage: string) {
  try {
    return (await biometrics.prompt(message, fallbackMessage)).success;
  } catch {
    return false;
  }
}

const askForFaceId = () => showPrompt(BiometricsStrings.allowFaceID, BiometricsStrings.allowFaceID);

async function requireInstallId() {
  const installationId = await getInstallationId();
  if (installationId) return installationId;
  const error = new Error('The device storage read of the install id gave null');
  reportFailure('Error getting installation id', error);
  throw error;
}

/** Null when the key could not be registered. No key is kept that the service does not know. */
async function generatePrivatePublicPair() {
  try {
    const installationId = await requireInstallId();
    const publicKey = await biometrics.createKeyPair();
    const { details } = await ApiClient.addBiometricPublicKey(installationId, publicKey);
    if (details?.success) return true;
    await deleteDeviceKeys();
    return false;
  } catch (error) {
    reportFailure('Error generating biometrics keys pair', error);
    setBiometricPermissionCheckFlag(false);
    await deleteDeviceKeys();
    return null;
  }
}

async function generateBiometricKeys(sensorType?: SensorType | null) {
  if (!sensorType) return false;
  const isAllowed = sensorType !== 'FaceID' || (await askForFaceId());
  setBiometricPermissionCheckFlag(isAllowed);
  setBiometricDialogDisplayedFlag(true);
  return isAllowed && generatePrivatePublicPair();
}

/** Follows a sign-in or sign-up; true only when a key was registered. */
export async function enrollUserBiometrics({
  enableBiometrics,
  sensorType,
  isBiometricsPermissionCheck: isWanted,
  isBiometrcisDisplayPrompt: wasOffered,
  isEnabled: hasKeys,
}: BiometricEnrolmentOptions) {
  if (!enableBiometrics) return false;
  if (isWanted && wasOffered && hasKeys) {
    // Enrolled, and yet signed in another way: biometrics are not to start by themselves again.
    setBiometricPermissionCheckFlag(false);
    setBiometricDialogDisplayedFlag(false);
    return false;
  }
  if (isWanted || wasOffered || hasKeys) return false;
  return generateBiometricKeys(sensorType);
}

/** Follows the switch in the settings. A key pair that exists already counts as enrolled. */
export async function enrollUserBiometricsInAppSettings({
  sensorType,
  isEnabled: hasKeys,
}: Pick<BiometricEnrolmentOptions, 'sensorType' | 'isEnabled'>) {
  if (!sensorType || hasKeys) return false;
  if (sensorType === 'FaceID') return (await askForFaceId()) && generatePrivatePublicPair();
  setBiometricDialogDisplayedFlag(true);
  return generatePrivatePublicPair();
}

const isUnknownInstall = ({ code, message, status }: ServiceError) =>
  code === 401 && message === 'Installation ID not found' && status === 'Unauthorized';

/** Null when the member gave up, or when the service refused. */
export async function biometricLogin(
  promptMessage: string,
  sensorType: SensorType,
): Promise<UserSession | null> {
  try {
    const installationId = await requireInstallId();
    const timestamp = new Date().toISOString();
    Analytics.login('displayedBiometric', { sensorType });
    adobeTrackState('Biometric Login');
    // The service builds the same text to check the signature: nothing in it may change.
    const signedText = JSON.stringify({ installationId, timestamp });
    const { success, signature } = await biometrics.sign(promptMessage, signedText);
    if (success && signature) {
      return await ApiClient.biometricLogin(installationId, timestamp, signature);
    }
    Analytics.login('biometricFail', { sensorType });
  } catch (error) {
    if (isUnknownInstall(error as ServiceError)) {
      await deleteKeys();
      Analytics.login('loginFail', { source: 'biometrics', error, sensorType });
    }
  }
  return null;
}

/** Removes the key pair and the service's public key; tells whether the device's pair is gone. */
export async function deleteKeys() {
  try {
    const installationId = await requireInstallId();
    if (!(await deleteDeviceKeys()).keysDeleted) return false;
    // Before the service is told, which fails while nobody is signed in.
    setBiometricPermissionCheckFlag(false);
    await ApiClient.deleteBiometricPublicKey(installationId).catch(() => {});
    return true;
  } catch (error) {
    reportFailure('Error deleting biometric keys', error);
    return false;
  }
}

/** Whether biometrics are there but not set up, and the member has not seen their settings yet. */
export async function shouldShowBiometricsWarning() {
  try {
    const [warningShown, { sensorType, enabled }] = await Promise.all([
      storage.getItem(AppConfig.biometricsWarningShownKey),
      getSensorAndIsEnabled(),
    ]);
    return sensorType !== undefined && !enabled && warningShown !== 'true';
  } catch (error) {
    reportFailure('Error getting biometrics warning flag', error);
    return false;
  }
}
