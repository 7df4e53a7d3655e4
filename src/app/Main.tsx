/*
 * Sets up the app's shared services and wraps `App` in its providers. Loading the module already
 * names the app to the HTTP client and points the flag client at its endpoint; rendering comes
 * later and adds store, safe area, portal and navigation.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { PortalHost } from '@/components/Portal';
import { callRequestInterceptor } from '@/core/api/httpClient';
import { AppConfig } from '@/core/config/AppConfig';
import { configureFlagr } from '@/core/flags/flagClient';
import { navigationRef } from '@/core/navigation/navigationRef';
import { store } from '@/core/store';
import { legacyColors } from '@/theme/legacyTokens';

import { App } from './App';
import './wiring';

/**
 * Spreading the default colours keeps those that aren't replaced here.
 */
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

// Stands outside the component so that it runs once, before the first render, and not again with
// each one.
callRequestInterceptor(AppConfig.appName);
configureFlagr({ endpoint: AppConfig.diceUrl });

type Props = React.ComponentProps<typeof App>['initialProps'];

/** The root component: the providers that every screen relies on, around the app. */
export function Main(initialProps: Props) {
  // The store is outermost, so portal content and screens alike can read it.
  return (
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <PortalHost>
          <NavigationContainer ref={navigationRef} theme={theme}>
            <StatusBar barStyle="dark-content" backgroundColor="transparent" translucent />
            <App initialProps={initialProps} />
          </NavigationContainer>
        </PortalHost>
      </SafeAreaProvider>
    </Provider>
  );
}
