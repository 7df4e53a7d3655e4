import { push } from '@/platform/push';
import { storage } from '@/platform/storage';

import { Analytics } from '../analytics/Analytics';
import { Category, Level } from '../analytics/tables';
import { setPushPermission } from '../appState/actions';
import { AppConfig } from '../config/AppConfig';
import { isAndroid, isIOS } from '../config/device';
import { newestOnly } from '../helpers/newestOnly';
import {
  mapAndroidNotificationPermission,
  PushPermissionStatuses,
  statusMap,
} from '../helpers/pushPermission';
import { NativeBridge, shouldShowPermissionRationale } from '../native/NativeBridge';
import { store } from '../store';

/** iOS writes the token as "<ab12 cd34>". */
const readDeviceToken = (token: string) => (isIOS() ? token.replace(/[<>\s]/g, '') : token);

const begin = newestOnly();

/** Signs the member up for push campaigns; "0" stands for nobody. Rejects without a push token. */
export async function RegisterUserIdForPushNotifications(userId: number | string) {
  const isOvertaken = begin();
  const firebaseToken = await push.getToken();
  const apnsToken = await push.getAPNSToken();
  const status = await push.getAuthorisationStatus();
  // The token may have come after the member has signed out.
  if (isOvertaken()) return;

  NativeBridge.registerUserIdForNeolane(
    userId,
    firebaseToken,
    (message, deviceToken) =>
      Analytics.system('pushNotificationSuccess', Level.Info, {
        message,
        data: userId,
        deviceToken: readDeviceToken(deviceToken),
        firebaseToken,
      }),
    (message) =>
      Analytics.notification('pushNotificationFailed', Level.Warn, {
        message,
        data: userId,
        deviceToken: 'NO TOKEN',
        firebaseToken,
      }),
  );
  await Analytics.system('pushNotificationPermission', Level.Info, {
    message: `Notification Status: ${status}`,
    data: userId,
    deviceToken: isIOS() ? apnsToken : firebaseToken,
    firebaseToken,
  });
}

/** Nobody waits for the push service, and without one the member is signed in all the same. */
export const registerForPush = (userId: string) => {
  RegisterUserIdForPushNotifications(userId).catch(() => {});
};

async function readPermission(): Promise<PushPermissionStatuses> {
  const permission = statusMap[await push.getAuthorisationStatus()];
  if (isIOS()) return permission;
  return mapAndroidNotificationPermission(permission, await shouldShowPermissionRationale());
}

export const GetCurrentNotificationPermission = () =>
  readPermission().catch(() => PushPermissionStatuses.DENIED);

/** For each return to the app: the phone's own settings change it too. */
export async function rereadPushPermission() {
  const permission = await readPermission().catch(() => undefined);
  const { pushNotificationPermission: before } = store.getState().appState;
  // Android may ask again for what the member has just refused. The app does so at the next start.
  const isRefusal =
    before === PushPermissionStatuses.DENIED &&
    permission === PushPermissionStatuses.NOT_DETERMINED;
  if (permission && !isRefusal) store.dispatch(setPushPermission(permission));
}

/** Reports once per install which campaign led to it. Android only. */
export async function RequestPlaystoreReferralDetails() {
  if (!isAndroid()) return;
  try {
    if (await storage.getItem(AppConfig.campaignTrackingStorageKey)) return;
  } catch {
    return;
  }
  NativeBridge.requestPlaystoreReferralDetails(
    (
      success,
      message,
      referrerUrl,
      referrerClickTime,
      appInstallTime,
      instantExperienceLaunched,
    ) => {
      Analytics.submit(Category.System, 'playStoreTracking', success ? Level.Info : Level.Warn, {
        message,
        referrerUrl,
        referrerClickTime,
        appInstallTime,
        instantExperienceLaunched,
      });
      const isWorthAnotherTry = !success && message === 'SERVICE UNAVAILABLE';
      // A lost note only means that the campaign is reported twice.
      if (!isWorthAnotherTry) {
        storage.setItem(AppConfig.campaignTrackingStorageKey, 'COMPLETE').catch(() => {});
      }
    },
  );
}
