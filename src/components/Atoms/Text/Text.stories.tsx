/*
 * Shows the base text component in the catalogue, with controls for its content, style, selection,
 * press handling and font scaling. The story sets a press handler and a press style together, so
 * that the response to a touch can be seen.
 */
import { boolean, controls, fn, number, style, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { Text } from '@/components/texts/Text';

export default {
  title: 'Atoms/Text',
  component: Text,
  args: {},
  argTypes: controls(
    text(
      'children',
      'The children/text to display which can be a string or another component such as another Text',
      { summary: 'node' },
    ),
    style('style', 'The overriding style used', { defaultValue: 'undefined' }),
    boolean('selectable', 'Whether the text can be selected/highlighted for copying', {
      defaultValue: false,
    }),
    text('testID', 'The testID of the text', { defaultValue: 'undefined' }),
    number(
      'adjustsFontSizeToFit',
      'Pass it together with a set numberOfLines, so that the text always sits inside its box and never truncates. DOES NOT WORK IN THE CATALOGUE',
    ),
    fn('onPress', 'Used to determine the onPress action', { defaultValue: 'null' }),
    fn(
      'onPressStyle',
      'Used to determine the pressable styling, potentially based on hovered/focused/pressed state',
      { summary: 'style | (state) => style | undefined', defaultValue: '' },
    ),
    number(
      'overrideFontScaling',
      'The font scaling used to emulate that of the accessibility options',
    ),
    boolean('allowFontScaling', 'Manages font scaling regarding system preferences', {
      defaultValue: true,
    }),
  ),
} satisfies Presentation<typeof Text>;

/**
 * A scaling of 1 keeps the text at its set size of 18. Raise it to see how the text looks with
 * larger accessibility settings.
 */
export const Basic: Story<typeof Text> = {
  args: {
    children: 'Welcome to qby-component-library!',
    style: { fontSize: 18 },
    // Does nothing itself, but gives the text a press to react to.
    onPress: () => {},
    // Halves the opacity while pressed. Otherwise the result is `false`, which React Native
    // ignores as a style.
    onPressStyle: ({ pressed }) => pressed && { opacity: 0.5 },
    overrideFontScaling: 1,
  },
};
