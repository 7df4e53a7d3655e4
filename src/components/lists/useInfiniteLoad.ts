import { useEffect, useState } from 'react';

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

type Request<Params> = { page: number; reset: boolean; params: Params };

type List<Item> = {
  loadingPage?: number;
  items: Item[];
  nextPage: number;
  totalCount?: number;
  lastPageSize?: number;
};

const BURST_MS = 500;

const isComplete = ({ items, totalCount, lastPageSize }: List<unknown>) =>
  items.length === totalCount || lastPageSize === 0;

function createPagedList<Item, Params>(
  loader: Loader<Item, Params>,
  onError: ((error: unknown) => void) | undefined,
  show: (list: List<Item>) => void,
) {
  let list: List<Item> = { items: [], nextPage: 1 };
  /** Asked for, but not yet 500 ms ago. */
  let asked: Request<Params> | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isRunning = false;
  /** The running load was overtaken, so its answer is of no use. */
  let isStale = false;
  /** A new search that came while a page was loading. */
  let waiting: Request<Params> | undefined;

  const update = (changes: Partial<List<Item>>) => {
    list = { ...list, ...changes };
    show(list);
  };

  const empty = () =>
    update({ items: [], nextPage: 1, totalCount: undefined, loadingPage: undefined });

  const putIn = (answer: Page<Item> | null, reset: boolean) => {
    if (!answer) return empty();
    const { results, details } = answer;
    update({
      items: reset ? results : [...list.items, ...results],
      nextPage: reset ? 2 : list.nextPage + 1,
      totalCount: details.count,
      lastPageSize: details.size,
    });
  };

  const run = async ({ page, reset, params }: Request<Params>) => {
    isRunning = true;
    isStale = false;
    update({ loadingPage: page });
    try {
      const answer = await loader(page, params, () => isStale);
      if (!isStale) putIn(answer, reset);
    } catch (error) {
      if (!isStale) onError?.(error);
    }
    isRunning = false;
    update({ loadingPage: undefined });

    const next = waiting;
    waiting = undefined;
    if (next) take(next);
  };

  const take = (request: Request<Params>) => {
    if (isRunning) {
      if (!request.reset) return;
      waiting = request;
      isStale = true;
      update({ loadingPage: request.page });
    } else if (request.page === 1 || !isComplete(list)) {
      run(request);
    }
  };

  return {
    load: (page: number, reset: boolean, params: Params) => {
      // The next page of the old list must not replace a new search.
      if (asked?.reset && !reset) return;
      const request = { page, reset, params };
      asked = request;
      clearTimeout(timer);
      timer = setTimeout(() => {
        asked = undefined;
        take(request);
      }, BURST_MS);
    },
    reset: () => {
      isStale = true;
      waiting = undefined;
      empty();
    },
    leave: () => {
      clearTimeout(timer);
      asked = undefined;
      waiting = undefined;
      isStale = true;
    },
  };
}

/**
 * Loads a list page by page, one page at a time. Requests within half a second merge into the last;
 * a new search during a load runs after it, in place of its answer. `loader` and `onError` are those
 * of the first draw: what changes between loads goes into the parameters.
 */
export function useInfiniteLoad<Item, Params>(
  loader: Loader<Item, Params>,
  onError?: (error: unknown) => void,
) {
  const [list, setList] = useState<List<Item>>({ items: [], nextPage: 1 });
  const [{ load, reset, leave }] = useState(() => createPagedList(loader, onError, setList));
  useEffect(() => leave, [leave]);

  return [
    list.loadingPage,
    isComplete(list),
    list.items,
    list.nextPage,
    list.totalCount,
    load,
    reset,
  ] as const;
}
