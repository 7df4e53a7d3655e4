/*
 * Renders the retailer page in a real navigation container and store while requests, the
 * fingerprint and both ways of opening a shop are replaced. `openPage` mounts two screens with the
 * same component, lets the first load, and returns the navigation handle with a reader of the
 * tracked events. The clock is fake, so answers arrive only when a test moves time on with `pass`.
 * The length of each wait therefore decides whether a test sees a loading page, a loaded page or a
 * late answer.
 */
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ApiClient } from '@/core/api/ApiClient';
import { fakeService } from '@/core/http/testing';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { AppConfig } from '@/core/config/AppConfig';
import { setSessionId } from '@/core/helpers/ids';
import * as navigationRef from '@/core/navigation/navigationRef';
import { tellUnopenedPage } from '@/core/ports';
import { setupStore } from '@/core/store';
import type { Retailer } from '@/core/api/retailers';
import { appState } from '@/platform/appState';
import { links } from '@/platform/links';

import { FavouriteSnackBar } from './favourites/FavouriteSnackBar';
import { RetailerDetails } from './RetailerDetails';

jest.useFakeTimers();

/**
 * What sets each retailer apart from the common one in `makeRetailer`. `slow` has no data of its
 * own: it differs only in the delay that the mocked request gives it.
 */
const RETAILERS: Record<string, Partial<Retailer>> = {
  a: { appSettings: { internalBrowserPhoneIos: true } },
  b: {},
  slow: {},
  generous: { headlineRates: { monetary: '£2' } },
  closed: { headlineRates: {}, description: '' },
};

/**
 * The overrides are spread last, so they replace whole fields. `generous` therefore ends with `{
 * monetary: '£2' }` and no percentage, while `closed` keeps its `rates` although its headline is
 * empty.
 */
const makeRetailer = (hash: string): Retailer => ({
  id: 1,
  hash,
  name: `Shop ${hash}`,
  uri: `shop-${hash}`,
  logoUri: `https://pictures.example/${hash}.png`,
  headlineRates: { percentage: '5%' },
  rates: [{ rate: '5%', description: 'Everything' }],
  description: 'All about it',
  ...RETAILERS[hash],
});

/**
 * The async form lets promise callbacks run between timers, and `act` applies the state changes
 * they cause. Without it, an answer given after a timer would not be on the screen yet.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const Stack = createStackNavigator();

/** Two tabs' pages, here one above the other, which share the target. */
async function openPage(hash: string) {
  const sent = fakeService(() => ({}));
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={setupStore()}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen
            name="RetailerScreen"
            component={RetailerDetails}
            initialParams={{ hash, name: `Shop ${hash}` }}
          />
          <Stack.Screen name="OtherTab" component={RetailerDetails} />
        </Stack.Navigator>
        <FavouriteSnackBar />
      </NavigationContainer>
    </Provider>,
  );
  // Long enough for an answer after 100 ms, too short for the 3000 ms of `slow`, which is still
  // loading when `openPage` returns.
  await pass(500);
  type Posted = { category: string; event: string; eventData: Record<string, unknown> };
  // A function, because `sent` goes on filling after the page has opened. Each call reads the
  // requests so far and reduces them to pairs such as `['displayedScreen', 'b']`, leaving out
  // other categories.
  const events = () =>
    sent
      .map(({ body }) => body as Posted | undefined)
      .filter((event) => event?.category === 'retailer' || event?.category === 'snackBar')
      .map((event) => [event!.event, event!.eventData.retailerHash]);
  return { navigation, events };
}

const pressShop = () => fireEvent.press(screen.getByRole('button', { name: 'Shop now' }));

/**
 * Both spies are set once for the whole module. `clearAllMocks` before each test empties their
 * recorded calls but keeps these implementations, so no test leaves the app.
 */
const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
const navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {});

beforeEach(() => {
  jest.clearAllMocks();
  setSessionId('S');
  jest.spyOn(requestHandler, 'getFingerprint').mockResolvedValue('F');
  jest.spyOn(ApiClient, 'getRetailerByHash').mockImplementation(async (hash) => {
    // This wait runs on the fake clock too, so it ends only inside a `pass` that reaches it.
    await new Promise((resolve) => setTimeout(resolve, hash === 'slow' ? 3000 : 100));
    return makeRetailer(hash);
  });
});

