/*
 * Shows the message bar in the catalogue, inside a full area painted in the canvas colour of the
 * theme. The sample args sit on the default export rather than on the story, which is why the
 * story itself is empty.
 */
import { about, controls, property, style, text } from '@/catalogue/controls';
import { inFullArea, type Presentation, type Story } from '@/catalogue/framework';
import { MessageBar } from '@/components/messages/MessageBar';
import { colors } from '@/theme';

export default {
  title: 'Atoms/MessageBar',
  component: MessageBar,
  parameters: about('A message bar displayed to the user'),
  decorators: [inFullArea({ style: { backgroundColor: colors.monoCanvas } })],
  args: {
    text: 'Your post was sent and is now under review',
    iconName: 'message-confirmation',
    firstActionText: 'Undo',
    // Does nothing when pressed; it gives the first action a handler to go with its "Undo" label.
    firstActionOnPress: () => {},
    secondActionText: 'Cancel',
    secondActionOnPress: () => {},
    isTablet: false,
  },
  argTypes: controls(
    text('text', 'The text value', { required: true }),
    text('iconName', 'The name of the icon to display', { required: true }),
    property('iconColor', 'The colour of the icon'),
    style('containerStyle', 'Additional styling for the container'),
    style('textStyle', 'Additional styling for the text (also applies to icon)'),
    text('accessibilityLabel', 'The accessibility label'),
    text('firstActionText', 'The text to display beside the right icon', { required: true }),
  ),
} satisfies Presentation<typeof MessageBar>;

/**
 * Draws the bar from the shared `args` above, so a change to those changes this story.
 */
export const Basic: Story<typeof MessageBar> = {};
