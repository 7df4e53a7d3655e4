import type { AuthorisationStatus, Push } from './types';

export type * from './types';

const statuses: Record<NotificationPermission, AuthorisationStatus> = {
  granted: 'authorised',
  denied: 'denied',
  default: 'notDetermined',
};

const hasNotifications = 'Notification' in globalThis;

/** The browser's permission alone: the app sends no push messages to a browser. */
export const push: Push = {
  getToken: async () => {
    throw new Error('A browser has no push token.');
  },
  getAPNSToken: async () => null,
  getAuthorisationStatus: async () =>
    hasNotifications ? statuses[Notification.permission] : 'notDetermined',
  requestPermission: async () =>
    hasNotifications ? statuses[await Notification.requestPermission()] : 'denied',
};
