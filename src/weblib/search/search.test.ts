/*
 * Runs the search handlers as a page would, with the clients real and only the network, clock and
 * page faked. `openSearch` makes the handlers, the tests call them as a visitor would, and
 * `eventsOf` shows which events were posted together. Since posts wait for a pause, the tests move
 * the clock themselves.
 */
import { answerWith, closePage, CONFIG, OFFLINE, openPage, type Sent } from '../testing';
import { searchTrackingFactory } from './searchTrackingFactory';

const BULK = 'https://api.example/analytics/event/bulk';
const MEMBER = { id: 42, supportedCause: { isRegisteredCharity: true } };
const RETAILERS = [{ id: 101 }, { id: 102 }, { id: 103 }];
/**
 * A reply of the search service in the form that `getResults` takes apart.
 */
const found = (results: object[]) => ({
  headers: { searchtype: 'exact', segmentation: 'b' },
  body: { details: { result: { results } } },
});

type Page = Partial<Parameters<typeof searchTrackingFactory>[0]> & { flags?: string[] };

/**
 * `flags` only feeds `getFlag`, so it is split off; the rest of `page` is spread last and replaces
 * any default.
 */
function openSearch({ flags = ['retailer-search-analytics'], ...page }: Page = {}) {
  const setSuggestions = jest.fn();
  const tracking = searchTrackingFactory({
    config: CONFIG,
    user: MEMBER,
    setSuggestions,
    headers: { current: { retailer: {} } },
    getFlag: (name) => flags.includes(name),
    flagsLoading: false,
    navData: { nav: { items: [] } },
    ...page,
  });
  return { ...tracking, setSuggestions };
}

/**
 * Gives one list for each post, so a test can tell what went out together and how many posts there
 * were.
 */
const eventsOf = (sent: Sent[]) =>
  sent.filter(({ url }) => url === BULK).map(({ body }) => body.events);
/**
 * Moves the faked clock and lets promises settle on the way. The default is the time for which the
 * analytics client waits; 0 only lets pending work go on.
 */
const pause = (ms = 1000) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers({ now: 1_800_000_000_000 });
  jest.spyOn(console, 'debug').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  // The value of `fp` occurs twice, once plainly and once within the escaped `link`. Both have to
  // be gone from the `pageUrl` of an event.
  openPage({ href: 'https://site.example/?fp=secret&link=%2Fa%3Ffp%3Dsecret' });
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  closePage();
});

test('typing shows suggestions and posts both events after a pause', async () => {
  const sent = answerWith(() => found(RETAILERS));
  const { onSearch, setSuggestions } = openSearch();
  await onSearch('  Tea ');
  expect(setSuggestions.mock.calls).toEqual([[RETAILERS]]);
  expect(sent[0].url).toBe(
    'https://search.example/retailers/search?q=tea&perPage=10&supportingRegisteredCharity=true&userId=42',
  );

  // One millisecond short of the pause nothing has been posted; the next one brings both events in
  // a single post.
  await pause(999);
  expect(eventsOf(sent)).toEqual([]);
  await pause(1);
  const [[entry, shown], ...later] = eventsOf(sent);
  expect(later).toEqual([]);
  // `searchTimeStamp` is the moment of typing and `eventTime` that of the post, one second later.
  // Fields without a value, such as the position, are missing altogether.
  expect(entry).toEqual({
    eventTime: '2027-01-15T08:00:01.000Z',
    event: 'searchBoxEntry',
    category: 'search',
    property: 'website',
    level: 'info',
    eventData: {
      userId: 42,
      searchTerm: 'tea',
      searchSessionId: expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-4/),
      pageUrl: 'https://site.example/?fp=&link=%2Fa%3Ffp%3D',
      searchLocation: 'header',
      searchMethod: 'headerInstantResult',
      searchType: 'retailer',
      searchTimeStamp: 1_800_000_000_000,
      searchTypeHeader: 'exact',
      segmentationHeader: 'b',
    },
  });
  expect(shown.event).toBe('searchShowSuggestionsInstant');
  expect(shown.eventData.returnedResults).toBe('101,102,103');
});

