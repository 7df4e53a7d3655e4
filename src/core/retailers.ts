import type { Favourite, RetailerListItem } from './types';

export const retailerIsFavourite = (favourites: Favourite[], hash: string | number) =>
  favourites.some((favourite) => favourite.hash === hash);

/** Stands for a list of retailers that is still loading. */
export const makePlaceholderRetailerList = (): RetailerListItem[] => [
  { key: 0, name: null, imageUrl: null, donation: null, hash: 0, isPlaceholder: true },
];
