type HapticPattern = 'notificationSuccess';

export type Haptics = {
  /** Never throws; does nothing on a device that cannot vibrate. */
  trigger: (pattern: HapticPattern) => void;
};
