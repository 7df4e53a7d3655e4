import { memo } from 'react';

import { ErrorHandler } from '@/components/loading/ErrorHandler';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import type { Offer } from '@/core/store/slices/offersContent';

import { OfferCard } from './OfferCard';
import { openOffer } from './openOffer';

type OfferEntryProps = {
  offer: Offer;
  /** Place in the strip or list, from 0. */
  position: number;
  /** Title of the section that the offer stands in. */
  category: string;
  width?: number;
};

/** An offer as the card of a strip or list, which leads to its shop and to its terms. */
export const OfferEntry = memo(function OfferEntry({
  offer,
  position,
  category,
  width,
}: OfferEntryProps) {
  const { id, title, description, retailerName, termsAndConditions } = offer;
  const openTerms = () => navigate(ROUTES.OfferTerms, { category, offerId: id });
  return (
    <ErrorHandler subject={offer}>
      <OfferCard
        testID={`OfferCard-${position}`}
        retailerName={retailerName}
        logoUrl={offer.logoUrl}
        backgroundUrl={offer.backgroundUrl}
        offerTitle={title}
        offerDescription={description}
        offerCode={offer.voucherCode}
        offerExpiry={offer.endDate}
        pillText={offer.pillText}
        onItemPress={() => openOffer(offer, position, category)}
        onLinkPress={termsAndConditions ? openTerms : undefined}
        width={width}
      />
    </ErrorHandler>
  );
});
