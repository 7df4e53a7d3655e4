import { push } from '../push';
import type { Bridge, OwnNativeModules } from './types';

const MISSING = 'This build lacks the native module.';

/** What a phone answers on which nothing was set up; only the notification permission is real. */
const common: Omit<Bridge, 'registerUserIdForNeolane'> = {
  logMessage: (text, callback) => {
    console.debug(text);
    callback();
  },
  getPushNotificationPayload: (callback) => callback(null, null),
  askForNotificationPermission: (callback) => {
    push.requestPermission().then(
      (status) => callback(status === 'authorised' ? 'YES' : 'NO'),
      () => callback('NO'),
    );
  },
};

export const standIns: OwnNativeModules = {
  Bridge: {
    ...common,
    registerUserIdForNeolane: (_userId, _onSuccess, onFailure) => onFailure(MISSING),
  },
  QuillburyBridge: {
    ...common,
    registerUserIdForNeolane: (_userId, _pushToken, _onSuccess, onFailure) => onFailure(MISSING),
    shouldShowPermissionRationale: (callback) => callback(false),
    requestPlaystoreReferralDetails: (callback) => callback(false, MISSING),
    setInstallId: (_installId, callback) => callback(),
    setUserId: (_userId, onSuccess) => onSuccess(),
    isDREnabled: (callback) => callback(false),
  },
  PushNotificationEventBridgeManager: { addListener: () => ({ remove: () => {} }) },
};
