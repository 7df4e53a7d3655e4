/*
 * Wording for offers, with functions for counts, expiry days and codes.
 */
import type { Value } from './phrases';

export const OffersScreenStrings = {
  retailerSearchPlaceholder: 'Type a brand name...',
  noOffersAvailable: 'There are no offers available at the moment',
  seeMoreLink: (count: Value) => `view all ${count}`,
  // Takes a number, not a Value, because it is compared to choose the noun: 1 gives "1 brand", 12
  // gives "12 brands".
  brandsCount: (count: number) => `${count} ${count > 1 ? 'brands' : 'brand'}`,
  termsAndConditions: 'Terms and Conditions',
  viewTerms: 'View Terms and Conditions',
  expiresOn: (day: Value) => `Expires on ${day}`,
  copyCode: 'Copy',
  accessibility: {
    copyCode: (code: Value) => `Copy ${code}`,
  },
};
