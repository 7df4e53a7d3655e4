/*
 * Drives the paging hook with fake timers and a made-up search. `setUp` wraps the hook and gives
 * names to the places of the tuple it returns, so a change in the order of that tuple has to be
 * repeated there. A request reaches the loader only after the burst time has passed, so the tests
 * call `load`, then `pass`, and then look at the list. Where the order of answers matters,
 * `slowSearch` holds them back until `settle`.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useInfiniteLoad } from './useInfiniteLoad';

jest.useFakeTimers();

/**
 * Has to equal the constant of the same name in the hook, which is not exported.
 */
const BURST_MS = 500;
/**
 * The async form also lets promises settle, so an answer that is ready at once is in the list
 * afterwards.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** A search with 25 hits for every text, in pages of 10. */
const answer = (page: number, text: string) => ({
  results: Array.from(
    { length: Math.min(10, 25 - 10 * (page - 1)) },
    (_, index) => `${text} ${10 * (page - 1) + index + 1}`,
  ),
  details: { count: 25, size: 10 },
});

function setUp(loader: (page: number, text: string) => Promise<ReturnType<typeof answer> | null>) {
  const search = jest.fn(loader);
  const onError = jest.fn();
  const { result } = renderHook(() =>
    useInfiniteLoad((page: number, text: string) => search(page, text), onError),
  );
  const list = () => {
    const [loadingPage, isComplete, items, nextPage, totalCount] = result.current;
    return { loadingPage, isComplete, items, nextPage, totalCount };
  };
  const load = (page: number, reset: boolean, text: string) =>
    act(() => result.current[5](page, reset, text));
  // The hook hands out the `clear` of its loads here, which does not stop a timer that is still
  // waiting.
  const reset = () => act(() => result.current[6]());
  return { search, onError, list, load, reset };
}

/** Answers when the test says so. */
function slowSearch() {
  const answers: ((value: ReturnType<typeof answer>) => void)[] = [];
  return {
    loader: () => new Promise<ReturnType<typeof answer>>((resolve) => answers.push(resolve)),
    // Resolves the oldest open request, whatever its text was: `text` only fills the answer.
    settle: (text: string) => act(async () => answers.shift()?.(answer(1, text))),
  };
}

test('pages are appended until the list is complete; a new search replaces them', async () => {
  const { search, list, load } = setUp(async (page, text) => answer(page, text));

  for (const [page, length, isComplete] of [
    [1, 10, false],
    [2, 20, false],
    [3, 25, true],
  ] as const) {
    load(page, page === 1, 'am');
    await pass(BURST_MS);
    expect(list()).toMatchObject({ isComplete, nextPage: page + 1, loadingPage: undefined });
    expect(list().items).toHaveLength(length);
  }

  // All 25 hits are there, so the timer fires but the loader is not called a fourth time.
  load(4, false, 'am');
  await pass(BURST_MS);
  expect(search).toHaveBeenCalledTimes(3);

  load(1, true, 'book');
  await pass(BURST_MS);
  expect(list()).toMatchObject({ isComplete: false, nextPage: 2, totalCount: 25 });
  expect(list().items).toEqual(answer(1, 'book').results);
});

test('a burst of requests loads once, half a second after the last', async () => {
  const { search, load } = setUp(async (page, text) => answer(page, text));
  load(1, true, 'a');
  await pass(100);
  load(1, true, 'am');
  await pass(100);
  load(1, true, 'ama');
  // The requests come at 0, 100 and 200 ms, and this ends at 699. The first two timers would have
  // fired at 500 and 600 had they not been cleared.
  await pass(499);
  expect(search).not.toHaveBeenCalled();
  await pass(1);
  expect(search.mock.calls).toEqual([[1, 'ama']]);
});

test('the next page of the old list does not push a new search aside', async () => {
  const { search, load } = setUp(async (page, text) => answer(page, text));
  load(1, true, 'am');
  await pass(100);
  // The new search still waits for its timer, so this request is dropped before it can clear that
  // timer.
  load(2, false, 'am');
  await pass(BURST_MS);
  expect(search.mock.calls).toEqual([[1, 'am']]);
});

test('a new search takes the place of the one that is on its way', async () => {
  const { loader, settle } = slowSearch();
  const { search, list, load } = setUp(loader);
  load(1, true, 'am');
  await pass(BURST_MS);
  load(1, true, 'amazing');
  await pass(BURST_MS);
  // By now the new search has been sent, and this request is dropped because page 1 is still
  // loading.
  load(2, false, 'amazing');
  await pass(BURST_MS);
  expect(search.mock.calls).toEqual([
    [1, 'am'],
    [1, 'amazing'],
  ]);

  // The overtaken answer arrives first and must change neither the items nor the loading page.
  await settle('am');
  expect(list()).toMatchObject({ items: [], loadingPage: 1 });
  await settle('amazing');
  expect(list()).toMatchObject({ loadingPage: undefined, nextPage: 2 });
  expect(list().items[0]).toBe('amazing 1');
});

test('a late answer does not refill a list that was cleared', async () => {
  const { loader, settle } = slowSearch();
  const { list, load, reset } = setUp(loader);
  load(1, true, 'am');
  await pass(BURST_MS);
  reset();
  await settle('am');
  expect(list()).toMatchObject({ items: [], nextPage: 1, loadingPage: undefined });
});

test('a failed load leaves the list as it was and can be repeated', async () => {
  const { onError, list, load } = setUp(async (page, text) => {
    if (text === 'broken') throw new Error('offline');
    return answer(page, text);
  });
  load(1, true, 'am');
  await pass(BURST_MS);
  load(2, false, 'broken');
  await pass(BURST_MS);
  expect(onError.mock.calls).toEqual([[new Error('offline')]]);
  expect(list()).toMatchObject({ nextPage: 2, loadingPage: undefined });
  expect(list().items).toHaveLength(10);

  // The failure did not move `nextPage` on, so page 2 can be asked for again: 10 + 10 = 20 items.
  load(2, false, 'am');
  await pass(BURST_MS);
  expect(list().items).toHaveLength(20);
});

test('an answer of null empties the list', async () => {
  const { list, load } = setUp(async (page, text) => (text.length < 2 ? null : answer(page, text)));
  load(1, true, 'am');
  await pass(BURST_MS);
  // One letter is too short for this loader, and its null also removes the total of 25 from
  // before.
  load(1, true, 'a');
  await pass(BURST_MS);
  expect(list()).toMatchObject({ items: [], nextPage: 1, totalCount: undefined });
});
