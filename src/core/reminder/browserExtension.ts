import { getCurrentDeviceSettings, isIOS } from '../config/device';

/** On iPhones the reminder is an extension of the browser, which older versions do not take. */
export const hasBrowserExtensions = () =>
  isIOS() && parseInt(getCurrentDeviceSettings().version, 10) >= 15;
