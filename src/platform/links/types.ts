import type { Subscription } from '../types';

export type Links = {
  /** The link that opened the app. */
  getInitialURL: () => Promise<string | null>;
  /** Links that reach the running app, except those that belong to `dynamicLinks`. */
  onUrl: (listener: (event: { url: string }) => unknown) => Subscription;
  /** Resolves once the system has taken the address, rejects when it refuses. */
  openURL: (url: string) => Promise<void>;
  /** The app's own page in the system settings. */
  openSettings: () => Promise<void>;
  /** Android only, such as "android.settings.ACCESSIBILITY_SETTINGS"; rejects elsewhere. */
  sendIntent: (action: string) => Promise<void>;
};
