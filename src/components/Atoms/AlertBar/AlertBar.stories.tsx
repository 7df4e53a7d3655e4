/*
 * Shows the alert bar with a message and a link. The link's text and the container's style come
 * from args, where they can be edited, while the message is written into render and stays fixed.
 */
import { Text } from 'react-native';

import { controls, fn, other, style, text } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { AlertBar } from '@/components/messages/AlertBar';
import { colors } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

export default {
  title: 'Atoms/AlertBar',
  component: AlertBar,
  decorators: [inFrame({ width: '100%' })],
  argTypes: controls(
    other(
      'children',
      'node',
      'The children/text to display on the left which can be a string or another component such as another Text',
    ),
    fn('onLinkPress', 'Used to determine the onPress action', {
      action: 'onPress',
      defaultValue: 'null',
    }),
    text('linkText', 'The text to display in the link'),
    style('containerStyle', 'Additional overriding style for the container'),
    style('linkContainerStyle', 'Additional overriding style for the link touchable opacity'),
    style('linkTextStyle', 'Additional overriding style for the link text'),
    text('testID', 'A test ID'),
    text('linkAccessibilityLabel', 'The accessibility ID for the link', {
      defaultValue: 'undefined',
    }),
  ),
} satisfies Presentation<typeof AlertBar>;

export const Basic: Story<typeof AlertBar> = {
  args: { linkText: 'Change cause', containerStyle: { backgroundColor: colors.secondary } },
  // Children written between the tags take precedence over a children prop from the spread, so
  // this message is passed whatever args hold. It goes in as an element, not a string, and so
  // brings its own font and colour.
  render: (args) => (
    <AlertBar {...args}>
      <Text style={[globalStyles.tinyRegularFont, globalStyles.colorInk500]}>
        You&apos;ve chosen to support “Riverside Community Garden”
      </Text>
    </AlertBar>
  ),
};
