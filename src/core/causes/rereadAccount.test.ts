/*
 * Checks what rereading the account does to the app's shared store: when the cause is replaced,
 * when it is left alone, and that a new raised amount arrives. Each test first puts an account
 * into the store and then fakes the service's answer.
 */
import { ApiClient } from '../api/ApiClient';
import type { UserSession } from '../api/signIn';
import { receivedUserData } from '../appState/actions';
import { store } from '../store';
import { rereadAccount } from './rereadAccount';

const account = (id: number, hash: string) => ({ user: { id }, cause: { hash } }) as never;

test.each<[string, () => Promise<UserSession>, string]>([
  ['another cause', async () => ({ userDataResponse: account(42, 'new') }), 'new'],
  ['no cause', async () => ({ userDataResponse: account(42, '') }), 'old'],
  ['somebody else, who was signed in', async () => ({ userDataResponse: account(7, 'x') }), 'old'],
  ['no answer', () => Promise.reject(new Error('away')), 'old'],
  [
    'what was so before the member chose a cause in the app',
    async () => {
      // Runs while the request is pending, after the earlier state was noted. The cause object has
      // therefore changed by the time the answer is handled, and 'x' must lose to 'chosen'.
      store.dispatch(receivedUserData(account(42, 'chosen')));
      return { userDataResponse: account(42, 'x') };
    },
    'chosen',
  ],
])('a return to the app that finds %s', async (_, answer, hash) => {
  // The store outlives each case, so every case starts by setting user 42 with cause 'old'.
  store.dispatch(receivedUserData(account(42, 'old')));
  jest.spyOn(ApiClient, 'getUserData').mockImplementation(answer);
  await rereadAccount();
  expect(store.getState().appState.cause.hash).toBe(hash);
});

test('a return to the app finds what was raised meanwhile', async () => {
  // The empty cause has no hash, so only the amount can change.
  const accountWith = (amount: string) =>
    ({ user: { id: 42, firstName: 'Sam', amountRaised: { amount } }, cause: {} }) as never;
  store.dispatch(receivedUserData(accountWith('1.00')));
  jest.spyOn(ApiClient, 'getUserData').mockResolvedValue({ userDataResponse: accountWith('2.50') });
  await rereadAccount();
  expect(store.getState().appState.user).toMatchObject({
    firstName: 'Sam',
    amountRaised: { amount: '2.50' },
  });
});
