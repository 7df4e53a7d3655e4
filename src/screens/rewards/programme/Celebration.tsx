import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useReducesMotion } from '@/components/layout/motion';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { PRIZE_CONFETTI } from '@/theme/animations';

/**
 * A new entry into the prize draw: confetti flies once from behind its picture, unless the member wants
 * less motion.
 */
export const Celebration = ({ children }: { children: ReactNode }) => (
  <View style={styles.place}>
    {!useReducesMotion() && (
      <View style={styles.confetti}>
        <VectorAnimation source={PRIZE_CONFETTI} loop={false} style={styles.fill} />
      </View>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  confetti: {
    position: 'absolute',
    width: PRIZE_CONFETTI.w,
    height: PRIZE_CONFETTI.h,
    pointerEvents: 'none',
  },
  fill: { width: '100%', height: '100%' },
});
