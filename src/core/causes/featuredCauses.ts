/*
 * Fetches the list of featured causes, then looks up each one's current figures and merges both
 * into what the screen shows. Name and pictures come from the list; location, amount and
 * supporters come from the cause itself.
 */
import { ApiClient } from '../api/ApiClient';
import { ContentCacheClient, type FeaturedCauseRecord } from '../api/ContentCacheClient';
import { loadContent } from '../content/loadContent';
import { makeImagePath } from '../content/pictures';
import { numberFormat } from '../helpers/numberFormat';
import { ACTIONS } from '../store/actions';
import type { FeaturedCause } from '../store/slices/featuredCauses';

async function loadFeaturedCause(entry: FeaturedCauseRecord): Promise<FeaturedCause> {
  const cause = await ApiClient.getCauseByHash(entry.causeHash);
  return {
    name: entry.name,
    causeHash: entry.causeHash,
    location: cause.locations?.search?.formattedLocation,
    amount: cause.donationTotal ?? 0,
    supporters: numberFormat(cause.numberOfSupporters),
    logo: makeImagePath(entry.logo),
    image: makeImagePath(entry.image),
  };
}

/** The causes that the sign-up suggests. */
export const getFeaturedCausesData = loadContent({
  loading: ACTIONS.FeaturedCausesLoading,
  content: ACTIONS.SetFeaturedCausesContent,
  failure: 'ContentCache featured causes - caught exception',
  // The lookups run side by side, yet the result keeps the list's order. A single failed lookup
  // rejects the whole load, so no partial list results.
  load: async () =>
    Promise.all((await ContentCacheClient.getFeaturedCauses()).map(loadFeaturedCause)),
});
