import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setupStore } from '@/core/store';
import type { User } from '@/core/api/account';

import * as homeConfig from './homeConfig';
import { useHomeScreenConfig } from './useHomeScreenConfig';

const PROMPT = 'mobile-app-android-dr-prompt';
const makeUser = (id: number) => ({ id }) as User;

/** Shows the screen's configuration; each pass ends when its function in `endPass` is called. */
function open(id: number) {
  const endPass: ((found: homeConfig.HomeExperiments) => void)[] = [];
  jest
    .spyOn(homeConfig, 'findHomeExperiments')
    .mockImplementation(() => new Promise((resolve) => endPass.push(resolve)));
  const store = setupStore();
  const hook = renderHook(({ user }: { user: User }) => useHomeScreenConfig({ user, udo: {} }), {
    initialProps: { user: makeUser(id) },
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  return { ...hook, endPass };
}

test('it loads until the last of the passes that overlap has ended', async () => {
  const { result, rerender, endPass } = open(42);
  rerender({ user: makeUser(42) });
  expect(endPass).toHaveLength(2);
  await act(async () => endPass[1]({ 'mobile-app-big-donations': {} }));
  expect(result.current.homeScreenConfigLoading).toBe(true);
  await act(async () => endPass[0]({}));
  expect(result.current.homeScreenConfigLoading).toBe(false);
  expect(result.current.experiments).toEqual({ 'mobile-app-big-donations': {} });
});

test('the content does not wait for a first pass that takes too long', async () => {
  jest.useFakeTimers();
  const { result } = open(42);
  expect(result.current.isFirstPass).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current.isFirstPass).toBe(false);
  jest.useRealTimers();
});

test('a prompt that was hidden during a pass does not come back with it', async () => {
  const { result, endPass } = open(42);
  await act(() => result.current.hideAndroiDRPrompt());
  await act(async () => endPass[0]({ [PROMPT]: { showPrompt: true } }));
  expect(result.current.experiments[PROMPT]).toEqual({ showPrompt: false });
});

test('before the member is known there is nothing to find out', () => {
  expect(open(-1).endPass).toEqual([]);
});
