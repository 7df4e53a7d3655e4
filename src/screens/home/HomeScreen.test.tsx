/*
 * Drives the whole home screen, with a real store and navigator, against a fake service whose
 * answers come from a World object. A test describes the world with serve, draws the screen with
 * openHome, and lets requests and animations run with settle; changing the world in between plays
 * a service that fails, recovers or brings something new. A recurring rule is that content does
 * not shift before the member's eyes: what comes late waits until home has been left and entered
 * again.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fakeService, OFFLINE, signInMember } from '@/core/http/testing';
import { forgetAnswers } from '@/core/http/sharing';
import { AppConfig } from '@/core/config/AppConfig';
import * as device from '@/core/config/device';
import { receivedUserData, setDRStatus } from '@/core/appState/actions';
import { setExpermientData } from '@/core/flags/features';
import { configureFlagr } from '@/core/flags/flagClient';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { setupStore } from '@/core/store';
import type { Experiment } from '@/core/store/slices/experiments';
import type { HomepageSection } from '@/core/store/slices/homepageContent';
import type { ModularBlock } from '@/core/api/ContentCacheClient';
import { appState, type AppStateName } from '@/platform/appState';
import { crashReporter } from '@/platform/crashReporter';
import { storage } from '@/platform/storage';

import { HomeScreen } from './HomeScreen';

const Stack = createStackNavigator();

// The clock stands still until a test moves it on, which the cases about late answers and other
// days depend on.
jest.useFakeTimers();
// With a lifetime of 0, cached flags from one test do not decide the experiments of the next.
configureFlagr({ endpoint: AppConfig.diceUrl, cacheTTL: 0 });

/**
 * The type names the block and, inside it, the list of entries: card('Spring sale') gives {
 * promotionalCard: { promotionalCard: [{ headerText: 'Spring sale' }] } }.
 */
const block = (type: string, entry: object): ModularBlock => ({ [type]: { [type]: [entry] } });
/**
 * Takes unknown so that a test can pass a heading that cannot be drawn.
 */
const card = (headerText: unknown) => block('promotionalCard', { headerText });
const browse = block('categoryBrowser', { buttonText: 'Browse all brands' });

/**
 * What is left out has a default in serve: the campaign card and the interstitial fail, and a flag
 * that is not listed gets control.
 */
type World = {
  blocks?: ModularBlock[] | typeof OFFLINE;
  retailers?: object | typeof OFFLINE;
  campaignCard?: object;
  experiments?: string[];
  interstitial?: object;
  referral?: object;
};

/** `world` may change while the screen is drawn. */
function serve(world: World) {
  // Reads world anew for each request, which is why a test may change the object but has to keep
  // the same one.
  return fakeService(({ url, body }) => {
    if (url.endsWith('/udo')) return { details: { UDO: {} } };
    // Blocks that are OFFLINE fail here, at the header; the next line would merely wrap the marker
    // in an object.
    if (url.includes('type=home_header')) return world.blocks === OFFLINE ? OFFLINE : { uid: 'h' };
    if (url.includes('type=mobile_app_modular_home')) return { modularBlocks: world.blocks };
    if (url.includes('type=mobile_app_campaign_card')) return world.campaignCard ?? OFFLINE;
    if (url.includes('type=interstitial')) return world.interstitial ?? OFFLINE;
    if (url.endsWith('/referral')) {
      // Takes a value or a promise alike, so a referral may also stay pending.
      return Promise.resolve(world.referral).then((details) => ({ details }));
    }
    if (url.includes('retailer/bulk')) return world.retailers;
    // Requests that no check has matched get an empty object, so they succeed without bringing
    // anything.
    if (!url.endsWith('/evaluation')) return {};
    const { flagKey } = body as { flagKey: string };
    const variantKey = world.experiments?.includes(flagKey) ? 'Treatment' : 'control';
    return { flagKey, flagID: 7, segmentID: 3, variantID: 9, variantKey };
  });
}

