/*
 * Lays a gradient over the top edge of a scroll view and ties its opacity to the scroll offset. An
 * animated event writes the offset into one value, from which the opacity is derived without
 * rendering again.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View, type ScrollViewProps } from 'react-native';

import { Gradient } from '@/components/pictures/Gradient';
import { useNativeDriver } from '@/components/layout/motion';

type GradientScrollViewProps = Omit<ScrollViewProps, 'onScroll'> & {
  gradientStartColor: string;
  gradientEndColor: string;
  /** How far a member scrolls until the fade is nearly whole. */
  animationTriggerScrollDistance: number;
};

/** A scroll view whose content fades out under its top edge once it has been scrolled. */
export function GradientScrollView({
  gradientStartColor,
  gradientEndColor,
  animationTriggerScrollDistance: distance,
  ...scrollView
}: GradientScrollViewProps) {
  // Lazy state keeps the same value and handler for the component's whole life; new ones at each
  // render would lose the offset.
  const [offset] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver }),
  );
  // With a distance of 100, the opacity is 0.25 at offset 75, 0.75 at 100 and 1 from 125 on.
  // Clamping keeps it at 0 when the content is pulled below its top.
  const opacity = offset.interpolate({
    inputRange: [0, 0.75 * distance, distance, 1.25 * distance],
    outputRange: [0, 0.25, 0.75, 1],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.fill}>
      <Animated.ScrollView scrollEventThrottle={16} {...scrollView} onScroll={onScroll} />
      <Animated.View style={[styles.fade, { opacity }]}>
        <Gradient
          style={styles.fill}
          startStopProps={{ offset: 0.31, stopColor: gradientStartColor }}
          endStopProps={{ stopColor: gradientEndColor, stopOpacity: 0 }}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  fade: {
    position: 'absolute',
    top: -48.6,
    left: 0,
    right: 0,
    height: 162,
    pointerEvents: 'none',
  },
});
