/*
 * Gives one search box its event handlers and API clients. Clients passed in are used as they are,
 * and the missing ones are built from the config. The page's fields, the user id, the defaults and
 * two of the clients then go into one `searching` object, which the four search handlers share, so
 * they see the same user and settings for as long as the result is kept.
 */
import { ApiV3Client } from '../clients/ApiV3Client';
import { SearchApiClient } from '../clients/SearchApiClient';
import { processCauseLinksCurrier, type NavData } from '../menu/causeLinks';
import { AnalyticsApiClient } from './AnalyticsApiClient';
import {
  isTracked,
  onInstantSearchClickCurrier,
  onSearchCurrier,
  onSearchFocusCurrier,
  onSearchSubmitCurrier,
  type Searching,
} from './handlers';
import { getSessionId } from './session';

type Clients = {
  searchClient: SearchApiClient;
  analyticsClient: AnalyticsApiClient;
  apiV3Client: ApiV3Client;
};

type Page<Site> = Omit<Searching, keyof Clients | 'userId' | 'eventTemplate' | 'onSearchOpts'> &
  Partial<Pick<Searching, 'eventTemplate' | 'onSearchOpts'>> & {
    config: {
      /** Of the main REST API. */
      apiBase: string;
      apiKey?: string;
      /** Of the search service. */
      causesSearchByLocation: string;
    };
    navData: Site;
    clients?: Partial<Clients>;
  };

const RETAILER_SEARCH = {
  searchEventCategory: 'search',
  searchEventProperty: 'website',
  searchType: 'retailer',
};

/** The search box of one state of the page: make a new one when the member or the flags change. */
export function searchTrackingFactory<Site extends NavData>(inputs: Page<Site>) {
  // What remains in `page` goes on to the handlers; config, navData and the clients option are
  // taken out first.
  const { config, navData, clients = {}, ...page } = inputs;
  const { apiBase, apiKey, causesSearchByLocation } = config;
  const {
    apiV3Client = new ApiV3Client({ endpoint: apiBase, apiKey }),
    searchClient = new SearchApiClient({ endpoint: causesSearchByLocation, apiKey }),
    analyticsClient = new AnalyticsApiClient({ endpoint: apiBase, apiKey }),
  } = clients;
  // A default stands in only for undefined: a given eventTemplate replaces the whole retailer one
  // and is not merged with it.
  const { user, eventTemplate = RETAILER_SEARCH, onSearchOpts = {} } = page;
  // Without a user, or with an empty id, the handlers get user id 0.
  const userId = (user && user.id) || 0;
  const searching = { ...page, userId, eventTemplate, onSearchOpts, searchClient, analyticsClient };

  return {
    searchClient,
    analyticsClient,
    apiV3Client,
    onSearch: onSearchCurrier(searching),
    onSearchSubmit: onSearchSubmitCurrier(searching),
    onInstantSearchClick: onInstantSearchClickCurrier(searching),
    onSearchFocus: onSearchFocusCurrier(searching),
    processCauseLinks: processCauseLinksCurrier({ navData, user }),
    processSupporterLinks: () => navData,
    // Looks the session up at each call. Asking counts as activity, so it prolongs the session or,
    // after more than five minutes' pause, begins a new one.
    getSearchSessionId: () =>
      isTracked(searching) ? getSessionId(eventTemplate.searchType) : undefined,
  };
}
