/*
 * Supplies the wording for the favourites screen, its empty state, the favourite button and the
 * guided selection. Only the button's labels take a value, the retailer, so that buttons in a list
 * can be told apart.
 */
import type { Value } from './phrases';

/**
 * `noFavouritesIcon` holds an icon name, not text to display, so it must not be reworded or
 * translated with the rest.
 */
export const FavouritesScreenStrings = {
  noFavouritesHeader: 'No favourites yet.',
  noFavouritesDescription:
    'To add a favourite, visit one of our thousands of brand pages and press the favourite button.',
  header: 'Favourites',
  noFavouritesIcon: 'star',
  noFavouritesSubHeader: 'Add the brands you love',
  noFavourites: 'No favourites',
  browseRetailersBtn: 'Browse brands',
  noFavouritesLink: 'Find a brand',
  accessibility: {
    header: 'Favourites screen - header',
    browseRetailersBtnWrapper: 'Favourites screen - browse button wrapper',
    browseRetailersBtn: 'Favourites screen - browse button',
    browseRetailersBtnText: 'Favourites screen - browse button text',
    noFavouritesIcon: 'Favourites screen - no favourites icon',
    noFavouritesSubHeader: 'Favourites screen - no favourites sub header',
    noFavouritesDescription: 'Favourites screen - no favourites description',
  },
};

export const HomeFavourites = {
  ctaButton: 'Favourite top brands',
};

/**
 * The add and remove texts begin with a space, which separates them from whatever is placed in
 * front.
 */
export const FavouriteButtonStrings = {
  favouritesTextAdd: ' Add to favourites',
  favouritesTextRemove: ' Remove from favourites',
  iconName: 'star',
  accessibility: {
    // For 'Acme' this gives 'favourite button for retailer Acme'.
    favouriteBtn: (retailer: Value) => `favourite button for retailer ${retailer}`,
    icon: (retailer: Value) => `favourite button icon for retailer ${retailer}`,
    addLinkText: (retailer: Value) => `add to favourites ${retailer}`,
    removeLinkText: (retailer: Value) => `remove from favourites ${retailer}`,
  },
};

export const GuidedFavouritesStrings = {
  title: 'Favourite your top brands',
  subtitle: 'Tap the brands you shop with from 3 of our popular brand categories',
  back: 'Back',
  next: 'Next',
  finish: 'Finish',
};
