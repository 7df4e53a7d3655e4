/**
 * The days on which the member opened the streaks screen, kept on the device. A streak is the number of
 * such days in a row.
 */
import { addDays } from 'date-fns/addDays';
import { isSameDay } from 'date-fns/isSameDay';
import { startOfWeek } from 'date-fns/startOfWeek';
import { subDays } from 'date-fns/subDays';

import { storage } from '@/platform/storage';

import { AppConfig } from '../config/AppConfig';
import { oneByOne } from '../helpers/oneByOne';

export type StreakVisit = {
  /** A moment in UTC. It counts for the local day that it falls on. */
  date: string;
  visited: boolean;
  /** No service has confirmed the stamp of the day. It is asked for only once. */
  withoutStamp?: true;
};

const dateOf = ({ date }: StreakVisit) => new Date(date);

function parseRecord(text: string | null): StreakVisit[] | null {
  try {
    return text === null ? null : JSON.parse(text);
  } catch {
    return null;
  }
}

const readRecord = async () => parseRecord(await storage.getItem(AppConfig.streakFlag));

/** Null when there is none, or none that can be read. */
export const getStreakData = () => readRecord().catch(() => null);

const visitOn = (visits: StreakVisit[], day: Date) =>
  visits.find((visit) => isSameDay(dateOf(visit), day));

const hasVisitedOn = (visits: StreakVisit[], day: Date) => visitOn(visits, day)?.visited === true;

export const hasVisitedToday = (visits: StreakVisit[]) => hasVisitedOn(visits, new Date());

export const hasStampToday = (visits: StreakVisit[]) =>
  hasVisitedToday(visits) && !visitOn(visits, new Date())?.withoutStamp;

/** Counts back from the newest visit, whenever that was. */
export function getCurrentStreak(visits: StreakVisit[]): number {
  const newestFirst = [...visits].sort((a, b) => dateOf(b).getTime() - dateOf(a).getTime());
  if (newestFirst.length === 0) return 0;
  const newest = dateOf(newestFirst[0]);
  const end = newestFirst.findIndex(
    (visit, age) => !visit.visited || !isSameDay(dateOf(visit), subDays(newest, age)),
  );
  return end < 0 ? newestFirst.length : end;
}

/** Monday to Sunday of this week. */
export function getWeeklyStreak(visits: StreakVisit[]): boolean[] {
  const monday = startOfWeek(new Date(), { weekStartsOn: 1 });
  return Array.from({ length: 7 }, (_, day) => hasVisitedOn(visits, addDays(monday, day)));
}

const inTurn = oneByOne();

const writeRecord = (visits: StreakVisit[]) =>
  storage.setItem(AppConfig.streakFlag, JSON.stringify(visits));

/**
 * Records today's visit and tells whether it was the first one. A record that could not be fetched stays
 * as it is: to write a new one would end a streak of months.
 */
export const addDailyStreak = (): Promise<boolean> =>
  inTurn(async () => {
    const visits = (await readRecord()) ?? [];
    if (hasVisitedToday(visits)) return false;
    const visit: StreakVisit = {
      date: new Date().toISOString(),
      visited: true,
      withoutStamp: true,
    };
    await writeRecord([...visits, visit]);
    return true;
  });

/** Until then nobody reads of a stamp, even if the app was closed while it was asked for. */
export const noteStamp = (): Promise<void> =>
  inTurn(async () => {
    const visits = (await readRecord()) ?? [];
    await writeRecord(visits.map(({ date, visited }) => ({ date, visited })));
  });
