import { ApiClient } from '../api/ApiClient';
import { requestHandler } from '../http/requestHandlerInstance';
import type { AppThunk } from '../store';
import type { User } from '../api/account';
import { forgetMember } from './end';

/** Whether a link may sign `next` in where `current` is. */
export type MayReplace = (current: User, next: User) => Promise<boolean>;

type Session = Awaited<ReturnType<typeof requestHandler.openSession>>;

/** Both members, or nothing when the one on this phone turns out to be signed out. */
async function findMembers(session: Session) {
  try {
    const [{ userDataResponse }, next] = await Promise.all([
      ApiClient.getUserData(),
      ApiClient.getUserOfSession(session),
    ]);
    return { current: userDataResponse.user, next };
  } catch (error) {
    if (await requestHandler.isSignedIn()) throw error;
    return undefined;
  }
}

/**
 * Signs in the member whom a link's fingerprint stands for. A session of somebody else ends for it
 * only if it may; false tells that things stay as they are, as they do for whoever has logged in or out
 * since the link came.
 */
export const signInByFingerprint =
  (
    fingerprint: string,
    hasDecided: () => boolean,
    mayReplace: MayReplace,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    if (hasDecided()) return false;
    const session = await requestHandler.openSession({ fingerprint });
    const stay = () => {
      requestHandler.discard(session);
      return false;
    };
    const isSignedIn = await requestHandler.isSignedIn();
    if (hasDecided()) return stay();
    let isReplacing = false;
    try {
      const members = isSignedIn && (await findMembers(session));
      if (members && members.current.id !== members.next.id) {
        if (!(await mayReplace(members.current, members.next))) return stay();
        isReplacing = true;
      }
    } catch (error) {
      stay();
      throw error;
    }
    if (hasDecided()) return stay();
    ApiClient.overtakeSignIns();
    if (isReplacing) await dispatch(forgetMember());
    await requestHandler.login(session);
    return true;
  };
