import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fakeService } from '@/core/http/testing';
import { AppConfig } from '@/core/config/AppConfig';
import * as navigation from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';

import { PartnerWelcomeScreen } from './PartnerWelcomeScreen';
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

async function openWelcome(Screen = WelcomeScreen) {
  const carousel = [card('one', SHOP), card('two')];
  const sent = fakeService(({ url }) =>
    url.startsWith(AppConfig.v2ContentCacheEndpoint)
      ? { iosEntries: [], defaultEntries: [{ carousel }] }
      : {},
  );
  const store = setupStore();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation.navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Onboarding" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  const events = () =>
    sent
      .map(({ body }) => body as { category?: string; event?: string } | undefined)
      .filter((event) => event?.category === 'walkthrough')
      .map((event) => event?.event);
  return { store, events };
}

const slideOut = () => act(() => new Promise((resolve) => setTimeout(resolve, 400)));

beforeEach(() => storage.removeItem(COUNTER));

test('the cards show, spare the next welcome screen once closed, and come again', async () => {
  const { events } = await openWelcome();
  expect(await screen.findByText('Heading one')).toBeTruthy();
  fireEvent.press(screen.getAllByTestId('CloseButton')[0]);
  fireEvent.press(screen.getAllByTestId('CloseButton')[0]);
  await slideOut();
  expect(events().filter((event) => event === 'welcomeModalDismissed')).toHaveLength(1);
  expect(screen.queryByText('Heading one')).toBeNull();
  expect(screen.getByText('Log in to your existing account')).toBeVisible();
  screen.unmount();

  await openWelcome();
  expect(screen.queryByText('Heading one')).toBeNull();
  screen.unmount();

  await openWelcome();
  expect(await screen.findByText('Heading one')).toBeTruthy();
});

test('a call to action opens its page and closes the cards for now', async () => {
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  const { events } = await openWelcome();
  fireEvent.press(await screen.findByText('See how'));
  await slideOut();
  expect(openURL).toHaveBeenCalledWith(expect.not.stringContaining('[INSTALLATION_ID]'));
  expect(screen.queryByText('Heading one')).toBeNull();
  expect(events()).toContain('welcomeModalCTAPressed');
  expect(await storage.getItem(COUNTER)).toBeNull();
});

test('a screen reader leafs through the cards', async () => {
  const { events } = await openWelcome();
  const leaf = async (actionName: string) => {
    fireEvent(await screen.findByRole('adjustable'), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
    await slideOut();
  };
  const expectCard = (now: number) =>
    expect(screen.getByRole('adjustable')).toHaveAccessibilityValue({ now, min: 1, max: 2 });

  await leaf('decrement');
  expectCard(1);
  await leaf('increment');
  expectCard(2);
  await leaf('increment');
  expectCard(2);
  expect(events().filter((event) => event === 'walkthrough')).toHaveLength(2);
});

test('a partner edition goes on to the sign-up with the cause that was loaded, and with no other', async () => {
  const navigate = jest.spyOn(navigation, 'navigate').mockReturnValue();
  const { store } = await openWelcome(PartnerWelcomeScreen);
  const data = { hash: 'c'.repeat(40), name: 'The Otter Trust' };
  const load = (outcome: object) => {
    act(() => void store.dispatch({ type: ACTIONS.GetCauseInfoStarted }));
    act(() => void store.dispatch(outcome as { type: string }));
  };

  load({ type: ACTIONS.GetCauseInfoCompleted, payload: { data } });
  expect(navigate).toHaveBeenCalledWith('SignUpOptions');
  expect(store.getState().createAccountViewState.currentlySelectedCauseName).toBe(data.name);

  navigate.mockClear();
  load({ type: ACTIONS.GetCauseInfoFailed });
  expect(navigate).not.toHaveBeenCalled();
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
});

test('a partner edition takes one press at a time, from the first moment on', async () => {
  const { events } = await openWelcome(PartnerWelcomeScreen);
  fireEvent.press(screen.getByRole('button', { name: 'Create account' }));
  fireEvent.press(screen.getByRole('button', { name: 'Create account' }));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(events().filter((event) => event === 'tappedSignUpButton')).toHaveLength(1);
});
