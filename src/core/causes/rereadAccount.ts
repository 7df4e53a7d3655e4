import { ApiClient } from '../api/ApiClient';
import { receivedUserData } from '../appState/actions';
import { store } from '../store';
import { ACTIONS } from '../store/actions';

/**
 * For each return to the app: donations come in meanwhile, and members change their cause on the web
 * site, where the settings send them. Without an answer all stays as it is.
 */
export async function rereadAccount() {
  const before = store.getState().appState;
  try {
    const { user, cause } = (await ApiClient.getUserData()).userDataResponse;
    const now = store.getState().appState;
    if (now.user.id !== user.id) return;

    const { amountRaised } = user;
    if (amountRaised && amountRaised.amount !== now.user.amountRaised?.amount) {
      store.dispatch(receivedUserData({ ...now, user: { ...now.user, amountRaised } }));
    }
    const isOvertaken = now.cause !== before.cause;
    if (isOvertaken || !cause.hash || cause.hash === now.cause.hash) return;
    store.dispatch({ type: ACTIONS.UpdateUserCause, payload: cause });
  } catch {
    // The next return asks again.
  }
}
