/*
 * Wraps a story in a redux store and a one-screen navigator, so that hooks which need either can
 * run. The header is hidden and the backgrounds are transparent, which leaves the look to the
 * story.
 */
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';

import { setupStore } from '@/core/store';

import { FullArea, type Decorator } from './framework';

const Stack = createStackNavigator();

/** For the few components that ask for the store, or whether their screen is on view. */
export const withAppFrame: Decorator = (Story) => (
  <FullArea>
    <Provider store={store}>
      <NavigationContainer theme={theme} documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: styles.card }}>
          <Stack.Screen name="Story" component={Story} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  </FullArea>
);

/**
 * Created once per load of the module, so stories under this decorator share its state: what one
 * dispatches, the next can see.
 */
const store = setupStore();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

const styles = StyleSheet.create({ card: { flex: 1, backgroundColor: 'transparent' } });
