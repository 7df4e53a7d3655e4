export type DeviceInfo = {
  /** The app's version name, such as "5.1.0". */
  getVersion: () => string;
  getBrand: () => string;
  getModel: () => string;
  /** The operating system's version name, such as "17.4". */
  getSystemVersion: () => string;
  isTablet: () => boolean;
  hasNotch: () => boolean;
  hasDynamicIsland: () => boolean;
};
