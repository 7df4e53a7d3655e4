/*
 * Shows the performance card in the catalogue within a frame of 180 by 100, since the card is
 * meant for a small tile and not for the full width.
 */
import { boolean, controls, fn, text } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { PerformanceCard } from '@/screens/causeAdmin/main/PerformanceCard';

export default {
  title: 'Atoms/PerformanceCard',
  component: PerformanceCard,
  decorators: [inFrame({ width: 180, height: 100 })],
  argTypes: controls(
    text('amount', 'An amount to be displayed on the card', { required: true }),
    boolean('isCurrency', 'Boolean determining if the amount should be formatted as a currency'),
    text('description', 'Description for the card', { required: true }),
    fn('onPress', 'Used to determine the onPress action', { required: true, action: undefined }),
  ),
} satisfies Presentation<typeof PerformanceCard>;

/**
 * `amount` is text, not a number, even when it stands for money. `isCurrency` asks the card to
 * format '1985' as a currency amount.
 */
export const Basic: Story<typeof PerformanceCard> = {
  args: { amount: '1985', isCurrency: true, description: 'Donations raised' },
};
