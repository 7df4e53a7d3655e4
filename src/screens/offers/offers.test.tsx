/*
 * Tests the pages of the tab with a real store and a faked service, by the text on screen, the
 * events posted and the calls to navigate and openURL. showOffers lets the main page load its
 * content through the service, whereas open puts sections into the store beforehand and renders
 * one of the inner pages. Both wait with settle before they return, so that a test can check
 * results at once. The spies are set up before each test and restored after it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType, ReactElement } from 'react';
import { Provider } from 'react-redux';

import { fakeService, OFFLINE, signInMember } from '@/core/http/testing';
import { AppConfig } from '@/core/config/AppConfig';
import * as navigationRef from '@/core/navigation/navigationRef';
import { navigateToScreen, showPageOnItsWay } from '@/core/ports';
import { setupStore } from '@/core/store';
import type { Offer } from '@/core/store/slices/offersContent';
import { links } from '@/platform/links';

import { OffersCategory } from './OffersCategory';
import { OffersScreen } from './OffersScreen';
import { OfferTerms } from './OfferTerms';

/**
 * Jest lifts the mock below above the imports and lets its factory refer to outer variables only
 * if their names begin with "mock". The value is read on each call of the hook, so a test can
 * change it before rendering.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));

type Event = { category: string; event: string; eventData: Record<string, unknown> };

/**
 * Shared by the retailer and the entries, which is how an offer comes by the retailer name "Shop"
 * in the reports.
 */
const HASH = 'a'.repeat(40);
const retailer = {
  hash: HASH,
  retailer: { hash: HASH, uri: 'shop', name: 'Shop', logoUri: 'l', headlineRates: {} },
};
/**
 * The uid shows up in both id and title: entry(2) becomes offer "o2" with "Up to 2% donation". The
 * fields come last, so a test can override any default.
 */
const entry = (uid: number, fields = {}) => ({
  uid: `o${uid}`,
  retailerHash: HASH,
  rateTextOverride: `${uid}%`,
  startDate: '2024-01-01T00:00:00.000Z',
  endDate: '2098-12-31T23:59:59.000Z',
  ...fields,
});

const picture = { url: 'https://pictures.example/p.png' };
/**
 * One text serves as uid, header and card title, so a test can find the card on screen and its
 * report by the same word.
 */
const promotion = (headerText: string, fields: object) => ({
  _metadata: { uid: headerText },
  headerText,
  cardTitle: headerText,
  backgroundImage: picture,
  backgroundImageTabletPortrait: picture,
  backgroundImageTabletLandscape: picture,
  ...fields,
});

/**
 * Waits 20 ms of real time inside act, so that answers and timers due by then have run and their
 * state updates are rendered.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

/** Gives the events of the tab, and which of them came in one post. */
function serve(content: unknown) {
  // The checks run in order and the first match answers. A request that fits none gets an empty
  // object.
  const sent = fakeService(({ url }) => {
    if (url.includes('mobile_app_trending_offers')) return content;
    if (url.includes('retailer/bulk')) return { details: { retailers: [retailer] } };
    return url.endsWith('fingerprint') ? { details: { fingerprint: 'F' } } : {};
  });
  // A post holds either a list under "events" or a single event as its body; both become arrays
  // here. The category is read from the first event alone, and a request without a body gives
  // [undefined], which the filter drops. A report of six cards thus stays one array of six.
  const posts = () =>
    sent
      .map(({ body }) => (body as { events?: Event[] })?.events ?? [body as Event])
      .filter(([event]) => event?.category === 'offers');
  // The last event of the last post, or undefined if the tab has posted nothing.
  return { posts, lastEvent: () => posts().at(-1)?.at(-1) };
}

async function showOffers(campaignCards: object[], promotions: object[] = []) {
  // The service must be in place before the render, because the page begins its load as soon as it
  // is mounted.
  const served = serve({
    modularBlocks: [
      { promotionalCarousel: { promotionalCarousel: [{ carousel: promotions }] } },
      { campaignCards: { campaignCards: { sectionTitle: 'Top', campaignCards } } },
    ],
  });
  const store = setupStore();
  render(
    <Provider store={store}>
      <OffersScreen />
    </Provider>,
  );
  await settle();
  return { ...served, store };
}

