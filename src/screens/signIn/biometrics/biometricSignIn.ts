import { Analytics } from '@/core/analytics/Analytics';
import { loginBegin, loginEnd } from '@/core/appState/actions';
import type { AppThunk } from '@/core/store';
import { loginError, type InitialDeepLinkState } from '@/core/store/slices/appState';
import { loginExistingUser } from '@/core/session/begin';
import type { SensorType } from '@/platform/biometrics';
import { LoginScreenStrings, BiometricsStrings } from '@/strings/signIn';

import { clearAppleSignInFlag } from '../social/appleRecords';
import { biometricLogin } from './enrolment';

/** Signs in with the device's fingerprint or face. A member who gives up just stays on the form. */
export const loginWithBiometrics =
  (sensorType: SensorType, deepLink?: InitialDeepLinkState): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const session = await biometricLogin(BiometricsStrings.loginPrompt(sensorType), sensorType);
      if (!session) return;
      dispatch(clearAppleSignInFlag());
      dispatch(loginBegin());
      await loginExistingUser(session, dispatch, 'biometrics', deepLink);
    } catch {
      Analytics.login('loginFail', { source: 'biometrics' });
      dispatch(loginError(LoginScreenStrings.error.login));
    } finally {
      dispatch(loginEnd());
    }
  };
