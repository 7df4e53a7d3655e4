/*
 * Turns a cause from the API into the few fields that the headers show.
 */
import { pictureAt } from '@/core/helpers/pictureAt';
import type { Cause } from '@/core/api/causes';

/** A cause as the headers of its tab show it. */
export type CauseDetailsRecord = {
  location?: string;
  name: string;
  supporters: string;
  /** In pounds. */
  amountRaised: string;
  logoUrl?: { uri: string };
};

export function getCausePropsFromCause(cause: Cause): CauseDetailsRecord {
  const { name, numberOfSupporters, donationTotal, logoHttps, locations } = cause;
  // Compared loosely, so that undefined is caught as well as null, while a cause with 0 supporters
  // or 0 raised passes.
  if (numberOfSupporters == null || donationTotal == null) {
    throw new Error('The cause lacks its number of supporters or its donation total');
  }
  // Nothing is formatted here: 10250 becomes '10250' and 1234.5 becomes '1234.5'.
  return {
    location: locations?.search?.formattedLocation,
    name,
    supporters: String(numberOfSupporters),
    amountRaised: String(donationTotal),
    logoUrl: pictureAt(logoHttps),
  };
}
