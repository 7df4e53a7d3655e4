/*
 * Drives the browse screens against a faked service and checks both what they draw and what they
 * ask for. setUp makes a fresh store and installs answer, then show renders one screen after
 * another on that store, so what one screen loads is there for the next. The screens get a mocked
 * navigation object, and the params a press hands to it become the route of the next screen. Later
 * calls of fakeService put another behaviour in place halfway through a test, to fail, delay or
 * change the answers. Most steps end with settle, because requests and state changes finish only
 * after the press or render returns.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { watchReturns } from '@/components/loading/testing';
import { fakeService, OFFLINE, type SentRequest } from '@/core/http/testing';
import { AppConfig } from '@/core/config/AppConfig';
import * as navigationRef from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { connectivity } from '@/platform/connectivity';

import { BrowseScreen } from './BrowseScreen';
import { BrowseSubCategoryScreen } from './BrowseSubCategoryScreen';
import { HomeSubCategoryScreen } from './HomeSubCategoryScreen';
import { RetailerListScreen } from './RetailerListScreen';

const CATEGORIES = AppConfig.v3Urls.retailerCategories;
/**
 * The sizes below depend on this limit: one test presses food shop LIMIT + 1, so food needs more
 * than LIMIT retailers, and another counts LIMIT cards for food/2, which therefore needs at least
 * that many.
 */
const LIMIT = AppConfig.categoryPreviewLimit;

/** How many retailers each category has. */
const SIZES: Record<string, number> = { food: 20, 'food/1': 2, 'food/2': 9, pets: 8, empty: 0 };
/**
 * A category absent here gets an empty list from answer, which is how pets comes to lead straight
 * to its retailers. The encoded ampersand is deliberate input: the sub-category screen must show
 * it as a plain one.
 */
const SUB_CATEGORIES: Record<string, object[]> = {
  food: [
    { name: 'Fresh &amp; cold', categoryPath: 'food/1' },
    { name: 'Drinks', categoryPath: 'food/2' },
  ],
};

/**
 * Positions count from 1, so the hash and name of the first food retailer end in 1, while the card
 * positions in analytics events count from 0.
 */
const makeRetailer = (path: string, position: number) => ({
  id: position,
  hash: `${path}-${position}`,
  name: `${path} shop ${position}`,
  logoUri: 'https://pictures.example/a.png',
  headlineRates: { percentage: '5%' },
});

/**
 * Plays the service. A URL outside the categories gets an empty object, the bare categories
 * address gets the list of three, and a longer one gets the category whose path follows the
 * prefix.
 */
function answer({ url }: SentRequest) {
  if (!url.startsWith(CATEGORIES)) return {};
  const { searchParams } = new URL(url);
  const path = url.slice(CATEGORIES.length).split('?')[0];
  if (!path) {
    const results = ['food', 'empty', 'pets'].map((name) => ({ name, categoryPath: name }));
    return { details: { results } };
  }
  // Honours the number of retailers asked for, up to what the category has. With retailers=3, food
  // gives 3 of its 20; without the parameter it gives min(1000, 20) = 20. The total stays 20 in
  // both cases, so a screen can tell that there are more.
  const length = Math.min(Number(searchParams.get('retailers') ?? 1000), SIZES[path]);
  const result = {
    category: { categoryPath: path },
    totalRetailerCount: SIZES[path],
    subCategories: SUB_CATEGORIES[path] ?? [],
    retailers: Array.from({ length }, (_, index) => ({ retailer: makeRetailer(path, index + 1) })),
  };
  return { details: { result } };
}

