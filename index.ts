// The gesture system must stand before any component does.
import '@/platform/gestures';

import 'expo';
import { AppRegistry, Platform } from 'react-native';

import { deviceInfo } from '@/platform/deviceInfo';
import { orientation } from '@/platform/orientation';

import { name } from './app.json';
import { Main } from './src/shell/Main';

if (!deviceInfo.isTablet()) orientation.lockPortrait();

// The phones' native hosts start the app by this name; see `withRootName` in app.config.ts.
AppRegistry.registerComponent(name, () => Main);
if (Platform.OS === 'web') {
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
}
