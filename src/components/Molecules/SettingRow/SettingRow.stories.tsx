/*
 * Shows a settings row and describes its optional parts: a second line, a warning, the kind of
 * arrow, a container style and the space above the divider.
 */
import { boolean, controls, fn, number, style, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { SettingRow } from '@/components/lists/SettingRow';

export default {
  title: 'Molecules/SettingRow',
  component: SettingRow,
  argTypes: controls(
    fn('onPress', 'A callback that will be called on item press', { required: true }),
    text('iconName', 'Name of the left side icon', { required: true }),
    text('firstLineText', 'Main text of the row', { required: true }),
    text('secondLineText', 'Secondary text of the row'),
    boolean(
      'showWarning',
      'A boolean value to display/not display a red warning on the right side',
    ),
    boolean(
      'isLink',
      'A boolean value to determine which type of arrow to display on the right side',
    ),
    style('containerStyle', 'Additional overriding style for the container'),
    number('spaceToDivider', 'Value for margin from main content to divider', {
      defaultValue: 16,
    }),
  ),
} satisfies Presentation<typeof SettingRow>;

/**
 * Passes just the icon and the main text, so the row appears in its plainest form. The optional
 * parts stay unset until a control supplies them, and the component's own defaults apply until
 * then.
 */
export const Basic: Story<typeof SettingRow> = {
  args: { iconName: 'settings', firstLineText: 'Settings' },
};
