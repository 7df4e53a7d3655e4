/*
 * Creates an account from a social sign-up and hands the new session to `enterAsNewUser`. A
 * refusal ends the thunk early, with the message on the form and both busy flags cleared.
 */
import { Analytics } from '@/core/analytics/Analytics';
import { Event, Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import type { ServiceError, SignUpPayload } from '@/core/api/member';
import type { AppThunk } from '@/core/store';
import {
  createAccountIsBusy,
  createUserIsWorking,
  setErrorMessage,
} from '@/core/store/slices/createAccountViewState';
import type { UserSession } from '@/core/types';
import { OfflineStrings } from '@/strings';

import { removeStoredAppleAuth } from './appleRecords';
import { enterAsNewUser } from './handOver';

/** Makes the account of somebody whom Apple or Facebook has vouched for, and signs them in. */
export const signUpSocial =
  (payload: SignUpPayload, source: 'Apple' | 'Facebook', apple = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(createUserIsWorking(true));
    Analytics.signUpOptions(Event.TappedCreateMyAccount, { source });
    let session: UserSession;
    try {
      session = await ApiClient.createUser(payload);
    } catch (refusal) {
      // A refusal without a message shows the offline title instead. Only 409 counts as a
      // duplicate account; other codes are logged as errors.
      const { code, message = OfflineStrings.title } = refusal as ServiceError;
      if (code === 409) {
        Analytics.signUpOptions(Event.DuplicateAccountDetails, { message, source });
      } else {
        Analytics.notification(Event.CreateUserAccount, Level.Error, { code, message, source });
      }
      dispatch(setErrorMessage(message));
      dispatch(createAccountIsBusy(false));
      dispatch(createUserIsWorking(false));
      return;
    }
    // Comes after the account exists, so a refused sign-up keeps the stored Apple records for
    // another try. `apple` alone decides this, whatever `source` says.
    if (apple) await removeStoredAppleAuth();
    await dispatch(enterAsNewUser(session, source));
  };
