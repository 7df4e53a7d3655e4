/** What the device keeps of a sign-up that began with Apple, until the account is made. */
import { AppConfig } from '@/core/config/AppConfig';
import { isIOS } from '@/core/device';
import { setAppleAuthDetails } from '@/core/session/actions';
import { displayFatalError } from '@/core/session/network';
import type { AppDispatch, AppThunk } from '@/core/store';
import type { AppleAuthDetails } from '@/core/store/slices/appState';
import type { AppleCredential } from '@/platform/appleSignIn';
import { storage } from '@/platform/storage';

const { appleAuthDetails, appleFullAuthDetails, appleSignInInitiated } = AppConfig;

/** Nobody waits for the write: a read that follows still sees it. */
const write = (key: string, value: object, name: string, dispatch: AppDispatch) => {
  storage
    .setItem(key, JSON.stringify(value))
    .catch((error) =>
      dispatch(displayFatalError(`Device storage - writing ${name} failed`, error)),
    );
};

/** Apple tells the name and the address only once, so they are kept. */
export function storeAppleAuthDetails({ email, fullName }: AppleCredential, dispatch: AppDispatch) {
  const { givenName, familyName } = fullName ?? {};
  write(appleAuthDetails, { email, givenName, familyName }, 'Apple details', dispatch);
}

export function storeStartedAppleSignUp(credential: AppleCredential, dispatch: AppDispatch) {
  write(appleFullAuthDetails, credential, 'Apple sign-in details', dispatch);
  write(appleSignInInitiated, { active: true }, 'Apple sign-in details', dispatch);
}

export async function isAppleSignUpStarted() {
  const record = await storage.getItem(appleSignInInitiated);
  return record !== null && (JSON.parse(record) as { active?: boolean }).active === true;
}

/** Makes the next sign-in with Apple start anew. */
export const clearAppleSignInFlag = (): AppThunk => (dispatch) => {
  if (!isIOS()) return;
  storage
    .removeItem(appleSignInInitiated)
    .catch((error) => dispatch(displayFatalError('Failed to clear Apple Sign in Flag', error)));
};

/** Hands what Apple told of the member to the sign-up screens. */
export async function getAppleAuthDetails(dispatch: AppDispatch) {
  try {
    const record = await storage.getItem(appleAuthDetails);
    if (record) dispatch(setAppleAuthDetails(JSON.parse(record) as AppleAuthDetails));
  } catch (error) {
    dispatch(displayFatalError('Device storage - reading getAppleAuthDetails failed', error));
  }
}

/** Never fails. */
export async function removeStoredAppleAuth() {
  await Promise.allSettled(
    [appleSignInInitiated, appleFullAuthDetails, appleAuthDetails].map((key) =>
      storage.removeItem(key),
    ),
  );
}
