import { useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '../layout/motion';

/** The press feedback of cards and buttons: they shrink a little while pressed and spring back. */
function createScaleAnimation() {
  const pressed = new Animated.Value(0);
  const springTo = (toValue: number) => () =>
    Animated.spring(pressed, { toValue, useNativeDriver }).start();
  return {
    scale: pressed.interpolate({ inputRange: [0, 1], outputRange: [1, 0.95] }),
    scaleDown: springTo(1),
    scaleUp: springTo(0),
  };
}

export const useScaleAnimation = () => useState(createScaleAnimation)[0];
