/*
 * Exchanges an address and a password for a session, enrols biometrics if options were passed, and
 * hands the session to `loginExistingUser`. Failures of any of these steps end in the same catch,
 * which reports `loginFail` and shows one of two messages.
 */
import { Analytics } from '@/core/analytics/Analytics';
import { ApiClient } from '@/core/api/ApiClient';
import { isOutage } from '@/core/api/requests';
import { loginBegin, loginEnd } from '@/core/appState/actions';
import type { AppThunk } from '@/core/store';
import { loginError } from '@/core/store/slices/appState';
import { loginExistingUser } from '@/core/session/begin';
import { beginEntry } from '@/core/session/entries';
import { LoginScreenStrings } from '@/strings/signIn';

import { enrollUserBiometrics } from '../biometrics/enrolment';
import type { BiometricEnrolmentOptions } from '../biometrics/types';

/** Signs in with an e-mail address and a password. */
export const login =
  (email: string, password: string, options?: BiometricEnrolmentOptions): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(loginBegin());
    try {
      const session = await ApiClient.login(email, password);
      const isOvertaken = beginEntry();
      if (options) await enrollUserBiometrics(options, session);
      await loginExistingUser(session, dispatch, 'Email', isOvertaken);
    } catch (failure) {
      Analytics.login('loginFail', { source: 'Email' });
      const { login: wrongDetails, unavailable } = LoginScreenStrings.error;
      dispatch(loginError(isOutage(failure) ? unavailable : wrongDetails));
    } finally {
      // Runs after success and failure alike, and after `loginError`, so the loading state that
      // `loginBegin` opened is closed on both paths.
      dispatch(loginEnd());
    }
  };
