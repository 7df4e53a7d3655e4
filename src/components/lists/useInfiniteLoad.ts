import { useEffect, useState } from 'react';

import { useNewestLoad } from '../loading/useNewestLoad';

/** The part of a search service's answer that paging needs. */
type Page<Item> = { results: Item[]; details: { count: number; size: number } };

/**
 * Answers null when there is no list, as for a search text that is too short. `isOvertaken` tells
 * whether the answer will be dropped, because a new search has taken its place.
 */
type Loader<Item, Params> = (
  page: number,
  params: Params,
  isOvertaken: () => boolean,
) => Promise<Page<Item> | null>;

type List<Item> = {
  items: Item[];
  nextPage: number;
  totalCount?: number;
  lastPageSize?: number;
};

const BURST_MS = 500;
const EMPTY: List<never> = { items: [], nextPage: 1 };

const isComplete = ({ items, totalCount, lastPageSize }: List<unknown>) =>
  items.length === totalCount || lastPageSize === 0;

type Loads<Item> = ReturnType<typeof useNewestLoad<List<Item>>>['loads'];

function createSearch<Item, Params>(
  loads: Loads<Item>,
  loader: Loader<Item, Params>,
  onError?: (error: unknown) => void,
) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** A new search that waits for the end of the burst. */
  let isNewAsked = false;

  const run = (page: number, reset: boolean, params: Params) => {
    const { value: list = EMPTY, loadingPage } = loads.getProgress();
    if (!reset && (loadingPage || (page > 1 && isComplete(list)))) return;

    loads.run(page, async (isOvertaken) => {
      try {
        const answer = await loader(page, params, isOvertaken);
        if (!answer) return { ...EMPTY, lastPageSize: list.lastPageSize };
        const { results, details } = answer;
        return {
          items: reset ? results : [...list.items, ...results],
          nextPage: reset ? 2 : list.nextPage + 1,
          totalCount: details.count,
          lastPageSize: details.size,
        };
      } catch (error) {
        if (!isOvertaken()) onError?.(error);
        throw error;
      }
    });
  };

  return {
    load(page: number, reset: boolean, params: Params) {
      // The next page of the old list must not replace a new search.
      if (isNewAsked && !reset) return;
      isNewAsked = reset;
      clearTimeout(timer);
      timer = setTimeout(() => {
        isNewAsked = false;
        run(page, reset, params);
      }, BURST_MS);
    },
    stop: () => clearTimeout(timer),
  };
}

/**
 * Loads the hits of a search page by page. Requests within half a second merge into the last; a new
 * search takes the place of one that is on its way. `loader` and `onError` are those of the first
 * draw: what changes between loads goes into the parameters.
 */
export function useInfiniteLoad<Item, Params>(
  loader: Loader<Item, Params>,
  onError?: (error: unknown) => void,
) {
  const { progress, loads } = useNewestLoad<List<Item>>();
  const [{ load, stop }] = useState(() => createSearch(loads, loader, onError));
  useEffect(() => stop, [stop]);

  const { value: list = EMPTY, loadingPage } = progress;
  const { items, nextPage, totalCount } = list;
  return [loadingPage, isComplete(list), items, nextPage, totalCount, load, loads.clear] as const;
}
