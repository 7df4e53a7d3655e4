/*
 * Checks which late variants reach the store for an existing member, for a new one, and for one
 * who signs out while they load.
 */
import { fakeService } from '../http/testing';
import { setupStore } from '../store';
import { forgetSessionFlags, loadLateFlags } from './sessionFlags';

jest.mock('../navigation/whenDrawn', () => ({ whenDrawn: async () => {} }));

test.each([
  ['a member', false, false, ['feature.retailer.app.campaign', 'mobile-improve-dr-tray']],
  ['a new member', true, false, ['mobile-improve-dr-tray']],
  ['a member who has signed out meanwhile', false, true, []],
])('the late variants of %s', async (_, isNew, signsOut, expected) => {
  fakeService(({ body }) => ({ ...(body as object), variantKey: 'Treatment', variantID: 1 }));
  const store = setupStore();
  // Not awaited yet: the load has called `begin` by now, so the sign-out below overtakes it.
  const load = store.dispatch(loadLateFlags('42', isNew));
  if (signsOut) store.dispatch(forgetSessionFlags());
  await load;
  expect(Object.keys(store.getState().experiments).sort()).toEqual(expected);
});
