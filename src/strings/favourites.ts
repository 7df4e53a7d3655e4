import type { Value } from './phrases';

export const FavouritesScreenStrings = {
  noFavouritesHeader: 'No favourites yet.',
  noFavouritesDescription:
    'To add a favourite, visit one of our thousands of brand pages and press the favourite button.',
};

export const HomeFavourites = {
  ctaButton: 'Favourite top brands',
};

export const FavouriteButtonStrings = {
  favouritesTextAdd: ' Add to favourites',
  favouritesTextRemove: ' Remove from favourites',
  accessibility: {
    addLinkText: (retailer: Value) => `add to favourites ${retailer}`,
    removeLinkText: (retailer: Value) => `remove from favourites ${retailer}`,
  },
};

export const GuidedFavouritesStrings = {
  title: 'Favourite your top brands',
  subtitle: 'Tap the brands you shop with from 3 of our popular brand categories',
};
