/**
 * The days on which the member opened the streaks screen, kept on the device. A streak is the number of
 * such days in a row.
 */
import { AppConfig } from '../config/AppConfig';
import { memberRecords, type MemberId } from '../helpers/memberRecords';

export type StreakVisit = {
  /** A moment in UTC. */
  date: string;
  /** The day that it was where the member was, which no journey changes. Older visits lack it. */
  day?: Day;
  visited: boolean;
  /** No service has confirmed the stamp of the day. It is asked for only once. */
  withoutStamp?: true;
};

/** Calendar days, numbered without a gap, however long each of them was. */
type Day = number;

const DAY_MS = 24 * 60 * 60 * 1000;

const toDay = (moment: Date): Day =>
  Date.UTC(moment.getFullYear(), moment.getMonth(), moment.getDate()) / DAY_MS;

const dayOf = ({ day, date }: StreakVisit) => day ?? toDay(new Date(date));

export const streakRecords = memberRecords<StreakVisit[]>(AppConfig.streakFlag, Array.isArray);

/** Whether each member wants to be reminded of their streak. */
export const reminderChoices = memberRecords<boolean>(
  AppConfig.isIterablePushNotificationEnabled,
  (stored) => typeof stored === 'boolean',
);

/** Null when there is none, or none that can be read. */
export const getStreakData = async (memberId: MemberId): Promise<StreakVisit[] | null> =>
  (await streakRecords.read(memberId).catch(() => null)) ?? null;

/**
 * The visit of each day until today: a later one comes from a clock that was ahead. Of a day that is
 * there twice the first one counts.
 */
function visitsByDay(visits: StreakVisit[]) {
  const today = toDay(new Date());
  const byDay = new Map<Day, StreakVisit>();
  for (const visit of visits) {
    const day = dayOf(visit);
    if (day <= today && !byDay.has(day)) byDay.set(day, visit);
  }
  return byDay;
}

const visitToday = (visits: StreakVisit[]) => visitsByDay(visits).get(toDay(new Date()));

export const hasVisitedToday = (visits: StreakVisit[]) => visitToday(visits)?.visited === true;

export const hasStampToday = (visits: StreakVisit[]) =>
  hasVisitedToday(visits) && !visitToday(visits)?.withoutStamp;

/** Counts back from the newest visit, whenever that was. */
export function getCurrentStreak(visits: StreakVisit[]): number {
  const byDay = visitsByDay(visits);
  const newest = Math.max(...byDay.keys());
  let streak = 0;
  while (byDay.get(newest - streak)?.visited) streak += 1;
  return streak;
}

/** Monday to Sunday of this week. */
export function getWeeklyStreak(visits: StreakVisit[]): boolean[] {
  const byDay = visitsByDay(visits);
  const now = new Date();
  const monday = toDay(now) - ((now.getDay() + 6) % 7);
  return Array.from({ length: 7 }, (_, day) => byDay.get(monday + day)?.visited === true);
}

/** Records today's visit and tells whether it was the first one. */
export const addDailyStreak = (memberId: MemberId): Promise<boolean> =>
  streakRecords.change(memberId, (visits = []) => {
    if (hasVisitedToday(visits)) return undefined;
    const now = new Date();
    return [
      ...visits,
      { date: now.toISOString(), day: toDay(now), visited: true, withoutStamp: true },
    ];
  });

/** Until then nobody reads of a stamp, even if the app was closed while it was asked for. */
export const noteStamp = (memberId: MemberId) =>
  streakRecords.change(memberId, (visits) =>
    visits?.map((visit) => ({ ...visit, withoutStamp: undefined })),
  );
