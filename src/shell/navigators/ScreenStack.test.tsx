/*
 * Checks `ScreenStack` through small stacks drawn in a real navigation container: how it recovers
 * from a failing screen, how its back buttons are announced and how it picks screens by role.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { backHeader, closeHeader } from '@/components/headers/headerOptions';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { navigationRef } from '@/core/navigation/navigationRef';

import { ScreenStack, type Role, type Screens } from './ScreenStack';

/**
 * Makes a new `stack` object at each call, so the memoised `ScreenStack` sees a changed prop and
 * does draw again on `rerender`.
 */
const draw = (screens: Screens, role?: Role) => (
  <NavigationContainer ref={navigationRef}>
    <ScreenStack stack={{ screens }} role={role} />
  </NavigationContainer>
);

test('a screen that cannot be drawn says so, is reported once, and is drawn anew on request', async () => {
  const report = jest.spyOn(Analytics, 'monitoring').mockImplementation();
  // React logs errors that a boundary catches, which would fill the test output.
  jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  const Offers = () => {
    if (isBroken) throw new Error('No offer');
    return <Text>Ten per cent off</Text>;
  };
  const screens: Screens = { OffersMainPage: { screen: () => Offers } };
  render(draw(screens));
  // Drawing the navigator again is no reason to try the screen again.
  screen.rerender(draw(screens));
  expect(report).toHaveBeenCalledTimes(1);
  // Mended before the press, because Refresh draws the screen again and it would otherwise throw
  // once more.
  isBroken = false;
  fireEvent.press(screen.getByText('Refresh'));
  expect(screen.getByText('Ten per cent off')).toBeOnTheScreen();
});

test.each([
  ['Back', backHeader],
  ['Close', closeHeader],
])('the way back is announced as it is written: "%s"', async (name, options) => {
  const Page = () => null;
  const browse = { screen: () => Page, options };
  // Two screens are needed: the way back appears on the second, once there is one below it.
  render(draw({ HomeMainPage: { screen: () => Page }, BrowseMainPage: browse }));
  await act(async () => navigationRef.navigate('BrowseMainPage' as never));
  expect(screen.getByRole('button', { name })).toBeOnTheScreen();
});

test('each role has its own first page, also when the role changes on the way', () => {
  const page = (text: string, only: Role) => ({ screen: () => () => <Text>{text}</Text>, only });
  const screens: Screens = {
    CauseAdminMainPage: page('Your figures', 'administrator'),
    CauseMainPage: page('Your cause', 'supporter'),
  };
  render(draw(screens, 'administrator'));
  expect(screen.getByText('Your figures')).toBeOnTheScreen();
  // The same container stays mounted while the role changes, so the administrator's route
  // disappears from under the member and the stack must settle on the supporter's page.
  screen.rerender(draw(screens, 'supporter'));
  expect(screen.getByText('Your cause')).toBeOnTheScreen();
  expect(screen.queryByText('Your figures')).toBeNull();
});
