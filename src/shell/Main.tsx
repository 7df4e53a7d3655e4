import './wiring';

import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { lazy, Suspense, useEffect, useState, type ComponentProps } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { AboveSystemButtons } from '@/components/layout/windowInsets';
import { PortalHost } from '@/components/overlays/Portal';
import { AppConfig } from '@/core/config/AppConfig';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store';
import { fonts } from '@/platform/fonts';
import { GestureRoot } from '@/platform/gestures';
import { KeyboardProvider } from '@/platform/keyboard';
import { splash } from '@/platform/splash';
import { fontFiles } from '@/theme/fonts';
import { legacyColors } from '@/theme/legacyColors';

import { App } from './App';

const theme = {
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    primary: legacyColors.primary,
    text: legacyColors.text_primary,
    background: legacyColors.background,
    notification: legacyColors.remove_icon,
  },
};

const Catalogue = lazy(async () => ({ default: (await import('@/catalogue')).CatalogueRoot }));

splash.keep();
// A font that cannot be read is no reason to keep the member waiting: the system's takes its place.
const fontsLoaded = fonts.load(fontFiles).catch(() => {});

/** The root component: the providers that every screen relies on, around the app. */
export function Main(initialProps: ComponentProps<typeof App>['initialProps']) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    fontsLoaded.then(() => {
      setIsReady(true);
      splash.hide();
    });
  }, []);

  // The app starts at once but is seen only when its texts can be drawn, so that they never jump.
  const style = [styles.screen, !isReady && styles.hidden];
  if (AppConfig.catalogueEnabled) {
    return (
      <GestureRoot style={style}>
        <Suspense>
          <Catalogue />
        </Suspense>
      </GestureRoot>
    );
  }
  return (
    <GestureRoot style={style}>
      <Provider store={store}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <KeyboardProvider>
            <AboveSystemButtons>
              <PortalHost>
                <NavigationContainer
                  ref={navigationRef}
                  theme={theme}
                  // A browser's tab keeps the app's name: many screens have no title.
                  documentTitle={{ enabled: false }}
                >
                  <StatusBar barStyle="dark-content" backgroundColor="transparent" translucent />
                  <App initialProps={initialProps} />
                </NavigationContainer>
              </PortalHost>
            </AboveSystemButtons>
          </KeyboardProvider>
        </SafeAreaProvider>
      </Provider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, hidden: { opacity: 0 } });
