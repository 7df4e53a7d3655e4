import { Dimensions, PixelRatio, Platform, StatusBar, useWindowDimensions } from 'react-native';

import type { WindowFacts } from './types';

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
  useWindow: useWindowDimensions,
};

export const { useWindow } = windowFacts;

/** Whether animations can run off the app's thread; the browser would warn about each one. */
export const canUseNativeDriver = !isBrowser;
