import { useEffect, useEffectEvent } from 'react';

import { loadOf, type Load } from './Loaded';
import { useNewestLoad } from './useNewestLoad';

/** A key is plain data: two that read the same are the same. */
type Loader<Value, Key> = (key: Key) => Promise<Value>;

function useLoad<Value, Key>(load: Loader<Value, Key>, key: Key) {
  const { progress, loads } = useNewestLoad<Value>(JSON.stringify(key));
  const reload = () => void loads.run(1, () => load(key));
  const begin = useEffectEvent(reload);
  useEffect(() => begin(), [loads]);
  return { progress, reload };
}

/**
 * Loads what a screen shows: when it is first shown, and anew for another key. `Loaded` draws it.
 * `load` reports its own failure and throws.
 */
export function useLoaded<Value>(load: () => Promise<Value>): Load<Value>;
export function useLoaded<Value, Key>(load: Loader<Value, Key>, key: Key): Load<Value>;
export function useLoaded<Value, Key>(load: Loader<Value, Key>, key?: Key): Load<Value> {
  const { progress, reload } = useLoad(load, key as Key);
  const { loadingPage, failedPage } = progress;
  const loaded = 'value' in progress ? { value: progress.value as Value } : undefined;
  return loadOf(failedPage ? 'failed' : loaded, { isLoading: loadingPage !== undefined, reload });
}

/** For what a screen can do without: there is nothing until it is loaded, nor when that fails. */
export function useIfLoaded<Value>(load: () => Promise<Value>): Value | undefined;
export function useIfLoaded<Value, Key>(load: Loader<Value, Key>, key: Key): Value | undefined;
export function useIfLoaded<Value, Key>(load: Loader<Value, Key>, key?: Key) {
  return useLoad(load, key as Key).progress.value;
}
