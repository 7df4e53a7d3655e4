import { Analytics } from '@/core/analytics/Analytics';
import { Category, Level } from '@/core/analytics/tables';
import { processDestinationUrl } from '@/core/links/destination';
import { watchPage } from '@/core/navigation/watchPage';
import { showPageOnItsWay } from '@/core/ports';
import type { Offer } from '@/core/store/slices/offersContent';

const describeOffer = ({ id, title, retailerName }: Offer, position: number, section: string) => ({
  offerCollectionItemId: id,
  offerCollectionName: section,
  offerCampaignEntryTitle: title,
  offerCarouselItemId: position,
  offerRetailerName: retailerName,
});

/** One post for all the cards of a strip or list. */
export const reportDisplayedOffers = (offers: Offer[], section: string) =>
  Analytics.submitBulk(
    Category.Offers,
    'displayedOfferCollectionItem',
    Level.Info,
    offers.map((offer, position) => describeOffer(offer, position, section)),
  );

/** Leads to the shop, in the phone's browser. */
export function openOffer(offer: Offer, position: number, section: string) {
  const hasLeft = watchPage();
  const open = async () => {
    await Analytics.offers('tappedOfferCollectionItem', describeOffer(offer, position, section));
    if (!hasLeft()) await processDestinationUrl(offer.retailerDeepLink);
  };
  // From the tap on: the report may take its time, too.
  showPageOnItsWay(open(), hasLeft);
}
