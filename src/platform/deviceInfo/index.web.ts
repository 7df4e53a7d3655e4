import { Dimensions } from 'react-native';

import type { DeviceInfo } from './types';

/** As on Android, a window is a tablet's when its shorter side measures 600 or more. */
const { width, height } = Dimensions.get('window');
const isTablet = Math.min(width, height) >= 600;

/** A browser names neither itself nor its device in a way that could be relied on. */
export const deviceInfo: DeviceInfo = {
  getVersion: () => process.env.EXPO_PUBLIC_VERSION ?? '',
  getBrand: () => 'Browser',
  getModel: () => '',
  getSystemVersion: () => '',
  isTablet: () => isTablet,
  hasNotch: () => false,
  hasDynamicIsland: () => false,
};
