/*
 * Puts the link component on show in the catalogue. The default export ties the title and
 * component to a table of controls, one for each documented prop, and the story supplies the args
 * it is first drawn with.
 */
import { about, controls, fn, style, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { Link } from '@/components/buttons/Link';

export default {
  title: 'Atoms/Link',
  component: Link,
  parameters: about('A link component to be used within mobile applications'),
  argTypes: controls(
    fn('onPress', 'Used to determine the onPress action', { required: true, defaultValue: 'null' }),
    text('text', 'The text to display', { required: true }),
    text('iconName', 'The name of an icon to display', { defaultValue: 'undefined' }),
    style('containerStyle', 'Additional overriding style for the touchable opacity'),
    style('textStyle', 'Additional overriding style for the text'),
    text('testID', 'A test ID for the link'),
    text('accessibilityLabel', 'The accessibility ID for the link', { defaultValue: 'undefined' }),
    style('iconStyle', 'Additional overriding style for the icon'),
  ),
} satisfies Presentation<typeof Link>;

/**
 * Only the label is set. The icon name and the three style overrides stay undefined, so what
 * appears is the component's own look.
 */
export const Basic: Story<typeof Link> = { args: { text: 'Click me!' } };
