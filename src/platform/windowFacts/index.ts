import { Dimensions, PixelRatio, Platform, StatusBar, useWindowDimensions } from 'react-native';

import type { WindowFacts, WindowSize } from './types';

export type * from './types';

const isBrowser = Platform.OS === 'web';

type Phone = Pick<WindowFacts, 'platformName' | 'platformVersion'>;

/** The app knows no third platform: a setting says which phone the browser stands for. */
const readBrowser = (): Phone =>
  process.env.EXPO_PUBLIC_BROWSER_PLATFORM === 'ios'
    ? { platformName: 'ios', platformVersion: '18.0' }
    : { platformName: 'android', platformVersion: 0 };

const readPhone = (): Phone => ({
  platformName: Platform.OS === 'ios' ? 'ios' : 'android',
  platformVersion: Platform.Version,
});

export const windowFacts: WindowFacts = {
  ...(isBrowser ? readBrowser() : readPhone()),
  getWindow: () => Dimensions.get('window'),
  getPixelRatio: () => PixelRatio.get(),
  getFontScale: () => PixelRatio.getFontScale(),
  getStatusBarHeight: () => StatusBar.currentHeight ?? 0,
  onChange: (listener) => Dimensions.addEventListener('change', () => listener()),
};

/** The window's size, live on rotation. */
export const useWindow: () => WindowSize = useWindowDimensions;

/** Whether animations can run off the app's thread; the browser would warn about each one. */
export const canUseNativeDriver = !isBrowser;
