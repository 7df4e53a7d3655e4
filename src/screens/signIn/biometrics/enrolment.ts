/** Enrolment of the device's fingerprint or face, and the device's part of signing in with it. */
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { adobeTrackState } from '@/core/analytics/tracking';
import { ApiClient } from '@/core/api/ApiClient';
import { newestOnly } from '@/core/helpers/newestOnly';
import { getInstallationId } from '@/core/http/installStore';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import type { ServiceError } from '@/core/api/requests';
import { AppConfig } from '@/core/config/AppConfig';
import type { UserSession } from '@/core/api/signIn';
import { setKeyOwner } from '@/core/session/biometricKey';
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

async function showPrompt(message: string) {
  try {
    return (await biometrics.prompt(message)).success;
  } catch {
    return false;
  }
}

const askForFaceId = () => showPrompt(BiometricsStrings.allowFaceID);

async function requireInstallId() {
  const installationId = await getInstallationId();
  if (installationId) return installationId;
  const error = new Error('The device storage read of the install id gave null');
  reportFailure('Error getting installation id', error);
  throw error;
}

const beginPair = newestOnly();

/**
 * Null when the key could not be registered. No key is kept that the service does not know, or whose
 * member has logged out meanwhile.
 */
async function generatePrivatePublicPair(memberId: string) {
  const isOver = requestHandler.watchSession();
  const isOvertaken = beginPair();
  const dropKey = async () => {
    // By now it may be the next member's own.
    if (isOvertaken()) return;
    setBiometricPermissionCheckFlag(false);
    await deleteDeviceKeys();
  };
  try {
    const installationId = await requireInstallId();
    // It takes the place of whatever pair is there.
    await setKeyOwner(null);
    const publicKey = await biometrics.createKeyPair();
    const { details } = await ApiClient.addBiometricPublicKey(installationId, publicKey);
    if (details?.success && !isOver()) {
      await setKeyOwner(memberId);
      return true;
    }
    await dropKey();
    return false;
  } catch (error) {
    reportFailure('Error generating biometrics keys pair', error);
    await dropKey();
    return null;
  }
}

async function generateBiometricKeys(memberId: string, sensorType?: SensorType | null) {
  if (!sensorType) return false;
  const isAllowed = sensorType !== 'FaceID' || (await askForFaceId());
  setBiometricPermissionCheckFlag(isAllowed);
  setBiometricDialogDisplayedFlag(true);
  return isAllowed && generatePrivatePublicPair(memberId);
}

/** Follows a sign-in or sign-up; true only when a key was registered. */
export async function enrollUserBiometrics(
  {
    enableBiometrics,
    sensorType,
    isBiometricsPermissionCheck: isWanted,
    isBiometrcisDisplayPrompt: wasOffered,
    isEnabled: hasKeys,
  }: BiometricEnrolmentOptions,
  { userDataResponse }: UserSession,
) {
  if (!enableBiometrics) return false;
  if (isWanted && wasOffered && hasKeys) {
    // Enrolled, and yet signed in another way: biometrics are not to start by themselves again.
    setBiometricPermissionCheckFlag(false);
    setBiometricDialogDisplayedFlag(false);
    return false;
  }
  // The wish may be left from a form that was not sent.
  if (wasOffered || hasKeys) return false;
  return generateBiometricKeys(String(userDataResponse.user.id), sensorType);
}

/** Follows the switch in the settings. A key pair of the member's own counts as enrolled. */
export async function enrollUserBiometricsInAppSettings(
  { sensorType, isEnabled: hasKeys }: Pick<BiometricEnrolmentOptions, 'sensorType' | 'isEnabled'>,
  memberId: string,
) {
  if (!sensorType || hasKeys) return false;
  if (sensorType === 'FaceID') return (await askForFaceId()) && generatePrivatePublicPair(memberId);
  setBiometricDialogDisplayedFlag(true);
  return generatePrivatePublicPair(memberId);
}

/** The key pair is of no use any more: the next sign-in offers a new one. */
async function replaceKeys() {
  await deleteKeys();
  setBiometricDialogDisplayedFlag(false);
}

/** The phone's own refusal: only a sign-in with a password can help. */
const REFUSED: ServiceError = { code: 401 };

const isUnknownInstall = ({ code, message, status }: ServiceError) =>
  code === 401 && message === 'Installation ID not found' && status === 'Unauthorized';

/** Null when the member gave up. Rejects with what the service says, or with how the phone failed. */
export async function biometricLogin(
  promptMessage: string,
  sensorType: SensorType,
  onSigned = () => {},
): Promise<UserSession | null> {
  const installationId = await requireInstallId();
  const timestamp = new Date().toISOString();
  Analytics.login('displayedBiometric', { sensorType });
  adobeTrackState('Biometric Login');
  // The service builds the same text to check the signature: nothing in it may change.
  const signedText = JSON.stringify({ installationId, timestamp });
  const answer = await biometrics.sign(promptMessage, signedText);
  if ('failure' in answer) {
    Analytics.login('biometricFail', { sensorType });
    if (answer.failure === 'cancelled') return null;
    if (answer.failure === 'keyEnded') {
      await replaceKeys();
      throw REFUSED;
    }
    throw new Error('The phone could not sign');
  }
  onSigned();
  try {
    return await ApiClient.biometricLogin(installationId, timestamp, answer.signature);
  } catch (refusal) {
    if (isUnknownInstall(refusal as ServiceError)) await replaceKeys();
    throw refusal;
  }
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
