/*
 * Catalogue entry for the payment card carousel, showing it once with two cards and once with
 * none. The default export holds an empty list and handlers that do nothing, which serve as shared
 * args for both stories. Each story therefore sets only `cards`.
 */
import { array, controls, fn } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { PaymentCardCarousel } from '@/screens/instore/PaymentCardCarousel';
import { colors } from '@/theme';

/**
 * Shared options for the three handler controls, so they stay identical; a change here affects all
 * of them.
 */
const callback = { required: true, action: 'onPress', defaultValue: 'undefined' };

export default {
  title: 'Molecules/PaymentCardCarousel',
  component: PaymentCardCarousel,
  args: {
    cards: [],
    onAddCardPress: () => {},
    onDeleteCardPress: () => {},
    onInfoPress: () => {},
  },
  argTypes: controls(
    array('cards', 'The list of payment cards to display'),
    fn('onAddCardPress', 'Function to call when Add Card button/link is pressed', callback),
    fn('onDeleteCardPress', 'Function to call when Delete Card button is pressed', callback),
    fn('onInfoPress', 'Function to call when Info icon is pressed', callback),
  ),
  decorators: [inFrame({ width: '100%' })],
} satisfies Presentation<typeof PaymentCardCarousel>;

/**
 * Fields common to both sample cards. Each entry spreads this first and then adds its own id,
 * colour and pending flag.
 */
const card = { cardSchemeType: 'VISA', last4digits: '1234', expiryDate: '10/23' };

export const Basic: Story<typeof PaymentCardCarousel> = {
  args: {
    cards: [
      { ...card, cardId: 1, color: '#a249bb', pending: true },
      { ...card, cardId: 2, color: colors.ink500, pending: false },
    ],
  },
};

export const NoCards: Story<typeof PaymentCardCarousel> = { args: { cards: [] } };
