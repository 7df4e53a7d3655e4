/*
 * Draws a row of bars and marks either those up to the current step or that step alone. A step
 * outside the sequence draws nothing.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors, height, spacing, width } from '@/theme';

import { useLayout } from '../layout/useLayout';
import { progressProps } from './progress';

type StepProgressProps = {
  totalSteps: number;
  /** Counted from 1. */
  activeStep: number;
  /** Marks the current step alone instead of every step up to it. */
  highlightCurrentStepOnly?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Laid over the built-in active colour; its inactive counterpart goes straight over the grey
   * base.
   */
  activeItemStyle?: StyleProp<ViewStyle>;
  inactiveItemStyle?: StyleProp<ViewStyle>;
};

/** How far the member has come through a sequence: one thin bar for each step. */
export function StepProgress({
  totalSteps,
  activeStep,
  highlightCurrentStepOnly = false,
  style,
  activeItemStyle,
  inactiveItemStyle,
}: StepProgressProps) {
  // Has to stay above the early return, since hooks must run in the same order at each drawing.
  const { isTabletDevice } = useLayout();
  // Written as a negation so that NaN or a missing number also ends here. Step 4 of 3 and step 0
  // both give null.
  if (!(totalSteps > 0 && activeStep > 0 && activeStep <= totalSteps)) return null;

  // For step 2 of 3 this marks bars 1 and 2, or bar 2 alone when only the current one is
  // highlighted.
  const isActive = (step: number) =>
    highlightCurrentStepOnly ? step === activeStep : step <= activeStep;

  return (
    <View
      {...progressProps(activeStep, totalSteps)}
      style={[styles.row, !isTabletDevice && styles.fill, style]}
    >
      {Array.from({ length: totalSteps }, (_, index) => (
        <View
          key={index}
          testID={`StepProgressStep-${index}`}
          style={[
            styles.step,
            isActive(index + 1) ? [styles.active, activeItemStyle] : inactiveItemStyle,
          ]}
        />
      ))}
    </View>
  );
}

export default StepProgress;

/**
 * The bars share the row equally between their minimum and maximum width. On a tablet the row
 * itself does not get `fill`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[4] },
  fill: { flex: 1 },
  step: {
    flex: 1,
    height: height[4],
    minWidth: width[8],
    maxWidth: width[40],
    borderRadius: 10000,
    backgroundColor: colors.ink100,
  },
  active: { backgroundColor: colors.semanticSuccess },
});
