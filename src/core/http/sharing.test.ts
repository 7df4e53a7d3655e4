/*
 * Checks how long a shared answer holds, using an operation whose answers are numbered, so that
 * each result shows which call produced it. Fake timers stand in for the clock where age matters.
 */
import { forgetAnswers, sharing } from './sharing';

function countingOperation() {
  // One count runs across all names, so "b" gets 2 after "a" got 1.
  let count = 0;
  const ask = jest.fn(async (name: string) => `${name} ${++count}`);
  return { ask, shared: sharing(ask) };
}

test('one answer serves all who ask for the same, until the app is opened again', async () => {
  const { shared } = countingOperation();
  expect(await Promise.all([shared('a'), shared('a'), shared('b')])).toEqual(['a 1', 'a 1', 'b 2']);
  expect(await shared('a')).toBe('a 1');
  forgetAnswers();
  expect(await shared('a')).toBe('a 3');
});

test('a failure is everybody’s who waits for it, and nobody’s after it', async () => {
  const { ask, shared } = countingOperation();
  // Replaces the next call only and bypasses the counter, which is why the later success is still
  // number 1.
  ask.mockRejectedValueOnce(new Error('No answer'));
  const outcomes = await Promise.allSettled([shared('a'), shared('a')]);
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect(await shared('a')).toBe('a 1');
});

test('after ten seconds nobody joins a request that hangs, and its late answer replaces none', async () => {
  jest.useFakeTimers();
  const { ask, shared } = countingOperation();
  let answerLate = (_: string) => {};
  ask.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const late = shared('a');
  jest.advanceTimersByTime(9_999);
  expect(shared('a')).toBe(late);
  // Completes 10,000 ms. Joining needs an age strictly below that, so 9,999 still joined and this
  // asks anew.
  jest.advanceTimersByTime(1);
  expect(await shared('a')).toBe('a 1');
  answerLate('much too late');
  await late;
  // Age limits only unanswered requests; an answer that has arrived is kept.
  jest.advanceTimersByTime(60_000);
  expect(await shared('a')).toBe('a 1');
  jest.useRealTimers();
});

test('a late failure leaves alone what was asked for meanwhile', async () => {
  const { ask, shared } = countingOperation();
  let fail = () => {};
  ask.mockReturnValueOnce(
    new Promise((_, reject) => (fail = () => reject(new Error('Much too late')))),
  );
  const late = shared('a');
  // Clears the entry while its request is still running. The late failure may then remove only its
  // own entry, not the newer one.
  forgetAnswers();
  await shared('a');
  fail();
  await expect(late).rejects.toThrow();
  expect(await shared('a')).toBe('a 1');
});
