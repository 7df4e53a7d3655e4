/*
 * Loads one cause for display: a thunk checks the connection, marks the start, asks the service by
 * hash and turns the answer or the failure into an action. A shared counter-like guard, created
 * once for the module, decides whether that action still reaches the store. The thunk does not
 * wait for the request.
 */
import { ApiClient } from '../api/ApiClient';
import { newestOnly } from '../helpers/newestOnly';
import { sanitiseString } from '../helpers/text';
import type { RouteName } from '../navigation/routes';
import { checkConnection, type WhenOffline } from '../appState/network';
import type { AppThunk } from '../store';
import { ACTIONS } from '../store/actions';
import type { Cause } from '../api/causes';
import type { CauseInfo } from '../store/slices/causeDetails';

export const getCauseInfoStarted = () => ({ type: ACTIONS.GetCauseInfoStarted });
const getCauseInfoCompleted = (data: CauseInfo) => ({
  type: ACTIONS.GetCauseInfoCompleted,
  payload: { data },
});
const getCauseInfoFailed = () => ({ type: ACTIONS.GetCauseInfoFailed });

/**
 * Absent text becomes '' and an absent total 0, whereas a missing location stays undefined.
 */
const mapCauseInfo = (hash: string, cause: Cause): CauseInfo => ({
  hash,
  logo: cause.logoHttps,
  name: cause.name,
  info: sanitiseString(cause.info ?? ''),
  amountRaised: cause.donationTotal ?? 0,
  supporters: cause.numberOfSupporters,
  location: cause.locations?.search?.formattedLocation,
  website: cause.website,
  charity: cause.charity,
});

const begin = newestOnly();

/**
 * Loads a cause into the store. Ends as soon as the request is on its way: readers follow the store,
 * which only ever gets the answer to the newest load.
 */
export const getCauseDetails =
  (hash: string, lastRoute: RouteName, whenOffline?: WhenOffline): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await dispatch(checkConnection(lastRoute, whenOffline)))) return;
    // Taken after the connection check, so that a load stopped there does not overtake one already
    // under way.
    const isOvertaken = begin();
    dispatch(getCauseInfoStarted());
    ApiClient.getCauseByHash(hash)
      .then((cause) => getCauseInfoCompleted(mapCauseInfo(hash, cause)))
      .catch(getCauseInfoFailed)
      .then((outcome) => {
        // Drops late failures as well as late answers: if b is asked for after a, nothing from a
        // is dispatched.
        if (!isOvertaken()) dispatch(outcome);
      });
  };
