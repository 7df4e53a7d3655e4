import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { appState } from '@/platform/appState';

/** Calls whenever the member turns to the screen, also by coming back to the app, perhaps on another day. */
export function useOnView(callback: () => void) {
  useFocusEffect(
    useCallback(() => {
      callback();
      const watch = appState.onChange((state) => {
        if (state === 'active') callback();
      });
      return () => watch.remove();
    }, [callback]),
  );
}
