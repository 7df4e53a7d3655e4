/*
 * Holds the answers of load back and settles them by hand, so that the order in which they arrive
 * can be chosen.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useLoaded } from './useLoaded';

test('only the answer for what is asked for now counts, and a failure can be tried again', async () => {
  const answers: { resolve(value: string): void; reject(error: Error): void }[] = [];
  const load = jest.fn(
    (_key: string) =>
      new Promise<string>((resolve, reject) => {
        // The executor runs at once, so answers[n] belongs to the nth call, counted from 0.
        answers.push({ resolve, reject });
      }),
  );
  const { result, rerender } = renderHook(({ id }: { id?: string }) => useLoaded(load, id), {
    initialProps: { id: 'first' },
  });
  rerender({ id: 'second' });
  // The key is 'second' by now, so the cleanup of the first effect has made this answer count for
  // nothing.
  await act(async () => answers[0].resolve('late'));
  expect(result.current).toMatchObject({ isLoading: true, value: undefined });

  await act(async () => answers[1].reject(new Error('away')));
  expect(result.current).toMatchObject({ isLoading: false, error: { message: 'away' } });

  act(() => result.current.retry());
  expect(result.current).toMatchObject({ isLoading: true, error: undefined });
  await act(async () => answers[2].resolve('found'));
  expect(result.current).toMatchObject({ isLoading: false, value: 'found' });
  expect(load.mock.calls).toEqual([['first'], ['second'], ['second']]);
});