function openHome(amount: number | string = 12.5, sections: HomepageSection[] = [], udo = {}) {
  // A first store is made just for its initial appState, on which the member's fields are laid.
  const { appState } = setupStore().getState();
  const user = {
    ...appState.user,
    id: 42,
    firstName: 'Sam',
    amountRaised: { amount, currency: 'GBP' },
  };
  // Sections given here are in the store before home has asked for anything.
  const store = setupStore({
    appState: { ...appState, user, udo },
    homepageContent: { sections, isLoading: false },
  });
  // The empty browse page is a place to go, so that home can lose the focus and get it back.
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={ROUTES.HomeMainPage} component={HomeScreen} />
          <Stack.Screen name={ROUTES.BrowseMainPage}>{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return store;
}
/**
 * The async form also runs promise callbacks between timers, so answers that follow from one
 * another arrive within the 2000 ms.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(2000));
function scrollListTo(y: number) {
  const size = { width: 390, height: 800 };
  const nativeEvent = { contentOffset: { x: 0, y }, contentSize: size, layoutMeasurement: size };
  fireEvent.scroll(screen.getByTestId('HomeList'), { nativeEvent });
}
/**
 * The empty array makes flatMap drop the other requests, while the order is kept.
 */
const contentRequests = (sent: { url: string }[]) =>
  sent.flatMap(({ url }) => /type=(home_header|mobile_app_modular_home)/.exec(url)?.[1] ?? []);

beforeEach(async () => {
  // Has to come before the spy below, which it would otherwise undo; it also takes back an
  // isTablet or isAndroid from the test before.
  jest.restoreAllMocks();
  jest.spyOn(crashReporter, 'recordError').mockImplementation(() => {});
  // These choices outlast a test and would reach into the next one.
  await storage.removeItem('@hideAndroidDRPrompt');
  await storage.removeItem('@hideReferralDialog');
});

test('the member and the search show at once, the content when it has come', async () => {
  serve({ blocks: [card('Spring sale'), browse] });
  openHome();
  // Checked before settle: the amount comes from the store and does not wait for the service.
  expect(screen.getByText('£12.50 raised')).toBeOnTheScreen();
  expect(screen.getByTestId('LoadingIndicator')).toBeOnTheScreen();
  await settle();
  expect(screen.getByText('Spring sale')).toBeOnTheScreen();
  expect(screen.queryByTestId('LoadingIndicator')).toBeNull();
});

test('the content of the member who was signed in before is not shown', async () => {
  serve({ blocks: [card('Spring sale')] });
  const content = { title: 'For administrators' };
  // This section is in the store from the start, yet home shows the loading state until it has
  // content of its own.
  openHome(12.5, [{ type: 'promotionalCard', key: 1, content }]);
  expect(screen.queryByText('For administrators')).toBeNull();
  expect(screen.getByTestId('LoadingIndicator')).toBeOnTheScreen();
  await settle();
  expect(screen.getByText('Spring sale')).toBeOnTheScreen();
});

test('a failed load can be tried again', async () => {
  const world: World = { blocks: OFFLINE };
  const sent = serve(world);
  openHome();
  await settle();
  expect(screen.getByText('Unable to load.')).toBeOnTheScreen();
  // The member's name comes from the store, so the failure leaves it on view.
  expect(screen.getByText('Sam')).toBeOnTheScreen();

  // Empties the very array that the fake service fills, so that just the retry is counted.
  sent.length = 0;
  world.blocks = [card('Spring sale')];
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  // Both requests go out again, once each and the header first.
  expect(contentRequests(sent)).toEqual(['home_header', 'mobile_app_modular_home']);
  expect(screen.getByText('Spring sale')).toBeOnTheScreen();
});

test('cards that cannot be drawn leave the others alone, and are reported', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // React throws on a plain object as a child, so a heading like this fails while it is drawn.
  const wrong = { text: 'No text' };
  const sent = serve({
    blocks: [card(wrong), card('Spring sale')],
    campaignCard: { heading: wrong },
  });
  openHome(12.5, [], { ad_inventory_ios_app_campaign_card: 'wrong' });
  await settle();
  expect(screen.getByText('Spring sale')).toBeOnTheScreen();
  const reports = sent
    .map(({ body }) => body as { level?: string; eventData?: { message?: string } })
    .filter((body) => body?.level === 'Critical');
  // The two broken cards fail apart from each other, hence two reports.
  expect(reports.map(({ eventData }) => eventData?.message)).toEqual(['No message', 'No message']);
});

