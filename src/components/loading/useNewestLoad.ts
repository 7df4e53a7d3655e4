import { useState, useSyncExternalStore } from 'react';

import { newestOnly } from '@/core/helpers/newestOnly';

type Progress<Value> = {
  /** Stays until another one takes its place. Missing until something has been loaded. */
  value?: Value;
  /** The page that is on its way. What has no pages is page 1. */
  loadingPage?: number;
  /** The page that could not be loaded. */
  failedPage?: number;
};

function createLoads<Value>(key?: string) {
  let progress: Progress<Value> = {};
  let redraw = () => {};
  const begin = newestOnly();

  const show = (next: Progress<Value>) => {
    progress = next;
    redraw();
  };

  return {
    key,
    getProgress: () => progress,

    /** `load` can ask whether its answer is still wanted. It reports its own failures. */
    async run(page: number, load: (isOvertaken: () => boolean) => Promise<Value>) {
      const isOvertaken = begin();
      show({ ...progress, loadingPage: page });
      try {
        const value = await load(isOvertaken);
        if (!isOvertaken()) show({ value });
      } catch {
        if (!isOvertaken()) show({ ...progress, loadingPage: undefined, failedPage: page });
      }
    },

    /**
     * What was loaded stays until there is something newer. What had failed begins anew. Rejects without
     * an answer, so that `useNewDay` asks again; nobody else has to listen.
     */
    renew(load: (isOvertaken: () => boolean) => Promise<Value>) {
      const renewal = this.askAgain(load);
      renewal.catch(() => {});
      return renewal;
    },

    async askAgain(load: (isOvertaken: () => boolean) => Promise<Value>) {
      // An answer is on its way as it is.
      if (progress.loadingPage) return;
      if (progress.failedPage === 1) {
        progress = {};
        await this.run(1, load);
        return;
      }
      const isOvertaken = begin();
      const value = await load(isOvertaken);
      if (!isOvertaken()) show({ ...progress, value });
    },

    clear() {
      begin();
      show({});
    },

    /** Who stops listening wants no more answers either. */
    subscribe(listener: () => void) {
      redraw = listener;
      return () => {
        begin();
        redraw = () => {};
      };
    },
  };
}

/**
 * Runs loads of which only the newest counts: the answer to an earlier one is dropped. Another key
 * begins with nothing, from its first drawing on. Screens use `useLoaded` and `usePages`.
 */
export function useNewestLoad<Value>(key?: string) {
  const [loads, setLoads] = useState(() => createLoads<Value>(key));
  if (loads.key !== key) setLoads(createLoads<Value>(key));
  const progress = useSyncExternalStore(loads.subscribe, loads.getProgress);
  return { progress, loads };
}
