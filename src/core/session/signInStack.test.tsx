/*
 * Runs `navigateToLogin` against a real navigation container while the tree changes from signed in
 * to signed out. The welcome screen counts its mounts, which shows whether the reset kept the one
 * already open.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { navigationRef } from '../navigation/navigationRef';
import { navigateToLogin } from './signInStack';

const Root = createStackNavigator();
const SignIn = createStackNavigator();
const greet = jest.fn();

function Welcome() {
  useEffect(() => greet(), []);
  return <Text>Welcome</Text>;
}

const SignInStack = () => (
  <SignIn.Navigator>
    <SignIn.Screen name="Onboarding" component={Welcome} />
    <SignIn.Screen name="Login">{() => <Text>Your password</Text>}</SignIn.Screen>
  </SignIn.Navigator>
);

const app = (isSignedIn: boolean) => (
  <NavigationContainer ref={navigationRef}>
    <Root.Navigator screenOptions={{ headerShown: false }}>
      {isSignedIn ? (
        <Root.Screen name="TabNavStack">{() => <Text>Home</Text>}</Root.Screen>
      ) : (
        <Root.Screen name="AuthStack" component={SignInStack} />
      )}
    </Root.Navigator>
  </NavigationContainer>
);

test('who is led to the login is greeted once on the way', async () => {
  const { rerender } = render(app(true));
  // Begins while the signed-in tree is still mounted, so it has to wait for the sign-in stack that
  // the next render brings.
  const login = navigateToLogin(() => false);
  rerender(app(false));
  await act(() => login);
  expect(screen.getByText('Your password')).toBeTruthy();
  // A reset without the open screen's key would mount a second `Welcome` and make this 2.
  expect(greet).toHaveBeenCalledTimes(1);
  expect(navigationRef.canGoBack()).toBe(true);
});
