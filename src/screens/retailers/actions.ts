/** Loads retailers into the store. */
import { ApiClient } from '@/core/api/ApiClient';
import { isIOS, isTablet } from '@/core/config/device';
import { newestOnly } from '@/core/helpers/newestOnly';
import { donationRateAvailable, makeDonationMessage } from '@/core/helpers/rates';
import { sanitiseString } from '@/core/helpers/text';
import { getCurrentNetworkState, handleNetworkState } from '@/core/appState/network';
import type { AppThunk } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import type { RetailerDetailsRecord, RetailerTarget } from '@/core/store/slices/retailerDetails';
import type { CategoryCard } from '@/core/store/slices/homepageContent';
import type { Retailer, RetailerAppSettings } from '@/core/api/retailers';
import type { RetailerCategory, RetailerListItem } from '@/core/store/slices/retailerCategories';

/** The member's own cause decides about rates and retailers. */
type RegisteredCharity = boolean;

export const searchForRetailers = (
  query: string,
  page: number,
  perPage: number,
  registeredCharity: RegisteredCharity,
) => ApiClient.getRetailerSearch(query, registeredCharity, perPage, page);

/** The service chooses the browser for each kind of device. */
function usesInAppBrowser(settings: RetailerAppSettings) {
  if (isTablet()) {
    return isIOS() ? settings.internalBrowserTabletIos : settings.internalBrowserTabletAndroid;
  }
  return isIOS() ? settings.internalBrowserPhoneIos : settings.internalBrowserPhoneAndroid;
}

/** Throws when the answer lacks what the page cannot do without. */
const makeDetails = (hash: string, retailer: Retailer) => {
  if (!retailer.name) throw new Error('The retailer has no name');
  return {
    hash,
    name: retailer.name,
    uri: retailer.uri,
    logoUri: retailer.logoUri,
    donation: makeDonationMessage(retailer.headlineRates),
    donationsAvailable: donationRateAvailable(retailer.headlineRates),
    rates: retailer.rates,
    description: sanitiseString(retailer.description ?? ''),
    terms: retailer.conditions,
    useInAppBrowser: retailer.appSettings ? usesInAppBrowser(retailer.appSettings) : false,
  } as RetailerDetailsRecord;
};

const fetchDetails = async (hash: string, registeredCharity: RegisteredCharity) =>
  makeDetails(hash, await ApiClient.getRetailerByHash(hash, registeredCharity));

export const getRetailerDetailsStarted = (payload: RetailerTarget) => ({
  type: ACTIONS.RetailerGetStart,
  payload,
});

/**
 * The retailer that each target asked for last. Pages of one target share their place in the store,
 * so an answer to an earlier page would put its shop behind the later page's button.
 */
const lastAsked: Partial<Record<RetailerTarget, string>> = {};
const beginDetails = newestOnly();

/** False once another page of the target has asked for a retailer of its own. */
export const isLastAskedRetailer = (target: RetailerTarget, hash: string) =>
  lastAsked[target] === hash;

/** Ends before the answer is there. */
export const getRetailerDetails =
  (hash: string, registeredCharity: RegisteredCharity, targetScreen: RetailerTarget): AppThunk =>
  (dispatch) => {
    lastAsked[targetScreen] = hash;
    const isOvertaken = beginDetails(targetScreen);
    const finish = (type: string, payload: unknown) => {
      if (!isOvertaken()) dispatch({ type, payload });
    };

    fetchDetails(hash, registeredCharity).then(
      (data) => finish(ACTIONS.RetailerGetCompleted, { data, targetScreen }),
      () => finish(ACTIONS.RetailerGetFailed, targetScreen),
    );
  };

/** For a page that is open: what it shows stays until the answer is there, and without one. */
export const renewRetailerDetails =
  (
    hash: string,
    registeredCharity: RegisteredCharity,
    targetScreen: RetailerTarget,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isOvertaken = beginDetails(targetScreen);
    const data = await fetchDetails(hash, registeredCharity);
    if (!isOvertaken()) {
      dispatch({ type: ACTIONS.RetailerGetCompleted, payload: { data, targetScreen } });
    }
  };

const makeListItem = (
  { name, logoUri, headlineRates, hash }: Retailer,
  position: number,
): RetailerListItem => ({
  key: position + 1,
  name,
  imageUrl: logoUri,
  donation: makeDonationMessage(headlineRates),
  hash,
});

/** Fills a card of the home screen with the retailers that the content names. */
export const loadHomeScreenCategoryContent =
  (
    { key, hashList }: Pick<CategoryCard, 'key' | 'hashList'>,
    registeredCharity: RegisteredCharity,
    lastRoute: string,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await getCurrentNetworkState();
      const answer = await ApiClient.getRetailerBulkData(hashList, registeredCharity);
      const data = answer.flatMap(({ retailer }) => retailer ?? []).map(makeListItem);
      dispatch({
        type: ACTIONS.SetContentStackCategoryRetailerData,
        payload: { index: key, data },
      });
    } catch {
      dispatch(handleNetworkState(false, lastRoute));
    }
  };

type CategoryRequest = {
  category: Pick<RetailerCategory, 'key' | 'categoryPath'>;
  /** How many retailers a preview wants; all of them without it. */
  limit?: number;
  /** The root category above a sub-category. */
  parentKey?: number;
  registeredCharity: RegisteredCharity;
};

/** For each category: a preview that comes late must not cut the full list. */
const beginContents = newestOnly();

/** Fails when the retailers cannot be had: the place that shows them says so. */
export const loadRetailerCategoryContents =
  (request: CategoryRequest): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { category, limit, parentKey, registeredCharity } = request;
    const isOvertaken = beginContents(`${parentKey}/${category.key}`);
    const contents = await ApiClient.getRetailerCategoryContents(
      category.categoryPath,
      registeredCharity,
      limit,
    );
    if (isOvertaken()) return;
    const payload = {
      index: category.key,
      path: contents.category.categoryPath,
      numRetailers: contents.totalRetailerCount,
      subCategories: contents.subCategories,
      retailers: contents.retailers
        .slice(0, limit)
        .map(({ retailer }, position) => makeListItem(retailer, position)),
    };
    dispatch(
      parentKey === undefined
        ? { type: ACTIONS.SetCategoryRetailerData, payload }
        : { type: ACTIONS.SetSubCategoryRetailerData, payload: { parentKey, ...payload } },
    );
  };
