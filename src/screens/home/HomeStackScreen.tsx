import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import { ROUTES, type RouteName } from '@/core/navigation/routes';

import { HomeScreen } from './HomeScreen';

const Stack = createStackNavigator();

type HomeStackRow = {
  route: RouteName;
  // Screens type their own parameters.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  component: ComponentType<any>;
  options: StackNavigationOptions;
  initialParams?: object;
};

/** What can be opened from the home screen without leaving its tab. */
const SCREENS: HomeStackRow[] = [
  { route: ROUTES.HomeMainPage, component: HomeScreen, options: { headerShown: false } },
];

/** The Home tab. */
export function HomeStackScreen() {
  return (
    <Stack.Navigator>
      {SCREENS.map(({ route, ...screen }) => (
        <Stack.Screen key={route} name={route} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
