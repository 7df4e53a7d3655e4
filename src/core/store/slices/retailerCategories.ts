import type { RetailerSubCategory } from '../../api/retailers';
import { makeDonationMessage, type HeadlineRates } from '../../helpers/rates';
import { retailersAvailable } from '../../helpers/storedTexts';
import { ACTIONS } from '../actions';
import { sliceReducer } from '../slice';

/** Stands alone in a retailer list that is still loading. */
type RetailerPlaceholder = {
  key: 0;
  name: null;
  imageUrl: null;
  donation: null;
  hash: 0;
  isPlaceholder: true;
};

/** One retailer in a carousel, list or grid; `key` counts from 1. */
export type RetailerListItem =
  | {
      key: number;
      name: string;
      imageUrl: string;
      donation: string;
      hash: string;
      isPlaceholder?: false;
    }
  | RetailerPlaceholder;

/** One node of the browse tree; `key` is its position among its siblings. */
export type RetailerCategory = {
  key: number;
  isLoading: boolean;
  heading: string;
  description: string;
  categoryPath: string;
  retailers: RetailerListItem[];
  subCategories?: RetailerSubCategory[] | null;
  /** Root nodes only: the child nodes, once the member has opened the category. */
  categories?: RetailerCategory[] | null;
  subCategoriesNeedLoading?: boolean;
};

/** Stands for a list of retailers that is still loading. */
export const makePlaceholderRetailerList = (): RetailerListItem[] => [
  { key: 0, name: null, imageUrl: null, donation: null, hash: 0, isPlaceholder: true },
];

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

/** By the retailer's hash. */
export type RetailerRates = Record<string, HeadlineRates | null>;

/** The same list with other rates, for those that are known. */
export const withRates = (retailers: RetailerListItem[], rates: RetailerRates) =>
  retailers.map((retailer) =>
    retailer.hash in rates && !retailer.isPlaceholder
      ? { ...retailer, donation: makeDonationMessage(rates[retailer.hash]) }
      : retailer,
  );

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

const changeRates = (nodes: RetailerCategory[], rates: RetailerRates): RetailerCategory[] =>
  nodes.map((node) => ({
    ...node,
    retailers: withRates(node.retailers, rates),
    categories: node.categories && changeRates(node.categories, rates),
  }));

const filled = ({ retailers, subCategories, numRetailers }: CategoryContents) => ({
  isLoading: false,
  retailers,
  subCategories,
  description: retailersAvailable(numRetailers),
});

/** Contents that come while the categories load were asked for during an earlier visit. */
const fillNode = (
  state: RetailerCategoriesState,
  key: number,
  fill: (node: RetailerCategory) => Partial<RetailerCategory>,
) => (state.isLoading ? state : completed(changeNode(state.categories, key, fill)));

export const retailerCategories = sliceReducer(blank, {
  [ACTIONS.CategoryLoadRootStart]: () => ({ ...blank, isLoading: true }),
  [ACTIONS.CategoryLoadRootFailed]: () => ({ ...blank, isError: true }),
  [ACTIONS.CategoryLoadRootCompleted]: (_, categories: RetailerCategory[]) => completed(categories),
  [ACTIONS.CategoryLoadSubCategoryCompleted]: (
    { categories },
    { parentKey, data }: { parentKey: number; data: RetailerCategory[] },
  ) => completed(changeNode(categories, parentKey, () => ({ categories: data }))),
  [ACTIONS.SetCategoryRetailerData]: (state, contents: CategoryContents) =>
    fillNode(state, contents.index, () => filled(contents)),
  [ACTIONS.SetSubCategoryRetailerData]: (
    state,
    contents: CategoryContents & { parentKey: number },
  ) =>
    fillNode(state, contents.parentKey, ({ categories: children }) =>
      children ? { categories: changeNode(children, contents.index, () => filled(contents)) } : {},
    ),
  [ACTIONS.SetCategoryRates]: (state, rates: RetailerRates) => ({
    ...state,
    categories: changeRates(state.categories, rates),
  }),
});