test('retailers that could not be had can be asked for again, in their place', async () => {
  const hash = 'a'.repeat(40);
  const category = { heading: 'Groceries', retailers: [{ hash }] };
  // The block comes but its retailers do not, so the heading shows and Refresh takes the
  // retailers' place.
  const world: World = { blocks: [block('retailerCategory', category)], retailers: OFFLINE };
  serve(world);
  openHome();
  await settle();
  expect(screen.getByText('Groceries')).toBeOnTheScreen();

  const headlineRates = { percentage: '5%' };
  const retailer = { hash, name: 'Marrow & Thyme', uri: 'marrow', headlineRates };
  world.retailers = { details: { retailers: [{ hash, retailer }] } };
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('Marrow & Thyme')).toBeOnTheScreen();
  expect(screen.queryByText('Refresh')).toBeNull();
});

test('on a return on another day the content loads anew, and nothing leaves meanwhile', async () => {
  await signInMember();
  const listeners: ((state: AppStateName) => void)[] = [];
  // Keeps the listeners within reach, so that the test itself can play the return to the app.
  jest.spyOn(appState, 'onChange').mockImplementation((listener) => {
    listeners.push(listener);
    return { remove: () => {} };
  });
  const comeBack = async () => {
    // Without this, an answer from before might be used again and hide the changed world.
    forgetAnswers();
    listeners.forEach((listener) => listener('active'));
    await settle();
  };
  const hash = 'a'.repeat(40);
  const category = block('retailerCategory', { heading: 'Groceries', retailers: [{ hash }] });
  const retailer = { hash, name: 'Marrow & Thyme', uri: 'm', headlineRates: { percentage: '5%' } };
  const retailers = { details: { retailers: [{ hash, retailer }] } };
  const world: World = { blocks: [card('Spring sale'), category], retailers };
  serve(world);
  openHome();
  await settle();
  // Gives the texts on view in the order of this list, not of the screen.
  const seen = () =>
    ['Spring sale', 'Summer sale', 'Marrow & Thyme'].filter((text) => screen.queryByText(text));
  expect(seen()).toEqual(['Spring sale', 'Marrow & Thyme']);

  world.blocks = OFFLINE;
  // A day has passed but the service fails, so the old content stays whole.
  jest.setSystemTime(Date.now() + 24 * 60 * 60 * 1000);
  await comeBack();
  expect(seen()).toEqual(['Spring sale', 'Marrow & Thyme']);

  // The failed try did not count as this day's load, so the next return asks again. The new card
  // replaces the old one, while the retailer that cannot be had stays from before.
  Object.assign(world, { blocks: [card('Summer sale'), category], retailers: OFFLINE });
  await comeBack();
  expect(seen()).toEqual(['Summer sale', 'Marrow & Thyme']);

  // The content has loaded on this day already, so the change goes unseen.
  world.blocks = [card('Spring sale')];
  await comeBack();
  expect(seen()).toEqual(['Summer sale', 'Marrow & Thyme']);
});

