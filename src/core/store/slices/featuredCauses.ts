/*
 * Holds the list of featured causes with a loading flag and an availability flag, which are set by
 * separate actions.
 */
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type FeaturedCause = {
  name: string;
  causeHash: string;
  location?: string;
  /** In pounds. */
  amount: number;
  /** With thousands commas. */
  supporters: string;
  logo: string | null;
  image: string | null;
};

export type FeaturedCausesState = {
  contentLoading: boolean;
  contentAvailable: boolean;
  content: FeaturedCause[];
};

export const featuredCauses = sliceReducer<FeaturedCausesState>(
  { contentLoading: false, contentAvailable: false, content: [] },
  {
    [ACTIONS.FeaturedCausesLoading]: replaceField<FeaturedCausesState>()('contentLoading'),
    // An empty list also counts as available, so contentAvailable tells "loaded, but none" from
    // "not loaded yet". The loading flag is left as it is.
    [ACTIONS.SetFeaturedCausesContent]: (state, content: FeaturedCause[]) => ({
      ...state,
      contentAvailable: true,
      content,
    }),
  },
);
