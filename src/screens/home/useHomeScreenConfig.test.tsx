/*
 * Tests how useHomeScreenConfig deals with searches for experiments that overlap, end late or find
 * something at an awkward moment. `open` renders the hook with a store of its own and replaces
 * findHomeExperiments, so that a pass lasts until the test ends it. The passes stand in endPass in
 * the order they began, and a test may end them in any order.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { User } from '@/core/api/account';
import { setExpermientData } from '@/core/flags/features';
import * as homeConfig from '@/core/home/homeConfig';
import { setupStore } from '@/core/store';
import type { Experiment } from '@/core/store/slices/experiments';

import { useHomeScreenConfig } from './useHomeScreenConfig';

const BIG = 'mobile-app-big-donations';
const PROMPT = 'mobile-app-android-dr-prompt';
/**
 * Makes a new object on each call. The hook takes a new user object with the same id as a reason
 * for another pass, which is how the tests get two that overlap.
 */
const makeUser = (id: number) => ({ id }) as User;

/** Shows the screen's configuration; each pass ends when its function in `endPass` is called. */
function open(id: number) {
  const endPass: ((found: homeConfig.HomeExperiments) => void)[] = [];
  jest.spyOn(homeConfig, 'findHomeExperiments').mockImplementation(
    (_, tell) =>
      new Promise((resolve) => {
        endPass.push((found) => {
          // Findings travel through `tell`; the promise carries no value and only marks the end of
          // the pass.
          tell(found);
          resolve();
        });
      }),
  );
  const store = setupStore();
  const hook = renderHook(
    (facts: { user: User; isSeen: boolean }) => useHomeScreenConfig({ ...facts, udo: {} }),
    {
      initialProps: { user: makeUser(id), isSeen: false },
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  );
  return { ...hook, store, endPass };
}

test('it loads until the newest of the passes that overlap has ended', async () => {
  const { result, rerender, endPass } = open(42);
  rerender({ user: makeUser(42), isSeen: false });
  expect(endPass).toHaveLength(2);
  // The older pass ends first, and the hook must go on loading because the second is still open.
  await act(async () => endPass[0]({}));
  expect(result.current.homeScreenConfigLoading).toBe(true);
  await act(async () => endPass[1]({ [BIG]: {} }));
  expect(result.current.homeScreenConfigLoading).toBe(false);
  expect(result.current.experiments).toEqual({ [BIG]: {} });
});

test('what is found while the member looks at the content applies when they have looked away', async () => {
  const { result, rerender, endPass } = open(42);
  // Kept in a constant, so that between the two rerenders below only isSeen changes.
  const user = makeUser(42);
  rerender({ user, isSeen: true });
  await act(async () => endPass[1]({ [BIG]: {} }));
  expect(result.current.experiments).toEqual({});
  rerender({ user, isSeen: false });
  expect(result.current.experiments).toEqual({ [BIG]: {} });
});

test('a prompt that was hidden during a pass does not come back with it', async () => {
  const { result, endPass } = open(42);
  // The prompt is hidden while the pass is still open. The pass then reports showPrompt as true,
  // and the member's choice must win.
  await act(() => result.current.hideAndroiDRPrompt());
  await act(async () => endPass[0]({ [PROMPT]: { showPrompt: true } }));
  expect(result.current.experiments[PROMPT]).toEqual({ showPrompt: false });
});

test('the retailer campaign comes late, and neither holds home up nor begins a new pass', async () => {
  const { result, store, endPass } = open(42);
  await act(async () => endPass[0]({}));
  const campaign = { data: { event_name: 'Egg hunt' } } as homeConfig.RetailerCampaign;
  // Must be in place before the dispatch below, which sets off the search for the campaign.
  jest.spyOn(homeConfig, 'findRetailerCampaign').mockResolvedValueOnce(campaign);
  const name = 'feature.retailer.app.campaign';
  await act(async () => {
    store.dispatch(setExpermientData(name, { variantName: 'treatment' } as Experiment));
    // Checked inside act, right after the dispatch, before the campaign's promise has been waited
    // for.
    expect(result.current.homeScreenConfigLoading).toBe(false);
  });
  expect(result.current.experiments).toEqual({ [name]: campaign });
  // toBe asks for the very object that was found, not an equal one.
  expect(store.getState().campaignSupport.content).toBe(campaign?.data);
  expect(endPass).toHaveLength(1);
});

test('before the member is known there is nothing to find out', () => {
  // An id of -1 means that no member is known yet, so no pass may begin.
  expect(open(-1).endPass).toEqual([]);
});