const navigation = { navigate: jest.fn() };
let openRetailer: jest.SpyInstance;
// The spy is made anew for each test because afterEach restores the real function. Clearing
// navigate drops the calls of earlier tests, which opened would otherwise read.
beforeEach(() => {
  navigation.navigate.mockClear();
  openRetailer = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

/**
 * Waits 20 ms inside act, so that answers arriving in that time and the renders they cause are
 * done before the next check.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

/** Shows one screen after another on the same store. */
function setUp() {
  // Every call gives an empty store, so tests share no loaded categories. Rendering again moves
  // screen to the newest tree; a test that needs the earlier screen gone unmounts it itself.
  const store = setupStore();
  const sent = fakeService(answer);
  const show = async (shown: ReactElement) => {
    render(<Provider store={store}>{shown}</Provider>);
    await settle();
  };
  // Picks the event data out of the request bodies. Requests without a body pass through here too,
  // hence the optional access in the filter.
  const events = (event: string) =>
    sent
      .map(({ body }) => body as { event: string; eventData: object })
      .filter((body) => body?.event === event)
      .map(({ eventData }) => eventData);
  return { store, sent, show, events };
}

const pressMore = async (heading: string) => {
  fireEvent.press(screen.getByLabelText(`more retailers in the ${heading} category`));
  await settle();
};
/** What the last press has opened. */
const opened = () => navigation.navigate.mock.lastCall!;

test('a category leads by its sub-categories to all its retailers', async () => {
  const { show, events } = setUp();
  await show(<BrowseScreen navigation={navigation} />);
  await waitFor(() => expect(screen.getAllByText(/^food shop/)).toHaveLength(LIMIT));
  // The category with 0 retailers is left out of the page, though it keeps its place in the
  // service's list.
  expect(screen.queryByText('empty')).toBeNull();

  await pressMore('food');
  const [route, params] = opened();
  // The key is the category's position in the service's list, so food is 0.
  expect([route, params]).toEqual(['BrowseSubCategory', { parentKey: 0, title: 'food' }]);

  await show(<BrowseSubCategoryScreen navigation={navigation} route={{ params }} />);
  expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual([
    'Fresh & cold',
    'Drinks',
    'Other',
  ]);
  // Only 2 retailers are in this sub-category and the preview shows them both, so there is no
  // button for more.
  expect(screen.queryByLabelText(/in the Fresh/)).toBeNull();

  await pressMore('Other');
  // "Other" comes after the two sub-categories, hence key 2, and leads to the retailers of food
  // itself.
  expect(opened()).toMatchObject(['BrowseRetailerList', { category: { key: 2 }, parentKey: 0 }]);
  await show(<RetailerListScreen route={{ params: opened()[1] }} />);
  // The list draws its first rows only.
  fireEvent.press(screen.getByText(`food shop ${LIMIT + 1}`));
  expect(openRetailer).toHaveBeenCalledWith('Retailer', {
    hash: `food-${LIMIT + 1}`,
    name: `food shop ${LIMIT + 1}`,
  });
  await settle();
  // Shop LIMIT + 1 stands at position LIMIT, since card positions start at 0.
  expect(events('tappedRetailer')).toMatchObject([{ groupName: 'Other', cardPosition: LIMIT }]);
});

test('a category without sub-categories leads straight to its retailers', async () => {
  const { store, show } = setUp();
  await show(<BrowseScreen navigation={navigation} />);
  await pressMore('pets');
  // Key 2 shows that the hidden empty category still counts: pets is the second on the page but
  // the third in the list. With no sub-categories in between, the category and its parent are the
  // same.
  expect(opened()).toMatchObject(['BrowseRetailerList', { category: { key: 2 }, parentKey: 2 }]);
  await show(<RetailerListScreen route={{ params: opened()[1] }} />);
  expect(store.getState().retailerCategories.categories[2].retailers).toHaveLength(SIZES.pets);
});

test('sub-categories keep what they have loaded until browsing starts anew', async () => {
  const { sent, show } = setUp();
  await show(<BrowseScreen navigation={navigation} />);
  await pressMore('food');
  const sub = <BrowseSubCategoryScreen navigation={navigation} route={{ params: opened()[1] }} />;
  const countRequests = () => sent.filter(({ url }) => url.includes('food/1')).length;
  await show(sub);
  screen.unmount();
  await show(sub);
  // Unmounting leaves the store alone, so the second mount finds the retailers of food/1 there and
  // sends no request for them.
  expect(countRequests()).toBe(1);
});

test('categories that stay open tell the rates of the day, which one request asks for', async () => {
  // Fake time that advances along with real time lets the timer in settle still run out.
  jest.useFakeTimers({ advanceTimers: true });
  const returnTomorrow = watchReturns();
  const { show } = setUp();
  await show(<BrowseScreen navigation={navigation} />);
  await pressMore('food');
  await show(<BrowseSubCategoryScreen navigation={navigation} route={{ params: opened()[1] }} />);
  screen.unmount();

  // Only the bulk request gives 0.5%; category answers keep 5%. The new rate on screen therefore
  // proves that it came from the bulk request.
  const renewed = fakeService((request) => {
    if (!request.url.includes('retailer/bulk')) return answer(request);
    const retailers = (request.body as string[]).map((hash) => ({
      hash,
      retailer: { hash, headlineRates: { percentage: '0.5%' } },
    }));
    return { details: { retailers } };
  });
  returnTomorrow();
  await settle();
  await show(<BrowseSubCategoryScreen navigation={navigation} route={{ params: opened()[1] }} />);
  expect(screen.queryByText('up to 5% donation')).toBeNull();
  // Fresh & cold shows its 2 retailers, while Drinks with 9 and Other with 20 are each cut to
  // LIMIT, which makes 2 + 2 * LIMIT cards.
  expect(screen.getAllByText('up to 0.5% donation')).toHaveLength(2 + 2 * LIMIT);
  expect(renewed.filter(({ url }) => url.includes('retailer'))).toHaveLength(1);
  jest.useRealTimers();
});

test('the second visit asks for as much as the first', async () => {
  const { sent, show } = setUp();
  const countOfVisit = async () => {
    // Empties the array in place, because the fake service goes on adding to this same one.
    sent.length = 0;
    await show(<BrowseScreen navigation={navigation} />);
    screen.unmount();
    return sent.filter(({ url }) => url.startsWith(CATEGORIES)).length;
  };
  // One request for the list and one for each of its three categories make 4. The empty category
  // is asked for as well, since its size is known only from the answer.
  expect([await countOfVisit(), await countOfVisit()]).toEqual([4, 4]);
});

/** A service that answers about a category, or about all of them, once it is let go. */
function slowService(category: string, give = answer as (request: SentRequest) => unknown) {
  // Each slow service keeps its own queue, so a test can let go the requests of an earlier visit
  // after a later service has taken over.
  const waiting: (() => void)[] = [];
  fakeService((request) =>
    request.url.startsWith(CATEGORIES + category)
      ? new Promise((resolve) => waiting.push(() => resolve(give(request))))
      : answer(request),
  );
  return async () => {
    // Taking the whole queue out first means that a request is let go once, and that one sent in
    // response waits for the next call.
    waiting.splice(0).forEach((letGo) => letGo());
    await settle();
  };
}

test('what an earlier visit has asked for changes nothing for the one on view', async () => {
  const { show } = setUp();
  const browse = <BrowseScreen navigation={navigation} />;
  const failFirst = slowService('', () => OFFLINE);
  await show(browse);
  screen.unmount();
  const answerSecond = slowService('food');
  await show(browse);
  screen.unmount();

  // Three visits overlap here: the first waits for the list, the second has its list but waits for
  // food, and the third waits for everything.
  const answerThird = slowService('');
  await show(browse);
  await answerSecond();
  expect(screen.queryByText('Refresh')).toBeNull();
  await answerThird();
  await failFirst();
  // The first call released the list, after which the screen asked for the previews. This second
  // one releases those, with the failure of the first visit arriving in between.
  await answerThird();
  expect(screen.getByText('food shop 1')).toBeTruthy();
});

test('a cause that changes while the retailers load brings its rates afterwards', async () => {
  const { store, show } = setUp();
  await show(<BrowseScreen navigation={navigation} />);
  await pressMore('pets');
  const asked: (string | null)[] = [];
  const answerNext = slowService('pets', (request) => {
    // Noted when the answer is let go, not when the request is sent, so a request still waiting
    // does not appear in the array.
    asked.push(new URL(request.url).searchParams.get('supportingRegisteredCharity'));
    return answer(request);
  });
  await show(<RetailerListScreen route={{ params: opened()[1] }} />);
  const cause = { hash: 'another', isRegisteredCharity: true };
  act(() => void store.dispatch({ type: ACTIONS.UpdateUserCause, payload: cause }));
  await answerNext();
  await answerNext();
  // The first call answers the request sent before the change and the second the one that follows
  // it. The third would bring to light any further request, which the expected two entries rule
  // out.
  await answerNext();
  expect(asked).toEqual(['false', 'true']);
});

test('categories that cannot be loaded are asked for again, in place', async () => {
  const { store, show } = setUp();
  let isBroken = true;
  fakeService((request) => (isBroken ? { status: 500, data: {} } : answer(request)));
  await show(<BrowseScreen navigation={navigation} />);
  // The failure stays a matter of this page and must not raise the app-wide error.
  expect(store.getState().appState.initialNavigationState.fatalError).toBe(false);

  isBroken = false;
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('food')).toBeTruthy();
});

test('retailers that cannot be loaded are asked for again, in a preview and in the whole list', async () => {
  const { show } = setUp();
  let isBroken = true;
  // The flag is read at every request, so switching it off mends the service without installing
  // another.
  fakeService((request) =>
    isBroken && request.url.includes('pets') ? { status: 500, data: {} } : answer(request),
  );
  const refresh = async () => {
    isBroken = false;
    fireEvent.press(screen.getByText('Refresh'));
    await settle();
  };
  await show(<BrowseScreen navigation={navigation} />);
  expect(screen.getByText('food shop 1')).toBeTruthy();
  await refresh();
  expect(screen.getByText('pets shop 1')).toBeTruthy();

  await pressMore('pets');
  isBroken = true;
  await show(<RetailerListScreen route={{ params: opened()[1] }} />);
  expect(screen.queryByText('pets shop 1')).toBeNull();
  await refresh();
  // Shop 8 is the last one in pets, so its presence shows that the whole list came and not just a
  // preview.
  expect(screen.getByText('pets shop 8')).toBeTruthy();
});

test('when no category has its retailers, one button asks for all of them', async () => {
  const { show } = setUp();
  let isBroken = true;
  // Fails the requests that carry a number of retailers and lets the list of categories through,
  // so each category is known but none has its retailers.
  fakeService((request) =>
    isBroken && request.url.includes('retailers=') ? { status: 500, data: {} } : answer(request),
  );
  await show(<BrowseScreen navigation={navigation} />);
  expect(screen.queryByText('food')).toBeNull();

  isBroken = false;
  // getByText throws on more than one match, so this press also proves that there is a single
  // button.
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('food shop 1')).toBeTruthy();
  expect(screen.getByText('pets shop 1')).toBeTruthy();
});

