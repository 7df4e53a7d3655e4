import { retailersAvailable } from '../../helpers/retailersAvailable';
import type { RetailerCategory, RetailerListItem, RetailerSubCategory } from '../../types';
import { ACTIONS } from '../actions';
import { sliceReducer } from '../slice';

export type RetailerCategoriesState = {
  isError: boolean;
  isLoading: boolean;
  dataAvailable: boolean;
  categories: RetailerCategory[];
};

export type CategoryContents = {
  index: number;
  path: string;
  numRetailers: number;
  subCategories: RetailerSubCategory[];
  retailers: RetailerListItem[];
};

const blank: RetailerCategoriesState = {
  isError: false,
  isLoading: false,
  dataAvailable: false,
  categories: [],
};

const completed = (categories: RetailerCategory[]): RetailerCategoriesState => ({
  isError: false,
  isLoading: false,
  dataAvailable: true,
  categories,
});

const changeNode = (
  nodes: RetailerCategory[],
  key: number,
  change: (node: RetailerCategory) => Partial<RetailerCategory>,
) => nodes.map((node) => (node.key === key ? { ...node, ...change(node) } : node));

const filled = ({ retailers, subCategories, numRetailers }: CategoryContents) => ({
  isLoading: false,
  retailers,
  subCategories,
  description: retailersAvailable(numRetailers),
});

export const retailerCategories = sliceReducer(blank, {
  [ACTIONS.CategoryLoadRootStart]: () => ({ ...blank, isLoading: true }),
  [ACTIONS.CategoryLoadRootFailed]: () => ({ ...blank, isError: true }),
  [ACTIONS.CategoryLoadRootCompleted]: (_, categories: RetailerCategory[]) => completed(categories),
  [ACTIONS.CategoryLoadSubCategoryCompleted]: (
    { categories },
    { parentKey, data }: { parentKey: number; data: RetailerCategory[] },
  ) => completed(changeNode(categories, parentKey, () => ({ categories: data }))),
  [ACTIONS.SetCategoryRetailerData]: ({ categories }, contents: CategoryContents) =>
    completed(changeNode(categories, contents.index, () => filled(contents))),
  [ACTIONS.SetSubCategoryRetailerData]: (
    { categories },
    contents: CategoryContents & { parentKey: number },
  ) =>
    completed(
      changeNode(categories, contents.parentKey, ({ categories: children }) =>
        children
          ? { categories: changeNode(children, contents.index, () => filled(contents)) }
          : {},
      ),
    ),
});
