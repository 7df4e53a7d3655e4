/*
 * Shows a payment card for each of the two schemes, both pending, with digits, id and expiry date
 * of their own. The names in order match the exports.
 */
import { choice, controls, fn, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { PaymentCard } from '@/screens/instore/PaymentCard';

/**
 * The name expiryDate fits the date pattern in preview.tsx, yet its value is a short text such as
 * '12/24' and not a full date, so the row asks for a text control explicitly.
 */
export default {
  title: 'Atoms/PaymentCard',
  component: PaymentCard,
  order: ['VisaCard', 'MasterCard'],
  argTypes: controls(
    choice('cardSchemeType', ['VISA', 'MASTERCARD']),
    text('last4digits', 'The last 4 digits of the card', { defaultValue: '1234' }),
    text('cardId', 'The id of the card', { defaultValue: '1' }),
    text('expiryDate', 'The expiry date of the card', {
      defaultValue: '12/24',
      control: { type: 'text' },
    }),
    fn('onDelete'),
  ),
} satisfies Presentation<typeof PaymentCard>;

export const VisaCard: Story<typeof PaymentCard> = {
  args: {
    cardSchemeType: 'VISA',
    last4digits: '1234',
    cardId: '1',
    expiryDate: '12/24',
    pending: true,
    onDelete: () => {},
  },
};

export const MasterCard: Story<typeof PaymentCard> = {
  args: {
    cardSchemeType: 'MASTERCARD',
    last4digits: '5678',
    cardId: '2',
    expiryDate: '12/25',
    pending: true,
    onDelete: () => {},
  },
};
