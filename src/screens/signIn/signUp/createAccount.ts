import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { isOutage, readServiceError, type ServiceError } from '@/core/api/requests';
import type { SignUpPayload, UserSession } from '@/core/api/signIn';
import type { AppThunk } from '@/core/store';
import {
  createAccountIsBusy,
  createUserIsWorking,
  setErrorMessage,
} from '@/core/store/slices/createAccountViewState';
import { enterAsNewUser, type SignUpSource } from '@/core/session/begin';
import { beginEntry } from '@/core/session/entries';
import { OfflineStrings } from '@/strings/shared';

type SignUpForm = {
  source: SignUpSource;
  /** The category of the form's events. */
  area?: 'signUp' | 'signUpOptions';
  /** Runs as the new member, before the form goes. */
  beforeEntering?: (session: UserSession) => Promise<void>;
};

type Credentials = Pick<SignUpPayload, 'email' | 'password'>;

/** Of the last sign-up that got no answer: its account may have been made all the same. */
let unanswered: Credentials | undefined;

const isUnanswered = ({ code }: ServiceError) => code === undefined || code >= 500;

/** The member whose account an earlier, unanswered try has made. */
async function findMadeAccount({ email, password }: Credentials) {
  const isSame = unanswered && unanswered.email === email && unanswered.password === password;
  if (!isSame) return undefined;
  try {
    return await ApiClient.login(email, password);
  } catch (failure) {
    if (isOutage(failure)) throw readServiceError(failure);
    return undefined;
  }
}

/** Asks for the account. A refusal is reported, then thrown as the service words it. */
async function createUser(payload: SignUpPayload, { source, area = 'signUp' }: SignUpForm) {
  try {
    return await ApiClient.createUser(payload);
  } catch (refusal) {
    const { code, message } = refusal as ServiceError;
    if (isUnanswered(refusal as ServiceError)) unanswered = payload;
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
    dispatch(setErrorMessage(''));
    dispatch(createAccountIsBusy(true));
    dispatch(createUserIsWorking(true));
    let session: UserSession;
    try {
      session = await createUser(payload, form);
    } catch (refusal) {
      // Nothing is said when no answer came.
      const { message = OfflineStrings.title } = refusal as ServiceError;
      dispatch(setErrorMessage(message));
      dispatch(createAccountIsBusy(false));
      dispatch(createUserIsWorking(false));
      return;
    }
    unanswered = undefined;
    const isOvertaken = beginEntry();
    await form.beforeEntering?.(session);
    await dispatch(enterAsNewUser(session, form.source, isOvertaken));
  };
