import { Platform } from 'react-native';

import type { AuthorisationStatus, Push } from './types';

export type * from './types';

type Permissions = import('expo-notifications').NotificationPermissionsStatus;

const sdk = () => import('expo-notifications');

const TOKEN_TIMEOUT_MS = 5000;

/** By iOS's own numbers. An ephemeral permission, the last one, is that of an app clip. */
const iosStatuses: AuthorisationStatus[] = [
  'notDetermined',
  'denied',
  'authorised',
  'provisional',
  'authorised',
];

function toStatus({ granted, ios }: Permissions): AuthorisationStatus {
  if (ios) return iosStatuses[ios.status] ?? 'notDetermined';
  return granted ? 'authorised' : 'denied';
}

/** Without a network iOS answers only once there is one, which start-up cannot wait for. */
const tokenOrNothing = async () => {
  const { getDevicePushTokenAsync } = await sdk();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The push service is slow')), TOKEN_TIMEOUT_MS);
  });
  try {
    const { data } = await Promise.race([getDevicePushTokenAsync(), late]);
    return String(data);
  } catch (error) {
    console.warn('There is no push token.', error);
    return '';
  } finally {
    clearTimeout(timer);
  }
};

export const push: Push = {
  getToken: tokenOrNothing,
  getAPNSToken: async () => (Platform.OS === 'ios' ? (await tokenOrNothing()) || null : null),
  getAuthorisationStatus: async () => toStatus(await (await sdk()).getPermissionsAsync()),
  requestPermission: async () => toStatus(await (await sdk()).requestPermissionsAsync()),
};
