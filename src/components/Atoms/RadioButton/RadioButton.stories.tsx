/*
 * Shows a group of radio buttons in the catalogue. The controls describe the options, the change
 * listener and a style for each part of a button, and the story fills in three options together
 * with a complete look for the icon.
 */
import { about, controls, fn, object, style } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { RadioButton } from '@/components/forms/RadioButton';

export default {
  title: 'Atoms/RadioButton',
  component: RadioButton,
  parameters: about('Radio button used with mobile appplications'),
  argTypes: controls(
    object('data', 'data to be used for radio button', { summary: 'RadioButtonData' }),
    fn('onPress', 'Listener function for when the value is updated', {
      required: true,
      defaultValue: 'null',
      action: 'onValueChange',
    }),
    style('radioButtonIconStyle', 'Overriding style for the radio button icon'),
    style('radioButtonInnerIconStyle', 'Overriding style for the radio button inner icon'),
    style('radioButtonTextStyle', 'Overriding style for the radio button text'),
    style('radioButtonStyle', 'Overriding style for the radio button'),
  ),
} satisfies Presentation<typeof RadioButton>;

/**
 * Each radius is half the side, which makes circles: 24 with 12 for the ring, 16 with 8 for the
 * dot. Inside the 1-wide border 22 remain, so a centred dot has a gap of 3 all round. Change a
 * size and its radius together.
 */
export const Basic: Story<typeof RadioButton> = {
  args: {
    data: [
      { text: 'option a', value: '1' },
      { text: 'option b', value: '2' },
      { text: 'option c', value: '3' },
    ],
    radioButtonIconStyle: {
      borderWidth: 1,
      borderColor: '#9EB5BC',
      backgroundColor: 'white',
      width: 24,
      height: 24,
      borderRadius: 12,
      marginRight: 12,
    },
    radioButtonInnerIconStyle: {
      width: 16,
      height: 16,
      backgroundColor: '#0C4758',
      borderRadius: 8,
    },
    radioButtonTextStyle: { fontSize: 18 },
  },
};
