import { Analytics } from '../analytics/Analytics';
import { ApiClient } from '../api/ApiClient';
import { receivedUserData, setDefaultAdministeredCause } from '../appState/actions';
import { newestOnly } from '../helpers/newestOnly';
import { requestHandler } from '../http/requestHandlerInstance';
import { store } from '../store';
import { isCauseAdmin } from '../store/slices/adminCauses';
import { updateIterableUserEmail } from './marketing';

const isSame = (record: unknown, reread: unknown) =>
  JSON.stringify(record) === JSON.stringify(reread);

const begin = newestOnly();

/**
 * For each return to the app, and for who looks at their donations: more come in meanwhile, and members
 * change their details and their cause on the web site, where the settings send them. Without an answer
 * all stays as it is, and so does a record in which nothing has changed: whoever reads it would draw anew.
 */
export async function rereadAccount() {
  const isOver = requestHandler.watchSession();
  const isOvertaken = begin();
  const before = store.getState().appState;
  try {
    const { user, cause } = (await ApiClient.getUserData()).userDataResponse;
    const { appState: now, adminCauses } = store.getState();
    if (isOver() || isOvertaken() || now.user.id !== user.id) return;

    // What the member has chosen in the app meanwhile is newer than the answer.
    const keepsCause = now.cause !== before.cause || !cause.hash;
    const isAdmin = isCauseAdmin(user.isCauseAdmin);
    const supported = { ...(keepsCause ? now.cause : cause), isCauseAdmin: isAdmin };
    store.dispatch(
      receivedUserData({
        user: isSame(now.user, user) ? now.user : user,
        cause: isSame(now.cause, supported) ? now.cause : supported,
        udo: now.udo,
      }),
    );
    Analytics.setUserRole(isAdmin);
    if (now.user.emailAddress !== user.emailAddress) {
      updateIterableUserEmail(user.emailAddress ?? null);
    }
    if (isAdmin && user.adminCauses && !isSame(now.user.adminCauses, user.adminCauses)) {
      const chosenId = String(adminCauses.activeCause?.id);
      store.dispatch(setDefaultAdministeredCause(user.adminCauses, chosenId));
    }
  } catch {
    // The next return asks again.
  }
}
