/** What the service's web site uses, in the browser and on its server. Needs neither React nor a phone. */
import { authRules, authState, availableAuthStates, availableRoles } from './auth/accessStates';
import { getCookie } from './auth/cookies';
import { fetchUser } from './clients/fetchUser';
import { processCauseLinksCurrier } from './menu/causeLinks';
import * as footerMenuLinks from './menu/footerMenuLinks';
import * as headerMenuLinks from './menu/headerMenuLinks';
import { makeCauseMenuItem, makeLink } from './menu/menuItems';
import { getSessionId } from './search/session';
import { getSearchSuggestionsCSV } from './search/handlers';
import * as vocabulary from './search/vocabulary';

export { AnalyticsApiClient } from './search/AnalyticsApiClient';
export { ApiV3Client } from './clients/ApiV3Client';
/**
 * Both are whole modules, so whatever is newly exported from either becomes public at once, for
 * example as `Data.headerMenuLinks.primaryCta`.
 */
export const Data = { headerMenuLinks, footerMenuLinks };
export { FlagrHelper } from './clients/flags';
export { SearchApiClient } from './clients/SearchApiClient';
/**
 * The client is an argument of `fetchUser`, so the caller decides with which endpoint and key the
 * API is asked.
 */
export const UserHelper = { fetchUser };
/**
 * Users of the library reach the helpers by these paths, such as `Utils.Cookies.getCookie`, so
 * renaming a group breaks them. `vocabulary` is spread before the three functions, which would
 * therefore win over an export of the same name.
 */
export const Utils = {
  Cookies: { getCookie },
  SearchTracking: {
    ...vocabulary,
    getSearchSuggestionsCSV,
    getSessionId,
    processCauseLinksCurrier,
  },
  AuthState: { authRules, authState, availableAuthStates, availableRoles },
  MenuItems: { makeCauseMenuItem, makeLink },
};
export { configureAuth, ssrCheckToken } from './auth/tokens';
export { cancelSource as getCancelToken } from './clients/http';
export { searchTrackingFactory } from './search/searchTrackingFactory';
export { withAuthFetch, withAuthHttpClient } from './auth/requests';
