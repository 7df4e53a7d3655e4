/*
 * Checks what a return to the app does with the account it reads again: what goes into the store,
 * what stays, and what the marketing platform hears of it. Each test first puts a member into the
 * shared store, then lets a spy on `getUserData` give the later answer, and compares the state
 * after `rereadAccount`. Several answers change the store themselves or arrive late, to show what
 * happens when the member acts while the request is under way.
 */
import { marketing } from '@/platform/marketing';

import type { AdministeredCause } from '../api/account';
import { ApiClient } from '../api/ApiClient';
import type { UserSession } from '../api/signIn';
import {
  receivedUserData,
  resetAdminCause,
  setDefaultAdministeredCause,
} from '../appState/actions';
import { store } from '../store';
import { forgetMember } from './end';
import { rereadAccount } from './rereadAccount';
import { fakeMemberService, settled } from './testing';

/**
 * Only the fields these cases look at; the cast stands in for the rest of the account.
 */
const account = (id: number, hash: string) => ({ user: { id }, cause: { hash } }) as never;

test.each<[string, () => Promise<UserSession>, string]>([
  ['another cause', async () => ({ userDataResponse: account(42, 'new') }), 'new'],
  ['no cause', async () => ({ userDataResponse: account(42, '') }), 'old'],
  ['somebody else, who was signed in', async () => ({ userDataResponse: account(7, 'x') }), 'old'],
  ['no answer', () => Promise.reject(new Error('away')), 'old'],
  [
    'what was so before the member chose a cause in the app',
    async () => {
      // Runs after the reread has begun and before its answer is there. The answer is then older
      // than the member's choice, so 'chosen' has to survive and 'x' must not appear.
      store.dispatch(receivedUserData(account(42, 'chosen')));
      return { userDataResponse: account(42, 'x') };
    },
    'chosen',
  ],
])('a return to the app that finds %s', async (_, answer, hash) => {
  // Every case starts as member 42 with the cause 'old', so an answer for member 7 counts as
  // somebody else's.
  store.dispatch(receivedUserData(account(42, 'old')));
  jest.spyOn(ApiClient, 'getUserData').mockImplementation(answer);
  await rereadAccount();
  expect(store.getState().appState.cause.hash).toBe(hash);
});

test('the marketing platform learns a new address, and no former member', async () => {
  const sam = (emailAddress: string) => ({ user: { id: 42, emailAddress }, cause: {} }) as never;
  fakeMemberService({ toggles: { 'send-data-to-iterable': true } });
  store.dispatch(receivedUserData(sam('sam@old.co')));
  const setEmail = jest.spyOn(marketing, 'setEmail').mockReturnValue();
  const answer = jest.spyOn(ApiClient, 'getUserData');

  answer.mockResolvedValue({ userDataResponse: sam('sam@new.co') });
  await rereadAccount();
  // The second reread finds the address it already knows, so the platform is told once and not
  // twice.
  await rereadAccount();
  await settled();
  expect(setEmail.mock.calls).toEqual([['sam@new.co']]);

  answer.mockImplementation(async () => {
    // The member is forgotten while the answer is on its way. The last word to the platform must
    // be the null, not the newer address that comes after it.
    store.dispatch(forgetMember());
    return { userDataResponse: sam('sam@newer.co') };
  });
  await rereadAccount();
  await settled();
  expect(setEmail.mock.lastCall).toEqual([null]);
});

