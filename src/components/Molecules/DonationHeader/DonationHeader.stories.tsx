/*
 * Catalogue entry for the header that shows the amount raised next to a link explaining donations.
 */
import { controls, fn, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { DonationHeader } from '@/screens/causeAdmin/money/DonationHeader';

export default {
  title: 'Molecules/DonationHeader',
  component: DonationHeader,
  argTypes: controls(
    property('amountRaised', 'Placeholder text and value to display'),
    property('linkText', 'Text to display on the link button'),
    property('amountRaisedSize', 'Is amount raised text regular or large size', {
      options: ['regular', 'large'],
    }),
    property('paddingHorizontal', 'What left/right padding should be applied', {
      control: 'number',
    }),
    fn('linkOnPress', 'The function to call when pressing the link', { action: 'onPress' }),
  ),
} satisfies Presentation<typeof DonationHeader>;

/**
 * `amountRaised` is an object rather than a string: `placeholder` carries the label and `amount`
 * the formatted figure. The size must be 'regular' or 'large', the two options its control offers.
 */
export const Basic: Story<typeof DonationHeader> = {
  args: {
    amountRaised: { placeholder: 'YOU’VE RAISED', amount: '£1.24' },
    linkText: 'Donations explained',
    amountRaisedSize: 'regular',
  },
};
