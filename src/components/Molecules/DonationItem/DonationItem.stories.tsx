/*
 * Catalogue entry for one donation rate row, without custom controls; the rate is passed as ready
 * text, '5.0%'.
 */
import type { Presentation, Story } from '@/catalogue/framework';
import { DonationItem } from '@/screens/retailers/details/DonationItem';

export default {
  title: 'Molecules/DonationItem',
  component: DonationItem,
} satisfies Presentation<typeof DonationItem>;

export const Basic: Story<typeof DonationItem, 'onPress'> = {
  args: {
    onPress: () => {},
    accessibilityLabel: 'DonationItem',
    rate: '5.0%',
    description: 'Sale',
  },
};
