/*
 * Checks the date helpers against a clock set by hand, because the helpers for months, years and
 * ranges read the current time themselves. A test fixes its moment first and then calls the
 * helper, and the real timers return after each test.
 */
import {
  formatDateRangeToISO,
  getCurrentMonthDates,
  getPreviousMonthDates,
  getPreviousYear,
  isWithinDateRange,
} from './dates';

/**
 * Months count from zero, so (2024, 9, 31) is 31 October, at noon local time.
 */
const today = (...date: [number, number, number]) =>
  jest.useFakeTimers({ now: new Date(...date, 12), doNotFake: ['nextTick', 'setImmediate'] });

afterEach(() => jest.useRealTimers());

test('a range holds both its ends, and an unreadable one holds nothing', () => {
  const now = '2024-03-15T12:00:00.000Z';
  jest.useFakeTimers({ now: new Date(now) });
  expect(isWithinDateRange(now, now)).toBe(true);
  // With its offset this end is 11:59:59 UTC, one second before now.
  expect(isWithinDateRange('2024-03-15', '2024-03-15T12:59:59+01:00')).toBe(false);
  expect(isWithinDateRange('2024-03-15', 'soon')).toBe(false);
});

test.each([
  [9, 31, 2023],
  [10, 1, 2024],
] as const)('month %i, day %i of 2024: the yearly summary is about %i', (month, day, year) => {
  today(2024, month, day);
  expect(getPreviousYear()).toBe(year);
});

test.each([
  [
    [2024, 2, 31],
    { firstDay: '01/02/24', lastDay: '29/02/24', monthName: 'February' },
    { firstDay: '01/03/24', lastDay: '31/03/24', monthName: 'March' },
  ],
  [
    [2024, 0, 5],
    { firstDay: '01/12/23', lastDay: '31/12/23', monthName: 'December' },
    { firstDay: '01/01/24', lastDay: '05/01/24', monthName: 'January' },
  ],
] as const)('on %j the months are named by their days', (date, previous, current) => {
  today(...(date as unknown as [number, number, number]));
  // A month before 31 March is clamped to 29 February, so the previous month isn't skipped.
  expect(getPreviousMonthDates()).toEqual(previous);
  expect(getCurrentMonthDates()).toEqual(current);
});

test('a range of days covers them whole, in the time of the device', () => {
  expect(formatDateRangeToISO('01/06/24', '30/06/24')).toEqual({
    from: new Date(2024, 5, 1).toISOString(),
    to: new Date(2024, 5, 30, 23, 59, 59, 999).toISOString(),
  });
  // An unreadable day parses to an invalid date, whose toISOString throws.
  expect(() => formatDateRangeToISO('June', '30/06/24')).toThrow();
});
