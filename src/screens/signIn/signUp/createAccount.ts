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

import { enterAsNewUser } from '../handOver';
import type { SignUpSource } from '../types';

/** Asks for the account. A refusal is reported, then thrown as the service words it. */
export async function createUser(payload: SignUpPayload, source: SignUpSource) {
  try {
    return await ApiClient.createUser(payload);
  } catch (refusal) {
    const { code, message } = refusal as ServiceError;
    if (code === 409) {
      Analytics.signUp(Event.DuplicateAccountDetails, { message, source });
    } else {
      Analytics.notification(Event.CreateUserAccount, Level.Error, { code, message, source });
    }
    throw refusal;
  }
}

/**
 * Makes the account that a form describes and signs the new member in. The form shows why the
 * service refuses. `beforeEntering` runs as the new member, before the form goes.
 */
export const createAccount =
  (
    payload: SignUpPayload,
    source: SignUpSource,
    beforeEntering: () => Promise<void>,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setErrorMessage(''));
    dispatch(createAccountIsBusy(true));
    dispatch(createUserIsWorking(true));
    let session: UserSession;
    try {
      session = await createUser(payload, source);
    } catch (refusal) {
      // Nothing is said when no answer came.
      const { message = OfflineStrings.title } = refusal as ServiceError;
      dispatch(setErrorMessage(message));
      dispatch(createAccountIsBusy(false));
      dispatch(createUserIsWorking(false));
      return;
    }
    await beforeEntering();
    await dispatch(enterAsNewUser(session, source));
  };
