/*
 * Slides a full-width bar in from the left by animating a single `offset`, from minus the window's
 * width up to 0. Every stage drives that same value, so starting one ends the one before it. Once
 * the bar is full `isCompleted` is set, and only then can an error show: the bar jumps back and
 * fills again in the other colour.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { MiscStrings } from '@/strings/shared';

import { useNativeDriver } from '../layout/motion';
import { useLayout } from '../layout/useLayout';

type ProgressBarProps = {
  color?: string;
  containerColor?: string;
  errorColor?: string;
  /** Fills the bar when it becomes true. */
  completeAnimation?: boolean;
  /** Fills the full bar once more, in the error's colour. */
  errored?: boolean;
  onErrorCompleted?: () => void;
  initialDurationMs?: number;
  crawlDurationMs?: number;
  height?: number;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** For waits of unknown length: fills quickly at first, then crawls on until told that it is done. */
export function ProgressBar({
  color,
  containerColor,
  errorColor,
  completeAnimation = false,
  errored = false,
  onErrorCompleted,
  initialDurationMs = 1000,
  crawlDurationMs = 30000,
  height = 16,
  containerStyle,
  testID,
}: ProgressBarProps) {
  const window = useLayout();
  // How far left of its place the full bar starts: out of sight.
  const [hidden] = useState(-window.width);
  // Both are fixed at the first drawing, so a window that changes its width later does not move
  // the stages.
  const [offset] = useState(() => new Animated.Value(hidden));
  const [isCompleted, setIsCompleted] = useState(false);
  // An error reported early waits here until the bar is full; one that comes after that shows at
  // once.
  const showsError = isCompleted && errored;

  const complete = (onCompleted: () => void) =>
    Animated.timing(offset, {
      toValue: 0,
      duration: initialDurationMs / 2,
      useNativeDriver,
    }).start(({ finished }) => {
      // A stage that is stopped or overtaken reports `finished` as false, so its follow-up is
      // dropped.
      if (finished) onCompleted();
    });

  // With a window of 300 the offset goes from -300 to -200 in the first second, then to -100
  // during the crawl. A track of that width is then two thirds full.
  const start = useEffectEvent(() =>
    Animated.sequence([
      Animated.timing(offset, {
        toValue: hidden / 1.5,
        duration: initialDurationMs,
        easing: Easing.bezier(0, 0.4, 0.8, 1),
        useNativeDriver,
      }),
      Animated.timing(offset, { toValue: hidden / 3, duration: crawlDurationMs, useNativeDriver }),
    ]).start(({ finished }) => {
      if (finished) complete(() => setIsCompleted(true));
    }),
  );
  const finish = useEffectEvent(() => complete(() => setIsCompleted(true)));
  const showError = useEffectEvent(() => {
    offset.setValue(hidden);
    complete(() => onErrorCompleted?.());
  });

  useEffect(() => {
    start();
    // Stops whichever stage is running, so nothing calls back after the bar has gone.
    return () => offset.stopAnimation();
  }, [offset]);
  useEffect(() => {
    // If this is true from the start, the effect above has already begun the slow stages, and this
    // fill takes over from them.
    if (completeAnimation) finish();
  }, [completeAnimation]);
  useEffect(() => {
    if (showsError) showError();
  }, [showsError]);

  // During an error the track wears the bar's usual colour, so the red seems to run over a full
  // bar.
  return (
    <View
      accessible
      role="progressbar"
      aria-label={MiscStrings.accessibility.loadingIndicator}
      style={[
        styles.track,
        { height, backgroundColor: showsError ? color : containerColor },
        containerStyle,
      ]}
    >
      <Animated.View
        testID={testID}
        style={[
          styles.bar,
          { height, backgroundColor: showsError ? errorColor : color },
          { transform: [{ translateX: offset }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', overflow: 'hidden' },
  bar: { position: 'absolute', top: 0, left: 0, width: '100%' },
});
