/*
 * Checks which figures the hook shows when the cause, the month or the day changes, and when
 * answers fail or come late. The requests for donations stay open until a test settles or fails
 * them by their index, in the order they were made. The cause's own figures resolve at once to an
 * empty object, so the donations alone decide when loading ends.
 */
import { act, renderHook } from '@testing-library/react-native';

import { ifLoaded } from '@/components/loading/Loaded';
import { ApiClient } from '@/core/api/ApiClient';

import { useCauseDateRangeSummary } from './useCauseDateRangeSummary';

/**
 * Both run inside `act`, so the hook has taken in the answer once the call is awaited.
 */
type Answer = { settle(figures: object): Promise<void>; fail(): Promise<void> };

let answers: Answer[];
beforeEach(() => {
  answers = [];
  jest.spyOn(ApiClient, 'getCauseStats').mockResolvedValue({} as never);
  jest.spyOn(ApiClient, 'getDonationsStats').mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        answers.push({
          settle: (figures) => act(async () => resolve(figures as never)),
          fail: () => act(async () => reject(new Error('away'))),
        });
      }),
  );
});

const FEBRUARY = { from: '2024-02-01', to: '2024-02-29' };
const MARCH = { from: '2024-03-01', to: '2024-03-31' };

/**
 * Each render passes a new range object, so the hook would ask again on every render if it went by
 * identity instead of the values.
 */
function watch() {
  const { result, rerender } = renderHook(
    ({ causeId, range }: { causeId: number; range: typeof MARCH }) =>
      useCauseDateRangeSummary(causeId, { ...range }),
    { initialProps: { causeId: 7, range: FEBRUARY } },
  );
  const raised = () => ifLoaded(result.current)?.donationTotal;
  return { result, raised, show: (causeId: number, range = MARCH) => rerender({ causeId, range }) };
}

test('the figures of one cause or month are never shown as those of another', async () => {
  const { result, raised, show } = watch();
  await answers[0].settle({ donationTotal: 5 });
  expect(raised()).toBe(5);

  show(7);
  expect(result.current.isLoading).toBe(true);
  expect(raised()).toBeUndefined();
  // A failed March must not bring back February's 5.
  await answers[1].fail();
  expect(result.current.isLoading).toBe(false);
  expect(raised()).toBeUndefined();

  show(8, FEBRUARY);
  expect(raised()).toBeUndefined();
});

test('on a new day the figures of the month stay until those of the day are there', async () => {
  const { result, raised, show } = watch();
  // The first render has already asked for February as answers[0], so this request is answers[1].
  show(7, { ...MARCH, to: '2024-03-01' });
  await answers[1].settle({ donationTotal: 5 });
  // Only the end of the range moves, which sends no request; `renew` then sends one with the new
  // end.
  show(7, { ...MARCH, to: '2024-03-02' });
  expect(raised()).toBe(5);
  act(() => void result.current.renew());
  expect(ApiClient.getDonationsStats).toHaveBeenLastCalledWith(7, '2024-03-01', '2024-03-02');
  // A failed renewal keeps the figures of the same month.
  await answers[2].fail();
  expect(raised()).toBe(5);
});

test('an answer that comes late changes nothing', async () => {
  const { raised, show } = watch();
  show(8);
  await answers[1].settle({ donationTotal: 2 });
  // The request for the former cause is answered last, and its 1 must not replace the 2.
  await answers[0].settle({ donationTotal: 1 });
  expect(raised()).toBe(2);
});

test.each([
  ['12.5', 12.5],
  [undefined, 0],
  [null, 0],
  ['many', 0],
])('a total of %j counts as %d', async (donationTotal, figure) => {
  const { raised } = watch();
  await answers[0].settle({ donationTotal });
  expect(raised()).toBe(figure);
});
