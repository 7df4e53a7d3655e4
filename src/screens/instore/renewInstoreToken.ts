import { reportFailure } from '@/core/analytics/reportFailure';
import { InstoreApiClient } from '@/core/api/instore';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import type { AppThunk } from '@/core/store';
import { setInStoreDetailsToken } from '@/core/store/slices/inStoreDetails';

/** Gets the member a fresh token for the partner service. With a late one the next member would see their cards. */
export const renewInstoreToken = (): AppThunk<Promise<string>> => async (dispatch) => {
  const isOver = requestHandler.watchSession();
  try {
    const { token } = await InstoreApiClient.getInstoreAuth();
    if (isOver()) throw new Error('The member has signed out');
    dispatch(setInStoreDetailsToken(token));
    return token;
  } catch (error) {
    reportFailure('getInstoreoAuth threw an error', error);
    throw error;
  }
};
