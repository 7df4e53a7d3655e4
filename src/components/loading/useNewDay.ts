import { useEffect, useEffectEvent } from 'react';

import { appState } from '@/platform/appState';

const today = () => new Date().toDateString();

/**
 * Loads anew when the member comes back to the app on another day. What was there stays until then. A
 * load that fails is tried again at the next return.
 */
export function useNewDay(load: () => Promise<unknown>) {
  const begin = useEffectEvent(load);
  useEffect(() => {
    let loadedOn = today();
    const watch = appState.onChange((state) => {
      const day = today();
      if (state !== 'active' || day === loadedOn) return;
      begin().then(
        () => {
          loadedOn = day;
        },
        () => {},
      );
    });
    return () => watch.remove();
  }, []);
}