test('a late answer replaces neither newer suggestions nor an emptied box', async () => {
  // Holds the function that releases the answer to each term, so the test decides in which order
  // they arrive.
  const answers: Record<string, () => void> = {};
  const sent = answerWith(async ({ url }) => {
    const term = new URL(url).searchParams.get('q');
    // A post of events has no `q` and is answered at once.
    if (!term) return {};
    await new Promise<void>((resolve) => (answers[term] = resolve));
    return term === 'gone' ? OFFLINE : found([{ id: term }]);
  });
  // One object for both sets of handlers, as they belong to the same page. The latest search is
  // remembered by it, so the newer handlers can outdate a search of the older ones.
  const headers = { current: { retailer: {} } };
  // The site makes new handlers whenever something on the page changes.
  const older = openSearch({ headers });
  const newer = openSearch({ headers });
  const searches = [older.onSearch('gone'), older.onSearch('am'), newer.onSearch('amazing')];
  // Lets the three requests reach the faked service; before that, `answers` has nothing to call.
  await pause(0);
  // The newest search is answered first and the failing one last, the reverse of the order of
  // typing.
  for (const term of ['amazing', 'am', 'gone']) {
    answers[term]();
    await pause(0);
  }
  await Promise.all(searches);
  expect(newer.setSuggestions.mock.calls).toEqual([[[{ id: 'amazing' }]]]);
  expect(older.setSuggestions).not.toHaveBeenCalled();
  // The failure of `gone` came last and would have made both values undefined.
  expect(headers.current.retailer).toEqual({ searchType: 'exact', segmentation: 'b' });

  const last = newer.onSearch('tea');
  await pause(0);
  // Emptying the box while `tea` is under way sends no request, yet makes its answer a late one.
  await newer.onSearch('  ');
  answers.tea();
  await last;
  expect(newer.setSuggestions.mock.lastCall).toEqual([[]]);

  await pause();
  const events = eventsOf(sent)
    .flat()
    .map(({ event, eventData }) => `${event} ${eventData.searchTerm}`);
  // Each text that was typed has its entry, but only `amazing` was ever shown. Sorting keeps the
  // test free of the order in which the answers came.
  expect(events.sort()).toEqual([
    'searchBoxEntry am',
    'searchBoxEntry amazing',
    'searchBoxEntry gone',
    'searchBoxEntry tea',
    'searchShowSuggestionsInstant amazing',
  ]);
});

test.each([
  ['a stranger', false, 0],
  ['a member without a cause', { id: 42 }, 42],
] as const)('%s can search, also while the service fails', async (_, user, userId) => {
  const sent = answerWith(() => ({ status: 500 }));
  const { onSearch, setSuggestions } = openSearch({ user });
  await onSearch('tea');
  expect(sent[0].url).toContain(`supportingRegisteredCharity=false&userId=${userId}`);
  // A failed search empties the suggestions and does not reject.
  expect(setSuggestions.mock.calls).toEqual([[[]]]);
});

test('suggestions also show where the browser refuses its storage', async () => {
  // Merely reading `localStorage` throws here, as it does in browsers that block it.
  Object.defineProperty(globalThis, 'localStorage', {
    get: () => {
      throw new Error('refused');
    },
    configurable: true,
  });
  const sent = answerWith(() => found(RETAILERS));
  const { onSearch, onSearchFocus, setSuggestions } = openSearch();
  onSearchFocus('');
  await onSearch('tea');
  expect(setSuggestions).toHaveBeenCalledWith(RETAILERS);
  await pause();
  // Start and focus from the click into the box, entry and suggestions from the search.
  expect(eventsOf(sent)[0]).toHaveLength(4);
});

