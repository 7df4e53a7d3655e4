/*
 * Draws one dot per step, colours the active one, and spreads the shared progress props on the
 * row; the caller owns the current step.
 */
import { StyleSheet, View } from 'react-native';

import { colors, spacing } from '@/theme';

import { progressProps } from './progress';

type SliderProps = {
  /**
   * With 0 the row is empty.
   */
  numberOfSteps: number;
  /** Counted from 1. */
  activeStep: number;
  activeColor?: string;
  inactiveColor?: string;
};

/** A row of dots that marks the current page of a short sequence. */
export function Slider({
  numberOfSteps,
  activeStep,
  activeColor = colors.primary,
  inactiveColor = colors.white,
}: SliderProps) {
  // Indexes start at 0 and steps at 1: of 3 dots with `activeStep` 2, the one at index 1 is
  // coloured. A step outside the range colours none.
  return (
    <View {...progressProps(activeStep, numberOfSteps)} style={styles.row}>
      {Array.from({ length: numberOfSteps }, (_, index) => (
        <View
          key={index}
          testID={`step-${index}`}
          style={[
            styles.dot,
            { backgroundColor: index + 1 === activeStep ? activeColor : inactiveColor },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing[8] },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
