/*
 * Catalogue entry for the home screen header, stretched to the full width of its frame. The header
 * has two faces, one for users who have raised money and one for those who have not, and the story
 * supplies texts for both. Changing the amount in the controls is enough to move between them.
 */
import { controls, fn, property } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { HomeHeader } from '@/components/headers/HomeHeader';
import { colors } from '@/theme';

export default {
  title: 'Molecules/HomeHeader',
  component: HomeHeader,
  decorators: [inFrame({ width: '100%' })],
  argTypes: controls(
    property('title', 'Title to display when the donation amount is more than 0.'),
    property('hasNotRaisedTitle', 'Title to display when the donation amount is 0 or undefined.'),
    property(
      'hasNotRaisedSubhead',
      'Subheading to display when the donation amount is 0 or undefined.',
    ),
    property(
      'amountRaised',
      'The amount of money raised. Will only display if greater than 0. Expects format of {x.xx} returned from the api.',
    ),
    property(
      'hasNotRaisedButtonText',
      'Button Text to display when the donation amount is 0 or undefined.',
    ),
    fn('onPress', 'Function handler for the donations link.'),
    fn(
      'hasNotRaisedOnPress',
      'Function handler for the button when the donation amount is 0 or undefined.',
      { action: 'onPress' },
    ),
    property('backgroundColor', 'Background color of the header'),
    property('textColor', 'The color of the text to be displayed in the header'),
    property('backgroundImage', 'The default background image for the header'),
    property('backgroundImageMobile', 'The background image to display in the mobile view'),
    property('backgroundImageTablet', 'The background image to display in the tablet view'),
    property('isTablet', 'Is the current device a tablet?'),
  ),
} satisfies Presentation<typeof HomeHeader>;

/**
 * Used as both the default and the mobile background. The path is a literal relative to this
 * folder, since the bundler resolves image requires at build time; moving this file means updating
 * it.
 */
const decoration = require('../../../assets/images/examples/decoration-mobile.png');

/**
 * With an amount of '£12,345.67' the control descriptions call for `title`; the `hasNotRaised`
 * texts are for an amount of 0 or undefined. Separate mobile and tablet pictures are supplied, so
 * switching `isTablet` has an image ready either way.
 */
export const Basic: Story<typeof HomeHeader> = {
  args: {
    title: 'YOU’VE RAISED',
    hasNotRaisedTitle: 'Start Raising!',
    hasNotRaisedSubhead: 'You haven’t raised any donations yet. Let us show you how to.',
    amountRaised: '£12,345.67',
    hasNotRaisedButtonText: 'Show me how to raise',
    backgroundColor: colors.primary,
    textColor: colors.ink500,
    backgroundImage: decoration,
    backgroundImageMobile: decoration,
    backgroundImageTablet: require('../../../assets/images/examples/decoration-non-mobile.png'),
    isTablet: false,
    // Gives the header a callable handler that has no effect on the story.
    onAmountDisplayed: () => {},
  },
};
