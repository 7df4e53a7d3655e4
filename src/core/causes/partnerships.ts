import { reportFailure } from '../analytics/reportFailure';
import { ApiClient } from '../api/ApiClient';
import { setPartnershipsData } from '../appState/actions';
import type { AppThunk } from '../store';

/** The slugs of the edition's partner causes; an empty list when they cannot be read. */
export async function getWhitelabelPartnerships(): Promise<string[]> {
  try {
    return (await ApiClient.getPartnerships()) ?? [];
  } catch (error) {
    reportFailure('Error fetching whitelabel partnerships and causes', error);
    return [];
  }
}

export const setWhitelabelPartnerships = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setPartnershipsData(await getWhitelabelPartnerships()));
};
