import {
  useIsFocused,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
} from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { createElement, memo, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorHandler } from '@/components/loading/ErrorHandler';
import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import type { RouteName } from '@/core/navigation/routes';
import { NavigationStrings } from '@/strings/navigation';
import { screenCardStyle } from '@/theme/navigationStyles';

/** Worked out when the screen is drawn. */
type Options = (shown: {
  navigation: NavigationProp<ParamListBase>;
  route: RouteProp<ParamListBase>;
}) => StackNavigationOptions;

export type Role = 'administrator' | 'supporter';

type Entry = {
  /** Whose it is, in a stack that is told the member's role. Otherwise it is everybody's. */
  only?: Role;
};

export type ScreenEntry = Entry & {
  /** Gives the component. A function, so that its module is loaded when it is first shown. */
  // Screens type their own parameters; the navigators only mount them.
  screen: () => ComponentType<any>;
  /** Without a header of its own it has none. */
  options?: Options;
  initialParams?: object;
  screens?: undefined;
};

/** A stack of screens, which is itself a screen of another navigator. */
export type StackEntry = Entry & {
  /** Its first screen stands first. */
  screens: Screens;
  /** How the navigator around it shows the stack. */
  options?: Options;
  /** What all its screens share. */
  screenOptions?: StackNavigationOptions;
  /** Gives a component that surrounds the stack, for what its screens share. */
  around?: () => ComponentType<{ children: ReactNode }>;
};

export type Screens = { readonly [route in RouteName]?: ScreenEntry | StackEntry };

/** `screenOptions` of a stack that opens above the tabs. */
export const modal: StackNavigationOptions = { presentation: 'modal' };

/** `options` of a stack that is there at once. */
export const still = (): StackNavigationOptions => ({ animation: 'none' });

const Stack = createStackNavigator();

/** The screen below another stays drawn, where a browser's Tab key would still reach it. */
function Coverable({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  return (
    <View style={styles.screen} {...{ inert: !isFocused }}>
      {children}
    </View>
  );
}

/**
 * What every navigator puts around its screens. One that cannot be drawn gives way to the error view;
 * what surrounds it stays.
 */
export const screenLayout = ({ route, children }: { route: object; children: ReactNode }) => (
  <Coverable>
    <ErrorHandler FallbackComponent={FullScreenErrorRetry} subject={route}>
      {children}
    </ErrorHandler>
  </Coverable>
);

/** Mounts entries in the navigator around them. */
export const mount = (screens: Screens, role?: Role) =>
  Object.entries(screens)
    .filter(([, { only }]) => !only || !role || only === role)
    .map(([name, entry]) =>
      entry.screens ? (
        <Stack.Screen key={name} name={name} options={entry.options}>
          {() => <ScreenStack stack={entry} />}
        </Stack.Screen>
      ) : (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={entry.screen}
          options={entry.options}
          initialParams={entry.initialParams}
        />
      ),
    );

type ScreenStackProps = { stack: StackEntry; role?: Role };

export const ScreenStack = memo(function ScreenStack({ stack, role }: ScreenStackProps) {
  const navigator = (
    <Stack.Navigator
      screenOptions={{
        headerShown: false,
        headerBackAccessibilityLabel: NavigationStrings.back,
        cardStyle: screenCardStyle,
        ...stack.screenOptions,
      }}
      screenLayout={screenLayout}
    >
      {mount(stack.screens, role)}
    </Stack.Navigator>
  );
  return stack.around ? createElement(stack.around(), null, navigator) : navigator;
});

const styles = StyleSheet.create({ screen: { flex: 1 } });
