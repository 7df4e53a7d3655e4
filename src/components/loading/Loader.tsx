import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { MiscStrings } from '@/strings/shared';
import { borderWidth, height } from '@/theme';

import { useNativeDriver } from '../layout/motion';

type LoaderProps = {
  color?: string;
  /** Milliseconds per turn. */
  durationMs?: number;
  size?: number;
  testID?: string;
};

/** Nearly invisible rather than transparent: some phones draw a round border wrongly otherwise. */
const GAP_COLOR = '#00000001';

/** The app's spinner: a turning ring with a gap. */
export function Loader({ color, durationMs = 1000, size = height[16], testID }: LoaderProps) {
  const [angle] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(angle, {
        toValue: 360,
        duration: durationMs,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver,
      }),
    );
    turning.start();
    return () => turning.stop();
    // The speed is that of the first showing.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [angle]);

  const rotate = angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
  return (
    <View
      accessible
      role="progressbar"
      aria-label={MiscStrings.accessibility.loadingIndicator}
      style={[styles.centred, { width: size, height: size }]}
    >
      <Animated.View
        testID={testID}
        style={[
          styles.ring,
          { borderColor: color, borderRadius: size / 2, borderBottomColor: GAP_COLOR },
          { transform: [{ rotate }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  ring: { width: '100%', height: '100%', borderWidth: borderWidth[1] },
});
