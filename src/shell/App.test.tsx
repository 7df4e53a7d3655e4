/*
 * Launches the app with every source of an opening under control and checks what is handed to the
 * two functions that process links and push messages. `launch` sets up the sources before it
 * renders, because the app reads them while mounting; a test that replaces storage, the app state
 * or a listener must therefore do so before calling it. The store is the app's own and is shared
 * by all tests, so its sign-in state is reset before each one.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ApiClient } from '@/core/api/ApiClient';
import { receivedUserData, setInitialNavigationState } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import * as device from '@/core/config/device';
import { fakeService } from '@/core/http/testing';
import { NativeBridge } from '@/core/native/NativeBridge';
import { navigationRef } from '@/core/navigation/navigationRef';
import * as reminder from '@/core/reminder/status';
import { store } from '@/core/store';
import { appState, type AppStateName } from '@/platform/appState';
import { dynamicLinks } from '@/platform/dynamicLinks';
import { links } from '@/platform/links';
import { marketing } from '@/platform/marketing';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';

import { App } from './App';
import { processInitialPushNotification, processInitialUrl } from './incomingLinks';

// The launch is tested without any pages.
jest.mock('./navigators/RootNavigator', () => ({ MainNavigationStackScreen: () => null }));
// Each gives a thunk that does nothing, since the app dispatches whatever they return.
jest.mock('./incomingLinks', () => ({
  processInitialUrl: jest.fn(() => () => {}),
  processInitialPushNotification: jest.fn(() => () => {}),
}));

const settled = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

/**
 * In the order in which the app asks: push message as action and address, hosted link, plain link.
 */
type Opening = { push?: [string, string]; hosted?: string; url?: string };

/**
 * Replaced by each launch, so it holds the requests of the latest one.
 */
let sent: ReturnType<typeof fakeService>;

/**
 * Whatever is left out is answered with null, as if the app had not been opened that way.
 */
async function launch({ push, hosted, url }: Opening = {}, launchOptions?: object) {
  jest
    .spyOn(NativeBridge, 'getPushNotificationPayload')
    .mockImplementation((answer) => answer(push?.[0] ?? null, push?.[1] ?? null));
  jest.spyOn(dynamicLinks, 'getInitialLink').mockResolvedValue(hosted ? { url: hosted } : null);
  jest.spyOn(links, 'getInitialURL').mockResolvedValue(url ?? null);
  sent = fakeService(() => ({ details: { flags: {} } }));
  const initialProps = { launchOptions: launchOptions as Record<string, unknown> };
  const app = render(
    <Provider store={store}>
      <App initialProps={initialProps} />
    </Provider>,
  );
  // The start reads storage and the sources one after another, so nothing has been handed on right
  // after the render.
  await settled();
  return app;
}

/**
 * Decides whether escapes in a link are decoded and whether a web address is accepted.
 */
const on = (platform: 'ios' | 'android') => {
  jest.spyOn(device, 'isAndroid').mockReturnValue(platform === 'android');
};

/**
 * The id and the flag are both needed: the app takes a member as loaded only with an id above -1
 * and while signed in.
 */
const signIn = () => {
  store.dispatch(receivedUserData({ user: { id: 42 }, cause: {} } as never));
  store.dispatch(setInitialNavigationState({ isAuthenticated: true }));
};

// A record left in storage would be replayed before the opening under test, and calls counted by
// the module mocks would add up over the tests.
beforeEach(async () => {
  jest.restoreAllMocks();
  jest.mocked(processInitialUrl).mockClear();
  jest.mocked(processInitialPushNotification).mockClear();
  await storage.removeItem(AppConfig.appOpenMethod);
  store.dispatch(setInitialNavigationState({ isAuthenticated: false, isDREnableFlow: false }));
});

/**
 * Decoded, its `%26a` would become `&a` and no longer belong to the inner address. The `?link=` is
 * what keeps it encoded.
 */
const WRAPPED =
  'https://go.site.example/?link=https%3A%2F%2Fsite.example%2F%3Fmobile%3Dretailer%26a';
/**
 * Has no `link` parameter; here the encoded `://` keeps it as it is.
 */
const TO_SHOP = 'qby://clickin/https%3A%2F%2Fshop.example%2F%3Fa%3D1%26b%3D2';