test('a click posts at once all that waits, with the place that was chosen', async () => {
  const sent = answerWith(() => ({}));
  const { onSearchFocus, onInstantSearchClick } = openSearch();
  onSearchFocus('tea');
  await onInstantSearchClick('tea', 2, RETAILERS);
  // The start and the focus were still waiting and go out before the click, in the same post.
  const [[, , click], ...later] = eventsOf(sent);
  expect(later).toEqual([]);
  expect(click).toMatchObject({
    event: 'searchResultClick',
    category: 'search',
    property: 'website',
    level: 'info',
    eventData: { retailerId: 103, searchResultPosition: 3 },
  });
  expect(click.eventData).not.toHaveProperty('returnedResults');
  // The timer of the earlier events may still run out, but finds the queue empty and posts
  // nothing.
  await pause();
  expect(eventsOf(sent)).toHaveLength(1);

  const flags = ['retailer-search-analytics', 'retailer-search-analytics-additional'];
  // Index 0 is the first place; the second flag adds the ids of the list.
  await openSearch({ flags }).onInstantSearchClick('tea', 0, RETAILERS);
  expect(eventsOf(sent)[1][0].eventData.returnedResults).toBe('101,102,103');
});

test('a session begins once, and gets a new name after a long pause', async () => {
  const sent = answerWith(() => ({}));
  const { onSearchFocus, getSearchSessionId } = openSearch();
  onSearchFocus('');
  // Long enough for the first post and for the session to get a new name. The second focus makes
  // no start event, as a session is still stored.
  await pause(6 * 60_000);
  onSearchFocus('');
  // Four minutes are not too long: the name asked for at the end is still that of the last event.
  await pause(4 * 60_000);
  const [[start, focus], [again, ...others]] = eventsOf(sent);
  expect([start.event, focus.event, again.event]).toEqual([
    'searchSessionStart',
    'searchBoxFocus',
    'searchBoxFocus',
  ]);
  expect(others).toEqual([]);
  expect(start.eventData).toMatchObject({ searchMethod: null, searchTerm: null });
  expect(focus.eventData.searchSessionId).toBe(start.eventData.searchSessionId);
  expect(again.eventData.searchSessionId).not.toBe(start.eventData.searchSessionId);
  expect(getSearchSessionId()).toBe(again.eventData.searchSessionId);
});

test('a page without HTTPS, which has no randomUUID, has sessions too', () => {
  // Without this function the id has to be made in another way, yet keeps the form of a version 4
  // UUID: a `4` opens the third group and one of `8`, `9`, `a` or `b` the fourth.
  jest.spyOn(crypto, 'randomUUID').mockImplementation(() => {
    throw new TypeError('crypto.randomUUID is not a function');
  });
  expect(openSearch().getSearchSessionId()).toMatch(
    /^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/,
  );
});

test.each([
  ['the flag is off', { flags: [] }],
  ['the flags are loading', { flagsLoading: true }],
])('nothing is recorded while %s', async (_, page) => {
  const sent = answerWith(() => found(RETAILERS));
  const search = openSearch(page);
  search.onSearchFocus('');
  await search.onSearch('tea');
  search.onSearchSubmit('tea');
  await search.onInstantSearchClick('tea', 0, RETAILERS);
  await pause();
  // The search itself does not depend on the flags; only the recording does.
  expect(search.setSuggestions).toHaveBeenCalledWith(RETAILERS);
  expect(eventsOf(sent)).toEqual([]);
  expect(search.getSearchSessionId()).toBeUndefined();
});

test('a post that fails says so without the key', async () => {
  answerWith(() => OFFLINE);
  openSearch().onSearchSubmit('tea');
  // A submit does not wait for the pause, so letting pending work go on is enough for the post to
  // fail.
  await pause(0);
  expect(console.error).toHaveBeenCalledWith('[API] /analytics/event/bulk', 'Failed to fetch');
});
