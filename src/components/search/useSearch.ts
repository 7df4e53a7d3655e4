import { useCallback, useEffect, useRef, useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { errorToText } from '@/core/helpers/failure';
import { Level, type LevelValue } from '@/core/analytics/tables';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import type { SearchPage } from '@/core/api/requests';

import { useInfiniteLoad } from '../lists/useInfiniteLoad';
import { useIsLasting } from '../loading/useIsLasting';

const MINIMUM_LENGTH = 2;

/** As the events name it. */
export type SearchType = 'retailer' | 'cause';

type FindPage<Hit> = (text: string, page: number) => Promise<SearchPage<Hit>>;

/** What the search field shows and does. */
export type SearchHeaderProps = {
  /** The text in the field. */
  input: string;
  onChangeText: (text: string) => void;
  onSubmitEditing: () => void;
  /** The text is too short to search for. */
  isTooShort: boolean;
  /** Somebody has tried to search for it all the same. */
  displayEntryTooShort: boolean;
  /** The clear control was used. */
  clearData: () => void;
};

/** What has been found. The functions stay the same between drawings. */
export type SearchResults<Hit> = {
  hits: Hit[];
  isLoading: boolean;
  /** The first page of a text is on its way. */
  displayLoadingContent: boolean;
  errorDisplay: boolean;
  isCompleted: boolean;
  /** The text that the hits belong to. */
  searchQuery: string;
  /** Missing until a page has arrived. */
  totalCountOfResults?: number;
  nextPage: number;
  requestLoadData: (page: number, startsAnew: boolean) => void;
};

/** Finds retailers or causes by name while somebody types, and reports what they do. */
export function useSearch<Hit extends { id: number | string }>(
  searchType: SearchType,
  findPage: FindPage<Hit>,
) {
  const [input, setInput] = useState('');
  const [searchQuery, setSearchQuery] = useState('');
  const [displayEntryTooShort, setDisplayEntryTooShort] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const latest = useRef({ findPage, input, hits: [] as Hit[] });

  const track = useCallback(
    (event: EventName, data: Record<string, unknown>, level?: LevelValue) =>
      Analytics.search(event, data, searchType, level),
    [searchType],
  );

  const loadPage = async (page: number, searchTerm: string, isOvertaken: () => boolean) => {
    if (searchTerm.length < MINIMUM_LENGTH) {
      setHasFailed(false);
      return null;
    }
    try {
      const found = await latest.current.findPage(searchTerm, page);
      if (isOvertaken()) return null;
      if (page > 1) {
        track('searchShowMore', {
          searchTerm,
          returnedResults: found.results.map(({ id }) => id),
          searchResultPosition: page,
        });
      }
      setHasFailed(false);
      setSearchQuery(searchTerm);
      return found;
    } catch (error) {
      if (!isOvertaken()) {
        const report = {
          searchTerm,
          searchResultPosition: page,
          message: `An error was thrown when requesting ${searchType} results`,
          error: errorToText(error),
        };
        track('monitoringEvent', report, Level.Error);
      }
      throw error;
    }
  };

  const [loadingPage, isCompleted, hits, nextPage, totalCountOfResults, load, reset] =
    useInfiniteLoad(loadPage, () => setHasFailed(true));
  const isLoadingAnew = loadingPage === 1;
  // A quick answer takes the place of the earlier hits without a spinner in between.
  const isSlow = useIsLasting(isLoadingAnew);

  useScreenDisplayedEvent('search', searchType);
  useEffect(() => {
    latest.current = { findPage, input, hits };
  });

  const isTooShort = input.length < MINIMUM_LENGTH;
  const header: SearchHeaderProps = {
    input,
    isTooShort,
    displayEntryTooShort,
    onChangeText: (text) => {
      setInput(text);
      setDisplayEntryTooShort(false);
      track('searchBoxEntry', { searchTerm: text });
      load(1, true, text);
    },
    onSubmitEditing: () => {
      track('searchButtonClick', { searchTerm: input });
      if (isTooShort) setDisplayEntryTooShort(true);
      else load(1, true, input);
    },
    clearData: () => {
      reset();
      track('searchBoxClear', { searchTerm: input });
    },
  };

  const results: SearchResults<Hit> = {
    hits,
    isLoading: loadingPage !== undefined,
    displayLoadingContent: isLoadingAnew && (isSlow || hasFailed),
    errorDisplay: hasFailed && !isLoadingAnew,
    isCompleted,
    searchQuery,
    totalCountOfResults,
    nextPage,
    requestLoadData: useCallback(
      (page, startsAnew) => load(page, startsAnew, latest.current.input),
      [load],
    ),
  };

  /** `position` counts from 0 among the hits; `ids` names the hit as its kind is named. */
  const reportOpening = useCallback(
    (ids: Record<string, Hit['id']>, position: number) =>
      track('searchResultClick', {
        searchTerm: latest.current.input,
        ...ids,
        returnedResults: latest.current.hits.map(({ id }) => id),
        searchResultPosition: position + 1,
      }),
    [track],
  );

  return { header, results, reportOpening };
}
