import { useEffect, useEffectEvent } from 'react';

import { loadOf, type Load } from './Loaded';
import { useNewestLoad } from './useNewestLoad';

/**
 * Loads what a screen shows: when it is first shown, and anew for another key. `Loaded` draws it.
 * `load` reports its own failure and throws. A key is plain data: two that read the same are the same.
 */
export function useLoaded<Value>(load: () => Promise<Value>): Load<Value>;
export function useLoaded<Value, Key>(load: (key: Key) => Promise<Value>, key: Key): Load<Value>;
export function useLoaded<Value, Key>(load: (key: Key) => Promise<Value>, key?: Key): Load<Value> {
  const { progress, loads } = useNewestLoad<Value>(JSON.stringify(key));
  const reload = () => void loads.run(1, () => load(key as Key));
  const begin = useEffectEvent(reload);
  useEffect(() => begin(), [loads]);

  const loaded = 'value' in progress ? { value: progress.value as Value } : undefined;
  const outcome = progress.failedPage ? 'failed' : loaded;
  return loadOf(outcome, { isLoading: !outcome || progress.loadingPage === 1, reload });
}
