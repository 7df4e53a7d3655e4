/*
 * Drives the whole search screen, from typing to paging and opening a retailer, against a fake
 * service and fake timers. `showSearch` renders the screen and returns functions that pick the
 * searches and the reported events out of the requests sent. Time moves only through `pass`, which
 * `type` and `scrollTo` call after their event. The waits in the tests therefore decide which
 * answers have come when something is checked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { watchReturns } from '@/components/loading/testing';
import { fakeService, type SentRequest } from '@/core/http/testing';
import { AppConfig } from '@/core/config/AppConfig';
import * as navigationRef from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';

import { RetailerSearchEntryScreen } from './RetailerSearchEntryScreen';

jest.useFakeTimers();

type Page = { q: string; page: number };

/**
 * Makes three pages, of 10, 10 and 5 hits.
 */
const COUNT = 25;
/**
 * `position` counts from 1 and goes into the id, hash and name, so 'ab-3' is the third hit for
 * "ab".
 */
const hit = (q: string, position: number) => ({
  id: position,
  hash: `${q}-${position}`,
  name: `${q} shop ${position}`,
  logoUrl: 'https://pictures.example/a.png',
  rate: '5%',
});

/**
 * For page 3, `from` is 20 and the size is min(10, 25 - 20) = 5, which gives hits 21 to 25. Beyond
 * the last page the size is held at 0 instead of going negative.
 */
const found = ({ q, page }: Page, count = COUNT) => {
  const from = 10 * (page - 1);
  const size = Math.max(Math.min(10, count - from), 0);
  const results = Array.from({ length: size }, (_, index) => hit(q, from + index + 1));
  return { details: { result: { page, size, from, count, results } } };
};

const readPage = (url: string): Page => {
  const fields = new URL(url).searchParams;
  return { q: fields.get('q')!, page: Number(fields.get('page')) };
};

/**
 * Replaced because no navigator is rendered here; the calls are just recorded.
 */
