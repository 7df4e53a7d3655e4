import { useEffect, useEffectEvent, useRef } from 'react';

import { appState } from '@/platform/appState';

const today = () => new Date().toDateString();

/**
 * Loads anew when the member comes back to the app on another day, and as soon as `cause` is another: the
 * cause decides about rates. What was there stays until then. A load that fails is tried again at the next
 * return.
 */
export function useNewDay(load: () => Promise<unknown>, cause?: string) {
  const begin = useEffectEvent(load);
  const loadedFor = useRef(`${today()} ${cause}`);

  useEffect(() => {
    const renew = () => {
      const before = loadedFor.current;
      const now = `${today()} ${cause}`;
      if (now === before) return;
      // At once: another return may follow before the answer.
      loadedFor.current = now;
      begin().catch(() => {
        if (loadedFor.current === now) loadedFor.current = before;
      });
    };
    renew();
    const watch = appState.onChange((state) => {
      if (state === 'active') renew();
    });
    return () => watch.remove();
  }, [cause]);
}
