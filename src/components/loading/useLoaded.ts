import { useEffect, useEffectEvent } from 'react';

import { loadOf, type Load } from './Loaded';
import { useNewestLoad } from './useNewestLoad';

type OwnLoad<Value> = Load<Value> & {
  /** Asks again without a word, for a page that comes back into view. Rejects without an answer. */
  renew: () => Promise<void>;
  /** For what the member changes: shows what has become of what is loaded. */
  change: (makeChange: (loaded: Value) => Promise<Value>) => void;
};

/**
 * Loads what a screen shows: when it is first shown, and anew for another key. `Loaded` draws it.
 * `load` reports its own failure and throws. A key is plain data: two that read the same are the same.
 */
export function useLoaded<Value>(load: () => Promise<Value>): OwnLoad<Value>;
export function useLoaded<Value, Key>(load: (key: Key) => Promise<Value>, key: Key): OwnLoad<Value>;
export function useLoaded<Value, Key>(
  load: (key: Key) => Promise<Value>,
  key?: Key,
): OwnLoad<Value> {
  const { progress, loads } = useNewestLoad<Value>(JSON.stringify(key));
  const reload = () => void loads.run(1, () => load(key as Key));
  const begin = useEffectEvent(reload);
  useEffect(() => begin(), [loads]);

  const loaded = 'value' in progress ? { value: progress.value as Value } : undefined;
  const outcome = progress.failedPage ? 'failed' : loaded;
  return {
    ...loadOf(outcome, { isLoading: !outcome || progress.loadingPage === 1, reload }),
    renew: () => loads.renew(() => load(key as Key)),
    change: (makeChange) => void loads.run(1, () => makeChange(progress.value as Value)),
  };
}
