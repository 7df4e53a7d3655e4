/*
 * Holds what the Offers tab shows: offers grouped in sections, and promotional cards, each set by
 * its own action. A null in place of the sections empties the list and raises isError, while an
 * empty array empties it without an error. The next load that brings an array clears the error
 * again.
 */
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type Offer = {
  id: string;
  title: string;
  description: string;
  voucherCode?: string;
  pillText?: string;
  endDate: string | null;
  logoUrl: string;
  backgroundUrl?: string;
  retailerDeepLink: string;
  termsAndConditions?: string;
  retailerName: string;
};

export type OfferSection = { sectionTitle: string; offers: Offer[] };

/** A card of the Offers tab's promotional carousel, as the content service sends it. */
export type OffersPromotionalCard = {
  cardUid: string;
  headerText?: string;
  subhead?: string;
  textColour?: string;
  textAlignment?: string;
  backgroundColour?: string;
  /**
   * Both the image and its url can be missing, so each level needs a check; the same goes for the
   * two tablet images.
   */
  backgroundImage?: { url?: string } | null;
  backgroundImageTabletPortrait?: { url?: string } | null;
  backgroundImageTabletLandscape?: { url?: string } | null;
  showButton?: boolean;
  solidButton?: boolean;
  buttonText?: string;
  buttonColour?: string;
  buttonTextColour?: string;
  destination?: string;
  destinationUrl?: string;
  cardTitle?: string;
};

export type OffersContentState = {
  offersCategories: OfferSection[];
  promotionalCards: OffersPromotionalCard[];
  isLoading: boolean;
  /** The last load has failed: having no offers then says nothing. */
  isError: boolean;
};

const replace = replaceField<OffersContentState>();

/**
 * Before the first load the state looks the same as after a successful load without offers, since
 * all flags start as false.
 */
export const offersContent = sliceReducer<OffersContentState>(
  { offersCategories: [], promotionalCards: [], isLoading: false, isError: false },
  {
    [ACTIONS.SetOffersLoading]: replace('isLoading'),
    /** Null when they could not be loaded. */
    [ACTIONS.SetOffersContent]: (state, sections: OfferSection[] | null) => ({
      ...state,
      offersCategories: sections ?? [],
      isError: sections === null,
    }),
    [ACTIONS.SetOffersPromotionalCards]: replace('promotionalCards'),
  },
);
