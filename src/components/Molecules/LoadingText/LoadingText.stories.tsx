/*
 * Catalogue entry for the text placeholder, framed at full width. The controls offer four types
 * and two alignments, and the story begins with a left-aligned 'top' line.
 */
import { controls, property } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { LoadingText } from '@/components/loading/LoadingText';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';

export default {
  title: 'Molecules/LoadingText',
  component: LoadingText,
  decorators: [inFrame({ width: '100%' })],
  argTypes: controls(
    property('primaryColor', 'The primary color of the background'),
    property('secondaryColor', 'The color the fade of the animation changes to'),
    property('type', 'The type of the loading text', {
      options: ['top', 'bottom', 'header', 'multiline'],
    }),
    property('alignment', 'The alignment of the text in container', {
      options: ['left', 'center'],
    }),
    property('containerStyle', 'Overriding style for the loading text container'),
  ),
} satisfies Presentation<typeof LoadingText>;

/**
 * The container style takes its measures from the theme. The bracketed numbers are keys into the
 * theme scales, so a new value has to exist there as a key. The fade colours are left to the
 * component.
 */
export const Basic: Story<typeof LoadingText> = {
  args: {
    type: 'top',
    alignment: 'left',
    containerStyle: {
      margin: spacing[16],
      padding: spacing[16],
      borderWidth: borderWidth[1],
      borderBottomColor: colors.ink300,
      borderRadius: borderRadius[2],
    },
  },
};
