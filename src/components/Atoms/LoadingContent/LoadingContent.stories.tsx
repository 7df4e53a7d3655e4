/*
 * Shows the animated loading placeholder in the catalogue. The controls cover its two colours, its
 * timing and whether it is visible, and the story gives a value to each of these.
 */
import { about, boolean, controls, number, style, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { LoadingContent } from '@/components/loading/LoadingContent';

export default {
  title: 'Atoms/LoadingContent',
  component: LoadingContent,
  parameters: about('A placeholder component used within mobile applications'),
  argTypes: controls(
    text('primaryColor', 'The primary color of the background', { summary: 'color' }),
    text('secondaryColor', 'The color the fade of the animation changes to', { summary: 'color' }),
    number('duration', 'The duration of a complete animation in milliseconds'),
    boolean('visible', 'Show the animation on loading and set to false to hide', {
      required: true,
    }),
    style('containerStyle', 'Overriding style for the loading content'),
  ),
} satisfies Presentation<typeof LoadingContent>;

/**
 * `visible` has to be true for the animation to show. With these values the background fades
 * between light grey and the paler whitesmoke, one complete animation taking 1000 ms, or one
 * second.
 */
export const Basic: Story<typeof LoadingContent> = {
  args: {
    visible: true,
    primaryColor: 'lightgrey',
    secondaryColor: 'whitesmoke',
    duration: 1000,
  },
};
