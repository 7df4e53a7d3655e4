/*
 * Shows the step indicator of a carousel in the catalogue, framed in a darker ink colour with
 * padding around it.
 */
import { about, controls, property } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { Slider } from '@/components/carousels/Slider';
import { colors, spacing } from '@/theme';

export default {
  title: 'Atoms/Slider',
  component: Slider,
  parameters: about('A slider component used to indicate steps in the mobile app'),
  decorators: [inFrame({ backgroundColor: colors.ink300, padding: spacing[16] })],
  argTypes: controls(
    property('numberOfSteps', 'The number of steps in the slider'),
    property('activeStep', 'The active step in the slider, beginning at index 1'),
    property('activeColor', 'The background colour of the active step'),
    property('inactiveColor', 'The background colour of the inactive step'),
  ),
} satisfies Presentation<typeof Slider>;

/**
 * Steps count from 1, so `activeStep: 1` marks the first of the four and 4 would mark the last.
 * Both step colours are left to the component.
 */
export const Basic: Story<typeof Slider> = {
  args: { numberOfSteps: 4, activeStep: 1 },
};
