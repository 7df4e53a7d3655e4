import { useEffect, useMemo, useRef, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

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

/** A swipe counts when it went far enough or was a flick. */
const FAR_ENOUGH = 56;
const FAST_ENOUGH = 500;

/** Tells when the member swipes left or right over its children. */
export function SwipeDetector({
  children,
  onSwipeLeft,
  onSwipeRight,
  style,
  testID,
}: SwipeDetectorProps) {
  // The recogniser is set up once and finds the callbacks of the last drawing here.
  const callbacks = useRef({ onSwipeLeft, onSwipeRight });
  useEffect(() => {
    callbacks.current = { onSwipeLeft, onSwipeRight };
  }, [onSwipeLeft, onSwipeRight]);

  const swipe = useMemo(() => {
    const gesture = Gesture.Pan()
      .runOnJS(true)
      .activeOffsetX([-SWIPE_STARTS_AT, SWIPE_STARTS_AT])
      .failOffsetY([-SCROLL_STARTS_AT, SCROLL_STARTS_AT])
      .onEnd(({ translationX, velocityX }) => {
        const far = Math.abs(translationX) >= FAR_ENOUGH;
        const flick = Math.abs(velocityX) >= FAST_ENOUGH && velocityX * translationX > 0;
        if (!far && !flick) return;
        if (translationX < 0) callbacks.current.onSwipeLeft?.();
        else callbacks.current.onSwipeRight?.();
      });
    return testID ? gesture.withTestId(testID) : gesture;
  }, [testID]);

  return (
    <GestureDetector gesture={swipe}>
      <View style={style} testID={testID} collapsable={false}>
        {children}
      </View>
    </GestureDetector>
  );
}
