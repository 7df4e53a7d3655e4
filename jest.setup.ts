import { Platform } from 'react-native';
import { version } from 'react-native/package.json';
import { setUpTests } from 'react-native-reanimated';

import { showPageOnItsWay } from '@/core/ports';

setUpTests();

// Packages go by it, and React Native's own stand-in names none that exists.
const [major, minor] = version.split('.').map(Number);
Object.assign(Platform.constants.reactNativeVersion, { major, minor });

// Most tests have no shell around their screen.
showPageOnItsWay.provide(() => {});

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// The phone's own facilities are missing here: the browser's version, or a stand-in, answers.
jest.mock('@/platform/storage', () => jest.requireActual('@/platform/storage/memory'));
jest.mock('@/platform/random', () => jest.requireActual('@/platform/random/index.web'));
jest.mock('@/platform/push', () => jest.requireActual('@/platform/push/index.web'));
jest.mock('@/platform/biometrics', () => jest.requireActual('@/platform/biometrics/index.web'));
jest.mock('@/platform/webCookies', () => jest.requireActual('@/platform/webCookies/index.web'));
jest.mock('@/platform/keyboard', () => jest.requireActual('@/platform/keyboard/index.web'));
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
// Icons draw at once, instead of after the test.
jest.mock('expo-font', () => ({ isLoaded: () => true, loadAsync: async () => {} }));
