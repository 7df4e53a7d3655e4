import { deviceInfo } from '@/platform/deviceInfo';
import { windowFacts } from '@/platform/windowFacts';

import { BuildEnvironment } from './BuildEnvironment';

/** What the app runs on, with the size of its window in layout units. */
export type DeviceSettings = {
  /** Physical pixels per layout unit. */
  pixelDensity: number;
  width: number;
  height: number;
  adjustedWidth: number;
  adjustedHeight: number;
  aspectRatio: number;
  /** The shorter side, however the device is held. */
  portraitWidth: number;
  portraitHeight: number;
  isPortrait: boolean;
  /** Also true for a square window. */
  isLandscape: boolean;
  isIos: boolean;
  isAndroid: boolean;
  isTablet: boolean;
  isPhone: boolean;
  isSmallPhone: boolean;
  /** A notch or a dynamic island. */
  hasNotch: boolean;
  /** The operating system's version. */
  version: string;
  appName: string;
};

function readDevice(): DeviceSettings {
  const { width, height } = windowFacts.getWindow();
  const pixelDensity = windowFacts.getPixelRatio();
  const isPortrait = width < height;
  const onIos = windowFacts.platformName === 'ios';
  const onTablet = deviceInfo.isTablet();
  return {
    pixelDensity,
    width,
    height,
    adjustedWidth: width * pixelDensity,
    adjustedHeight: height * pixelDensity,
    aspectRatio: width / height,
    portraitWidth: Math.min(width, height),
    portraitHeight: Math.max(width, height),
    isPortrait,
    isLandscape: !isPortrait,
    isIos: onIos,
    isAndroid: !onIos,
    isTablet: onTablet,
    isPhone: !onTablet,
    isSmallPhone: !onTablet && onIos && width === 320,
    hasNotch: deviceInfo.hasNotch() || deviceInfo.hasDynamicIsland(),
    version: deviceInfo.getSystemVersion(),
    appName: BuildEnvironment.APP_NAME,
  };
}

/** The facts of the last reading, so that the checks below cost nothing. */
let device = readDevice();

/** Reads the device and its window again. */
export function getCurrentDeviceSettings(): DeviceSettings {
  device = readDevice();
  return device;
}

export const isIOS = () => device.isIos;
export const isAndroid = () => device.isAndroid;
export const isTablet = () => device.isTablet;
export const isPhone = () => device.isPhone;
export const isIpad = () => device.isIos && device.isTablet;
export const hasNotch = () => device.hasNotch;

export default {
  getCurrentDeviceSettings,
  isIOS,
  isAndroid,
  isTablet,
  isPhone,
  isIpad,
  hasNotch,
};
