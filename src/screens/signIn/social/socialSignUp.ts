import { Analytics } from '@/core/analytics/Analytics';
import type { SignUpPayload } from '@/core/api/signIn';
import type { AppThunk } from '@/core/store';

import { removeStoredAppleAuth } from './appleRecords';
import { createAccount } from '../signUp/createAccount';

/** Makes the account of somebody whom Apple or Facebook has vouched for, and signs them in. */
export const signUpSocial =
  (payload: SignUpPayload, source: 'Apple' | 'Facebook'): AppThunk<Promise<void>> =>
  (dispatch) => {
    Analytics.signUpOptions('tappedCreateMyAccount', { source });
    return dispatch(
      createAccount(payload, {
        source,
        area: 'signUpOptions',
        beforeEntering: source === 'Apple' ? removeStoredAppleAuth : undefined,
      }),
    );
  };
