import { AppConfig } from '../config/AppConfig';
import { pathSegment } from '../http/paths';
import { asMember, readDetail, reporting } from './requests';
import type { Retailer } from './retailers';

const { v3Urls, appName } = AppConfig;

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
