/** Whether the member allows push notifications on this device. */
export const PushPermissionStatuses = {
  AUTHORISED: 'AUTHORISED',
  DENIED: 'DENIED',
  /** On Android also a denied permission that may still be asked for with an explanation. */
  NOT_DETERMINED: 'NOT DETERMINED',
  /** Allowed by iOS until the member decides. */
  PROVISIONAL: 'PROVISIONAL',
  /** Not read yet, or an answer that the app does not know. */
  UNKNOWN: 'UNKNOWN',
} as const;

export type PushPermissionStatuses =
  (typeof PushPermissionStatuses)[keyof typeof PushPermissionStatuses];

/** How events tell what the member answered. */
export const PushEventMessages = {
  userGranted: 'User granted permission',
  userDenied: 'User denied permission',
} as const;

/** From the push service's authorisation status. */
export const statusMap = {
  authorised: PushPermissionStatuses.AUTHORISED,
  denied: PushPermissionStatuses.DENIED,
  notDetermined: PushPermissionStatuses.NOT_DETERMINED,
  provisional: PushPermissionStatuses.PROVISIONAL,
  default: PushPermissionStatuses.UNKNOWN,
} as const;

export const mapAndroidNotificationPermission = (
  status: PushPermissionStatuses,
  showRationale: boolean,
): PushPermissionStatuses =>
  status === PushPermissionStatuses.DENIED && showRationale === true
    ? PushPermissionStatuses.NOT_DETERMINED
    : status;