/** Shows a page about the section "Top", which holds these offers, or is missing. */
async function open(route: { name: string; params: object }, offers?: Partial<Offer>[]) {
  const served = serve({});
  // With isLoading and isError both false, the page takes this content as loaded. Without offers
  // there is no section at all, which differs from a section with an empty list.
  const store = setupStore({
    offersContent: {
      offersCategories: offers ? [{ sectionTitle: 'Top', offers: offers as Offer[] }] : [],
      promotionalCards: [],
      isLoading: false,
      isError: false,
    },
  });
  const Screen = (route.name === 'OfferTerms' ? OfferTerms : OffersCategory) as ComponentType<{
    route: object;
  }>;
  render(
    <Provider store={store}>
      <Screen route={route} />
    </Provider>,
  );
  await settle();
  return served;
}

let navigate: jest.SpyInstance;
let openURL: jest.SpyInstance;
// One test turns the focus off, so it is turned on again here. The replaced navigate does nothing,
// so the pages can be rendered without a navigator, and openURL resolves without opening a
// browser.
beforeEach(async () => {
  mockIsFocused = true;
  await signInMember();
  navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {});
  openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
});
// Puts the real functions back, so the next test's spies start without calls. The exact counts in
// openedAddress depend on that.
afterEach(() => jest.restoreAllMocks());

/**
 * The address is opened only after asynchronous steps, hence the wait of up to 1.5 seconds. It
 * expects exactly one call, so it suits tests that open a single address.
 */
const openedAddress = async () => {
  await waitFor(() => expect(openURL).toHaveBeenCalledTimes(1), { timeout: 1500 });
  return new URL(openURL.mock.calls[0][0]);
};

// Nine offers go in: the one bulk post names the first six, while the link counts all nine.
test('a strip shows and reports six offers and leads to all of them', async () => {
  const { posts } = await showOffers([1, 2, 3, 4, 5, 6, 7, 8, 9].map((uid) => entry(uid)));
  const displayed = posts().find(([{ event }]) => event === 'displayedOfferCollectionItem');
  expect(displayed?.map(({ eventData }) => eventData.offerCollectionItemId)).toEqual([
    'o1',
    'o2',
    'o3',
    'o4',
    'o5',
    'o6',
  ]);
  fireEvent.press(screen.getByText('view all 9'));
  expect(navigate).toHaveBeenCalledWith('OffersCategory', { category: 'Top' });
});

// The offer's own link gets no "fp" parameter, for which searchParams.get returns null. An empty
// link leads to the main website with the fingerprint "F" served above.
test.each([
  ['its own link', 'https://shop.example/sale', 'https://shop.example', null],
  ['the visit link of its retailer', '', AppConfig.mainWebsiteUrl, 'F'],
])('an offer with %s opens it in the browser', async (_, retailerDeepLink, origin, fingerprint) => {
  const showSign = jest.fn();
  showPageOnItsWay.provide(showSign);
  const { lastEvent } = await showOffers([entry(1), entry(2, { retailerDeepLink })]);
  // Positions count from 0, so this is the second card, reported as item "o2" at position 1.
  fireEvent.press(screen.getByTestId('OfferCard-1'));
  // Before anything has been answered.
  expect(showSign).toHaveBeenCalledTimes(1);
  const address = await openedAddress();
  expect(address.origin).toBe(origin);
  expect(address.searchParams.get('fp')).toBe(fingerprint);
  expect(lastEvent()).toMatchObject({
    event: 'tappedOfferCollectionItem',
    eventData: {
      offerCollectionItemId: 'o2',
      offerCollectionName: 'Top',
      offerCampaignEntryTitle: 'Up to 2% donation',
      offerCarouselItemId: 1,
      offerRetailerName: 'Shop',
    },
  });
});

test('what an editor got wrong costs its own card alone', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // An object where a text belongs makes React throw on rendering it. One offer and one promotion
  // carry it, and their neighbours must still appear.
  const wrong = { en: 'New' };
  const promotions = [promotion('Spring', {}), promotion('Summer', { subhead: wrong })];
  await showOffers([entry(1, { lozengeText: wrong }), entry(2)], promotions);
  expect(screen.getByText('Up to 2% donation')).toBeOnTheScreen();
  expect(screen.getByText('Spring')).toBeOnTheScreen();
  jest.mocked(console.error).mockRestore();
});

