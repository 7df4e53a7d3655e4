/** Builds the tree of categories in the store, one level at a time. */
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import { newestOnly } from '@/core/helpers/newestOnly';
import type { NavigationObject } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import {
  makePlaceholderRetailerList,
  type RetailerCategory,
} from '@/core/store/slices/retailerCategories';
import type { AppThunk } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import type { RetailerSubCategory } from '@/core/api/retailers';
import { RetailerStrings } from '@/strings/retailers';

/** Its retailers are loaded once it is shown. */
const makeNode = ({ name, categoryPath }: RetailerSubCategory, key: number): RetailerCategory => ({
  key,
  isLoading: true,
  heading: name,
  description: '',
  categoryPath,
  retailers: makePlaceholderRetailerList(),
});

const makeRootNode = (category: RetailerSubCategory, key: number): RetailerCategory => ({
  ...makeNode(category, key),
  subCategories: null,
  categories: null,
});

const beginRoot = newestOnly();

/** Ends before the answer is there. */
export const getRetailerRootCategories =
  (registeredCharity: boolean): AppThunk =>
  (dispatch) => {
    const isOvertaken = beginRoot();
    const finish = (type: string, payload?: RetailerCategory[]) => {
      if (!isOvertaken()) dispatch({ type, payload });
    };

    dispatch({ type: ACTIONS.CategoryLoadRootStart });
    ApiClient.getRetailerCategories(registeredCharity)
      .then((categories) => categories.map(makeRootNode))
      .then(
        (payload) => finish(ACTIONS.CategoryLoadRootCompleted, payload),
        (error) => {
          reportFailure('loading root category threw an error', error);
          finish(ACTIONS.CategoryLoadRootFailed);
        },
      );
  };

/** Opens a root category: its sub-categories, or its retailers when it has none. */
export const navigateToSubCategory =
  (category: RetailerCategory, navigation: NavigationObject): AppThunk =>
  (dispatch) => {
    const { key: parentKey, heading: title, categoryPath, categories } = category;
    const subCategories = category.subCategories ?? [];
    if (subCategories.length === 0) {
      navigation.navigate(ROUTES.BrowseRetailerList, { category, parentKey });
      return;
    }

    if (!categories) {
      // The last one holds what the service puts in none of the others, and all the rest as well.
      const other = { name: RetailerStrings.otherSubCategory, categoryPath };
      dispatch({
        type: ACTIONS.CategoryLoadSubCategoryCompleted,
        payload: { parentKey, data: [...subCategories, other].map(makeNode) },
      });
    }
    navigation.navigate(ROUTES.BrowseSubCategory, { parentKey, title });
  };
