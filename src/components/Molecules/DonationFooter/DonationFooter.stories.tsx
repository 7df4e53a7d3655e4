/*
 * Catalogue entry for the donation history footer, made of a heading, a link and an icon.
 */
import { controls, fn, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { DonationFooter } from '@/screens/donations/history/DonationFooter';

export default {
  title: 'Molecules/DonationFooter',
  component: DonationFooter,
  argTypes: controls(
    property('heading', 'Text to display within the footer'),
    property('linkText', 'Text to display on the link button'),
    property('icon', 'The icon to display in the footer'),
    property('paddingHorizontal', 'What left/right padding should be applied', {
      control: 'number',
    }),
    fn('linkOnPress', 'The function to call when pressing the link', { action: 'onPress' }),
  ),
} satisfies Presentation<typeof DonationFooter>;

/**
 * No `linkOnPress` is given here; the controls declare it under the action name 'onPress'.
 * `paddingHorizontal` is also left out, so the component's own handling of a missing value
 * applies.
 */
export const Basic: Story<typeof DonationFooter> = {
  args: {
    heading: "Can't see your donation?",
    linkText: 'Make a claim',
    icon: 'donations-missing',
  },
};
