/*
 * Reads and changes the signed-in member's favourite retailers. The list comes in pages: the first
 * is fetched alone, and its rows are then handed back to fetch the rest, one page after another.
 * Retailers are told apart by their hash, which also addresses a single favourite when it is added
 * or removed.
 */
import { AppConfig } from '../config/AppConfig';
import { pathSegment } from '../http/paths';
import { asMember, readDetail, reporting } from './requests';
import type { Retailer } from './retailers';

const { v3Urls, appName } = AppConfig;

const PER_PAGE = 25;

const getPage = reporting(async (page: number) =>
  readDetail<Retailer[]>(
    await asMember.get(
      `${v3Urls.userFavourites}?page=${page}&perPage=${PER_PAGE}&whitelabel=${appName}`,
    ),
    'retailers',
  ),
);

/** The first of them: a start waits for no more. */
export const getUserFavourites = () => getPage(1);

/** The favourites that come after those of the first page. */
export async function getFurtherFavourites(first: Retailer[]) {
  const known = new Set(first.map(({ hash }) => hash));
  const further: Retailer[] = [];
  // A first page of 25 leads to page 2; one of 24 is the whole list, and nothing more is asked.
  let mayHaveMore = first.length >= PER_PAGE;
  for (let page = 2; mayHaveMore; page++) {
    const found = await getPage(page);
    const unknown = found.filter(({ hash }) => !known.has(hash));
    unknown.forEach(({ hash }) => known.add(hash));
    further.push(...unknown);
    // A full page with nothing new also ends the loop, which would otherwise never stop if the
    // service kept repeating a page.
    mayHaveMore = found.length >= PER_PAGE && unknown.length > 0;
  }
  return further;
}

const favouriteUrl = (hash: string) => `${v3Urls.userFavourites}/${pathSegment(hash)}`;

export const addUserFavourite = reporting(async (hash: string) =>
  readDetail<Retailer>(await asMember.put(favouriteUrl(hash)), 'retailer'),
);

export const removeUserFavourite = reporting(async (hash: string) => {
  await asMember.delete(favouriteUrl(hash));
});
