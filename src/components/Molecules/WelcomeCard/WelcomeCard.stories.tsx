/*
 * Shows the welcome card with a still picture, sample texts and a button label. The controls table
 * also describes the animation, the handlers, the breakpoint and the close colour, which the story
 * leaves out or sets to a fixed starting value.
 */
import { controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { pictureUrl } from '@/catalogue/sampleData';
import { Breakpoint } from '@/components/layout/Breakpoint';
import { WelcomeCard } from '@/screens/signIn/welcome/WelcomeCard';

export default {
  title: 'Molecules/WelcomeCard',
  component: WelcomeCard,
  argTypes: controls(
    property('title', 'The content to display'),
    property('description', 'The description to display'),
    property('imageSource', 'The image source; the animation is used when both are given'),
    property('lottieView', 'The animation view, which does not work in the catalogue', {
      control: false,
    }),
    property('buttonText', 'The text to show on the button'),
    property('onButtonPress', 'Function called when the button is pressed', { control: false }),
    property('cardWidth', 'The maximum width of the card'),
    property('onClose', 'Function called when the close button is pressed', { control: false }),
    property('breakpoint', 'The breakpoint to style the card for', { options: [0, 1, 2, 3, 4] }),
    property('closeColor', 'The color value used for the close icon and text'),
  ),
} satisfies Presentation<typeof WelcomeCard>;

/**
 * No lottieView is passed, so the picture is what the card has to show; by the table's description
 * an animation would take its place. The image is given as a plain address string. The card's
 * width limit of 320 and its breakpoint are independent, so changing one leaves the other as it
 * is.
 */
export const Basic: Story<typeof WelcomeCard> = {
  args: {
    imageSource: pictureUrl(),
    title: 'Welcome to the quillbury app!',
    description:
      'Spend online with your favourite brands and they’ll donate part of what you spend to the cause of your choice. Shopping that gives something back.',
    buttonText: 'Sign up to quillbury',
    cardWidth: 320,
    breakpoint: Breakpoint.Breakpoint375,
    isCurrent: true,
  },
};
