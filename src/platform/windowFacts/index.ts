import { Dimensions, PixelRatio, Platform, StatusBar, useWindowDimensions } from 'react-native';

import type { WindowFacts, WindowSize } from './types';

export type * from './types';

const isIos = Platform.OS === 'ios';
const isBrowser = Platform.OS === 'web';

export const windowFacts: WindowFacts = {
  platformName: isIos ? 'ios' : 'android',
  platformVersion: isBrowser ? 0 : Platform.Version,
  getWindow: () => Dimensions.get('window'),
  getScreen: () => Dimensions.get('screen'),
  getPixelRatio: () => PixelRatio.get(),
  getFontScale: () => PixelRatio.getFontScale(),
  getStatusBarHeight: () => StatusBar.currentHeight ?? 0,
  onChange: (listener) => Dimensions.addEventListener('change', () => listener()),
};

/** The window's size, live on rotation. */
export const useWindow: () => WindowSize = useWindowDimensions;

/** Whether animations can run off the app's thread; the browser would warn about each one. */
export const canUseNativeDriver = !isBrowser;
