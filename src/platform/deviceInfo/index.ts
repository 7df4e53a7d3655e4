import { nativeApplicationVersion } from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import type { DeviceInfo } from './types';

/**
 * No facility tells of a notch, but the space that the system keeps free at the top does: 20 units
 * on an iPhone without one, 44 to 50 with a notch, 59 and more with a dynamic island. Android's
 * bar measures 24 unless it makes room for a camera.
 */
const topInset = initialWindowMetrics?.insets.top ?? 0;
const isTablet = Device.deviceType === Device.DeviceType.TABLET;
const isIosPhone = Platform.OS === 'ios' && !isTablet;
const hasNotch = isIosPhone
  ? topInset >= 44 && topInset < 59
  : Platform.OS === 'android' && topInset > 24;

export const deviceInfo: DeviceInfo = {
  getVersion: () => nativeApplicationVersion ?? '',
  getBrand: () => Device.brand ?? '',
  getModel: () => Device.modelName ?? '',
  getSystemVersion: () => Device.osVersion ?? '',
  isTablet: () => isTablet,
  hasNotch: () => hasNotch,
  hasDynamicIsland: () => isIosPhone && topInset >= 59,
};
