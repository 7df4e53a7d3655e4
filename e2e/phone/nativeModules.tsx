/**
 * What a phone's own code would answer. Everything above it, `src/platform` included, is the app's.
 * What a phone keeps while the app is closed stands in `disk`, which outlives a restart in a test.
 */
import { NativeModules } from 'react-native';
import { setUpTests } from 'react-native-reanimated';

import { HttpRequest } from './httpRequest';

setUpTests();
/**
 * The mock factories run again after each jest.resetModules, yet find these same maps, since this
 * file is not run again with them. Jest lets a factory use an outer variable only if its name
 * begins with "mock".
 */
const mockDisk = { texts: new Map<string, string>(), keys: new Map<string, string>() };
// From here on the app's requests leave through Node's own HTTP and reach the sandbox.
Object.assign(globalThis, { XMLHttpRequest: HttpRequest });
Object.assign(globalThis.expo.modules, { WebCookies: { clear: async () => {} } });
NativeModules.Networking.clearCookies = () => {};

jest.mock('react-native-mmkv', () => {
  const { texts } = mockDisk;
  return {
    existsMMKV: () => texts.size > 0,
    deleteMMKV: () => texts.clear(),
    // Arguments are ignored, so stores created under different names share one map, and deleteMMKV
    // empties it for them all.
    createMMKV: () => ({
      getString: (key: string) => texts.get(key),
      set: (key: string, text: string) => texts.set(key, text),
      remove: (key: string) => texts.delete(key),
      getAllKeys: () => [...texts.keys()],
    }),
  };
});
jest.mock('expo-secure-store', () => ({
  // A Map answers undefined for a missing key, while the secure store answers null.
  getItemAsync: async (key: string) => mockDisk.keys.get(key) ?? null,
  setItemAsync: async (key: string, text: string) => void mockDisk.keys.set(key, text),
}));
jest.mock('expo-crypto', () => ({
  randomUUID: () => jest.requireActual<typeof import('node:crypto')>('node:crypto').randomUUID(),
}));
jest.mock('expo-notifications', () => ({
  getDevicePushTokenAsync: async () => ({ data: 'push-token' }),
  getPermissionsAsync: async () => ({ granted: true }),
}));
jest.mock('@sbaiahmed1/react-native-biometrics', () => ({
  isSensorAvailable: async () => ({ available: false }),
}));
jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);
// A string as a component is drawn as a plain element of that name, so no page is loaded.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
