import { Analytics } from '@/core/analytics/Analytics';
import { loginBegin, loginEnd } from '@/core/appState/actions';
import type { ServiceError } from '@/core/api/requests';
import type { AppThunk } from '@/core/store';
import { loginError } from '@/core/store/slices/appState';
import { loginExistingUser } from '@/core/session/begin';
import type { SensorType } from '@/platform/biometrics';
import { LoginScreenStrings, BiometricsStrings } from '@/strings/signIn';

import { clearAppleSignInFlag } from '../social/appleRecords';
import { biometricLogin } from './enrolment';

const { biometrics: useTheForm, unavailable } = LoginScreenStrings.error;

/** A failure without a code is the phone's, or comes from having no connection. */
const explain = ({ code = 500, details }: ServiceError) =>
  code >= 500 ? unavailable : (details?.message ?? useTheForm);

/**
 * Signs in with the device's fingerprint or face. Tells whether the member has closed the prompt: then they
 * just stay on the form.
 */
export const loginWithBiometrics =
  (sensorType: SensorType): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      const prompt = BiometricsStrings.loginPrompt(sensorType);
      const session = await biometricLogin(prompt, sensorType, () => dispatch(loginBegin()));
      if (!session) return true;
      dispatch(clearAppleSignInFlag());
      await loginExistingUser(session, dispatch, 'biometrics');
    } catch (error) {
      Analytics.login('loginFail', { source: 'biometrics', error, sensorType });
      dispatch(loginError(explain(error as ServiceError)));
    } finally {
      dispatch(loginEnd());
    }
    return false;
  };