test('a first donation leaves home as it is when its content cannot be had anew', async () => {
  const experiments = ['mobile-app-show-me-how-to-raise-homescreen', 'mobile-app-big-donations'];
  // HomeList leaves the guide out on tablets, so a member with nothing raised sees the content
  // despite the experiment.
  jest.spyOn(device, 'isTablet').mockReturnValue(true);
  const world: World = { blocks: [card('Spring sale')], experiments };
  serve(world);
  const store = openHome(0);
  await settle();
  act(() => navigationRef.navigate(ROUTES.BrowseMainPage));
  forgetAnswers();
  world.blocks = OFFLINE;
  const { user, cause, udo } = store.getState().appState;
  const amountRaised = { amount: '1.50', currency: 'GBP' };
  // The void drops what dispatch gives, so act gets no promise and stays synchronous.
  act(() => void store.dispatch(receivedUserData({ user: { ...user, amountRaised }, cause, udo })));
  await settle();
  act(() => navigationRef.goBack());
  await settle();
  expect(screen.getByText('Spring sale')).toBeOnTheScreen();
});

test("the referral card tells each day how far the member's bonus has come", async () => {
  await signInMember();
  // The spy lets the calls through and records the listeners, which comeBackTomorrow then tells.
  const returnToApp = jest.spyOn(appState, 'onChange');
  const comeBackTomorrow = async () => {
    jest.setSystemTime(Date.now() + 24 * 60 * 60 * 1000);
    returnToApp.mock.calls.forEach(([tell]) => tell('active'));
    await settle();
  };
  const referralExpiryDate = '2100-01-01T00:00:00.000Z';
  const experiments = ['mobile-app-referral-experiment'];
  const world: World = { blocks: [card('Spring sale')], experiments };
  // The goal is 500 pence: 350 raised leaves the £1.50 expected below.
  world.referral = { raisedSoFar: 350, referralExpiryDate };
  serve(world);
  openHome();
  await settle();
  expect(screen.getByText(/£1.50 left to raise/)).toBeOnTheScreen();

  // With 500 the goal is reached: the bonus is announced on one day and gone on the next.
  world.referral = { raisedSoFar: 500, referralExpiryDate };
  await comeBackTomorrow();
  expect(screen.getByText('Your cause will receive a £5 bonus!')).toBeOnTheScreen();
  await comeBackTomorrow();
  expect(screen.queryByText(/£5 bonus/)).toBeNull();
});

test('a missed referral bonus can be dismissed for good', async () => {
  await signInMember();
  // 120 falls short of the goal and the expiry date is past, which makes the bonus a missed one.
  const referral = { raisedSoFar: 120, referralExpiryDate: '2020-01-01T00:00:00.000Z' };
  const experiments = ['mobile-app-referral-experiment'];
  const sent = serve({ blocks: [card('Spring sale')], experiments, referral });
  openHome();
  await settle();
  fireEvent.press(screen.getByText('Dismiss'));
  await settle();
  expect(screen.queryByText('Dismiss')).toBeNull();
  expect(screen.getByText('Spring sale')).toBeOnTheScreen();

  // The next openHome makes a new store, so the dismissal has to be remembered outside it.
  screen.unmount();
  sent.length = 0;
  openHome();
  await settle();
  expect(screen.getByText('Spring sale')).toBeOnTheScreen();
  // Once dismissed, the referral is not even asked for.
  expect(sent.filter(({ url }) => url.endsWith('/referral'))).toEqual([]);
});

test('what comes too late to move nothing waits until the member has looked away', async () => {
  // The executor of the promise runs at once and replaces this; the empty function satisfies the
  // compiler until then.
  let answerLate = () => {};
  const late = new Promise<object>((resolve) => {
    answerLate = () => resolve({ heading: 'Never miss a donation' });
  });
  serve({ blocks: [card('Spring sale')], campaignCard: late });
  openHome();
  await settle();
  expect(screen.getByText('Spring sale')).toBeOnTheScreen();

  answerLate();
  await settle();
  // The answer is there, but a new row would push down what the member is reading.
  expect(screen.queryByText('Never miss a donation')).toBeNull();

  act(() => navigationRef.navigate(ROUTES.BrowseMainPage));
  await settle();
  act(() => navigationRef.goBack());
  await settle();
  expect(screen.getByText('Never miss a donation')).toBeOnTheScreen();
});

