import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useReducer } from 'react';

import { appState } from '@/platform/appState';

/**
 * Calls whenever the member turns to the screen, also by coming back to the app, perhaps on another day:
 * the screen is drawn anew first, and so with today's dates.
 */
export function useOnView(callback: () => void) {
  const isFocused = useIsFocused();
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
  const call = useEffectEvent(callback);
  useEffect(() => {
    if (!isFocused) return;
    call();
    const watch = appState.onChange((state) => {
      if (state === 'active') countReturn();
    });
    return () => watch.remove();
  }, [isFocused, returns]);
}
