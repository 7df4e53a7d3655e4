/*
 * Drives the whole login page through its labels and buttons, with a real store and a faked member
 * service. openLogin mounts the page in a stack of its own and waits for it to settle; the tests
 * then type, press and look at the screen, the store, or the requests and events that the service
 * received. Edition, sensor and browser are replaced for the length of one test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { AppConfig } from '@/core/config/AppConfig';
import * as navigation from '@/core/navigation/navigationRef';
import type { LoginParams } from '@/core/session/signInStack';
import { setupStore } from '@/core/store';
import { biometrics } from '@/platform/biometrics';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';

import { fakeMemberService, refusal, settled, storeInstall } from '@/core/session/testing';
import { LoginScreen } from './LoginScreen';

const emailField = () => screen.getByLabelText('Email address');
const passwordField = () => screen.getByLabelText('Password');
const logIn = () => fireEvent.press(screen.getByTestId('loginBtn'));

const Stack = createStackNavigator();

/**
 * The facts shape the service's answers and toggles, the params become route.params. The service
 * is faked first, since the page starts to read as soon as it is mounted.
 */
async function openLogin(facts?: Parameters<typeof fakeMemberService>[0], params?: LoginParams) {
  const service = fakeMemberService(facts);
  const store = setupStore();
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Login" component={LoginScreen as never} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Lets the biometric facts arrive and the effects that depend on them run, so a test may count
  // prompts straight after opening.
  await act(settled);
  return { service, store };
}

beforeEach(() => storeInstall());
// Also puts back replaced properties such as appName, even when a test has failed halfway, so no
// edition leaks into the next test.
afterEach(() => jest.restoreAllMocks());

test('an empty form asks for both fields and sends nothing', async () => {
  const { service } = await openLogin();
  logIn();
  expect(screen.getByText('Email address is required')).toBeVisible();
  expect(screen.getByText('Password is required')).toBeVisible();

  await act(settled);
  // Looked up only after settling, or a request on its way would be missed. The event carries the
  // message of the address alone, since the page reports no other field.
  expect(service.calls()).not.toContain('POST login');
  expect(service.events('login', 'message')).toContainEqual([
    'loginError',
    'Email address is required',
  ]);
});

test('an address is checked when its field is left, and then with every keystroke', async () => {
  await openLogin();
  const wrongFormat = () => screen.queryByText(/must be in the correct format/);
  const type = (text: string) => fireEvent.changeText(emailField(), text);

  fireEvent(emailField(), 'focus');
  type('abc');
  // Neither left nor showing an error yet, so the text is stored unchecked.
  expect(wrongFormat()).toBeNull();
  fireEvent(emailField(), 'blur');
  expect(wrongFormat()).toBeVisible();
  type('abc@d.e');
  // The error on show keeps the check running: one letter after the dot is still refused, two are
  // accepted.
  expect(wrongFormat()).toBeVisible();
  type('abc@d.ee');
  expect(wrongFormat()).toBeNull();
});

test('a missing address stays missing until something is typed', async () => {
  await openLogin();
  const missing = () => screen.queryByText('Email address is required');

  fireEvent(emailField(), 'focus');
  fireEvent(emailField(), 'blur');
  // Leaving a field runs only its onChange rule, which an empty text passes. The message for a
  // missing text comes from sending the form.
  expect(missing()).toBeNull();
  logIn();
  fireEvent.changeText(emailField(), '  ');
  // Two spaces count as empty, so the EMPTY error stays as it is.
  expect(missing()).toBeVisible();
  fireEvent.changeText(emailField(), 'a');
  expect(missing()).toBeNull();
  // The first letter ends the EMPTY state and the format rule takes over in the same keystroke.
  expect(screen.getByText(/must be in the correct format/)).toBeVisible();
  fireEvent.changeText(emailField(), '');
  // The error on show was INVALID by then, not EMPTY, so clearing the field removes it and doesn't
  // bring the old message back.
  expect(missing()).toBeNull();
});