describe('an interstitial', () => {
  // The wide span of dates keeps it current even after earlier tests have moved the clock.
  const interstitial = {
    heading: 'Winter sun',
    startDate: '2020-01-01',
    endDate: '2100-01-01',
    callToAction: { link: { title: 'Shop now' } },
  };
  const udo = { ios_app_interstitial_tenancy: 'i1', ios_app_interstitial_product: '' };
  // Closing is stored under this key and would keep the interstitial out of the later cases.
  beforeEach(() => storage.removeItem('@tenancyInterstitial'));

  test('covers home from the first, and is gone for good once it is closed', async () => {
    serve({ blocks: [card('Spring sale')], interstitial });
    openHome(12.5, [], udo);
    await settle();
    expect(screen.getByText('Winter sun')).toBeOnTheScreen();
    // Following its button ends the interstitial, too, not just Close.
    fireEvent.press(screen.getByText('Shop now'));
    await settle();
    expect(screen.queryByText('Winter sun')).toBeNull();
    expect(screen.getByText('Spring sale')).toBeOnTheScreen();
    // What is stored names the content by its id from the member data.
    expect(await storage.getItem('@tenancyInterstitial')).toContain('"content":"i1"');
  });

  test('leaves home with the card that it has kept away', async () => {
    const campaignCard = { heading: 'Never miss a donation' };
    serve({ blocks: [card('Spring sale')], interstitial, campaignCard });
    openHome(12.5, [], { ...udo, ad_inventory_ios_app_campaign_card: 'c1' });
    await settle();
    expect(screen.queryByText('Never miss a donation')).toBeNull();
    // getByRole throws on two matches, so this also shows that the campaign card has no Close
    // button on view yet.
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    await settle();
    // No look away is needed here: the interstitial covered home, so nothing moved in sight.
    expect(screen.getByText('Never miss a donation')).toBeOnTheScreen();
  });

  test('that cannot be drawn gives way to home', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    // An object as the heading throws when it is drawn.
    serve({
      blocks: [card('Spring sale')],
      interstitial: { ...interstitial, heading: { en: '' } },
    });
    openHome(12.5, [], udo);
    await settle();
    expect(screen.queryByText('Shop now')).toBeNull();
    expect(screen.getByText('Spring sale')).toBeOnTheScreen();
  });

  test('that is late never covers what the member is looking at', async () => {
    let answerLate = () => {};
    const late = new Promise<object>((resolve) => {
      answerLate = () => resolve(interstitial);
    });
    serve({ blocks: [card('Spring sale')], interstitial: late });
    openHome(12.5, [], udo);
    await settle();
    expect(screen.getByText('Spring sale')).toBeOnTheScreen();
    answerLate();
    await settle();
    expect(screen.queryByText('Winter sun')).toBeNull();

    act(() => navigationRef.navigate(ROUTES.BrowseMainPage));
    await settle();
    // It does not cover another page either; it waits for home to be entered again.
    expect(screen.queryByText('Winter sun')).toBeNull();
    act(() => navigationRef.goBack());
    await settle();
    expect(screen.getByText('Winter sun')).toBeOnTheScreen();
  });
});

test('a member with nothing raised may get the guide, without the content coming first', async () => {
  serve({
    blocks: [card('Spring sale')],
    experiments: ['mobile-app-show-me-how-to-raise-homescreen'],
  });
  // The amount may be a string, and '0.00' is truthy, so it has to be read as a number to count as
  // nothing raised.
  openHome('0.00');
  await settle();
  expect(screen.getByText('How to raise FREE donations')).toBeOnTheScreen();
  expect(screen.queryByText('Spring sale')).toBeNull();
});

