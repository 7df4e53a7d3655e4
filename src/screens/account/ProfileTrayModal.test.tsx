/*
 * Draws the profile over a real store and a faked member service, once with answers in place and
 * once with a bad date and a failing count. The helper fakes the service and merges the given
 * facts into the default user before the first render, then waits for the count to settle.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { receivedUserData } from '@/core/appState/actions';
import { OFFLINE } from '@/core/http/testing';
import { fakeMemberService, settled, storeInstall } from '@/core/session/testing';
import { setupStore } from '@/core/store';

import { ProfileTrayModal } from './ProfileTrayModal';

async function open(facts: object, transactions: () => unknown) {
  await storeInstall('TOKEN');
  fakeMemberService({ answers: { 'user/me/transactions': transactions } });
  const store = setupStore();
  const { user, cause } = store.getState().appState;
  store.dispatch(receivedUserData({ user: { ...user, ...facts }, cause }));
  render(
    <Provider store={store}>
      <ProfileTrayModal />
    </Provider>,
  );
  await act(settled);
}

const donations = (totalTransactions: number) => ({
  details: { transactions: [], stats: { totalTransactions, totalAmount: 0 } },
});

test('the profile tells what the service knows', async () => {
  await open({ firstName: 'Ann', lastName: undefined, registrationDate: '2019-05-01' }, () =>
    donations(1),
  );
  expect(screen.getByText('Joined quillbury: 01/05/2019')).toBeOnTheScreen();
  expect(screen.getByText('Ann')).toBeOnTheScreen();
  expect(screen.getByText('1 donation raised')).toBeOnTheScreen();
  // Only the name among the three details has a value, so the e-mail address and the phone number
  // both show the fallback.
  expect(screen.getAllByText('Not added')).toHaveLength(2);
});

test('a date that is none and a count that fails leave the rest alone', async () => {
  // The closure reads this variable at each request, so the new value set below is what the press
  // on Refresh receives.
  let answer: unknown = OFFLINE;
  await open({ registrationDate: 'last spring' }, () => answer);
  expect(screen.queryByText(/Joined/)).toBeNull();
  expect(screen.queryByText(/donations raised/)).toBeNull();
  answer = donations(37);
  fireEvent.press(screen.getByText('Refresh'));
  await act(settled);
  expect(screen.getByText('37 donations raised')).toBeOnTheScreen();
});
