/*
 * Shows a pill with an icon on each side of its text. Args hold the text and its style, and render
 * supplies the icons, each with a margin of 8 towards the text.
 */
import { about, controls, property } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { Icon } from '@/components/pictures/Icon';
import { InfoPill } from '@/components/texts/InfoPill';
import { colors, height } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

export default {
  title: 'Atoms/InfoPill',
  component: InfoPill,
  parameters: about('A pill to display info'),
  decorators: [inFrame({ padding: 20 })],
  argTypes: controls(
    property('text', 'Text to display in pill'),
    property('backgroundColor', 'The background colour for the pill'),
    property('containerStyle', 'Styling to apply to the container', { control: 'object' }),
  ),
} satisfies Presentation<typeof InfoPill>;

/**
 * color follows the spread font style, so white replaces a colour which that style may bring.
 */
export const Basic: Story<typeof InfoPill> = {
  args: {
    text: 'New feature',
    textStyle: { ...globalStyles.preminiRegularFont, color: colors.white },
  },
  // The spread stands last here, so the two icons are defaults: an arg named leftIconComponent or
  // rightIconComponent replaces the one written above it.
  render: (args) => (
    <InfoPill
      leftIconComponent={
        <Icon
          iconSet="qby-icons"
          name="star-popular"
          size={height[16]}
          color={colors.primary}
          style={{ marginRight: 8 }}
        />
      }
      rightIconComponent={
        <Icon
          iconSet="zuny-icons"
          name="arrow-right"
          size={height[16]}
          color="white"
          style={{ marginLeft: 8 }}
        />
      }
      {...args}
    />
  ),
};
