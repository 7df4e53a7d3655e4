import type { Subscription } from '../types';

/** What both of the app's own native modules offer. Each callback comes exactly once. */
type CommonBridge = {
  logMessage: (text: string, callback: () => void) => void;
  getPushNotificationPayload: (
    callback: (action: string | null, url: string | null) => void,
  ) => void;
  /** "YES" when granted. */
  askForNotificationPermission: (callback: (answer: string) => void) => void;
};

type RegistrationSuccess = (message: string, deviceToken: string) => void;
type RegistrationFailure = (message: string) => void;

/** iOS. */
export type Bridge = CommonBridge & {
  registerUserIdForNeolane: (
    userId: string,
    onSuccess: RegistrationSuccess,
    onFailure: RegistrationFailure,
  ) => void;
};

/** Android. */
export type QuillburyBridge = CommonBridge & {
  registerUserIdForNeolane: (
    userId: string,
    pushToken: string,
    onSuccess: RegistrationSuccess,
    onFailure: RegistrationFailure,
  ) => void;
  shouldShowPermissionRationale: (callback: (isAdvised: boolean) => void) => void;
  requestPlaystoreReferralDetails: (
    callback: (
      success: boolean,
      message: string,
      referrerUrl?: string,
      referrerClickTime?: number | string,
      appInstallTime?: number | string,
      instantExperienceLaunched?: boolean,
    ) => void,
  ) => void;
  setInstallId: (installId: string, callback: () => void) => void;
  setUserId: (
    userId: string,
    onSuccess: () => void,
    onFailure: (errorMessage: string) => void,
  ) => void;
  isDREnabled: (callback: (isEnabled: boolean) => void) => void;
};

export type PushPayload = { action?: string | null; url?: string | null };

/** Tells of every push that arrives while the app runs. */
export type PushEventSource = {
  addListener: (
    event: 'PushNotification',
    listener: (payload: PushPayload) => void,
  ) => Subscription;
};

/** Always complete: a module that the build lacks has a stand-in. */
export type OwnNativeModules = {
  QuillburyBridge: QuillburyBridge;
  Bridge: Bridge;
  PushNotificationEventBridgeManager: PushEventSource;
};
