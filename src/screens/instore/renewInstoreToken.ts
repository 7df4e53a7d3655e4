import { reportFailure } from '@/core/analytics/reportFailure';
import type { AppThunk } from '@/core/store';
import { setInStoreDetailsToken } from '@/core/store/slices/inStoreDetails';

import { InstoreApiClient } from './InstoreApiClient';

/** Gets the member a fresh token for the partner service, and says whether that worked. */
export const renewInstoreToken = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  try {
    const { token } = await InstoreApiClient.getInstoreAuth();
    dispatch(setInStoreDetailsToken(token));
    return true;
  } catch (error) {
    reportFailure('getInstoreoAuth threw an error', error);
    return false;
  }
};
