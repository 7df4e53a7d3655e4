/** Texts that the core itself writes into what it keeps. `src/strings` lists them among the others. */
export type Rate = string | number;

export const donationRate = (rate: Rate) => `up to ${rate} donation`;

export const offerRate = (rate: Rate) => `Up to ${rate} donation`;

export const donationRateNotAvailable = 'Donation rate not available';

/** Heads the member's favourites wherever the content places them. */
export const favouritesHeader = 'Your favourites';

/** How many retailers a category offers. */
export const retailersAvailable = (count: number) => `${count} retailers available`;