test('a wrong password keeps what was typed and can be tried again', async () => {
  await openLogin();
  fireEvent.changeText(emailField(), 'a@b.co');
  fireEvent.changeText(passwordField(), 'guess');
  logIn();

  // Meanwhile nothing can be typed or sent twice.
  expect(passwordField().props.editable).toBe(false);
  // Checked with no wait after the press, so login has to mark itself as loading before it first
  // waits for anything.
  expect(screen.getByTestId('loginBtn')).toBeDisabled();

  expect(await screen.findByText(/weren't entered correctly/)).toBeVisible();
  expect(emailField().props.value).toBe('a@b.co');
  expect(passwordField().props.value).toBe('guess');
  expect(passwordField().props.editable).toBe(true);
});

test('the return key of the password signs in', async () => {
  const { store } = await openLogin();
  fireEvent.changeText(emailField(), 'a@b.co');
  fireEvent.changeText(passwordField(), 'secret12');
  // Goes through the same submit as the button, so the form is checked here too.
  fireEvent(passwordField(), 'submitEditing');
  await waitFor(() => expect(store.getState().appState.user.id).toBe(42));
});

test('a password can be looked at', async () => {
  const { service } = await openLogin();
  expect(passwordField().props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByText('show'));
  expect(passwordField().props.secureTextEntry).toBe(false);
  fireEvent.press(screen.getByText('hide'));
  expect(passwordField().props.secureTextEntry).toBe(true);

  await act(settled);
  // Two presses, one event: hiding the text again is not reported.
  const revealed = service.events('login').filter(([event]) => event === 'revealPassword');
  expect(revealed).toHaveLength(1);
});

// Sensor, key pair, stored flag and toggle are the same in both rows, so only hasLoggedOut can
// decide whether the prompt opens. The cancelled answer keeps the member on the page.
test.each([
  ['asks for the face of an enrolled member', undefined, 1],
  ['leaves alone whoever has just logged out', { hasLoggedOut: true }, 0],
])('the page %s', async (_, params, prompts) => {
  jest.spyOn(biometrics, 'sensorType').mockResolvedValue('FaceID');
  jest.spyOn(biometrics, 'keyPairExists').mockResolvedValue(true);
  const sign = jest.spyOn(biometrics, 'sign').mockResolvedValue({ failure: 'cancelled' });
  await storage.setItem(AppConfig.biometricPermissionCheckFlag, 'true');
  await openLogin({ toggles: { 'mobile-app-enable-biometrics-ios': true } }, params);
  expect(sign).toHaveBeenCalledTimes(prompts);
  jest.restoreAllMocks();
});

// After a log-out no prompt opens, so enableBiometrics is false for an enrolled Face ID and the
// flags keep 'true'. In the other row the cancelled prompt makes enableBiometrics true, the
// password sign-in deals with Face ID anew, and the flags end as 'false'.
test.each([
  ['stays on when the password follows a log-out', { hasLoggedOut: true }, 'true'],
  ['goes off when the password follows a closed prompt', undefined, 'false'],
])('Face ID %s', async (_, params, isWanted) => {
  jest.spyOn(biometrics, 'sensorType').mockResolvedValue('FaceID');
  jest.spyOn(biometrics, 'keyPairExists').mockResolvedValue(true);
  jest.spyOn(biometrics, 'sign').mockResolvedValue({ failure: 'cancelled' });
  const flags = [AppConfig.biometricPermissionCheckFlag, AppConfig.biometricDialogDisplayedFlag];
  for (const flag of flags) await storage.setItem(flag, 'true');
  const toggles = { 'mobile-app-enable-biometrics-ios': true };
  const { store } = await openLogin({ toggles }, params);
  // The spaces are trimmed by the email rules before the address reaches login.
  fireEvent.changeText(emailField(), ' a@b.co ');
  fireEvent.changeText(passwordField(), 'secret12');
  logIn();
  await waitFor(() => expect(store.getState().appState.user.id).toBe(42));
  for (const flag of flags) expect(await storage.getItem(flag)).toBe(isWanted);
});

test('Facebook is offered by a build that knows it, unless the service switches it off', async () => {
  await openLogin();
  expect(screen.queryByLabelText('login screen - login facebook button')).toBeNull();
  screen.unmount();
  // Stays replaced for the third render as well, so there only the toggle can have taken the
  // button away. Each page is unmounted before the next, or the queries would find both.
  jest.replaceProperty(AppConfig as { facebookAppId: string }, 'facebookAppId', '1');
  await openLogin();
  expect(screen.getByLabelText('login screen - login facebook button')).toBeVisible();
  screen.unmount();
  await openLogin({ toggles: { 'disable-facebook-auth': true } });
  expect(screen.queryByLabelText('login screen - login facebook button')).toBeNull();
  expect(screen.getByLabelText('login screen - sign in with apple button')).toBeVisible();
});

test('the page for a forgotten password opens in the browser', async () => {
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  await openLogin();
  fireEvent.press(screen.getByText("I've forgotten my password"));
  // Only the end of the address is compared, which leaves the host to the configuration.
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/\/password\/forgot\/$/));
});

/** No answer comes before the request has been drawn. */
const later = (answer: unknown) => () =>
  new Promise((resolve) => setTimeout(() => resolve(answer), 50));

/**
 * The arguments of navigate as a list. The rows below with a single entry therefore also demand a
 * call without params.
 */
const PARTNERS = ['SignUpCauseSearch', { screen: 'welcome_screen', enableCausePartnership: true }];

test.each<[(typeof AppConfig)['appName'], string | undefined, unknown[]]>([
  ['quillbury', undefined, ['SignUpCauseSearch']],
  ['ambervale', 'ambervale', PARTNERS],
  ['ambervale', undefined, ['SignUpOptions']],
  ['heronmere', undefined, ['SignUp']],
])(
  'a visitor of %s with the partnerships of %s signs up for a cause that it lets in',
  async (appName, partnerships, target) => {
    // The stack of this test knows no screen but Login, so the call is caught and compared instead
    // of followed.
    const navigate = jest.spyOn(navigation, 'navigate').mockReturnValue();
    jest.replaceProperty(AppConfig, 'appName', appName);
    jest.replaceProperty(AppConfig as { defaultCauseHash: string }, 'defaultCauseHash', 'own');
    const cause = { hash: 'own', name: 'The Otter Trust' };
    // The key ends in the hash set above; the two have to match for the edition to find its cause.
    await openLogin({ partnerships, answers: { 'cause/own': later({ details: { cause } }) } });
    fireEvent.press(screen.getByText('Choose a cause and create account'));
    await waitFor(() => expect(navigate.mock.lastCall).toEqual(target));
    await act(settled);
  },
);

test('a partner edition says when nobody can sign up for its cause now', async () => {
  jest.replaceProperty(AppConfig, 'appName', 'ambervale');
  jest.replaceProperty(AppConfig as { defaultCauseHash: string }, 'defaultCauseHash', 'own');
  // The refusal comes after 50 ms, so the loader stands in for the link first and findByText has
  // to wait for the message.
  await openLogin({ answers: { 'cause/own': later(refusal(500, 'Broken')) } });
  fireEvent.press(screen.getByText('Choose a cause and create account'));
  expect(await screen.findByText(/can't create an account at the moment/)).toBeVisible();
});
