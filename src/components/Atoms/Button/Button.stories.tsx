/*
 * Documents the button's props and shows one primary button with a text. The rows passed to
 * controls describe the props by kind, and args give the story its starting values; type is set
 * there without a row of its own.
 */
import { boolean, controls, fn, number, other, property, style, text } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { Button } from '@/components/buttons/Button';

export default {
  title: 'Atoms/Button',
  component: Button,
  decorators: [inFrame({ padding: 20 })],
  argTypes: controls(
    fn('onPress', 'Used to determine the onPress action', { required: true, defaultValue: 'null' }),
    text('text', 'Used to text to display when the button is not loading', { required: true }),
    style('style', 'An overriding style for the button'),
    text('testID', 'A test ID for the button, and a test ID prefix for the spinner and container', {
      defaultValue: 'Button',
    }),
    text('accessibilityLabel', 'The accessibility ID for the button', {
      defaultValue: 'undefined',
    }),
    boolean(
      'isLoading',
      'The loading state used to determine if text or a spinner should be shown',
      { defaultValue: false },
    ),
    property('loadingSpinnerColor', 'The colour for the loading spinner'),
    text('icon', 'Optional icon to be displayed on the button', { defaultValue: false }),
    number('iconSize', 'Optional icon size', { summary: 'string', defaultValue: '24' }),
    text('iconColor', 'Optional override for the icon colour', { defaultValue: false }),
    text('iconSet', 'The icon set for the icon'),
    other('ref', 'reference', 'An optional ref for accessing the touchable opacity', {
      summary: 'object',
    }),
  ),
} satisfies Presentation<typeof Button>;

/**
 * isLoading starts as false so that the text is seen. By its row, true shows a spinner instead,
 * whose colour is loadingSpinnerColor.
 */
export const Basic: Story<typeof Button> = {
  args: { text: 'Click me!', type: 'primary', isLoading: false },
};
