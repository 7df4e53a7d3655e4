import type { Subscription } from '../types';

/** In layout units. */
export type WindowSize = { width: number; height: number };

export type WindowFacts = {
  /** The browser counts as Android, or as the phone that the settings name. */
  platformName: 'ios' | 'android';
  /** A text such as "17.4" on iOS, the API level on Android. */
  platformVersion: string | number;
  getWindow: () => WindowSize;
  /** Physical pixels per layout unit. */
  getPixelRatio: () => number;
  getFontScale: () => number;
  /** Known on Android only; 0 elsewhere. */
  getStatusBarHeight: () => number;
  onChange: (listener: () => void) => Subscription;
};
