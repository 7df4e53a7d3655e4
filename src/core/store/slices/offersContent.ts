import type { OfferSection, OffersPromotionalCard } from '../../types';
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type OffersContentState = {
  offersCategories: OfferSection[];
  promotionalCards: OffersPromotionalCard[];
  isLoading: boolean;
};

const replace = replaceField<OffersContentState>();

export const offersContent = sliceReducer<OffersContentState>(
  { offersCategories: [], promotionalCards: [], isLoading: false },
  {
    [ACTIONS.SetOffersLoading]: replace('isLoading'),
    [ACTIONS.SetOffersContent]: replace('offersCategories'),
    [ACTIONS.SetOffersPromotionalCards]: replace('promotionalCards'),
  },
);
