import type { CardItem, MemberOfferItem, RetailerItem } from '@/core/api/instore';
import { colors } from '@/theme';

import type { InstoreRetailer, PaymentCardDetails } from './types';

/** Given to the cards in turn. */
export const Cardcolors = [colors.ink500, '#1373B4', '#088c6f', '#666fb4', '#be3737'];

export const transformCardResponse = (card: CardItem, position: number): PaymentCardDetails => ({
  cardSchemeType: card.scheme,
  last4digits: card.card_number.slice(-4),
  color: Cardcolors[position % Cardcolors.length],
  expiryDate: `${card.expiry_month}/${card.expiry_year}`,
  pending: !card.active,
  cardId: card.id,
});

/** Only stores with an offer for the member give a donation. */
export function getMappedRetailersOffers(
  retailers: RetailerItem[],
  offers: MemberOfferItem[],
): InstoreRetailer[] {
  // A store's first offer counts. Its id may be a number in one answer and text in the other.
  const offerOf = new Map(
    [...offers].reverse().map((offer) => [String(offer.trading_name_id), offer]),
  );
  return retailers.flatMap(({ id, title, images }) => {
    const percentage = offerOf.get(String(id))?.highest_rebate_rate?.value;
    return percentage == null ? [] : { id, percentage, logo: images?.logo ?? '', name: title };
  });
}
