/*
 * Shows the step progress component in the catalogue, in a white frame that takes the full width
 * and is padded on the inside.
 */
import { about, controls, property } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { StepProgress } from '@/components/carousels/StepProgress';
import { colors, spacing } from '@/theme';

export default {
  title: 'Atoms/StepProgress',
  component: StepProgress,
  parameters: about('A step progress component used to show steps in the mobile app'),
  decorators: [inFrame({ width: '100%', backgroundColor: colors.white, padding: spacing[16] })],
  argTypes: controls(
    property('totalSteps', 'The total number of steps in the step progress'),
    property('activeStep', 'The active step in the step progress, beginning at index 1'),
  ),
} satisfies Presentation<typeof StepProgress>;

/**
 * Counting starts at 1, so this is the second of three steps, with one before it and one after.
 */
export const Basic: Story<typeof StepProgress> = {
  args: { totalSteps: 3, activeStep: 2 },
};
