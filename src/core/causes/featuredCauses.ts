import { reportFailure } from '../analytics/reportFailure';
import { ApiClient } from '../api/ApiClient';
import { ContentCacheClient, type FeaturedCauseRecord } from '../api/ContentCacheClient';
import { checkConnection } from '../appState/network';
import { makeImagePath } from '../content/pictures';
import { numberFormat } from '../helpers/numberFormat';
import type { AppThunk } from '../store';

export type FeaturedCause = {
  name: string;
  causeHash: string;
  location?: string;
  /** In pounds. */
  amount: number;
  /** With thousands commas. */
  supporters: string;
  image: string | null;
};

async function loadFeaturedCause(entry: FeaturedCauseRecord): Promise<FeaturedCause> {
  const cause = await ApiClient.getCauseByHash(entry.causeHash);
  return {
    name: entry.name,
    causeHash: entry.causeHash,
    location: cause.locations?.search?.formattedLocation,
    amount: cause.donationTotal ?? 0,
    supporters: numberFormat(cause.numberOfSupporters),
    image: makeImagePath(entry.image),
  };
}

/** The causes that the sign-up suggests: all of them, or a failure for the page to show. */
export const getFeaturedCauses =
  (route: string): AppThunk<Promise<FeaturedCause[]>> =>
  async (dispatch) => {
    if (!(await dispatch(checkConnection(route)))) return [];
    try {
      return await Promise.all(
        (await ContentCacheClient.getFeaturedCauses()).map(loadFeaturedCause),
      );
    } catch (error) {
      reportFailure('ContentCache featured causes - caught exception', error);
      throw error;
    }
  };