test.each<[string, 'ios' | 'android', Opening, object, string | null]>([
  ['no link', 'android', {}, { url: null, type: 'link' }, null],
  ['a link', 'ios', { url: 'qby://a%20b' }, { url: 'qby://a%20b', type: 'link' }, 'qby://a%20b'],
  ['a link', 'android', { url: 'qby://a%20b' }, { url: 'qby://a%20b', type: 'link' }, 'qby://a b'],
  [
    'a link that is no encoded text',
    'android',
    { url: 'qby://50% off' },
    { url: 'qby://50% off', type: 'link' },
    'qby://50% off',
  ],
  [
    'a wrapped link',
    'android',
    { hosted: WRAPPED },
    { url: WRAPPED, type: 'dynamicLink' },
    WRAPPED,
  ],
  ['a link to a shop', 'android', { url: TO_SHOP }, { url: TO_SHOP, type: 'link' }, TO_SHOP],
  ['a web page', 'ios', { url: 'https://a.example/' }, { url: null, type: 'invalid' }, null],
])('opened by %s on %s', async (_, platform, opening, record, url) => {
  on(platform);
  const write = jest.spyOn(storage, 'setItem');
  await launch(opening);
  // The spy still writes, so the check for null below shows that the record was there and has been
  // removed.
  expect(write).toHaveBeenCalledWith(AppConfig.appOpenMethod, JSON.stringify(record));
  expect(jest.mocked(processInitialUrl).mock.calls).toEqual([[url]]);
  expect(await storage.getItem(AppConfig.appOpenMethod)).toBeNull();
});

test('a push message comes before a link', async () => {
  await launch({ push: ['retailer', 'HASH'], url: 'qby://offers' });
  expect(processInitialPushNotification).toHaveBeenCalledWith('retailer', 'HASH');
  expect(processInitialUrl).not.toHaveBeenCalled();
});

// The launch offers another link each time, which must not be used. Text that breaks off fails to
// parse and the word `null` parses to no record; both count as a start without a link.
test.each([
  ['{"url":"qby://offers","type":"link"}', 'qby://offers'],
  ['{"url":null,"type":"invalid"}', null],
  ['{"url":', null],
  ['null', null],
])('what a start that was cut short has left (%s) comes first, once', async (stored, url) => {
  await storage.setItem(AppConfig.appOpenMethod, stored);
  await launch({ url: 'qby://cause' });
  // Compares the whole list of calls, so a second one would fail too.
  expect(jest.mocked(processInitialUrl).mock.calls).toEqual([[url]]);
  expect(await storage.getItem(AppConfig.appOpenMethod)).toBeNull();
});

test('without a working storage the app starts as if it had been opened without a link', async () => {
  // The failure comes before the sources are asked, so the link on offer is not reached. The
  // failing removal must not stop the start either.
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('locked'));
  jest.spyOn(storage, 'removeItem').mockRejectedValue(new Error('locked'));
  await launch({ url: 'qby://cause' });
  expect(jest.mocked(processInitialUrl).mock.calls).toEqual([[null]]);
});

test('no event holds the fingerprint of a link, which itself is passed on whole', async () => {
  const url = 'qby://apple?fp=SECRET&x=1';
  await launch({ url }, { url, deeper: { text: `from "${url}"` } });
  expect(processInitialUrl).toHaveBeenCalledWith(url);
  const posted = JSON.stringify(sent);
  // Shows that the link was posted at all; without this the next check would also pass if no event
  // had been sent.
  expect(posted).toContain('qby://apple?fp=&x=1');
  expect(posted).not.toContain('SECRET');
});