test('only an offer with terms links to them', async () => {
  await showOffers([entry(1, { termsAndConditions: '' }), entry(2, { termsAndConditions: 'T' })]);
  // getByTestId fails on more than one match, so this also proves that the offer with empty terms
  // has no link.
  fireEvent.press(screen.getByTestId('TermsLink'));
  expect(navigate).toHaveBeenCalledWith('OfferTerms', { category: 'Top', offerId: 'o2' });
  expect(openURL).not.toHaveBeenCalled();
});

test('a promotion leads into the app before it leads to a page', async () => {
  const goTo = jest.fn();
  navigateToScreen.provide((_, route, parameter) => () => goTo(route, parameter));
  const destinationUrl = 'https://shop.example/gifts';
  const { lastEvent } = await showOffers(
    [],
    [
      promotion('Both', { destination: 'qby://retailer/h1', destinationUrl }),
      promotion('Page', { destination: '', destinationUrl }),
    ],
  );
  // This card must stay within the app: openedAddress below allows one opened address in all, and
  // that belongs to the second card.
  fireEvent.press(screen.getByText('Both'));
  expect(goTo.mock.calls).toEqual([['RetailerScreen', 'h1']]);
  fireEvent.press(screen.getByText('Page'));
  const address = await openedAddress();
  expect(address.href).toMatch(/^https:\/\/shop\.example\/gifts\?/);
  expect(address.searchParams.has('fp')).toBe(false);
  expect(lastEvent()).toMatchObject({
    event: 'tappedCarouselItem',
    eventData: { carouselCampaignName: 'Page', carouselItemId: 'Page' },
  });
});

test('offers that cannot be loaded are asked for again, on the page of a section too', async () => {
  serve(OFFLINE);
  const store = setupStore();
  const show = (page: ReactElement) => render(<Provider store={store}>{page}</Provider>);
  show(<OffersScreen />);
  expect(screen.getByTestId('LoadingContainer')).toBeOnTheScreen();
  await settle();
  expect(screen.getByText('Unable to load.')).toBeOnTheScreen();

  const route = { params: { category: 'Top' } } as never;
  // Queries on screen look at the latest render, so "Refresh" below is the button of this page and
  // not of the one before.
  show(<OffersCategory route={route} navigation={{} as never} />);
  // Answers from here on, but without a section "Top". The retry therefore succeeds and the
  // section page gives way to the main page.
  serve({ modularBlocks: [] });
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(navigate).toHaveBeenLastCalledWith('OffersMainPage');
  show(<OffersScreen />);
  await settle();
  expect(screen.getByText('There are no offers available at the moment')).toBeOnTheScreen();
});

// The plural starts above one, so zero reads "0 brand". The posts must hold one event for each
// offer, hence none for an empty section.
test.each([
  [9, '9 brands'],
  [1, '1 brand'],
  [0, '0 brand'],
])('a section of %s offers counts %s', async (count, text) => {
  const offers = Array.from({ length: count }, (_, id) => ({ id: `o${id}` }));
  const { posts } = await open({ name: 'OffersCategory', params: { category: 'Top' } }, offers);
  expect(screen.getByText('Top')).toBeOnTheScreen();
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(posts().flat()).toHaveLength(count);
});

test('a section that does not exist gives way to the first page', async () => {
  await open({ name: 'OffersCategory', params: { category: 'Gone' } }, [{ id: 'o1' }]);
  expect(screen.queryByText('0 brand')).toBeNull();
  expect(navigate.mock.calls).toEqual([['OffersMainPage']]);
});

test('it takes nobody away from another tab', async () => {
  // The missing section is the same as in the test before; only the focus differs, and it must be
  // set before the render.
  mockIsFocused = false;
  await open({ name: 'OffersCategory', params: { category: 'Gone' } }, [{ id: 'o1' }]);
  expect(navigate).not.toHaveBeenCalled();
});

// An unknown offer yields empty terms, yet the page still shows its heading.
test.each([
  ['o1', 'One each'],
  ['gone', ''],
])('the terms of offer %s read "%s"', async (offerId, terms) => {
  await open({ name: 'OfferTerms', params: { category: 'Top', offerId } }, [
    { id: 'o1', termsAndConditions: 'One each' },
  ]);
  expect(screen.getByText('Terms and Conditions')).toBeOnTheScreen();
  expect(screen.queryByText('One each') !== null).toBe(terms !== '');
});
