import { useEffect, useMemo, useRef, type ReactNode } from 'react';
import { PanResponder, View, type StyleProp, type ViewStyle } from 'react-native';

type SwipeDetectorProps = {
  children?: ReactNode;
  onSwipeLeft?: () => void;
  onSwipeRight?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A finger that moves this far sideways swipes; one that moves up or down first scrolls. */
const SWIPE_STARTS_AT = 16;
const SCROLL_STARTS_AT = 12;

/** A swipe counts when it went far enough or was a flick, which is so many points in a millisecond. */
const FAR_ENOUGH = 56;
const FAST_ENOUGH = 0.5;

/** From the start of a touch to that of the next one. */
let isTouchKept = false;

/**
 * For `onTouchStart` of a list that scrolls sideways: it keeps the touch from a detector around it.
 * iPhones and browsers go on sending the moves of a finger that scrolls.
 */
export const keepTouch = () => {
  isTouchKept = true;
};

/** Spread, since the types of `View` lack it: a detector hears of a touch before the list inside it. */
const freeEachTouch = {
  onTouchStartCapture: () => {
    isTouchKept = false;
  },
};

/** Tells when the member swipes left or right over its children. */
export function SwipeDetector({
  children,
  onSwipeLeft,
  onSwipeRight,
  style,
  testID,
}: SwipeDetectorProps) {
  // A swipe outlasts a drawing: it finds the callbacks of the last one here.
  const callbacks = useRef({ onSwipeLeft, onSwipeRight });
  useEffect(() => {
    callbacks.current = { onSwipeLeft, onSwipeRight };
  }, [onSwipeLeft, onSwipeRight]);

  // React Native's own gestures: the gesture library would load the animation library too, which
  // holds up the opening of a page with tabs.
  const swipe = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) =>
          !isTouchKept && Math.abs(dx) >= SWIPE_STARTS_AT && Math.abs(dy) < SCROLL_STARTS_AT,
        onPanResponderTerminationRequest: () => false,
        onPanResponderRelease: (_, { dx, vx }) => {
          const far = Math.abs(dx) >= FAR_ENOUGH;
          const flick = Math.abs(vx) >= FAST_ENOUGH && vx * dx > 0;
          if (!far && !flick) return;
          if (dx < 0) callbacks.current.onSwipeLeft?.();
          else callbacks.current.onSwipeRight?.();
        },
      }),
    [],
  );

  return (
    <View style={style} testID={testID} {...swipe.panHandlers} {...freeEachTouch}>
      {children}
    </View>
  );
}