test('a referral that is long in coming holds nothing else back', async () => {
  await signInMember();
  // This referral never settles, and the guide has to show all the same.
  serve({
    blocks: [card('Spring sale')],
    experiments: ['mobile-app-show-me-how-to-raise-homescreen', 'mobile-app-referral-experiment'],
    referral: new Promise(() => {}),
  });
  openHome(0);
  await settle();
  expect(screen.getByText('How to raise FREE donations')).toBeOnTheScreen();
});

test('the big donations lead the carousel once the member turns out to get them', async () => {
  // The carousel has no slides of its own, so the button found below comes with the experiment.
  const carousel = block('tenancyCarousel', { audienceSegment: ['default'], slides: [] });
  serve({ blocks: [carousel, browse], experiments: ['mobile-app-big-donations'] });
  openHome();
  await settle();
  expect(screen.getByRole('button', { name: 'Do a “one-off” shop' })).toBeOnTheScreen();
});

/** Leaves home and comes back, with something happening meanwhile. */
async function lookAway(meanwhile = () => {}) {
  act(() => navigationRef.navigate(ROUTES.BrowseMainPage));
  await settle();
  // Runs while the browse page is in front, so home can change unseen.
  act(meanwhile);
  act(() => navigationRef.goBack());
  await settle();
}

test('the guide makes room for the content once the first donation has come', async () => {
  const experiments = ['mobile-app-show-me-how-to-raise-homescreen'];
  serve({ blocks: [card('Spring sale')], experiments });
  const store = openHome(0);
  await settle();
  const { user, cause, udo } = store.getState().appState;
  const amountRaised = { amount: '1.50', currency: 'GBP' };
  act(() => void store.dispatch(receivedUserData({ user: { ...user, amountRaised }, cause, udo })));
  await settle();
  // Not before the member's eyes.
  expect(screen.getByText('How to raise FREE donations')).toBeOnTheScreen();
  await lookAway();
  expect(screen.queryByText('How to raise FREE donations')).toBeNull();
  expect(screen.getByText('Spring sale')).toBeOnTheScreen();
});

test('a closed campaign card stays away when its row comes back', async () => {
  serve({ blocks: [card('Spring sale')], campaignCard: { heading: 'Never miss a donation' } });
  const store = openHome(12.5, [], { ad_inventory_ios_app_campaign_card: 'closed' });
  await settle();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await settle();
  // Turning the reminder on and then off, with a look away each time, gives the card two chances
  // to come back.
  for (const isReminderOn of [true, false]) {
    await lookAway(() => void store.dispatch(setDRStatus(isReminderOn)));
  }
  expect(screen.queryByText('Never miss a donation')).toBeNull();
});

async function openHomeInSetup() {
  serve({ blocks: [browse] });
  const store = openHome();
  const variant = { variantName: 'Treatment' } as Experiment;
  // Set in the store directly instead of through the experiments of serve.
  act(() => void store.dispatch(setExpermientData('mobile-finish-setup-banner', variant)));
  await settle();
}

test('tablets do without the setup bar', async () => {
  jest.spyOn(device, 'isTablet').mockReturnValue(true);
  await openHomeInSetup();
  // Shows that home has loaded, so the missing bar is no matter of timing.
  expect(screen.getByText('Browse all brands')).toBeOnTheScreen();
  expect(screen.queryByText('Finish setup')).toBeNull();
});

test('the setup bar that was scrolled away is back with home', async () => {
  await openHomeInSetup();
  // Without the start of a drag the scroll would not count as the member's own.
  fireEvent(screen.getByTestId('HomeList'), 'scrollBeginDrag', { nativeEvent: {} });
  scrollListTo(50);
  expect(screen.queryByText('Finish setup')).toBeNull();
  await lookAway();
  expect(screen.getByText('Finish setup')).toBeOnTheScreen();
});

