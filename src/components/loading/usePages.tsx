import { useEffect, useEffectEvent, type ReactElement } from 'react';

import { loadOf, type Load } from './Loaded';
import { NextPage } from './NextPage';
import { useNewestLoad } from './useNewestLoad';

/** An answer may hold more than its items, such as a sum of the whole list. */
type Page<Item> = { items: Item[]; isLast: boolean };

/** `page` counts from 1; `count` is the number of items before it. */
type PageLoader<Answer> = (page: number, count: number) => Promise<Answer>;

type Pages<Answer extends Page<unknown>> = {
  /** For the list that shows the items. Its foot tells of the next page, and of its failure. */
  list: {
    data: Answer['items'];
    onEndReached: () => void;
    onEndReachedThreshold: number;
    ListFooterComponent: ReactElement | null;
  };
  lastPage: Answer;
};

/** Loads a list page by page as the member scrolls; `Loaded` draws it. Another key starts it anew. */
export function usePages<Answer extends Page<unknown>>(
  load: PageLoader<Answer>,
  key?: unknown,
): Load<Pages<Answer>> {
  const { progress, loads } = useNewestLoad<Answer[]>(JSON.stringify(key));
  const { value: pages, loadingPage, failedPage } = progress;

  const loadAfter = (before: Answer[]) => {
    const count = before.reduce((sum, { items }) => sum + items.length, 0);
    const page = before.length + 1;
    return loads.run(page, async () => [...before, await load(page, count)]);
  };
  const reload = () => void loadAfter([]);
  const begin = useEffectEvent(reload);
  useEffect(() => begin(), [loads]);

  const draw = (known: Answer[]): Pages<Answer> => {
    const lastPage = known[known.length - 1];
    const loadNext = () => {
      // Not as drawn, but as it is now: a list tells of its end more than once.
      if (!lastPage.isLast && loads.getProgress().loadingPage === undefined) loadAfter(known);
    };
    return {
      lastPage,
      list: {
        data: known.flatMap(({ items }) => items),
        onEndReached: loadNext,
        // In windows of the list: about a page ahead of the thumb.
        onEndReachedThreshold: 3,
        ListFooterComponent: lastPage.isLast ? null : (
          <NextPage hasFailed={failedPage !== undefined && !loadingPage} onRetry={loadNext} />
        ),
      },
    };
  };
  const outcome = failedPage === 1 ? 'failed' : pages && { value: draw(pages) };
  return loadOf(outcome, { isLoading: !outcome || loadingPage === 1, reload });
}