// `closed` keeps its Donations tab because it still has `rates`. Its empty description takes the
// About tab away, and its empty headline rates change both the message and the button.
test.each([
  ['b', 'up to 5% donation', 'Shop now', ['Donations', 'Terms', 'About']],
  ['generous', 'up to £2 donation', 'Shop now', ['Donations', 'Terms', 'About']],
  ['closed', 'Donation rate not available', 'Discover other brands', ['Donations', 'Terms']],
])('the page of retailer %s says "%s"', async (hash, rate, button, tabs) => {
  await openPage(hash);
  const isTab = /^(Donations|Terms|About)$/;
  expect(screen.getAllByText(isTab).map(({ children }) => children[0])).toEqual(tabs);
  expect(screen.getByText(rate)).toBeVisible();
  expect(screen.getByRole('button', { name: button })).toBeVisible();
});

test('a retailer that cannot be loaded is asked for again, in place', async () => {
  // Fails the first request only. The one sent by "Refresh" falls through to the implementation
  // from `beforeEach` and succeeds.
  jest.mocked(ApiClient.getRetailerByHash).mockRejectedValueOnce(new Error('500'));
  await openPage('b');
  fireEvent.press(screen.getByText('Refresh'));
  await pass(500);
  expect(screen.getByText('Shop b')).toBeVisible();
});

test('on another day the page renews its rate, and keeps what it has when that fails', async () => {
  // Spied on without a replacement: the page still subscribes as usual, and the recorded calls
  // give the test the listeners to tell.
  const returnToApp = jest.spyOn(appState, 'onChange');
  const comeBack = async () => {
    act(() => returnToApp.mock.calls.forEach(([tell]) => tell('active')));
    // Checked before any time passes, so the old rate has to stay on the screen while a renewal is
    // under way, with no loading state in its place.
    expect(screen.getByText('up to 5% donation')).toBeVisible();
    await pass(500);
  };
  await openPage('b');
  const ask = jest.mocked(ApiClient.getRetailerByHash);
  await comeBack();
  // Still the same day, so the one request is that of the opening.
  expect(ask).toHaveBeenCalledTimes(1);

  // Moves the date by a day without running any timers. The first return after it meets a failing
  // request.
  jest.setSystemTime(Date.now() + 24 * 60 * 60 * 1000);
  ask.mockRejectedValueOnce(new Error('away'));
  await comeBack();
  expect(screen.getByText('up to 5% donation')).toBeVisible();
  // The date has not been moved to yet another day, so this also shows that a failed renewal is
  // tried again at the next return.
  ask.mockResolvedValueOnce({ ...makeRetailer('b'), headlineRates: { percentage: '0.5%' } });
  await comeBack();
  expect(screen.getByText('up to 0.5% donation')).toBeVisible();
});

test('a visit in the system browser carries the alert id of the last press', async () => {
  await openPage('b');
  pressShop();
  await pass(200);
  // The second press comes 200 ms after the first, and together they may open the browser only
  // once.
  pressShop();
  await pass(1000);
  expect(openURL).toHaveBeenCalledTimes(1);
  const url = openURL.mock.calls[0][0];
  // `F` and `S` come from `beforeEach`. The id has to be 32 hexadecimal digits, and the closing
  // `$` allows nothing after the session id.
  expect(url).toMatch(
    /\/retailer\/shop-b\/visit\/\?alertId=[\da-f]{32}&origin=.+&fp=F&sessionId=S$/,
  );
  expect(url.startsWith(AppConfig.mainWebsiteUrl)).toBe(true);
});

test('a shop that cannot be opened says so', async () => {
  const tell = jest.fn();
  tellUnopenedPage.provide(tell);
  // Without a fingerprint no address is opened; the member is told through the port instead, and
  // only once.
  jest.mocked(requestHandler.getFingerprint).mockRejectedValueOnce(new Error('500'));
  await openPage('b');
  pressShop();
  await pass(1000);
  expect(openURL).not.toHaveBeenCalled();
  expect(tell).toHaveBeenCalledTimes(1);
});

