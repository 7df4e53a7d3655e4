/** The only door to the app's own native modules. */
import { nativeModules } from '@/platform/nativeModules';
import type { PushPayload, QuillburyBridge } from '@/platform/nativeModules/types';
import type { Subscription } from '@/platform/types';

import { describeFailure, isFailure } from '../helpers/failure';
import { isAndroid } from '../config/device';
import { withoutIdentity } from '../helpers/urls';

export type { PushPayload };

const { Bridge: ios, QuillburyBridge: android, PushNotificationEventBridgeManager } = nativeModules;
const current = () => (isAndroid() ? android : ios);

let pushSubscription: Subscription | undefined;

/** One operation for each native method. What a platform lacks is left out there. */
export const NativeBridge = {
  logMessage(text: string, callback: () => void) {
    current().logMessage(text, callback);
  },

  /** The push that opened the app; empty values when there was none. */
  getPushNotificationPayload(callback: (action: string | null, url: string | null) => void) {
    current().getPushNotificationPayload(callback);
  },

  /** Signs the member up for push campaigns. */
  registerUserIdForNeolane(
    userId: number | string,
    pushToken: string,
    onSuccess: (message: string, deviceToken: string) => void,
    onFailure: (message: string) => void,
  ) {
    const id = String(userId);
    if (isAndroid()) android.registerUserIdForNeolane(id, pushToken, onSuccess, onFailure);
    else ios.registerUserIdForNeolane(id, onSuccess, onFailure);
  },

  askForNotificationPermission(callback: (answer: string) => void) {
    current().askForNotificationPermission(callback);
  },

  shouldShowPermissionRationale(callback: (isAdvised: boolean) => void) {
    if (isAndroid()) android.shouldShowPermissionRationale(callback);
    else callback(false);
  },

  requestPlaystoreReferralDetails(
    ...[callback]: Parameters<QuillburyBridge['requestPlaystoreReferralDetails']>
  ) {
    if (isAndroid()) android.requestPlaystoreReferralDetails(callback);
  },

  setInstallId(installId: string, callback: () => void) {
    if (isAndroid()) android.setInstallId(installId, callback);
  },

  setUserId(
    userId: number | string,
    onSuccess: () => void,
    onFailure: (errorMessage: string) => void,
  ) {
    if (isAndroid()) android.setUserId(String(userId), onSuccess, onFailure);
  },

  /** Android alone has a donation reminder: on iOS the callback never runs. */
  isDREnabled(callback: (isEnabled: boolean) => void) {
    if (isAndroid()) android.isDREnabled(callback);
  },

  registerPushNotificationHandler(handler: (payload: PushPayload) => void) {
    pushSubscription = PushNotificationEventBridgeManager.addListener('PushNotification', handler);
  },

  removePushNotificationHandler() {
    pushSubscription?.remove();
    pushSubscription = undefined;
  },
};

export function LogMessage(text: string) {
  try {
    NativeBridge.logMessage(withoutIdentity(text), () => {});
  } catch {
    // A log that fails has nowhere to say so.
  }
}

/** `path` holds the values around this one: a value that contains itself ends there. */
function dump(value: unknown, depth: number, path: unknown[]): string[] {
  const indent = '   '.repeat(depth);
  if (value == null) return [`${indent}[${value}]`];
  if (typeof value === 'function') return [`${indent}[T::function] FUNCTION...`];
  if (typeof value !== 'object') return [`${indent}[T::${typeof value}] ${String(value)}`];
  if (path.includes(value)) return [];

  const deeper = (inner: unknown) => dump(inner, depth + 1, [...path, value]);
  const fields = isFailure(value) ? describeFailure(value) : value;
  return Object.entries(fields).flatMap(([key, field]: [string, unknown]) => {
    const start = `${indent}${key} = `;
    if (Array.isArray(field)) {
      return field.flatMap((element) => [`${start}[ARRAY]...`, ...deeper(element)]);
    }
    if (typeof field === 'object') return [`${start}[OBJECT]...`, ...deeper(field)];
    if (typeof field === 'function') return [`${start}FUNCTION...`];
    return [`${start}[${String(field)}]`];
  });
}

/** Writes a readable form of any value to the native log. */
export function LogObject(title: string, value: unknown) {
  try {
    [`LOG OBJECT - ${title}`, ...dump(value, 0, []), '-'.repeat(30)].forEach(LogMessage);
  } catch {
    // It is called on the way to the error screen, which must appear all the same.
  }
}

/** Hands over the push messages that arrive while the app runs. */
export const RegisterPushNotificationHandler = NativeBridge.registerPushNotificationHandler;
export const RemovePushNotificationHandler = NativeBridge.removePushNotificationHandler;

/** The native side refuses a call with one function more than it takes, so it gets `resolve` alone. */
const answer = <T>(ask: (callback: (value: T) => void) => void) =>
  new Promise<T>((resolve) => ask(resolve));

/** Asks the member to allow notifications. */
export async function RequestNotificationPermission() {
  try {
    return (await answer(NativeBridge.askForNotificationPermission)) === 'YES';
  } catch {
    return false;
  }
}

/** Whether the system advises to explain notifications before it is asked again. */
export async function shouldShowPermissionRationale() {
  try {
    return await answer(NativeBridge.shouldShowPermissionRationale);
  } catch {
    return false;
  }
}

/** Tells the Android donation reminder which install it works for. */
export const SetInstallId = (installId: string) => NativeBridge.setInstallId(installId, () => {});

/** Tells the Android donation reminder whom it works for. On iOS neither callback runs. */
export const SetUserId = NativeBridge.setUserId;

export const isDREnabled = NativeBridge.isDREnabled;
