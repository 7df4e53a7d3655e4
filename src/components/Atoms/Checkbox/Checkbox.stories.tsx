/*
 * Shows a checkbox with a long consent text as its label. The rows describe the props, args set
 * the starting state, and render adds the label, which is a styled element and not a plain string.
 */
import { about, boolean, controls, fn, other } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { Checkbox } from '@/components/forms/Checkbox';
import { Text } from '@/components/texts/Text';
import { spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

export default {
  title: 'Atoms/Checkbox',
  component: Checkbox,
  parameters: about('A checkbox component used within mobile applications'),
  decorators: [inFrame({ padding: spacing[16] })],
  argTypes: controls(
    fn('onValueChange', 'Listener function for when the value is updated', {
      required: true,
      defaultValue: 'null',
    }),
    boolean('disabled', 'Should the checkbox be disabled?', {
      summary: 'string',
      defaultValue: false,
    }),
    boolean('value', 'Default Value of the checkbox', {
      required: true,
      summary: 'string',
      defaultValue: true,
    }),
    other('label', '<Text>Label</Text>', 'Optional element to be used as the label'),
  ),
} satisfies Presentation<typeof Checkbox>;

/**
 * Both flags are spelled out, so the story passes an enabled, unticked state although the row for
 * value gives true as its default.
 */
export const Basic: Story<typeof Checkbox> = {
  args: { disabled: false, value: false },
  // label comes after the spread and so replaces one from args; disabled, value and the other args
  // pass through unchanged.
  render: (args) => (
    <Checkbox
      {...args}
      label={
        <Text style={[globalStyles.tinyRegularFont, globalStyles.colorInk500]}>
          I agree to quillbury contacting me by email, phone or SMS with offers and updates to help
          me raise donations for my good cause.
        </Text>
      }
    />
  ),
};
