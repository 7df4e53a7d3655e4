/*
 * Keeps the query, suggestions and results of the search box with the flags that go with them.
 * Handlers that store an answer also settle its flags: first results end `isLoading` and are
 * shown, appended ones end `isLoadingExtraData`. Closing empties the query and the suggestions but
 * leaves the results.
 */
import { AppConfig } from '../../config/AppConfig';
import { limitString } from '../../helpers/text';
import { ACTIONS } from '../actions';
import { assignFields, replaceField, sliceReducer } from '../slice';

export type SearchBoxState = {
  results?: unknown[];
  autocomplete?: unknown[];
  lastResultDetails?: unknown;
  query: string;
  isActive: boolean;
  showResults: boolean;
  isLoading: boolean;
  isLoadingExtraData: boolean;
  showBackButton: boolean;
  causeSearchActivated: boolean;
};

const replace = replaceField<SearchBoxState>();
const assign = assignFields<SearchBoxState>();

export const searchBoxState = sliceReducer<SearchBoxState>(
  {
    query: '',
    isActive: false,
    showResults: false,
    isLoading: false,
    isLoadingExtraData: false,
    showBackButton: false,
    causeSearchActivated: false,
  },
  {
    [ACTIONS.SetSearchLoading]: replace('isLoading'),
    [ACTIONS.SetSearchActive]: (state, isActive: boolean) => ({
      ...state,
      isActive,
      showBackButton: true,
    }),
    // Cutting the text here holds every dispatched query to the same limit: with a maximum of 255,
    // a text of 300 characters keeps its first 255.
    [ACTIONS.SetSearchQuery]: (state, query: string) => ({
      ...state,
      query: limitString(query, AppConfig.maxInputLength),
    }),
    // Suggestions open the box even when the list is empty, so dispatching this after a close
    // opens it again.
    [ACTIONS.SetSearchAutoCompleteResults]: (state, autocomplete: unknown[]) => ({
      ...state,
      isActive: true,
      autocomplete,
    }),
    [ACTIONS.SetSearchResults]: (state, results: unknown[]) => ({
      ...state,
      results,
      showResults: true,
      isLoading: false,
    }),
    // `results` is undefined until something has been stored, hence the empty fallback;
    // `showResults` stays as it was.
    [ACTIONS.AppendToSearchResults]: (state, more: unknown[]) => ({
      ...state,
      results: [...(state.results ?? []), ...more],
      isLoadingExtraData: false,
    }),
    [ACTIONS.SetLastSearchResultDetails]: replace('lastResultDetails'),
    [ACTIONS.SetSearchLoadingExtraData]: replace('isLoadingExtraData'),
    [ACTIONS.CloseAutoComplete]: assign({
      showResults: false,
      autocomplete: undefined,
      query: '',
      showBackButton: false,
      isActive: false,
    }),
    [ACTIONS.ActivateCauseSearch]: assign({ causeSearchActivated: true }),
    [ACTIONS.DeactivateCauseSearch]: assign({ causeSearchActivated: false }),
  },
);

export const closeSearchResults = () => ({ type: ACTIONS.CloseAutoComplete });

/**
 * Goes through the suggestions handler and so also sets `isActive`; `closeSearchResults` is the
 * one that deactivates the box.
 */
export const clearAutoComplete = () => ({
  type: ACTIONS.SetSearchAutoCompleteResults,
  payload: [],
});

export const setSearchActive = (flag: boolean) => ({
  type: ACTIONS.SetSearchActive,
  payload: flag,
});

export const setSearchQuery = (text: string) => ({ type: ACTIONS.SetSearchQuery, payload: text });
