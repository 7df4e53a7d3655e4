/** Heads the member's favourites wherever the content places them. */
export const favouritesHeader = 'Your favourites';
