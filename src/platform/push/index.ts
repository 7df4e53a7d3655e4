import { Platform } from 'react-native';

import type { AuthorisationStatus, Push } from './types';

export type * from './types';

type Permissions = import('expo-notifications').NotificationPermissionsStatus;

const sdk = () => import('expo-notifications');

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

const getToken = async () => String((await (await sdk()).getDevicePushTokenAsync()).data);

export const push: Push = {
  getToken,
  getAPNSToken: async () => (Platform.OS === 'ios' ? getToken() : null),
  getAuthorisationStatus: async () => toStatus(await (await sdk()).getPermissionsAsync()),
  requestPermission: async () => toStatus(await (await sdk()).requestPermissionsAsync()),
};
