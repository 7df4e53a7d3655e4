import { useEffect, useMemo, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';

import { spacing } from '@/theme';

export const STICKY_LOGO_SIDE = 80;
const STICKY_HEIGHT = STICKY_LOGO_SIDE + 2 * spacing[16];
/** How much of the page's own header is left when the bar begins to slide in. */
const SLIDE_DISTANCE = 56;
/** Until the header has been measured. */
const USUAL_HEADER_HEIGHT = 546;

export type StickyPosition = {
  translateY: Animated.AnimatedInterpolation<number>;
  isShown: boolean;
};

/** Lets a page's scrolling bring the sticky header in as its own header leaves. */
export function useStickyHeader() {
  const [headerHeight, setHeaderHeight] = useState(USUAL_HEADER_HEIGHT);
  const [isShown, setIsShown] = useState(false);
  const [offset] = useState(() => new Animated.Value(0));
  const start = headerHeight - SLIDE_DISTANCE;

  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver: false }),
  );
  useEffect(() => {
    const listener = offset.addListener(({ value }) => setIsShown(value > start));
    return () => offset.removeListener(listener);
  }, [offset, start]);
  const translateY = useMemo(
    () =>
      offset.interpolate({
        inputRange: [start, headerHeight],
        outputRange: [-STICKY_HEIGHT, 0],
        extrapolate: 'clamp',
      }),
    [start, headerHeight, offset],
  );
  const onHeaderLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeaderHeight(nativeEvent.layout.height);

  return { onScroll, onHeaderLayout, position: { translateY, isShown } satisfies StickyPosition };
}
