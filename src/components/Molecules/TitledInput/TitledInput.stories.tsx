/*
 * Shows the text input with a title and subtitle above it, and an error message.
 */
import { controls, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { inputControls } from '@/catalogue/inputControls';
import { TitledInput } from '@/components/forms/TitledInput';

/**
 * The shared helper takes this story's errorMessage entry and returns a list of input controls,
 * which is spread in after the title and subtitle.
 */
export default {
  title: 'Molecules/TitledInput',
  component: TitledInput,
  argTypes: controls(
    text('titleText', 'The title text to display above the input', { required: true }),
    text('subtitleText', 'The subtitle text to display above the input and below the title'),
    ...inputControls(text('errorMessage', 'The error message to be displayed')),
  ),
} satisfies Presentation<typeof TitledInput>;

/**
 * The error message is set from the start, not produced by checking input.
 */
export const Basic: Story<typeof TitledInput> = {
  args: {
    titleText: 'Email Address',
    subtitleText: 'We will never pass your details to anyone without your permission',
    errorMessage: 'Email addresses must be in the correct format, like name@example.com',
  },
};
