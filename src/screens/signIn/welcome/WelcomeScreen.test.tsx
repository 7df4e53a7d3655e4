/*
 * Runs the welcome screen in a real store and navigator, while `fakeService` answers each request
 * and keeps what was sent. `openWelcome` renders, waits for the loads to end and gives back the
 * store and a reader for the walkthrough events among the requests. How often the cards were
 * spared lies in storage, so that entry is cleared before each test. The partner tests also
 * replace `navigate`, and watch whether a press on the sign-up button still leads on after other
 * things have happened.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ApiClient } from '@/core/api/ApiClient';
import type { Cause } from '@/core/api/causes';
import { fakeService } from '@/core/http/testing';
import { AppConfig } from '@/core/config/AppConfig';
import * as navigation from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { connectivity } from '@/platform/connectivity';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';

import { PartnerWelcomeScreen } from './PartnerWelcomeScreen';
import { WelcomeScreen } from './WelcomeScreen';

const COUNTER = AppConfig.countSinceWelcomeModalDisplayed;
/**
 * The placeholder in the address must be filled in before the page opens; the test of the call to
 * action looks for what is left of it.
 */
const SHOP = { title: 'See how', href: 'https://home.example/?i=[INSTALLATION_ID]' };

/**
 * Without a second argument the card has no call to action, so "See how" stands on one card only
 * and `findByText` finds a single match.
 */
const card = (uid: string, callToAction = { title: '', href: '' }) => ({
  _metadata: { uid },
  heading: `Heading ${uid}`,
  content: `Text ${uid}`,
  callToAction,
});

const OWN_CAUSE = { id: 11, name: 'The Otter Trust' };

const Stack = createStackNavigator();

async function openWelcome(Screen = WelcomeScreen) {
  const carousel = [card('one', SHOP), card('two')];
  // The hash `own` gets a cause; a request for anything but that and the content gets an empty
  // object.
  const sent = fakeService(({ url }) => {
    // The cards are in the default entries alone, so a test that sees them has also seen that an
    // empty iOS list does not hide them.
    if (url.startsWith(AppConfig.v2ContentCacheEndpoint)) {
      return { iosEntries: [], defaultEntries: [{ carousel }] };
    }
    return url === `${AppConfig.v3Urls.causeHash}own` ? { details: { cause: OWN_CAUSE } } : {};
  });
  const store = setupStore();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation.navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Onboarding" component={Screen} />
          <Stack.Screen name="Login">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Real time, inside `act`, for the content and the stored counter to arrive. A test that expects
  // no cards would otherwise pass merely because they had not loaded yet.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  // A function, as requests keep coming in: call it after the action whose events are wanted.
  // Requests without a body or of another category drop out.
  const events = () =>
    sent
      .map(({ body }) => body as { category?: string; event?: string } | undefined)
      .filter((event) => event?.category === 'walkthrough')
      .map((event) => event?.event);
  return { store, events };
}

/**
 * Longer than the 300 ms that a card takes to turn.
 */
const slideOut = () => act(() => new Promise((resolve) => setTimeout(resolve, 400)));

beforeEach(() => storage.removeItem(COUNTER));

test('the cards show, spare the next welcome screen once closed, and come again', async () => {
  const { events } = await openWelcome();
  expect(await screen.findByText('Heading one')).toBeTruthy();
  fireEvent.press(screen.getAllByTestId('CloseButton')[0]);
  // The second press comes before the cards have slid out, and must not count as a second
  // dismissal.
  fireEvent.press(screen.getAllByTestId('CloseButton')[0]);
  await slideOut();
  expect(events().filter((event) => event === 'welcomeModalDismissed')).toHaveLength(1);
  expect(screen.queryByText('Heading one')).toBeNull();
  expect(screen.getByText('Log in to your existing account')).toBeVisible();
  screen.unmount();

  // Another opening with a store of its own. The first closing spares this one, and the third
  // opening shows the cards again.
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
  // Unlike the close button, the call to action leaves the counter unset, so the next welcome
  // screen is not spared.
  expect(await storage.getItem(COUNTER)).toBeNull();
});

