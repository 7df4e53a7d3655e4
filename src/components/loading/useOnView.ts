import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { appState } from '@/platform/appState';

/** Calls whenever the member turns to the screen, also by coming back to the app, perhaps on another day. */
export function useOnView(callback: () => void) {
  const isFocused = useIsFocused();
  const call = useEffectEvent(callback);
  useEffect(() => {
    if (!isFocused) return;
    call();
    const watch = appState.onChange((state) => {
      if (state === 'active') call();
    });
    return () => watch.remove();
  }, [isFocused]);
}
