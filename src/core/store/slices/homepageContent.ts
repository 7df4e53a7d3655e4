import type { CategoryCard, HomepageSection, RetailerListItem } from '../../types';
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type HomepageContentState = { sections: HomepageSection[]; isLoading: boolean };

const replace = replaceField<HomepageContentState>();

export const homepageContent = sliceReducer<HomepageContentState>(
  { sections: [], isLoading: false },
  {
    [ACTIONS.ContentStackLoading]: replace('isLoading'),
    [ACTIONS.SetHomepageContent]: replace('sections'),
    [ACTIONS.SetContentStackCategoryRetailerData]: (
      state,
      { index, data }: { index: number; data: RetailerListItem[] },
    ) => ({
      ...state,
      sections: state.sections.map((section) =>
        section.key === index
          ? {
              ...section,
              content: { ...(section.content as CategoryCard), isLoading: false, retailers: data },
            }
          : section,
      ),
    }),
  },
);
