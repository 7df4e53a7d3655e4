/*
 * Shows a donation receipt with sample purchase data; the controls table describes three of the
 * props, and the story's args fill in the others it needs.
 */
import { controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { pictureUrl } from '@/catalogue/sampleData';
import { Reciept } from '@/screens/donations/confirmation/Reciept';

export default {
  title: 'Molecules/Reciept',
  component: Reciept,
  argTypes: controls(
    property('amount', 'amount to display on Reciept'),
    property('donationText', 'donation text to display on Reciept'),
    property('showDonationStatePill', 'Show donation state pill'),
  ),
} satisfies Presentation<typeof Reciept>;

/**
 * Both amounts are strings, not numbers. A retailer image is supplied although showRetailerImage
 * is false, so switching that flag on already has a picture to use.
 */
export const Basic: Story<typeof Reciept> = {
  args: {
    amount: '0.65',
    donationText: 'donation',
    showRetailerImage: false,
    retailerImage: { uri: pictureUrl() },
    showDonationStatePill: true,
    donationState: 'Pending',
    retailerName: 'Charity',
    purchaseDate: '2022-01-01',
    amountSpent: '0.65',
    transactionId: '3200-6666-8888-9999',
    showInfoIcon: true,
  },
};
