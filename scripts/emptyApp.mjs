/*
 * Writes a minimal Expo project to disk, to be bundled and measured beside the real app. The
 * sources come from the texts in FILES, while the packages are those of this project, reached
 * through a link, so both bundles are built from the same installed versions.
 */
import { mkdirSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { projectFolder } from './bundle.mjs';

/** What every measurement compares with: a text inside the providers that each screen here relies on. */
const FILES = {
  'index.jsx': `
    import 'react-native-gesture-handler';
    import { NavigationContainer } from '@react-navigation/native';
    import { createStackNavigator } from '@react-navigation/stack';
    import { configureStore } from '@reduxjs/toolkit';
    import { registerRootComponent } from 'expo';
    import { Text, View } from 'react-native';
    import { GestureHandlerRootView } from 'react-native-gesture-handler';
    import { SafeAreaProvider } from 'react-native-safe-area-context';
    import { Provider } from 'react-redux';
    const Stack = createStackNavigator();
    const store = configureStore({ reducer: (state = {}) => state });
    const Screen = () => <View><Text>Ready</Text></View>;
    registerRootComponent(() => (
      <GestureHandlerRootView style={{ flex: 1 }}>
        <Provider store={store}>
          <SafeAreaProvider>
            <NavigationContainer>
              <Stack.Navigator><Stack.Screen name="Screen" component={Screen} /></Stack.Navigator>
            </NavigationContainer>
          </SafeAreaProvider>
        </Provider>
      </GestureHandlerRootView>
    ));
  `,
  'package.json': '{ "name": "empty", "version": "1.0.0", "main": "index.jsx" }',
  'app.json': '{ "expo": { "name": "empty", "slug": "empty", "web": { "output": "single" } } }',
  // Modules are loaded as in the app: when they are first used.
  'metro.config.js': `
    const config = require('expo/metro-config').getDefaultConfig(__dirname);
    config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });
    module.exports = config;
  `,
};

/**
 * The folder must not exist yet but its parent must, or mkdirSync throws. The path is handed back
 * so that the caller can pass it straight on as the project to bundle.
 */
export function writeEmptyApp(folder) {
  mkdirSync(folder);
  for (const [name, text] of Object.entries(FILES)) writeFileSync(join(folder, name), text);
  // The bundler runs inside this folder, and its configuration and index.jsx look for their
  // packages from here; without the link they would not be found.
  symlinkSync(join(projectFolder, 'node_modules'), join(folder, 'node_modules'));
  return folder;
}
