import { useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { enterCurve, useNativeDriver } from '../layout/motion';
import { useLayout } from '../layout/useLayout';

/** Slides something up from the lower edge of the window, and down again. */
export function useSlideUp(duration = 350) {
  const { height } = useLayout();
  const [progress] = useState(() => new Animated.Value(0));
  const slide = (toValue: number, motion: { duration: number; easing: (time: number) => number }) =>
    Animated.timing(progress, { toValue, ...motion, useNativeDriver });

  const isLeaving = useRef(false);
  const slideOut = (callback: Animated.EndCallback) => {
    // A second press on the way out would act a second time.
    if (isLeaving.current) return;
    isLeaving.current = true;
    slide(0, { duration: 300, easing: Easing.cubic }).start((end) => {
      isLeaving.current = false;
      callback(end);
    });
  };

  return {
    /** From 0, below the window, to 1, in place. */
    progress,
    translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }),
    slideIn: () => slide(1, { duration, easing: enterCurve }).start(),
    slideOut,
  };
}
