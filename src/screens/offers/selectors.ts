import type { OffersContentState } from '@/core/store/slices/offersContent';

/** Sections are known by their titles; of two with the same title the first one counts. */
export const selectOfferCategory = ({ offersCategories }: OffersContentState, title: string) =>
  offersCategories.find(({ sectionTitle }) => sectionTitle === title);

export const selectTermsFromOffer = (
  content: OffersContentState,
  title: string,
  offerId: string,
): string =>
  selectOfferCategory(content, title)?.offers.find(({ id }) => id === offerId)
    ?.termsAndConditions ?? '';