test('without a connection the page itself asks to try again', async () => {
  jest.spyOn(connectivity, 'fetch').mockResolvedValue({ isConnected: false });
  const { store, show } = setUp();
  fakeService(() => OFFLINE);
  await show(<BrowseScreen navigation={navigation} />);
  expect(store.getState().appState.initialNavigationState.appIsOffline).toBe(false);

  fakeService(answer);
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('food shop 1')).toBeTruthy();
});

test('a card of the home screen shows its retailers as they were', async () => {
  const { show, events } = setUp();
  // These retailers come in the route's params, already in the shape the cards need, and no
  // category has to be loaded for them.
  const retailers = [1, 2].map((key) => ({
    key,
    name: `Shop ${key}`,
    hash: `h${key}`,
    imageUrl: '',
    donation: '',
  }));
  await show(
    <HomeSubCategoryScreen
      navigation={{ setParams: jest.fn() }}
      route={{ params: { category: { heading: 'Gifts', retailers } } }}
    />,
  );
  fireEvent.press(screen.getByText('Shop 1'));
  await settle();
  expect(openRetailer).toHaveBeenCalledWith('RetailerScreen', { hash: 'h1', name: 'Shop 1' });
  expect(events('tappedRetailer')).toMatchObject([{ groupName: 'Gifts', cardPosition: 0 }]);
});

test('a service without any category has failed, and can be asked again', async () => {
  let isEmpty = true;
  // An empty list is a successful answer as far as the request goes, yet the screen has to offer
  // Refresh as it does after an error.
  fakeService((request) => (isEmpty ? { details: { results: [] } } : answer(request)));
  render(
    <Provider store={setupStore()}>
      <BrowseScreen navigation={navigation} />
    </Provider>,
  );
  await settle();
  isEmpty = false;
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('food')).toBeOnTheScreen();
});
