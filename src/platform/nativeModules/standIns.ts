/*
 * Answers in place of native modules, so that callers get their callbacks without one. Both
 * bridges share `common` and differ in how many arguments registration takes, which fails on
 * either. Each is wrapped by `strictly`, so a call with the wrong number of arguments throws
 * before its method runs. The push event source is not wrapped and never sends an event.
 */
import { push } from '../push';
import type { Bridge, OwnNativeModules, QuillburyBridge } from './types';

const MISSING = 'This build lacks the native module.';

/** Like React Native, they refuse a call with more or fewer arguments than they name. */
export const strictly = <Module extends object>(module: Module) =>
  Object.fromEntries(
    Object.entries(module).map(([name, method]) => [
      name,
      (...values: unknown[]) => {
        // `length` counts the declared parameters, which is why unused ones are still named:
        // without `_onFailure`, `setUserId` would count two and refuse a correct call with three.
        if (values.length !== method.length) {
          throw new Error(`${name} takes ${method.length} arguments, not ${values.length}`);
        }
        return method(...values);
      },
    ]),
  ) as Module;

/** What a phone answers on which nothing was set up; only the notification permission is real. */
const common: Omit<Bridge, 'registerUserIdForNeolane'> = {
  logMessage: (text, callback) => {
    console.debug(text);
    callback();
  },
  getPushNotificationPayload: (callback) => callback(null, null),
  askForNotificationPermission: (callback) => {
    // Both handlers go into one `then`. With a `catch` behind it, an error thrown inside the
    // callback would call that callback a second time.
    push.requestPermission().then(
      (status) => callback(status === 'authorised' ? 'YES' : 'NO'),
      () => callback('NO'),
    );
  },
};

export const standIns: OwnNativeModules = {
  Bridge: strictly<Bridge>({
    ...common,
    registerUserIdForNeolane: (_userId, _onSuccess, onFailure) => onFailure(MISSING),
  }),
  QuillburyBridge: strictly<QuillburyBridge>({
    ...common,
    registerUserIdForNeolane: (_userId, _pushToken, _onSuccess, onFailure) => onFailure(MISSING),
    shouldShowPermissionRationale: (callback) => callback(false),
    requestPlaystoreReferralDetails: (callback) => callback(false, MISSING),
    setInstallId: (_installId, callback) => callback(),
    setUserId: (_userId, onSuccess, _onFailure) => onSuccess(),
    isDREnabled: (callback) => callback(false),
  }),
  PushNotificationEventBridgeManager: { addListener: () => ({ remove: () => {} }) },
};
