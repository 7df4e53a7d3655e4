/*
 * Drives whenDrawn and watchPage against a real container attached to the shared navigationRef.
 * Root gives the root navigator a single screen, so rendering it again with another route swaps
 * what the navigator holds. The tests start waiting before the swap and look at the promise after
 * it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { navigationRef } from './navigationRef';
import { ROUTES } from './routes';
import { watchPage } from './watchPage';
import { whenDrawn } from './whenDrawn';

const Stack = createStackNavigator();
const Nothing = () => null;

const Tabs = () => (
  <Stack.Navigator>
    <Stack.Screen name={ROUTES.HomeTab} component={Nothing} />
  </Stack.Navigator>
);

const Root = ({ route, screen = Nothing }: { route: string; screen?: ComponentType }) => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator>
      <Stack.Screen key={route} name={route} component={screen} />
    </Stack.Navigator>
  </NavigationContainer>
);

/**
 * Real time has to pass here: whenDrawn checks once from a zero timeout and again on state events,
 * and 20 ms inside act lets both run.
 */
const settled = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

test('a route is waited for until the navigator holds it', async () => {
  const isDrawn = jest.fn();
  // No container is mounted yet, so the first check finds the ref not ready and leaves the promise
  // pending.
  whenDrawn(ROUTES.RouteAuthStack).then(isDrawn);
  await settled();
  const { rerender } = render(<Root route={ROUTES.Loading} />);
  await settled();
  expect(isDrawn).not.toHaveBeenCalled();

  rerender(<Root route={ROUTES.RouteAuthStack} />);
  await settled();
  expect(isDrawn).toHaveBeenCalledTimes(1);

  // The route is already held and no state change follows, so it is the zero timeout that resolves
  // this one.
  await act(() => whenDrawn(ROUTES.RouteAuthStack));
});

test('a link that opens the app finds the page that stays on view, however long its content takes', async () => {
  const { rerender } = render(<Root route={ROUTES.Loading} />);
  const hasLeft = whenDrawn(ROUTES.RouteDrawerNavigator).then(watchPage);
  rerender(<Root route={ROUTES.RouteDrawerNavigator} screen={Tabs} />);
  await settled();
  expect(navigationRef.getCurrentRoute()?.name).toBe(ROUTES.HomeTab);
  expect((await hasLeft)()).toBe(false);
});
