/*
 * Catalogue entry for the logo placeholder, whose background fades between two colours that can be
 * picked in the controls.
 */
import { choice, controls, other, style } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { LoadingLogo } from '@/components/loading/LoadingLogo';

export default {
  title: 'Molecules/LoadingLogo',
  component: LoadingLogo,
  argTypes: controls(
    choice('size', ['S', 'M', 'L'], 'The size of the placeholder'),
    other('primaryColor', 'ColorValue', 'The primary color of the background', {
      control: 'color',
    }),
    other('secondaryColor', 'ColorValue', 'The color the fade of the animation changes to', {
      control: 'color',
    }),
    style('containerStyle', 'Overriding style for the loading container'),
  ),
} satisfies Presentation<typeof LoadingLogo>;

/**
 * Sets only the size, so both fade colours come from the component unless the controls supply
 * them.
 */
export const Basic: Story<typeof LoadingLogo> = { args: { size: 'S' } };
