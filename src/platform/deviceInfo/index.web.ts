import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Dimensions } from 'react-native';

import type { DeviceInfo } from './types';

/** As on Android, a window is a tablet's when its shorter side measures 600 or more. */
const { width, height } = Dimensions.get('window');
const isTablet = Math.min(width, height) >= 600;

export const deviceInfo: DeviceInfo = {
  getVersion: () => Constants.expoConfig?.version ?? '',
  getBrand: () => Device.brand ?? 'Browser',
  getModel: () => Device.modelName ?? '',
  getSystemVersion: () => Device.osVersion ?? '',
  isTablet: () => isTablet,
  hasNotch: () => false,
  hasDynamicIsland: () => false,
};
