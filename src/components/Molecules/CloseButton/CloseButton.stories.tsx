/*
 * Catalogue entry for the close button, with controls for its press handler, colour and label.
 */
import { controls, fn, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { CloseButton } from '@/components/buttons/CloseButton';

export default {
  title: 'Molecules/CloseButton',
  component: CloseButton,
  argTypes: controls(
    fn('onPress', 'Used to determine the onPress action'),
    property('color', 'The color value used for the icon and text'),
    property('showLabel', 'To show label or not', { control: 'boolean', defaultValue: true }),
  ),
} satisfies Presentation<typeof CloseButton>;

/**
 * Passes no args of its own, so the look rests on the component's defaults and the controls.
 */
export const Basic: Story<typeof CloseButton> = {};
