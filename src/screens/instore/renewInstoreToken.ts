import { reportFailure } from '@/core/analytics/reportFailure';
import { InstoreApiClient } from '@/core/api/instore';
import type { AppThunk } from '@/core/store';
import { setInStoreDetailsToken } from '@/core/store/slices/inStoreDetails';

/** Gets the member a fresh token for the partner service. */
export const renewInstoreToken = (): AppThunk<Promise<string>> => async (dispatch) => {
  try {
    const { token } = await InstoreApiClient.getInstoreAuth();
    dispatch(setInStoreDetailsToken(token));
    return token;
  } catch (error) {
    reportFailure('getInstoreoAuth threw an error', error);
    throw error;
  }
};
