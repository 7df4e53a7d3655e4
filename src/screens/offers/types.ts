import type { RetailerScreenParams } from '@/screens/retailers';

/** The screens of the Offers tab and what they are opened with. */
export type OffersStackParams = {
  OffersMainPage: undefined;
  OffersCategory: { category: string };
  OfferTerms: { category: string; offerId: string };
  RetailerSearchEntry: undefined;
  RetailerScreen: RetailerScreenParams;
};
