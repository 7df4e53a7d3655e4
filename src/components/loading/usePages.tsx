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

type PagesLoad<Answer extends Page<unknown>> = Load<Pages<Answer>> & {
  /** Asks again without a word for what is on view, for a list that comes back into view. */
  renew: () => void;
};

/**
 * Loads a list page by page as the member scrolls; `Loaded` draws it. Another key starts it anew.
 * `load` gets the number of the page, from 1, and can ask whether its answer is still wanted. `kept`
 * is what an earlier visit has loaded: it is on view until the first page is there, also when that fails.
 */
export function usePages<Answer extends Page<unknown>>(
  load: (page: number, isOvertaken: () => boolean) => Promise<Answer>,
  key?: unknown,
  kept?: Answer,
): PagesLoad<Answer> {
  const { progress, loads } = useNewestLoad<Answer[]>(JSON.stringify(key));
  const { value: pages, loadingPage, failedPage } = progress;
  const data = useMemo(() => pages?.flatMap(({ items }) => items), [pages]);

  const loadAfter = (before: Answer[]) => {
    const page = before.length + 1;
    return loads.run(page, async (isOvertaken) => [...before, await load(page, isOvertaken)]);
  };
  const reload = () => void loadAfter([]);
  const begin = useEffectEvent(reload);
  useEffect(() => begin(), [loads]);

  const loadNext = () => {
    // Not as last drawn: a list tells of its end more than once.
    const now = loads.getProgress();
    if (!now.loadingPage && !now.value?.at(-1)?.isLast) loadAfter(now.value ?? []);
  };

  const renew = () =>
    void loads.renew(async (isOvertaken) => {
      const count = loads.getProgress().value?.length ?? 1;
      const renewed: Answer[] = [];
      do renewed.push(await load(renewed.length + 1, isOvertaken));
      while (renewed.length < count && !renewed.at(-1)?.isLast);
      return renewed;
    });

  const draw = (lastPage: Answer): Pages<Answer> => ({
    lastPage,
    list: {
      data: data ?? kept?.items ?? [],
      onEndReached: loadNext,
      // In windows of the list.
      onEndReachedThreshold: 1,
      // None below what is kept: by the foot's coming the list notices that it may ask for more.
      ListFooterComponent:
        !pages || lastPage.isLast ? null : (
          <NextPage
            isLoading={Boolean(loadingPage)}
            hasFailed={Boolean(failedPage) && !loadingPage}
            onRetry={loadNext}
          />
        ),
    },
  });
  const lastPage = pages?.at(-1) ?? kept;
  const failure = failedPage ? 'failed' : undefined;
  const outcome = lastPage ? { value: draw(lastPage) } : failure;
  return {
    ...loadOf(outcome, { isLoading: !outcome || loadingPage === 1, reload }),
    renew,
  };
}
