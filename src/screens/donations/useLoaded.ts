/*
 * Runs load in an effect and hands out its outcome only while it fits the present key and attempt.
 */
import { useEffect, useState } from 'react';

type Outcome<Key, Value> = { key: Key; attempt: number; value?: Value; error?: unknown };

/** Loads what belongs to the key, and again whenever that changes; without a key there is nothing. */
export function useLoaded<Key, Value>(load: (key: Key) => Promise<Value>, key?: Key) {
  const [attempt, setAttempt] = useState(1);
  const [outcome, setOutcome] = useState<Outcome<Key, Value>>();

  useEffect(() => {
    // Falsy keys such as 0 and '' count as none, too.
    if (!key) return;
    let isNewest = true;
    const settle = (result: { value: Value } | { error: unknown }) =>
      isNewest && setOutcome({ key, attempt, ...result });
    load(key).then(
      (value) => settle({ value }),
      (error: unknown) => settle({ error }),
    );
    return () => {
      isNewest = false;
    };
  }, [load, key, attempt]);

  // Comparing here rather than clearing state makes isLoading true in the very render that brings
  // a new key.
  const current = outcome?.key === key && outcome?.attempt === attempt ? outcome : undefined;
  return {
    isLoading: Boolean(key) && !current,
    value: current?.value,
    error: current?.error,
    // Two calls from one render make one new attempt.
    retry: () => setAttempt(attempt + 1),
  };
}