test('the end of the reminder journey only navigates when a member is signed in', async () => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(false);
  // Only watched, not replaced, to get hold of the listener that the app registers.
  jest.spyOn(links, 'onUrl');
  await launch();
  const [receive] = jest.mocked(links.onUrl).mock.lastCall!;
  // Drops the call that the launch itself has made.
  jest.mocked(processInitialUrl).mockClear();

  // Nobody is signed in, so this is processed like any other link.
  receive({ url: 'qby://dr-success' });
  expect(processInitialUrl).toHaveBeenCalledTimes(1);

  signIn();
  // It takes its turn after the link that the app is just opening.
  store.dispatch(setInitialNavigationState({ isDREnableFlow: true, appIsLoading: true }));
  // Signed in, but still loading: it is processed as a link again, which makes two.
  receive({ url: 'qby://dr-success' });
  expect(processInitialUrl).toHaveBeenCalledTimes(2);

  store.dispatch(setInitialNavigationState({ appIsLoading: false }));
  receive({ url: 'qby://dr-success' });
  await settled();
  // Still two: this time the app opens the page itself and ends the reminder flow.
  expect(processInitialUrl).toHaveBeenCalledTimes(2);
  expect(store.getState().appState.initialNavigationState.isDREnableFlow).toBe(false);
});

/** Gives what moves the app between background and foreground. */
function watchAppState() {
  // Does nothing until the app subscribes. The function given back looks it up at each call;
  // handing out `change` itself would hand out this empty one.
  let change: (state: AppStateName) => void = () => {};
  // The app starts in the foreground, so a first change to `active` is no return.
  jest.spyOn(appState, 'currentState').mockReturnValue('active');
  jest.spyOn(appState, 'onChange').mockImplementation((listener) => {
    change = listener;
    return { remove: () => {} };
  });
  return (state: AppStateName) => change(state);
}

test('toggles that cannot be read at the launch keep marketing off until the next return only', async () => {
  const change = watchAppState();
  jest.replaceProperty(AppConfig as { iterableApiKey: string }, 'iterableApiKey', 'KEY');
  const initialise = jest.spyOn(marketing, 'initialise').mockResolvedValue();
  const setEmail = jest.spyOn(marketing, 'setEmail').mockReturnValue();
  const toggles = jest.spyOn(ApiClient, 'getFeatureToggles').mockRejectedValue(new Error('away'));
  await launch();
  store.dispatch(
    receivedUserData({ user: { id: 42, emailAddress: 'a@b.co' }, cause: {} } as never),
  );
  store.dispatch(setInitialNavigationState({ isAuthenticated: true }));
  // The toggles have failed, so the app cannot know yet whether marketing takes part.
  expect(initialise).not.toHaveBeenCalled();

  toggles.mockResolvedValue({ 'send-data-to-iterable': true });
  // Two returns. The first reads the toggles and settles the matter, the second must not
  // initialise again.
  for (const state of ['background', 'active', 'background', 'active'] as const) {
    change(state);
    await settled();
  }
  expect(initialise.mock.calls).toEqual([['KEY']]);
  expect(setEmail.mock.calls).toEqual([['a@b.co']]);
});

test('each return to the app checks the reminder, the account and the permission, also while a check is on its way', async () => {
  const change = watchAppState();
  let answer = (_: boolean) => {};
  // Stays open until `answer` is called, so the second return falls into the first check.
  const check = jest
    .spyOn(reminder, 'checkIsDREnabled')
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const readAccount = jest.spyOn(ApiClient, 'getUserData').mockRejectedValue(new Error('away'));
  const readPermission = jest.spyOn(push, 'getAuthorisationStatus');
  await launch();

  change('active');
  change('background');
  change('active');
  // Going from active to active is no return, and the real return after it finds nobody signed in.
  expect(check).not.toHaveBeenCalled();

  signIn();
  // Coming back from `inactive` counts as much as from `background`, which makes two returns.
  for (const state of ['background', 'active', 'inactive', 'active'] as const) change(state);
  expect(check).toHaveBeenCalledTimes(2);
  expect(readAccount).toHaveBeenCalledTimes(2);
  expect(readPermission).toHaveBeenCalledTimes(2);
  answer(false);
  await settled();
});

test('nothing reaches the app once it is gone', async () => {
  // One function for three subscriptions: links, hosted links and the app state. The count shows
  // that each was ended once.
  const ended = jest.fn();
  jest.spyOn(links, 'onUrl').mockReturnValue({ remove: ended });
  // Gives the ending function itself, where the other two give an object with `remove`.
  jest.spyOn(dynamicLinks, 'onLink').mockReturnValue(ended);
  jest.spyOn(appState, 'onChange').mockReturnValue({ remove: ended });
  (await launch()).unmount();
  expect(ended).toHaveBeenCalledTimes(3);
});
