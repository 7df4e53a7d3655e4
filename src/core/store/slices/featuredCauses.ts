import type { FeaturedCause } from '../../types';
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type FeaturedCausesState = {
  contentLoading: boolean;
  contentAvailable: boolean;
  content: FeaturedCause[];
};

export const featuredCauses = sliceReducer<FeaturedCausesState>(
  { contentLoading: false, contentAvailable: false, content: [] },
  {
    [ACTIONS.FeaturedCausesLoading]: replaceField<FeaturedCausesState>()('contentLoading'),
    [ACTIONS.SetFeaturedCausesContent]: (state, content: FeaturedCause[]) => ({
      ...state,
      contentAvailable: true,
      content,
    }),
  },
);
