import { requireNativeModule } from 'expo';
import { Networking, Platform } from 'react-native';

import type { WebCookies } from './types';

declare module 'react-native' {
  /** The toolkit's types leave it out. */
  const Networking: { clearCookies: (callback: () => void) => void };
}

export const webCookies: WebCookies = {
  clear: async () => {
    // First, since the web views hand the cookies that they still have on to the app's own store.
    if (Platform.OS === 'ios') await requireNativeModule<WebCookies>('WebCookies').clear();
    // On Android the web views have no other store.
    Networking.clearCookies(() => {});
  },
};
