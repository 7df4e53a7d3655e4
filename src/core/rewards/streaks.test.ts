/*
 * Checks how visits become streaks and weeks, then how they are stored. The clock stands still at
 * NOW, so "today" is 1 May 2024 unless a test moves it. The first two tests pass visits straight
 * to the counting functions; the others go through storage.
 */
import { storage } from '@/platform/storage';

import {
  addDailyStreak,
  getCurrentStreak,
  getStreakData,
  getWeeklyStreak,
  hasVisitedToday,
  noteStamp,
} from './streaks';

const KEY = '@streak';
const SAM = 42;
/** A Wednesday, by the clock of the phone. */
const NOW = new Date(2024, 4, 1, 9, 30);
// These three stay real, so that awaited storage calls can still finish while the date is frozen.
jest.useFakeTimers({ now: NOW, doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });

/**
 * Months count from 1 here, while Date counts them from 0.
 */
const visit = (month: number, day: number, hours = 12, minutes = 0, visited = true) => ({
  date: new Date(2024, month - 1, day, hours, minutes).toISOString(),
  visited,
});

/** A visit that fell on this day in another part of the world. */
const abroad = (month: number, day: number, hours: number) => ({
  ...visit(4, 30, hours),
  day: Date.UTC(2024, month - 1, day) / 864e5,
});

beforeEach(async () => {
  jest.restoreAllMocks();
  await storage.removeItem(KEY);
});

// Counting starts at the newest day that is not after today. With visits on 30 April, 20 June and
// 1 May, the June one is dropped and 2 remain.
test.each([
  ['no visit', [], 0],
  ['today and yesterday, over the end of a month', [visit(4, 30), visit(5, 1)], 2],
  ['a day missed', [visit(4, 29), visit(5, 1)], 1],
  ['a run that has ended', [visit(4, 26), visit(4, 27), visit(4, 28)], 3],
  ['a minute before and after midnight', [visit(4, 30, 23, 59), visit(5, 1, 0, 1)], 2],
  ['the night the clocks change', [visit(3, 30, 1, 30), visit(3, 31, 3), visit(4, 1, 0, 10)], 3],
  ['any order', [visit(5, 1), visit(4, 29), visit(4, 30)], 3],
  ['a day that is there twice', [visit(4, 30), visit(4, 30, 18), visit(5, 1)], 2],
  ['a clock that was ahead for a while', [visit(4, 30), visit(6, 20), visit(5, 1)], 2],
  // Both moments are of one day where the phone is now.
  ['a journey', [visit(4, 29), abroad(4, 30, 1), abroad(5, 1, 23)], 3],
  ['the newest day not visited', [visit(4, 30), visit(5, 1, 12, 0, false)], 0],
])('the streak with %s', (_, visits, streak) => {
  expect(getCurrentStreak(visits)).toBe(streak);
});

// Wednesday is day 3, and (3 + 6) % 7 = 2 days back is Monday 29 April. The visits of 28 April and
// 6 May fall outside the week.
test('the week goes from Monday to Sunday', () => {
  const visits = [visit(4, 28), visit(4, 29), visit(5, 1), visit(5, 5), visit(5, 6)];
  expect(getWeeklyStreak(visits)).toEqual([true, false, true, false, false, false, false]);
  // On Sunday the visit of 5 May no longer lies ahead, so the last place turns true.
  jest.setSystemTime(new Date(2024, 4, 5, 23));
  expect(getWeeklyStreak(visits)).toEqual([true, false, true, false, false, false, true]);
  jest.setSystemTime(NOW);
});

test('a day is recorded once, however often the screen opens', async () => {
  expect(await Promise.all([addDailyStreak(SAM), addDailyStreak(SAM)])).toEqual([true, false]);
  const today = { date: NOW.toISOString(), day: Date.UTC(2024, 4, 1) / 864e5, visited: true };
  // Leaves `withoutStamp` undefined, which toEqual treats as absent.
  await noteStamp(SAM);
  expect(await getStreakData(SAM)).toEqual([today]);
  expect(hasVisitedToday([today])).toBe(true);
});

test('a record that cannot be fetched is not replaced, one that is broken is', async () => {
  await storage.setItem(KEY, JSON.stringify([visit(4, 30)]));
  // Fails one read only; the next ones find the old visit untouched.
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('locked'));
  await expect(addDailyStreak(SAM)).rejects.toThrow('locked');
  expect(await getStreakData(SAM)).toHaveLength(1);
  expect(await addDailyStreak(SAM)).toBe(true);
  expect(await getStreakData(SAM)).toHaveLength(2);

  await storage.setItem(KEY, '{"half');
  expect(await addDailyStreak(SAM)).toBe(true);
  expect(await getStreakData(SAM)).toHaveLength(1);
});
