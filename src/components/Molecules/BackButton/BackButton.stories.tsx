/*
 * Shows the back button in the catalogue, with one control for its label.
 */
import { boolean, controls } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { BackButton } from '@/components/buttons/BackButton';

export default {
  title: 'Molecules/BackButton',
  component: BackButton,
  argTypes: controls(
    boolean('showLabel', 'If the back label should be displayed', { defaultValue: false }),
  ),
} satisfies Presentation<typeof BackButton>;

/**
 * Turns the label on, as it is listed as hidden by default.
 */
export const Basic: Story<typeof BackButton> = { args: { showLabel: true } };
