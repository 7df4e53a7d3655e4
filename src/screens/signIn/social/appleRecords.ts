/** What the device keeps of a sign-up that began with Apple, until the account is made. */
import { reportFailure } from '@/core/analytics/reportFailure';
import { AppConfig } from '@/core/config/AppConfig';
import { isIOS } from '@/core/config/device';
import { setAppleAuthDetails } from '@/core/appState/actions';
import type { AppDispatch, AppThunk } from '@/core/store';
import type { AppleAuthDetails } from '@/core/store/slices/appState';
import type { AppleCredential } from '@/platform/appleSignIn';
import { storage } from '@/platform/storage';

const { appleAuthDetails, appleFullAuthDetails, appleSignInInitiated } = AppConfig;

/** Nobody waits for the write: a read that follows still sees it. */
const write = (key: string, value: object, name: string) => {
  storage
    .setItem(key, JSON.stringify(value))
    .catch((error) => reportFailure(`Device storage - writing ${name} failed`, error));
};

async function read<Details>(key: string) {
  const record = await storage.getItem(key);
  return record === null ? null : (JSON.parse(record) as Details);
}

/** Apple tells the name and the address only once, so they are kept: for the same Apple ID alone. */
export function storeAppleAuthDetails({ user, email, fullName }: AppleCredential) {
  const { givenName, familyName } = fullName ?? {};
  write(appleAuthDetails, { user, email, givenName, familyName }, 'Apple details');
}

export function storeStartedAppleSignUp(credential: AppleCredential) {
  write(appleFullAuthDetails, credential, 'Apple sign-in details');
  write(appleSignInInitiated, { active: true }, 'Apple sign-in details');
}

/** A sign-up that somebody has begun with Apple, and left, must not go on in the next one. */
export const clearAppleSignInFlag = (): AppThunk => () => {
  if (!isIOS()) return;
  storage
    .removeItem(appleSignInInitiated)
    .catch((error) => reportFailure('Failed to clear Apple Sign in Flag', error));
};

/** `user` is Apple's id of whoever asks. */
export async function readAppleAuthDetails(user?: string): Promise<AppleAuthDetails | null> {
  const record = await read<AppleAuthDetails & { user?: string }>(appleAuthDetails);
  if (!record || record.user !== user) return null;
  const { email, givenName, familyName } = record;
  return { email, givenName, familyName };
}

/** Never fails. */
async function remove(...keys: string[]) {
  await Promise.all(keys.map((key) => storage.removeItem(key).catch(() => {})));
}

/** Gives the credential for one try: the service takes no credential twice. */
export async function takeStartedAppleSignUp() {
  const credential = await read<AppleCredential>(appleFullAuthDetails);
  await remove(appleSignInInitiated, appleFullAuthDetails);
  return credential;
}

/** Hands what Apple told of the member to the sign-up screens. */
export async function getAppleAuthDetails(dispatch: AppDispatch, user?: string) {
  try {
    const details = await readAppleAuthDetails(user);
    if (details) dispatch(setAppleAuthDetails(details));
  } catch (error) {
    reportFailure('Device storage - reading getAppleAuthDetails failed', error);
  }
}

export const removeStoredAppleAuth = () =>
  remove(appleSignInInitiated, appleFullAuthDetails, appleAuthDetails);