let navigate: jest.SpyInstance;
beforeEach(() => {
  navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

/** `answer` may be slow: a promise. */
function showSearch(answer: (page: Page) => unknown = found) {
  const isSearch = ({ url }: SentRequest) => url.startsWith(AppConfig.v3Urls.searchQuery);
  // Requests other than searches, such as reported events, get an empty answer.
  const sent = fakeService((request) => (isSearch(request) ? answer(readPage(request.url)) : {}));
  render(
    <Provider store={setupStore()}>
      <RetailerSearchEntryScreen />
    </Provider>,
  );
  return {
    // Both functions filter `sent` when called, so they also see requests made after the render.
    searches: () => sent.filter(isSearch).map(({ url }) => url),
    events: (event: string) =>
      sent
        .map(({ body }) => body as { category: string; event: string; eventData: object })
        .filter((body) => body?.category === 'search' && body.event === event),
  };
}

/**
 * The async form also lets promises settle between timers, and `act` applies the state updates
 * that follow.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const field = () => screen.getByPlaceholderText('Type a brand name...');
const type = async (text: string, ms = 600) => {
  fireEvent.changeText(field(), text);
  await pass(ms);
};
/**
 * `left` is how much content remains below the window. The content is 2000 high and the window
 * 600, so `left` = 0 means an offset of 1400, and `left` = 500 an offset of 900.
 */
const scrollTo = async (left: number) => {
  fireEvent.scroll(screen.getByTestId('RetailerSearchContent-list'), {
    nativeEvent: {
      contentOffset: { x: 0, y: 1400 - left },
      contentSize: { width: 390, height: 2000 },
      layoutMeasurement: { width: 390, height: 600 },
    },
  });
  await pass(600);
};
const scrollToEnd = () => scrollTo(0);

test('a member finds a retailer page by page', async () => {
  const { searches, events } = showSearch();
  await type('a');
  expect(searches()).toEqual([]);

  // The search waits for a pause in typing: after 499 ms nothing has been sent, after 599 ms one
  // request has.
  await type('ab', 499);
  expect(searches()).toEqual([]);
  await pass(100);
  expect(searches()).toEqual([
    `${AppConfig.v3Urls.searchQuery}?q=ab&supportingRegisteredCharity=false&whitelabel=quillbury&perPage=10&page=1`,
  ]);
  expect(screen.getByText('We found 25 brands for “ab”')).toBeTruthy();
  expect(screen.getAllByText('up to 5% donation').length).toBeGreaterThan(0);

  // The third scroll finds all 25 hits loaded and must not ask for a page 4.
  await scrollToEnd();
  await scrollToEnd();
  await scrollToEnd();
  expect(searches().map((url) => readPage(url).page)).toEqual([1, 2, 3]);
  // Here `searchResultPosition` matches the page asked for, whereas in the click below it is the
  // hit's place, counted from 1.
  expect(events('searchShowMore')).toMatchObject([
    { eventData: { searchTerm: 'ab', searchResultPosition: 2 } },
    { eventData: { searchTerm: 'ab', searchResultPosition: 3 } },
  ]);

  fireEvent.press(screen.getByText('ab shop 3'));
  await pass(0);
  expect(events('searchResultClick')).toMatchObject([
    {
      eventData: {
        searchResultPosition: 3,
        retailerId: 3,
        returnedResults: Array.from({ length: COUNT }, (_, index) => index + 1),
      },
    },
  ]);
  expect(navigate).toHaveBeenCalledWith('RetailerScreen', { name: 'ab shop 3', hash: 'ab-3' });
});

test('the next page is asked for only near the end, scrolled to or not', async () => {
  const { searches } = showSearch();
  const list = () => screen.getByTestId('RetailerSearchContent-list');
  // The test renderer measures nothing, so the list has to be told the heights of its window and
  // its content.
  const draw = async (height: number) => {
    fireEvent(list(), 'layout', { nativeEvent: { layout: { height: 600 } } });
    fireEvent(list(), 'contentSizeChange', 390, height);
    await pass(700);
  };
  // Few hits, and then many, which the list has not drawn yet when they come.
  await type('ab');
  // 1400 of content in a window of 600 leaves 800 below, and the scroll that follows leaves 500.
  // Neither is near enough to the end.
  await draw(1400);
  await scrollTo(500);
  expect(searches()).toHaveLength(1);
  // Another screen lies over the list.
  fireEvent(list(), 'layout', { nativeEvent: { layout: { height: 0 } } });
  await pass(700);
  expect(searches()).toHaveLength(1);
  // Content of 500 does not fill the window of 600, so the next page is due without any scrolling.
  await draw(500);
  expect(searches()).toHaveLength(2);
});

test('a single letter is refused with a message until the text changes', async () => {
  const { searches } = showSearch();
  await type('a');
  fireEvent(field(), 'submitEditing');
  const message = 'To search for a brand, type at least two characters';
  expect(screen.getByText(message)).toBeTruthy();
  // No time passes here, so the message has to go with the change of text and not with the next
  // search.
  await type('ab', 0);
  expect(screen.queryByText(message)).toBeNull();
  expect(searches()).toEqual([]);
});

test('clearing the field removes the hits at once', async () => {
  const { events } = showSearch();
  fireEvent(field(), 'focus');
  await type('ab');
  fireEvent.press(screen.getByLabelText('Clear'));
  // Checked before any time passes: the hits may not wait for a timer.
  expect(screen.queryByText('ab shop 1')).toBeNull();
  expect(screen.queryByText(/We found/)).toBeNull();
  await pass(600);
  expect(events('searchBoxClear')).toMatchObject([{ eventData: { searchTerm: 'ab' } }]);
});

test('a failed search says so once and can be repeated', async () => {
  // Read anew for each request, so the same fake service can recover before the retry.
  let isBroken = true;
  const { events } = showSearch((page) => (isBroken ? { status: 500, data: {} } : found(page)));
  await type('ab');
  expect(screen.getByText('Search currently unavailable')).toBeTruthy();
  const reports = events('monitoringEvent');
  // The array must match in length too, which proves that the failure was reported just once.
  expect(reports).toMatchObject([
    { level: 'Error', eventData: { searchTerm: 'ab', searchResultPosition: 1 } },
  ]);
  // The details of the request, its authorization above all, must not end up in the report.
  expect(JSON.stringify(reports)).not.toMatch(/headers|authorization/i);

  isBroken = false;
  fireEvent.press(screen.getByText('Try again'));
  await pass(600);
  expect(screen.queryByText('Search currently unavailable')).toBeNull();
  expect(screen.getByText('ab shop 1')).toBeTruthy();
});

test('the hits stay until those of the next text are there, unless it takes long', async () => {
  showSearch(async (page) => {
    const isSlow = page.q === 'abcd';
    await new Promise((resolve) => setTimeout(resolve, isSlow ? 2000 : 200));
    return found(page);
  });
  await type('ab', 800);
  // After 600 ms "abc" has been asked for, but its answer takes another 200 ms, so the hits for
  // "ab" are still on view.
  await type('abc', 600);
  expect(screen.getByText('We found 25 brands for “ab”')).toBeTruthy();
  await pass(200);
  expect(screen.getByText('We found 25 brands for “abc”')).toBeTruthy();

  await type('abcd');
  // One second after typing, the answer of 2000 ms is still out, and the old hits have given way
  // to the loading text.
  await pass(400);
  expect(screen.queryByText('abc shop 1')).toBeNull();
  expect(screen.getByText('loading more results...')).toBeTruthy();
});

test('the foot of the hits tells of the next page only while that is on its way', async () => {
  showSearch(async (page) => {
    await new Promise((resolve) => setTimeout(resolve, 300));
    return found(page);
  });
  await type('ab', 800);
  expect(screen.queryByText('loading more results...')).toBeNull();
  // The 600 ms that this waits end while page 2 is still on its way; the 300 ms below bring it in.
  await scrollToEnd();
  expect(screen.getByText('loading more results...')).toBeTruthy();
  await pass(300);
  expect(screen.queryByText('loading more results...')).toBeNull();
});

test.each([
  ['its hits', found],
  ['its failure', () => ({ status: 500, data: {} })],
])('an overtaken answer leaves no trace of %s', async (_, lateAnswer) => {
  const { events } = showSearch(async (page) => {
    if (page.q !== 'ab' || page.page === 1) return found(page);
    await new Promise((resolve) => setTimeout(resolve, 2000));
    return lateAnswer(page);
  });
  await type('ab');
  await scrollToEnd();
  // Waiting 3000 ms outlasts the 2000 ms of page 2 for "ab", so its answer arrives after the text
  // has changed.
  await type('xyz', 3000);
  expect(screen.getByText('We found 25 brands for “xyz”')).toBeTruthy();
  expect(screen.queryByText('ab shop 1')).toBeNull();
  expect(JSON.stringify(events('searchShowMore'))).not.toContain('"searchTerm":"ab"');
  expect(events('monitoringEvent')).toEqual([]);
});

test('on another day the hits of all pages stay, with the rates of that day', async () => {
  const returnTomorrow = watchReturns();
  showSearch();
  await type('ab');
  await scrollToEnd();
  const headlineRates = { percentage: '0.5%' };
  // Takes over from the first fake service, so `sent` holds just what is requested after the
  // return.
  const sent = fakeService(({ body }) => ({
    details: {
      retailers: (body as string[]).map((hash) => ({ hash, retailer: { headlineRates } })),
    },
  }));
  returnTomorrow();
  await pass(0);
  // One request asks for the rates of all 20 hits from both pages, in their order, and the search
  // itself is not repeated.
  expect(sent.map(({ body }) => body)).toEqual([
    Array.from({ length: 20 }, (_, index) => `ab-${index + 1}`),
  ]);
  expect(screen.getByText('ab shop 3')).toBeTruthy();
  expect(screen.getAllByText('up to 0.5% donation').length).toBeGreaterThan(0);
  expect(screen.queryByText('up to 5% donation')).toBeNull();
});

test('a hit without a rate or a logo still shows', async () => {
  showSearch(({ page }) => {
    // The total of 1 also checks the singular "1 brand".
    const results = [{ ...hit('ab', 1), rate: undefined, logoUrl: undefined }];
    return { details: { result: { page, size: 1, from: 0, count: 1, results } } };
  });
  await type('ab');
  expect(screen.getByText('We found 1 brand for “ab”')).toBeTruthy();
  expect(screen.getByText('Donation rate not available')).toBeTruthy();
});
