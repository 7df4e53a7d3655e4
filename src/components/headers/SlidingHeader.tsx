import type { ReactNode } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { closable } from '../overlays/closable';

type SlidingHeaderProps = {
  /** Moves it down into view and back above the top edge. */
  translateY: Animated.Value | Animated.AnimatedInterpolation<number>;
  /** Out of sight nobody should be led to its buttons. */
  isShown: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Lies over the top of a page whose own header has been scrolled away. */
export function SlidingHeader({
  translateY,
  isShown,
  testID,
  style,
  children,
}: SlidingHeaderProps) {
  const reach = closable(isShown);
  return (
    <Animated.View
      {...reach}
      testID={testID}
      style={[styles.bar, style, reach.style, { transform: [{ translateY }] }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
