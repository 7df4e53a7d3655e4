/** The words by which search events are counted. */
const baseEventType = {
  START: 'searchSessionStart',
  FOCUS: 'searchBoxFocus',
  ENTRY: 'searchBoxEntry',
  RESULT_CLICK: 'searchResultClick',
  BTN_CLICK: 'searchButtonClick',
  SHOW_MORE: 'searchShowMore',
  SHOW_SUGGESTIONS_INSTANT: 'searchShowSuggestionsInstant',
  SHOW_SUGGESTIONS_LIST: 'searchShowSuggestionsList',
};

/**
 * The base words are copied in by the spread, so a word added to baseEventType reaches retailers
 * and causes alike, while one added here stays with retailers.
 */
export const retailerEventType = { ...baseEventType, CLICK_OUT: 'searchClickout' };

export const causeEventType = { ...baseEventType, SEARCH_SUPPORT_CAUSE: 'searchSupportCause' };

/**
 * Both method sets below spread these two, so renaming a value here changes what is sent for
 * either kind of search.
 */
export const baseSearchMethods = {
  PAGE_INSTANT: 'searchResultPageInstantResult',
  PAGE: 'searchResultPage',
};

export const retailerSearchMethod = {
  ...baseSearchMethods,
  HEADER_INSTANT: 'headerInstantResult',
};

/**
 * HOME_HERO and SAGC_HERO each have an instant result beside them, which keeps the two ways of
 * searching countable apart.
 */
export const causeSearchMethod = {
  ...baseSearchMethods,
  HOME_HERO_INSTANT_RESULT: 'homeHeroInstantResult',
  HOME_HERO: 'homeHero',
  SAGC_INSTANT_RESULT: 'sagcInstantResult',
  SAGC_HERO: 'sagcHero',
};

export const searchLocation = { HEADER: 'header', SEARCHPAGE: 'searchPage', HERO: 'hero' };
