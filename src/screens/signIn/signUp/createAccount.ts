import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import type { ServiceError } from '@/core/api/requests';
import type { SignUpPayload, UserSession } from '@/core/api/signIn';
import { watchPage } from '@/core/navigation/watchPage';
import type { AppThunk } from '@/core/store';
import {
  createAccountIsBusy,
  createUserIsWorking,
  resetAllFields,
  setErrorMessage,
} from '@/core/store/slices/createAccountViewState';
import { enterAsNewUser, type SignUpSource } from '@/core/session/begin';
import { beginEntry } from '@/core/session/entries';
import { OfflineStrings } from '@/strings/shared';

import { findMadeAccount, moveToChosenCause, rememberUnanswered } from './unansweredSignUp';

type SignUpForm = {
  source: SignUpSource;
  /** The category of the form's events. */
  area?: 'signUp' | 'signUpOptions';
  /** Runs as the new member, before the form goes. */
  beforeEntering?: (session: UserSession) => Promise<void>;
};

/** Shuts the page: the account is to be made with what it shows, and once. */
export const beginSignUp = (): AppThunk => (dispatch) => {
  dispatch(setErrorMessage(''));
  dispatch(createAccountIsBusy(true));
  dispatch(createUserIsWorking(true));
};

/** Gives the page back, with the reason if something has gone wrong. */
export const endSignUp =
  (reason = ''): AppThunk =>
  (dispatch) => {
    dispatch(resetAllFields());
    dispatch(setErrorMessage(reason));
  };

const isUnanswered = ({ code }: ServiceError) => code === undefined || code >= 500;

/** Asks for the account. A refusal is reported, then thrown as the service words it. */
async function createUser(payload: SignUpPayload, { source, area = 'signUp' }: SignUpForm) {
  try {
    return await ApiClient.createUser(payload);
  } catch (refusal) {
    const { code, message } = refusal as ServiceError;
    if (isUnanswered(refusal as ServiceError)) rememberUnanswered(payload);
    if (code === 409) {
      const session = await findMadeAccount(payload);
      if (session) return session;
      Analytics[area]('duplicateAccountDetails', { message, source });
    } else {
      Analytics.notification('createUserAccount', Level.Error, { code, message, source });
    }
    throw refusal;
  }
}

/** Makes the account and signs the new member in. The form shows why the service refuses. */
export const createAccount =
  (payload: SignUpPayload, form: SignUpForm): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const hasLeft = watchPage();
    dispatch(beginSignUp());
    let session: UserSession;
    try {
      session = await createUser(payload, form);
    } catch (refusal) {
      // The service may give no reason, and a link may have opened another page meanwhile.
      const reason = (refusal as ServiceError).message?.trim() || OfflineStrings.title;
      if (!hasLeft()) dispatch(endSignUp(reason));
      return;
    }
    const isOvertaken = beginEntry();
    session = await moveToChosenCause(session, payload.causeHash);
    await form.beforeEntering?.(session);
    await dispatch(enterAsNewUser(session, form.source, isOvertaken));
  };
