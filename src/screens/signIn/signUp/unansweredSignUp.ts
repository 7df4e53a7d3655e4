/** A sign-up that gets no answer may have made the account all the same: the next try finds it. */
import { ApiClient } from '@/core/api/ApiClient';
import { isOutage, readServiceError } from '@/core/api/requests';
import type { SignUpPayload, UserSession } from '@/core/api/signIn';
import { changeCause } from '@/core/causes/changeCause';
import { requestHandler } from '@/core/http/requestHandlerInstance';

let unanswered: SignUpPayload | undefined;

export const rememberUnanswered = (payload: SignUpPayload) => {
  unanswered = payload;
};

const keyOf = ({ password, oAuthClientId }: SignUpPayload) => oAuthClientId ?? password;

/** For a sign-up that is refused because there is an account: its member, if the earlier try made it. */
export async function findMadeAccount(payload: SignUpPayload) {
  const { email, password, oAuthClientId, oAuthAccessToken = '' } = payload;
  const isSame = unanswered && unanswered.email === email && keyOf(unanswered) === keyOf(payload);
  if (!isSame) return undefined;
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
 * Ends a sign-up. If the earlier try made the account, it supports the cause that was chosen then, and moves
 * to the present one.
 */
export async function moveToChosenCause(
  session: UserSession,
  causeHash: string,
): Promise<UserSession> {
  const { user, cause } = session.userDataResponse;
  const address = unanswered?.email.toLowerCase();
  unanswered = undefined;
  const isMadeBefore = address !== undefined && user.emailAddress?.toLowerCase() === address;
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
