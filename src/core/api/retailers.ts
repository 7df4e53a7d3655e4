/** Retailers, their categories and the search for them. */
import { Analytics } from '../analytics/Analytics';
import { Level } from '../analytics/tables';
import { AppConfig } from '../config/AppConfig';
import type { HeadlineRates } from '../helpers/rates';
import { httpClient } from '../http/httpClient';
import { pathSegment } from '../http/paths';
import { publicly, readDetail, readDetails, readSearchPage, reporting } from './requests';

const { v3Urls, appName } = AppConfig;

export type RetailerRate = { rate: string; description: string };

export type RetailerAppSettings = {
  internalBrowserTabletIos?: boolean;
  internalBrowserTabletAndroid?: boolean;
  internalBrowserPhoneIos?: boolean;
  internalBrowserPhoneAndroid?: boolean;
};

export type Retailer = {
  id: number;
  /** 40 hexadecimal digits. */
  hash: string;
  name: string;
  /** The retailer's path segment on the web site. */
  uri: string;
  logoUri: string;
  /** Missing for a retailer that gives nothing at the moment. */
  headlineRates?: HeadlineRates | null;
  rates?: RetailerRate[];
  description?: string;
  conditions?: string;
  appSettings?: RetailerAppSettings | null;
};

export type RetailerSubCategory = { name: string; categoryPath: string };

/** `retailer` is null when the service has none for the hash. */
export type BulkRetailer = { hash: string; retailer: Retailer | null };

export type CategoryContents = {
  category: { categoryPath: string };
  totalRetailerCount: number;
  subCategories: RetailerSubCategory[];
  retailers: { retailer: Retailer }[];
};

export type RetailerHit = {
  id: number;
  hash: string;
  name: string;
  logoUrl: string;
  /** Missing for a retailer that gives nothing at the moment. */
  rate?: string | null;
};

/** Registered charities get rates and retailers of their own. */
const forCause = (registeredCharity: boolean) =>
  `?supportingRegisteredCharity=${registeredCharity}`;

export const getRetailerBulkData = reporting(
  async (hashes: string[], registeredCharity: boolean) => {
    const body = await publicly.post(v3Urls.retailerBulk + forCause(registeredCharity), hashes);
    const retailers = readDetail<BulkRetailer[]>(body, 'retailers');
    if (retailers.length === 0) {
      Analytics.monitoring(Level.Warn, {
        message: 'getRetailerBulk returned no retailers',
        registeredCharity,
        xRequestId: readDetails<{ xRequestId?: string }>(body).xRequestId,
        idList: hashes,
      });
    }
    return retailers;
  },
);

export const getRetailerByHash = reporting(
  async (hash: string, registeredCharity: boolean) =>
    readDetail<Retailer>(
      await publicly.get(v3Urls.retailerHash + pathSegment(hash) + forCause(registeredCharity)),
      'retailer',
    ),
  (retailerHash) => ({ retailerHash }),
);

export const getRetailerCategories = reporting(async (registeredCharity: boolean) =>
  readDetail<RetailerSubCategory[]>(
    await publicly.get(v3Urls.retailerCategories + forCause(registeredCharity)),
    'results',
  ),
);

/** The path names the category and those above it, so its "/" are part of the address. */
export const getRetailerCategoryContents = reporting(
  async (
    categoryPath: string,
    registeredCharity: boolean,
    count?: number,
  ): Promise<CategoryContents> => {
    const limit = count === undefined ? '' : `&retailers=${count}`;
    const body = await publicly.get(
      `${v3Urls.retailerCategories}${categoryPath}${forCause(registeredCharity)}&whitelabel=${appName}${limit}`,
    );
    const result = readDetail<
      Omit<CategoryContents, 'retailers'> & { retailers?: (Retailer | { retailer: Retailer })[] }
    >(body, 'result');
    const retailers = result.retailers ?? [];
    if (retailers.length === 0) {
      Analytics.monitoring(Level.Warn, {
        message: `getRetailerCategoryContents returned no retailers for ${categoryPath}`,
        registeredCharity,
        xRequestId: readDetails<{ xRequestId?: string }>(body).xRequestId,
        category: categoryPath,
        count,
      });
    }
    return {
      ...result,
      // The service lists retailers as they are or each in a record of its own.
      retailers: retailers.map((item) => ('retailer' in item ? item : { retailer: item })),
    };
  },
);

export const getRetailerSearch = reporting(
  async (query: string, registeredCharity: boolean, perPage?: number, page?: number) => {
    const url =
      `${v3Urls.searchQuery}?q=${encodeURIComponent(query)}` +
      `&supportingRegisteredCharity=${registeredCharity}&whitelabel=${appName}` +
      (perPage === undefined ? '' : `&perPage=${perPage}`) +
      (page === undefined ? '' : `&page=${page}`);
    return readSearchPage<RetailerHit>(await publicly.get(url));
  },
);

export const getExcludedRetailers = async () =>
  readDetail<unknown[]>((await httpClient.get(v3Urls.exludeRetailers)).data, 'excludedRetailers');
