/*
 * Holds the sections of the home tab, which are filled in two steps. First the whole list of
 * sections is stored; then the retailers of each category section arrive on their own and are put
 * into the section they belong to. The sections must therefore be in place before their retailers.
 */
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';
import type { RetailerListItem } from './retailerCategories';

/** One section of the home tab; what `content` holds depends on `type`. */
export type HomepageSection = { type: string; key: number; content: unknown };

/** A "retailerCategory" section's content: its retailers arrive after the section. */
export type CategoryCard = {
  key: number;
  isLoading: boolean;
  heading: string;
  description?: string;
  hashList: string[];
  accent?: boolean;
  showBackground?: boolean;
  categoryLogo?: string;
  retailers: RetailerListItem[];
  isFirstRetailer: boolean;
};

export type HomepageContentState = { sections: HomepageSection[]; isLoading: boolean };

const replace = replaceField<HomepageContentState>();

export const homepageContent = sliceReducer<HomepageContentState>(
  { sections: [], isLoading: false },
  {
    [ACTIONS.ContentStackLoading]: replace('isLoading'),
    [ACTIONS.SetHomepageContent]: replace('sections'),
    // Here index is compared with a section's key, not with its place in the array: for keys 4, 7
    // and 9, index 7 changes the second section. Without a match every section stays as it is and
    // the data is dropped. The cast is unchecked, so the key must belong to a category card.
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
