/**
 * Messages lie above every screen, at the foot of the window. What stands there and has to stay in reach,
 * such as the buttons of a wizard, says how high it is: they keep clear of it.
 */
import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useId,
  useState,
  useSyncExternalStore,
} from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { spacing } from '@/theme';

const heights = new Map<string, number>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const getHighest = () => Math.max(0, ...heights.values());

/** The screens below the one on view are still drawn. */
function useIsOnView() {
  const navigation = useContext(NavigationContext);
  const follow = useCallback(
    (listener: () => void) => {
      const ends = (['focus', 'blur'] as const).map((event) =>
        navigation?.addListener(event, listener),
      );
      return () => ends.forEach((end) => end?.());
    },
    [navigation],
  );
  return useSyncExternalStore(follow, () => navigation?.isFocused() ?? true);
}

/** For what stands at the foot of the window while its screen is on view. */
export function useFoot(height: number) {
  const key = useId();
  const isOnView = useIsOnView();
  useEffect(() => {
    if (!isOnView || height === 0) return;
    const tell = () => listeners.forEach((listener) => listener());
    heights.set(key, height);
    tell();
    return () => {
      heights.delete(key);
      tell();
    };
  }, [key, isOnView, height]);
}

/**
 * The same for what is as high as its content: takes its `onLayout`. `below` is the height of what it
 * stands on, such as the tab bar.
 */
export function useMeasuredFoot(below = 0) {
  const [height, setHeight] = useState(0);
  useFoot(height && height + below);
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
}

/** True in a window of its own, which covers whatever stands at the foot of the app's. */
export const CoversFeet = createContext(false);

/** How far from the lower edge of the window a message stands that would like to stand at `usual`. */
export function useMessageBottom(usual: number) {
  const foot = useSyncExternalStore(subscribe, getHighest);
  const isClear = useContext(CoversFeet) || foot === 0;
  return isClear ? usual : Math.max(usual, foot + spacing[8]);
}
