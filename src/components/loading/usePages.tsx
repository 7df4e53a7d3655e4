import { useEffect, useEffectEvent, useMemo, type ReactElement } from 'react';

import { loadOf, type Load } from './Loaded';
import { NextPage } from './NextPage';
import { useNewestLoad } from './useNewestLoad';

/** An answer may hold more than its items, such as a sum of the whole list. */
type Page<Item> = { items: Item[]; isLast: boolean };

/** For the list that shows the items. Its foot tells of the next page, and of its failure. */
export type PagedList<Item> = {
  data: Item[];
  onEndReached: () => void;
  onEndReachedThreshold: number;
  ListFooterComponent: ReactElement | null;
};

type Pages<Answer extends Page<unknown>> = {
  list: PagedList<Answer['items'][number]>;
  lastPage: Answer;
};

/**
 * Loads a list page by page as the member scrolls; `Loaded` draws it. Another key starts it anew.
 * `load` gets the number of the page, from 1, and how many items there are before it.
 */
export function usePages<Answer extends Page<unknown>>(
  load: (page: number, count: number) => Promise<Answer>,
  key?: unknown,
): Load<Pages<Answer>> {
  const { progress, loads } = useNewestLoad<Answer[]>(JSON.stringify(key));
  const { value: pages, loadingPage, failedPage } = progress;
  const data = useMemo(() => pages?.flatMap(({ items }) => items) ?? [], [pages]);

  const loadAfter = (before: Answer[]) => {
    const count = before.reduce((sum, { items }) => sum + items.length, 0);
    const page = before.length + 1;
    return loads.run(page, async () => [...before, await load(page, count)]);
  };
  const reload = () => void loadAfter([]);
  const begin = useEffectEvent(reload);
  useEffect(() => begin(), [loads]);

  const loadNext = () => {
    // Not as last drawn: a list tells of its end more than once.
    const now = loads.getProgress();
    if (now.value && !now.value.at(-1)?.isLast && !now.loadingPage) loadAfter(now.value);
  };

  const draw = (lastPage: Answer): Pages<Answer> => ({
    lastPage,
    list: {
      data,
      onEndReached: loadNext,
      // In windows of the list: about a page ahead of the thumb.
      onEndReachedThreshold: 3,
      ListFooterComponent: lastPage.isLast ? null : (
        <NextPage hasFailed={Boolean(failedPage) && !loadingPage} onRetry={loadNext} />
      ),
    },
  });
  const lastPage = pages?.at(-1);
  const outcome = failedPage === 1 ? 'failed' : lastPage && { value: draw(lastPage) };
  return loadOf(outcome, { isLoading: !outcome || loadingPage === 1, reload });
}
