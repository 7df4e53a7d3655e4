/*
 * Finds out who is visiting by passing two session cookies on to the API. The account, its cause
 * and its preferences are separate parts of the reply; they are merged into one member, together
 * with a sign-in state derived from a response header.
 */
import { authState, type AccessState } from '../auth/accessStates';
import { getCookie } from '../auth/cookies';
import type { ApiV3Client } from './ApiV3Client';

export type AdminCause = {
  id: string | number;
  name: string;
  uri: string;
  logoHttps?: string | null;
};

export type Member = {
  id: number;
  adminCauses?: AdminCause[];
  supportedCause?: { isRegisteredCharity?: boolean; [field: string]: unknown } | null;
  preferences?: unknown;
  authState?: AccessState;
  [field: string]: unknown;
};

/** The member that the session cookies stand for, or false for a stranger. */
export async function fetchUser(clients: { apiV3Client: ApiV3Client }): Promise<Member | false> {
  const checkSupporter = getCookie('checkSupporter') ?? '';
  const PHPSESSID = getCookie('PHPSESSID') ?? '';
  if (!checkSupporter && !PHPSESSID) return false;

  const response = await clients.apiV3Client.get({
    path: '/user/me',
    headers: { checkSupporter, PHPSESSID },
  });
  // Covers each refusal, a 500 as well as a 401. A connection that fails rejects instead.
  if (!response.ok) return false;

  const { user, cause, preferences } = (await response.json()).details;
  return Object.assign(user, {
    supportedCause: cause,
    preferences,
    authState: authState(response.headers.get('x-auth-type')),
  });
}
