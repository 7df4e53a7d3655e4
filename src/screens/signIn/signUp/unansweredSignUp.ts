/** A sign-up that gets no answer may have made the account all the same: the next try finds it. */
import { ApiClient } from '@/core/api/ApiClient';
import { isOutage, readServiceError } from '@/core/api/requests';
import type { SignUpPayload, UserSession } from '@/core/api/signIn';
import { changeCause } from '@/core/causes/changeCause';
import { requestHandler } from '@/core/http/requestHandlerInstance';

/** Each of the tries may be the one that has made the account. */
let unanswered: SignUpPayload[] = [];

export const rememberUnanswered = (payload: SignUpPayload) => {
  unanswered.push(payload);
};

const keyOf = ({ password, oAuthClientId }: SignUpPayload) => oAuthClientId ?? password;

/** For a sign-up that is refused because there is an account: its member, if the earlier try made it. */
export async function findMadeAccount(payload: SignUpPayload) {
  const { email, password, oAuthClientId, oAuthAccessToken = '' } = payload;
  const isSame = (earlier: SignUpPayload) =>
    earlier.email === email && keyOf(earlier) === keyOf(payload);
  if (!unanswered.some(isSame)) return undefined;
  try {
    return await (oAuthClientId
      ? ApiClient.loginViaFacebook(oAuthClientId, oAuthAccessToken)
      : ApiClient.login(email, password));
  } catch (failure) {
    if (isOutage(failure)) throw readServiceError(failure);
    return undefined;
  }
}

/**
 * Ends a sign-up. If an earlier try made the account, it supports the cause that was chosen then, and moves
 * to the present one. With another cause it was there before, and keeps it.
 */
export async function moveToChosenCause(
  session: UserSession,
  causeHash: string,
): Promise<UserSession> {
  const { user, cause } = session.userDataResponse;
  const isMadeBefore = unanswered.some(
    (earlier) =>
      earlier.causeHash === cause.hash &&
      earlier.email.toLowerCase() === user.emailAddress?.toLowerCase(),
  );
  unanswered = [];
  if (!isMadeBefore || !causeHash || cause.hash === causeHash) return session;

  const isOver = requestHandler.watchSession();
  try {
    const { id } = await ApiClient.getCauseByHash(causeHash);
    if (isOver()) return session;
    return { userDataResponse: { ...session.userDataResponse, cause: await changeCause(id) } };
  } catch {
    // The client has reported why, and the app shows the cause that the account has.
    return session;
  }
}
