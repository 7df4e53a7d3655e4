/*
 * Catalogue entry for the pair of texts giving a cause's amount raised and supporter count, with
 * controls for their size and font weight.
 */
import { choice, controls, style, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { CauseCardInformation } from '@/screens/causes/pieces/CauseCardInformation';

export default {
  title: 'Molecules/CauseCardInformation',
  component: CauseCardInformation,
  argTypes: controls(
    text('raisedInformation', 'The text for the amount raised', { required: true }),
    text('supporterInformation', 'The text for the number of supporters', { required: true }),
    choice('size', ['small', 'medium', 'large'], 'The size of component to render'),
    choice('weight', ['light', 'regular'], 'The weight of the family to render'),
    style('containerStyle', 'The container style used', { defaultValue: 'Container Style' }),
  ),
} satisfies Presentation<typeof CauseCardInformation, 'weight'>;

/**
 * Both texts arrive complete, thousands separator and wording included, as in '4,000 supporters'.
 * The size and weight must be among the options listed in the controls above, here 'small' and
 * 'light'.
 */
export const Basic: Story<typeof CauseCardInformation, 'weight'> = {
  args: {
    raisedInformation: '£36.53 raised',
    supporterInformation: '4,000 supporters',
    size: 'small',
    weight: 'light',
  },
};
