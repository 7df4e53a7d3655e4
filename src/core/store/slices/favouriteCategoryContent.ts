/*
 * Stores onboarding content of unknown shape; the field is absent at first, so readers must check
 * before using it.
 */
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type FavouriteCategoryContentState = { onboardingContent?: unknown };

export const favouriteCategoryContent = sliceReducer<FavouriteCategoryContentState>(
  {},
  {
    [ACTIONS.AddFavouriteOnboardingContent]:
      replaceField<FavouriteCategoryContentState>()('onboardingContent'),
  },
);
