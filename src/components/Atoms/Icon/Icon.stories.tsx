/*
 * Shows one icon by name, black and 24 in size, with rows for its name, size, colour and style.
 */
import { about, controls, number, style, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { Icon } from '@/components/pictures/Icon';

export default {
  title: 'Atoms/Icon',
  component: Icon,
  parameters: about('An icon component used within mobile applications'),
  argTypes: controls(
    text('name', 'Name of the icon to display', { required: true }),
    number('size', 'Size of the icon, usually picked from the design tokens'),
    text('color', 'Colour of the icon, usually picked from the design tokens'),
    style('style', 'Optional style override for the Text component'),
  ),
} satisfies Presentation<typeof Icon>;

/**
 * svg is set here without a row in argTypes, so the table above doesn't describe it.
 */
export const Basic: Story<typeof Icon> = {
  args: { name: 'account', color: 'black', size: 24, svg: false },
};
