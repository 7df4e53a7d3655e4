import { ApiClient } from '../api/ApiClient';
import { store } from '../store';
import { ACTIONS } from '../store/actions';

/**
 * For each return to the app: members change their cause on the web site, where the settings send
 * them. Without an answer the cause stays as it is.
 */
export async function rereadCause() {
  const before = store.getState().appState;
  try {
    const { user, cause } = (await ApiClient.getUserData()).userDataResponse;
    const now = store.getState().appState;
    const isOvertaken = now.user.id !== user.id || now.cause !== before.cause;
    if (isOvertaken || !cause.hash || cause.hash === now.cause.hash) return;
    store.dispatch({ type: ACTIONS.UpdateUserCause, payload: cause });
  } catch {
    // The next return asks again.
  }
}