describe('a return to the app', () => {
  // The id also makes the hash, name and uri, so a cause can be renamed and still be the same one.
  const cause = (id: number, name = `Cause ${id}`) => ({ id, hash: `h${id}`, name, uri: `c${id}` });
  type Account = { firstName?: string; amount?: string; name?: string; administers?: object[] };
  // One list serves as both `adminCauses` and `isCauseAdmin`; left out, the member administers
  // nothing.
  const makeAccount = ({ firstName = 'Sam', amount = '1.00', name, administers }: Account) =>
    ({
      user: {
        id: 42,
        firstName,
        amountRaised: { amount },
        adminCauses: administers,
        isCauseAdmin: administers,
      },
      cause: cause(1, name),
    }) as never;

  // Gives the state before and after a return that finds `now`, and the administered cause that is
  // active in the end.
  async function returnTo(now: Account, before: Account = {}) {
    const causes = (before.administers ?? []) as AdministeredCause[];
    store.dispatch(receivedUserData(makeAccount(before)));
    // The id '3' plays the choice remembered from before, so Cause 3 starts as the active one
    // wherever it is in the list. The store is shared, so without causes the choice of an earlier
    // case has to be cleared.
    if (causes.length > 0) store.dispatch(setDefaultAdministeredCause(causes, '3'));
    else store.dispatch(resetAdminCause());
    // Reads it once as it was: the app adds to the cause what it knows itself.
    const answer = jest.spyOn(ApiClient, 'getUserData');
    answer.mockImplementation(async () => ({ userDataResponse: makeAccount(before) }));
    await rereadAccount();
    // Taken after the first reread, so that comparing it with the later state shows only what the
    // second one changed.
    const { appState: old } = store.getState();
    answer.mockImplementation(async () => ({ userDataResponse: makeAccount(now) }));
    await rereadAccount();
    return {
      old,
      now: store.getState().appState,
      active: store.getState().adminCauses.activeCause,
    };
  }

  test('replaces the records that have changed, and no others', async () => {
    const unchanged = await returnTo({});
    // `toBe` compares identity: an equal copy would fail, so an unchanged account must leave the
    // whole state object in place.
    expect(unchanged.now).toBe(unchanged.old);

    const raised = await returnTo({ firstName: 'Samuel', amount: '2.50' });
    expect(raised.now.user).toMatchObject({
      firstName: 'Samuel',
      amountRaised: { amount: '2.50' },
    });
    // The new amount belongs to the user, so the cause has to stay the very same object; the
    // renamed cause below shows the reverse.
    expect(raised.now.cause).toBe(raised.old.cause);

    const renamed = await returnTo({ name: 'Owls' });
    expect(renamed.now.cause.name).toBe('Owls');
    expect(renamed.now.user).toBe(renamed.old.user);
  });

  // The columns are the causes before, the causes after, the active cause expected and whether the
  // member still counts as an administrator. Losing Cause 3 moves the choice to Cause 2, the one
  // that is left. With none left, Cause 3 stays active and only the administrator mark goes.
  test.each<[string, object[], object[], string | undefined, boolean]>([
    ['has become an administrator', [], [cause(2), cause(3)], 'Cause 2', true],
    [
      'administers a renamed cause',
      [cause(2), cause(3)],
      [cause(2), cause(3, 'Owls')],
      'Owls',
      true,
    ],
    ['has lost the chosen cause', [cause(2), cause(3)], [cause(2)], 'Cause 2', true],
    ['administers none any more', [cause(3)], [], 'Cause 3', false],
  ])('of a member who %s', async (_, before, administers, name, isCauseAdmin) => {
    const { now, active } = await returnTo({ administers }, { administers: before });
    expect(active?.name).toBe(name);
    expect(now.cause.isCauseAdmin).toBe(isCauseAdmin);
  });

  test('leaves out an answer that comes after a later one', async () => {
    store.dispatch(receivedUserData(makeAccount({})));
    // The first request stays open until the test calls this, while the second is answered at
    // once.
    let answerLate = (_: UserSession) => {};
    jest
      .spyOn(ApiClient, 'getUserData')
      .mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)))
      .mockResolvedValueOnce({ userDataResponse: makeAccount({ amount: '2.50' }) });
    const first = rereadAccount();
    await rereadAccount();
    // The older request answers last with 1.50, after 2.50 is already in the store, and must not
    // replace it.
    answerLate({ userDataResponse: makeAccount({ amount: '1.50' }) });
    await first;
    expect(store.getState().appState.user.amountRaised?.amount).toBe('2.50');
  });
});