test('a visit inside the app has an alert id of its own at every press', async () => {
  const { events } = await openPage('a');
  pressShop();
  // No time passes between the two presses, yet each has to navigate with its own id, unlike a
  // visit in the system browser.
  pressShop();
  await pass(1000);
  expect(openURL).not.toHaveBeenCalled();

  const ids = navigate.mock.calls.map(([route, params]) => {
    expect([route, params]).toEqual([
      'RetailerModalStack',
      {
        screen: 'RetailerModal',
        params: {
          route: 'RetailerScreen',
          uri: 'shop-a',
          hash: 'a',
          name: 'Shop a',
          uuid: expect.stringMatching(/^[\da-f]{32}$/),
        },
      },
    ]);
    return (params as { params: { uuid: string } }).params.uuid;
  });
  // A set drops duplicates, so a size of 2 means that the two presses did not share an id.
  expect(new Set(ids).size).toBe(2);
  expect(events()).toEqual([
    ['displayedScreen', 'a'],
    ['tappedActivate', 'a'],
    ['tappedActivate', 'a'],
  ]);
});

describe('the shop belongs to the page', () => {
  // Checks the name shown and the address opened, since a page could show one retailer and send
  // the member to another.
  const expectShop = async (hash: string) => {
    expect(screen.getByText(`Shop ${hash}`)).toBeVisible();
    pressShop();
    await pass(1000);
    expect(openURL).toHaveBeenLastCalledWith(expect.stringContaining(`/retailer/shop-${hash}/`));
  };

  test('when a link gives the open page another retailer', async () => {
    const { navigation, events } = await openPage('slow');
    // Only 500 ms of the 3000 ms have passed, so the answer for `slow` is still to come. The
    // following wait lets it arrive, and it must not replace `b`.
    act(() => navigation.dispatch(CommonActions.setParams({ hash: 'b', name: 'Shop b' })));
    await pass(5000);
    await expectShop('b');
    expect(events().slice(0, 3)).toEqual([
      ['displayedScreen', 'slow'],
      ['closedScreen', 'slow'],
      ['displayedScreen', 'b'],
    ]);
  });

  // Neither screen passes a `targetScreen`, so both use the same place in the store. On the way
  // back `b` has already answered, while `slow` answers only after the return; neither may end up
  // on the first page.
  test.each([['b'], ['slow']])('after %s was opened in another tab', async (other) => {
    const { navigation, events } = await openPage('generous');
    act(() => navigation.navigate('OtherTab', { hash: other }));
    await pass(500);
    act(() => navigation.goBack());
    await pass(5000);
    await expectShop('generous');
    // The page stays mounted below the other one, so coming back loads its retailer again without
    // a second `displayedScreen` or a `closedScreen`.
    expect(events().filter(([, hash]) => hash === 'generous')).toEqual([
      ['displayedScreen', 'generous'],
      ['tappedActivate', 'generous'],
    ]);
  });
});

test('"Undo" takes a new favourite back, even before the service has answered', async () => {
  const calls: string[] = [];
  jest.spyOn(ApiClient, 'addUserFavourite').mockImplementation(async (hash) => {
    await new Promise((resolve) => setTimeout(resolve, 2000));
    // Recorded when the service answers, not when it is asked. "Undo" is pressed after 400 ms, so
    // a removal sent at once would give `['removed', 'added']`.
    calls.push('added');
    return makeRetailer(hash);
  });
  jest.spyOn(ApiClient, 'removeUserFavourite').mockImplementation(async () => {
    calls.push('removed');
  });
  const { events } = await openPage('b');
  fireEvent.press(screen.getByText(/Add to favourites/));
  await pass(400);
  fireEvent.press(screen.getByText('Undo'));
  await pass(3000);
  expect(calls).toEqual(['added', 'removed']);
  expect(screen.getByText('Brand removed from favourites')).toBeTruthy();
  expect(screen.getByText(/Add to favourites/)).toBeVisible();
  // The slice leaves out the `displayedScreen` of the opening.
  expect(events().slice(1)).toEqual([
    ['addedFavourite', 'b'],
    ['removedFavourite', 'b'],
  ]);
  // The message leaves as it came.
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // The clock does not move after the press, so the bar has to be still there with its button.
  expect(screen.getByText('Undo')).toBeVisible();
});
