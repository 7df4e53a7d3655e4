import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';

import { navigationRef } from './navigationRef';
import { ROUTES } from './routes';
import { whenDrawn } from './whenDrawn';

const Stack = createStackNavigator();
const Nothing = () => null;

const Root = ({ route }: { route: string }) => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator>
      <Stack.Screen key={route} name={route} component={Nothing} />
    </Stack.Navigator>
  </NavigationContainer>
);

const settled = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

test('a route is waited for until the navigator holds it', async () => {
  const isDrawn = jest.fn();
  whenDrawn(ROUTES.RouteAuthStack).then(isDrawn);
  await settled();
  const { rerender } = render(<Root route={ROUTES.Loading} />);
  await settled();
  expect(isDrawn).not.toHaveBeenCalled();

  rerender(<Root route={ROUTES.RouteAuthStack} />);
  await settled();
  expect(isDrawn).toHaveBeenCalledTimes(1);

  await act(() => whenDrawn(ROUTES.RouteAuthStack));
});
