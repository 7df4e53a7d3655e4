/** What happens when the visitor uses the search box in the site's header. */
import type { Member } from '../clients/fetchUser';
import type { SearchAnswer, SearchApiClient, SearchResult } from '../clients/SearchApiClient';
import type { AnalyticsApiClient, EventFields } from './AnalyticsApiClient';
import { getSessionId, hasSessions, hasStoredSession } from './session';
import { retailerEventType, retailerSearchMethod, searchLocation } from './vocabulary';

/** Belongs to the page. Holds how the service made the last search, which events repeat. */
export type SearchHeaders = {
  /**
   * Changed in place, so that handlers made earlier, which hold the same object, see the change
   * too.
   */
  current: { retailer: { searchType?: string; segmentation?: string } };
};

export type Tracking = {
  analyticsClient: AnalyticsApiClient;
  userId: number;
  headers: SearchHeaders;
  getFlag: (name: string) => boolean;
  flagsLoading: boolean;
  eventTemplate: {
    searchEventCategory: string;
    searchEventProperty: string;
    searchType: string;
  };
};

export type Searching = Tracking & {
  searchClient: SearchApiClient;
  user?: Member | false;
  setSuggestions: (suggestions: SearchResult[]) => void;
  onSearchOpts: { abortSignal?: AbortSignal };
};

/**
 * Both the number asked of the service and the limit on the ids in an event.
 */
const SUGGESTIONS = 10;
const NOTHING_FOUND: SearchAnswer = { results: [] };

/**
 * The ids 101 and 102 become `101,102`. Without a list the result is undefined, and with an empty
 * one it is empty text, which `mapEvent` leaves out too.
 */
export const getSearchSuggestionsCSV = (results?: SearchResult[]) =>
  results
    ?.slice(0, SUGGESTIONS)
    .map(({ id }) => id)
    .join(',');

/**
 * Until the flags are loaded, nothing counts as tracked.
 */
export const isTracked = ({ flagsLoading, getFlag }: Tracking) =>
  !flagsLoading && getFlag('retailer-search-analytics');

/**
 * `fields` comes last, so a caller can replace any value, even by undefined; the start of a
 * session clears its method that way.
 */
function track(tracking: Tracking, eventType: string, fields: EventFields) {
  const { analyticsClient, eventTemplate, userId, headers } = tracking;
  const { searchType, segmentation } = headers.current.retailer;
  analyticsClient.createEvent({
    ...eventTemplate,
    eventType,
    userId,
    searchLocation: searchLocation.HEADER,
    searchMethod: retailerSearchMethod.HEADER_INSTANT,
    searchTypeHeader: searchType,
    segmentationHeader: segmentation,
    ...fields,
  });
}

/** By page, as a page makes new handlers whenever something about it changes. */
const latestSearches = new WeakMap<SearchHeaders, object>();

/**
 * Each call marks itself as the latest, waits for the service and shows its results only if no
 * other call came since. A failed search counts as one that found nothing.
 */
export const onSearchCurrier = (searching: Searching) => async (text: string) => {
  const { searchClient, user, userId, headers, setSuggestions, onSearchOpts } = searching;
  console.debug(`searching for ${text}`);
  // Serves only as a mark: no two objects are the same, even when a text is typed twice. It is set
  // before the check for empty text, so clearing the box also outdates a search under way.
  const thisSearch = {};
  latestSearches.set(headers, thisSearch);

  const searchTerm = text.toLowerCase().trim();
  if (!searchTerm) {
    setSuggestions([]);
    return;
  }

  const answer = await searchClient
    .getResults({
      type: 'retailers',
      term: searchTerm,
      supportingRegisteredCharity: Boolean(user && user.supportedCause?.isRegisteredCharity),
      userId,
      abortSignal: onSearchOpts.abortSignal,
      perPage: SUGGESTIONS,
    })
    .catch(() => NOTHING_FOUND);

  // A late answer must not replace what was found, or cleared, since.
  const isLatest = latestSearches.get(headers) === thisSearch;
  if (isLatest) {
    const { searchtype, segmentation } = answer;
    // After a failure both values are undefined, which clears those of the search before.
    Object.assign(headers.current.retailer, { searchType: searchtype, segmentation });
  }
  // The text was typed, so this is recorded for a late answer too. It comes after the headers are
  // stored, so the event of the latest search carries its own.
  if (isTracked(searching)) track(searching, retailerEventType.ENTRY, { searchTerm });
  if (!isLatest) return;

  setSuggestions(answer.results);
  if (isTracked(searching)) {
    const searchResults = getSearchSuggestionsCSV(answer.results);
    track(searching, retailerEventType.SHOW_SUGGESTIONS_INSTANT, { searchTerm, searchResults });
  }
};

/**
 * Typing and focus need only the flag; submits and clicks also need a search type that has
 * sessions.
 */
const areClicksTracked = (tracking: Tracking) =>
  isTracked(tracking) && hasSessions(tracking.eventTemplate.searchType);

export const onSearchSubmitCurrier = (tracking: Tracking) => (searchTerm: string) => {
  if (!areClicksTracked(tracking)) return;
  track(tracking, retailerEventType.BTN_CLICK, { searchTerm });
  // Posted without the usual pause, because a submit may take the visitor to another page.
  tracking.analyticsClient.postAnalyticsEventQueue();
};

export const onInstantSearchClickCurrier =
  (tracking: Tracking) => async (searchTerm: string, index: number, results: SearchResult[]) => {
    if (!areClicksTracked(tracking)) return;
    // Decides only whether the ids of the list go along; the click is recorded either way.
    const isWithResults = tracking.getFlag('retailer-search-analytics-additional');
    // With the ids 101, 102 and 103, index 2 gives the identifier 103 and the position 3.
    track(tracking, retailerEventType.RESULT_CLICK, {
      searchTerm,
      identifier: results[index].id,
      searchResultPosition: index + 1,
      searchResults: isWithResults ? getSearchSuggestionsCSV(results) : undefined,
    });
    tracking.analyticsClient.postAnalyticsEventQueue();
  };

export const onSearchFocusCurrier = (tracking: Tracking) => (text: string) => {
  if (!isTracked(tracking)) return;
  // Empty text becomes undefined and thereby null in the event.
  const searchTerm = text || undefined;
  const { searchType } = tracking.eventTemplate;
  // Has to be asked before anything is tracked: making an event calls `getSessionId`, after which
  // a session is stored and its start would go unnoticed.
  if (!hasStoredSession(searchType)) {
    track(tracking, retailerEventType.START, { searchTerm, searchMethod: undefined });
  }
  track(tracking, retailerEventType.FOCUS, { searchTerm });
  getSessionId(searchType);
};