test('a screen reader leafs through the cards', async () => {
  const { events } = await openWelcome();
  const leaf = async (actionName: string) => {
    fireEvent(await screen.findByRole('adjustable'), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
    // The stack ignores a step while a card is still moving, so each one has to end before the
    // next.
    await slideOut();
  };
  const expectCard = (now: number) =>
    expect(screen.getByRole('adjustable')).toHaveAccessibilityValue({ now, min: 1, max: 2 });

  // There is no card before the first or, further down, after the second: both steps leave the
  // position as it is.
  await leaf('decrement');
  expectCard(1);
  await leaf('increment');
  expectCard(2);
  await leaf('increment');
  expectCard(2);
  // One event for page 1 on opening and one for page 2; the two steps that led nowhere add none.
  expect(events().filter((event) => event === 'walkthrough')).toHaveLength(2);
});

describe('a partner edition', () => {
  const createAccount = () =>
    fireEvent.press(screen.getByRole('button', { name: 'Create account' }));
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  let navigate: jest.SpyInstance;
  beforeEach(() => {
    // The hash for which the fake service has a cause.
    jest.replaceProperty(AppConfig as { defaultCauseHash: string }, 'defaultCauseHash', 'own');
    navigate = jest.spyOn(navigation, 'navigate').mockReturnValue();
  });
  afterEach(() => jest.restoreAllMocks());

  test('goes on to the sign-up with its own cause, and follows no other load', async () => {
    const { store } = await openWelcome(PartnerWelcomeScreen);
    // The page of a cause, which the visitor has left before it was loaded.
    act(() => void store.dispatch({ type: ACTIONS.GetCauseInfoStarted }));
    const payload = { data: { hash: 'other', name: 'Another' } };
    // A cause has loaded, but not through a press on the button, so the screen must stay where it
    // is.
    act(() => void store.dispatch({ type: ACTIONS.GetCauseInfoCompleted, payload }));
    expect(navigate).not.toHaveBeenCalled();

    createAccount();
    await settle();
    expect(navigate).toHaveBeenCalledWith('SignUpOptions');
    expect(store.getState().createAccountViewState.currentlySelectedCauseName).toBe(OWN_CAUSE.name);
  });

  test.each([
    ['before their connection is lost', false],
    ['while the cause is on its way', true],
  ])('leaves alone whoever has gone on to another page %s', async (_, isConnected) => {
    const { store } = await openWelcome(PartnerWelcomeScreen);
    // Goes through the navigator itself, so leaving does not count as a call of the replaced
    // `navigate`.
    const leave = () => navigation.navigationRef.dispatch(StackActions.push('Login'));
    jest.spyOn(connectivity, 'fetch').mockResolvedValue({ isConnected });
    // In the connected case the visitor leaves during the request, before its answer is there. In
    // the other one they leave right after the press, before the connection check has answered.
    jest.spyOn(ApiClient, 'getCauseByHash').mockImplementation(async () => {
      leave();
      return OWN_CAUSE as Cause;
    });
    createAccount();
    if (!isConnected) act(leave);
    await settle();
    expect(navigate).not.toHaveBeenCalled();
    const { createAccountViewState, appState } = store.getState();
    expect(createAccountViewState.currentlySelectedCauseName).toBe('');
    // The check did report a lost connection, but to a visitor who had already left, so the app is
    // not marked offline.
    expect(appState.initialNavigationState.appIsOffline).toBe(false);
  });

  test('takes one press at a time, from the first moment on', async () => {
    const { events } = await openWelcome(PartnerWelcomeScreen);
    createAccount();
    // Follows at once, with no wait in which the screen could settle after the first press.
    createAccount();
    await settle();
    expect(events().filter((event) => event === 'tappedSignUpButton')).toHaveLength(1);
  });
});