test('the finger moves the tab bar, the momentum after it does not', async () => {
  serve({ blocks: [browse] });
  const store = openHome();
  await settle();
  const list = () => screen.getByTestId('HomeList');
  const scrollTo = (y: number) => {
    scrollListTo(y);
    return store.getState().appState.bottomTabBarVisible;
  };

  // No drag has begun, so this scroll leaves the tab bar alone.
  expect(scrollTo(50)).toBe(true);
  fireEvent(list(), 'scrollBeginDrag', { nativeEvent: {} });
  expect(scrollTo(100)).toBe(false);
  fireEvent(list(), 'scrollEndDrag', { nativeEvent: {} });
  // Momentum runs back up to 20, and the bar stays hidden.
  expect(scrollTo(20)).toBe(false);
  fireEvent(list(), 'scrollBeginDrag', { nativeEvent: {} });
  // 90 is more than 20 but less than 100, so the bar's return shows that it is measured against
  // the finger's last offset, not the momentum's.
  expect(scrollTo(90)).toBe(true);
});

test('the shortcuts leave out the offers where no tab shows them', async () => {
  serve({ blocks: [browse] });
  openHome();
  await settle();
  fireEvent(screen.getByTestId('HomeList'), 'scrollBeginDrag', { nativeEvent: {} });
  // The navigator of these tests has no offers route, which is what leaves that pill out.
  scrollListTo(50);
  expect(screen.getByText('0 favourites')).toBeOnTheScreen();
  expect(screen.queryByText('Top offers')).toBeNull();
});

test('a tab bar that was scrolled away is back under the guide, which does not scroll', async () => {
  serve({ experiments: ['mobile-app-show-me-how-to-raise-homescreen'] });
  const store = openHome(0);
  // Scrolled before the experiment is known, since HomeList withholds the scroll handlers once it
  // is.
  fireEvent(screen.getByTestId('HomeList'), 'scrollBeginDrag', { nativeEvent: {} });
  scrollListTo(50);
  expect(store.getState().appState.bottomTabBarVisible).toBe(false);
  await settle();
  expect(screen.getByText('How to raise FREE donations')).toBeOnTheScreen();
  expect(store.getState().appState.bottomTabBarVisible).toBe(true);
});

test('"Not now" asks why, and the answer ends the reminder prompt for good', async () => {
  const sent = serve({ blocks: [browse], experiments: ['mobile-app-android-dr-prompt'] });
  jest.spyOn(device, 'isAndroid').mockReturnValue(true);
  const store = openHome();
  // The flag has not been answered yet, so there is no prompt.
  expect(screen.queryByText('Not now')).toBeNull();
  await settle();
  // A reminder that is on leaves nothing to prompt for; switching it off brings the prompt back.
  act(() => void store.dispatch(setDRStatus(true)));
  expect(screen.queryByText('Not now')).toBeNull();
  act(() => void store.dispatch(setDRStatus(false)));
  fireEvent.press(screen.getByText('Not now'));
  await settle();
  // Narrows the search to the survey, as the home screen is still drawn behind it.
  const survey = within(screen.getByTestId('drawerPanel'));
  fireEvent.press(survey.getByText('Other'));
  fireEvent.changeText(survey.getByLabelText('Comments'), 'too many');
  fireEvent.press(survey.getByText('Send feedback'));
  await settle();

  expect(screen.queryByText('Turn on')).toBeNull();
  // Kept in storage and not just in the store, so the choice outlasts this screen.
  expect(await storage.getItem('@hideAndroidDRPrompt')).toBe('true');
  const events = sent.map(({ body }) => body as { event?: string; eventData?: object });
  expect(
    events.find((body) => body?.event === 'DROffPanelSurveySendFeedbackTapped')?.eventData,
  ).toMatchObject({ userResponse: { selectedOption: 'Other', comments: 'too many' } });
});
