/*
 * Catalogue entry for the form error message, with controls for its text, styles and accessibility
 * label.
 */
import { controls, style, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { FormError } from '@/components/forms/FormError';

export default {
  title: 'Molecules/FormError',
  component: FormError,
  argTypes: controls(
    text('text', 'The text value', { required: true }),
    style('containerStyle', 'Additional styling for the container'),
    style('textStyle', 'Additional styling for the text (also applies to icon)'),
    text('accessibilityLabel', 'The accessibility label'),
  ),
} satisfies Presentation<typeof FormError>;

/**
 * The long sample text is useful for checking how the message wraps; both style props are left
 * unset.
 */
export const Basic: Story<typeof FormError> = {
  args: {
    text: 'It looks like there’s no quillbury account created by using your Facebook profile. Try logging in with Apple ID or by using your email and password.',
  },
};
