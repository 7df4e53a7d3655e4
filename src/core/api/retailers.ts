/** Retailers, causes, the search for both, the member's favourites and a cause's supporters. */
import { Analytics } from '../analytics/Analytics';
import { Level } from '../analytics/tables';
import { AppConfig } from '../config/AppConfig';
import type { Cause, Retailer, RetailerSubCategory } from '../types';
import { httpClient } from '../http/httpClient';
import { pathSegment } from '../http/paths';
import { asMember, publicly, readDetail, readDetails, reporting, withoutMember } from './requests';

const { v3Urls, supporterListUrls, appName } = AppConfig;

type Id = number | string;

/** `retailer` is null when the service has none for the hash. */
export type BulkRetailer = { hash: string; retailer: Retailer | null };

export type CategoryContents = {
  category: { categoryPath: string };
  totalRetailerCount: number;
  subCategories: RetailerSubCategory[];
  retailers: { retailer: Retailer }[];
};

export type RetailerHit = { id: number; hash: string; name: string; logoUrl: string; rate: string };

export type CauseHit = {
  id: number;
  hash: string;
  name: string;
  formattedLocation?: string;
  [field: string]: unknown;
};

export type SearchPage<Hit> = {
  details: { page: number; size: number; from: number; count: number };
  results: Hit[];
};

/** One row of a cause's supporter list; `id` is its place in the page, counted from 1. */
export type SupporterListEntry = {
  id: number;
  name: string;
  avatar: string | null;
  amountRaised: number;
  position: number;
};

type Supporter = {
  user: Pick<SupporterListEntry, 'name' | 'avatar'>;
  leaderboard: Pick<SupporterListEntry, 'amountRaised' | 'position'>;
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

function readSearchPage<Hit>(body: unknown): SearchPage<Hit> {
  const { page, size, from, count, results } = readDetail<
    SearchPage<Hit>['details'] & { results: Hit[] }
  >(body, 'result');
  return { details: { page, size, from, count }, results };
}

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

/** `filters` are further query fields: they narrow the search, or replace the two given here. */
export const getCauseSearch = reporting(
  async (
    query: string,
    perPage: number,
    page: number,
    filters?: Record<string, string | number>,
  ): Promise<SearchPage<CauseHit>> => {
    const found = readSearchPage<CauseHit & { formattedlocation?: string }>(
      await publicly.get(`${v3Urls.causeSearchQuery}?q=${encodeURIComponent(query)}`, {
        perPage,
        page,
        ...filters,
      }),
    );
    return {
      ...found,
      results: found.results.map((hit) => ({ ...hit, formattedLocation: hit.formattedlocation })),
    };
  },
);

export const getExcludedRetailers = async () =>
  readDetail<unknown[]>((await httpClient.get(v3Urls.exludeRetailers)).data, 'excludedRetailers');

export const getUserFavourites = reporting(async () =>
  readDetail<Retailer[]>(
    await asMember.get(`${v3Urls.userFavourites}?page=1&perPage=25&whitelabel=${appName}`),
    'retailers',
  ),
);

const favouriteUrl = (hash: string) => `${v3Urls.userFavourites}/${pathSegment(hash)}`;

export const addUserFavourite = reporting(async (hash: string) =>
  readDetail<Retailer>(await asMember.put(favouriteUrl(hash)), 'retailer'),
);

export const removeUserFavourite = reporting(async (hash: string) => {
  await asMember.delete(favouriteUrl(hash));
});

export const getCauseByHash = reporting(
  async (hash: string) =>
    readDetail<Cause>(await publicly.get(v3Urls.causeHash + pathSegment(hash)), 'cause'),
  (causeHash) => ({ causeHash }),
);

export const getCauseById = reporting(
  async (id: Id) =>
    readDetail<Cause>(await withoutMember.get(`${v3Urls.causeHash}id:${pathSegment(id)}`), 'cause'),
  (id) => ({ id }),
);

export const getCauseBulk = reporting(async (ids: Id[]) =>
  readDetail<Cause[]>((await httpClient.post(v3Urls.causeBulk, ids)).data, 'causes'),
);

/** Gives the member's new cause. */
export const changeCause = reporting(async (causeId: Id) =>
  readDetail<Cause>(await asMember.post(v3Urls.cause, { data: { causeId } }), 'cause'),
);

const leaderboardUrl = (causeId: Id) =>
  supporterListUrls.leaderboard.replace(':causeId', () => pathSegment(causeId));

export const getLeaderboard = reporting(
  async (causeId: Id, exclusiveFromPosition: number, limit: number) => {
    const { supporterList } = (await asMember.get(leaderboardUrl(causeId), {
      clientOptions: { params: { exclusiveFromPosition, limit } },
    })) as { supporterList: Supporter[] };
    return supporterList.map(({ user, leaderboard }, index): SupporterListEntry => ({
      id: index + 1,
      name: user.name,
      avatar: user.avatar,
      amountRaised: leaderboard.amountRaised,
      position: leaderboard.position,
    }));
  },
);

/** The member's own row. */
export const getLeaderboardMe = reporting(
  async (causeId: Id) =>
    (await asMember.get(`${leaderboardUrl(causeId)}/me`)) as { supporter: Supporter },
);
