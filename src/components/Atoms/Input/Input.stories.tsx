/*
 * Documents the plain input with the rows from inputControls, plus one for font scaling.
 */
import { about, boolean, controls, fn, number } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { inputControls } from '@/catalogue/inputControls';
import { Input } from '@/components/forms/Input';

/**
 * The order of the arguments matters: inputControls takes the first as the error row and puts the
 * others among the callbacks, so onClearField follows onSubmitEditing.
 */
export default {
  title: 'Atoms/Input',
  component: Input,
  parameters: about('An input component used within mobile applications'),
  decorators: [inFrame({ width: '100%', flexDirection: 'row', justifyContent: 'center' })],
  argTypes: controls(
    ...inputControls(
      boolean('isErrored', 'If the input is in an errored state', { defaultValue: false }),
      fn('onClearField', 'Called when clearable icon is clicked', { defaultValue: 'undefined' }),
    ),
    number(
      'overrideFontScaling',
      'The font scaling used to emulate that of the accessibility options',
    ),
  ),
} satisfies Presentation<typeof Input>;

/**
 * placeholder stands before the spread, so one from args wins, even if it is undefined.
 */
export const Basic: Story<typeof Input> = (args) => (
  <Input placeholder="Please enter your email" {...args} />
);
