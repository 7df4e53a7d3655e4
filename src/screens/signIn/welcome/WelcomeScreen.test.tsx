import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fakeService } from '@/core/api/fakeService';
import { AppConfig } from '@/core/config/AppConfig';
import { navigationRef } from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';

import { WelcomeScreen } from './WelcomeScreen';

const COUNTER = AppConfig.countSinceWelcomeModalDisplayed;
const SHOP = { title: 'See how', href: 'https://home.example/?i=[INSTALLATION_ID]' };

const card = (uid: string, callToAction = { title: '', href: '' }) => ({
  _metadata: { uid },
  heading: `Heading ${uid}`,
  content: `Text ${uid}`,
  callToAction,
});

const Stack = createStackNavigator();

async function openWelcome() {
  const carousel = [card('one', SHOP), card('two')];
  const sent = fakeService(({ url }) =>
    url.startsWith(AppConfig.v2ContentCacheEndpoint)
      ? { iosEntries: [], defaultEntries: [{ carousel }] }
      : {},
  );
  render(
    <Provider store={setupStore()}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Onboarding" component={WelcomeScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  return () =>
    sent
      .map(({ body }) => body as { category?: string; event?: string } | undefined)
      .filter((event) => event?.category === 'walkthrough')
      .map((event) => event?.event);
}

const slideOut = () => act(() => new Promise((resolve) => setTimeout(resolve, 400)));

beforeEach(() => storage.removeItem(COUNTER));

test('the cards show, spare the next welcome screen once closed, and come again', async () => {
  await openWelcome();
  expect(screen.getByText('Heading one')).toBeTruthy();
  fireEvent.press(screen.getAllByTestId('CloseButton')[0]);
  await slideOut();
  expect(screen.queryByText('Heading one')).toBeNull();
  expect(screen.getByText('Log in to your existing account')).toBeVisible();
  screen.unmount();

  await openWelcome();
  expect(screen.queryByText('Heading one')).toBeNull();
  screen.unmount();

  await openWelcome();
  expect(screen.getByText('Heading one')).toBeTruthy();
});

test('a call to action opens its page and closes the cards for now', async () => {
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  const events = await openWelcome();
  fireEvent.press(screen.getByText('See how'));
  await slideOut();
  expect(openURL).toHaveBeenCalledWith(expect.not.stringContaining('[INSTALLATION_ID]'));
  expect(screen.queryByText('Heading one')).toBeNull();
  expect(events()).toContain('welcomeModalCTAPressed');
  expect(await storage.getItem(COUNTER)).toBeNull();
});

test('a screen reader leafs through the cards', async () => {
  const events = await openWelcome();
  const leaf = async (actionName: string) => {
    fireEvent(screen.getByRole('slider'), 'accessibilityAction', { nativeEvent: { actionName } });
    await slideOut();
  };
  const expectCard = (now: number) =>
    expect(screen.getByRole('slider')).toHaveAccessibilityValue({ now, min: 1, max: 2 });

  await leaf('decrement');
  expectCard(1);
  await leaf('increment');
  expectCard(2);
  await leaf('increment');
  expectCard(2);
  expect(events().filter((event) => event === 'walkthrough')).toHaveLength(2);
});
