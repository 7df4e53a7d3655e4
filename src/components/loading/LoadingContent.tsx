import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/theme';

import { useNativeDriver } from '../layout/motion';

type LoadingContentProps = {
  visible?: boolean;
  /** Milliseconds of one pulse. */
  duration?: number;
  primaryColor?: string;
  secondaryColor?: string;
  /** The size and shape of the block. */
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const DEFAULT_SIZE = { width: 100, height: 100 };

/** A block in the shape of content that is on its way; its colour pulses. */
export function LoadingContent({
  visible = false,
  duration = 1000,
  primaryColor = colors.ink100,
  secondaryColor = colors.skeletonFlash,
  containerStyle = DEFAULT_SIZE,
  testID = 'LoadingContent',
}: LoadingContentProps) {
  const [pulse] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const pulsing = Animated.loop(
      Animated.timing(pulse, { toValue: 2, duration, isInteraction: false, useNativeDriver }),
    );
    pulsing.start();
    return () => pulsing.stop();
    // The pace is that of the first showing.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [pulse]);

  if (!visible) return null;

  const backgroundColor = pulse.interpolate({
    inputRange: [0, 1.25, 2],
    outputRange: [primaryColor, secondaryColor, primaryColor],
  });
  return <Animated.View testID={testID} style={[{ backgroundColor }, containerStyle]} />;
}
