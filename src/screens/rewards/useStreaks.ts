import { useCallback, useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import { STAMP_PROGRAMME } from '@/core/rewards/stampProgramme';
import {
  addDailyStreak,
  getCurrentStreak,
  getStreakData,
  getWeeklyStreak,
  hasStampToday,
  hasVisitedToday,
  noteStamp,
  type StreakVisit,
} from '@/core/rewards/streaks';
import { marketing } from '@/platform/marketing';

const STAMP_BONUS = 'mobile-streaks-experiment';

/** Who leaves and comes back meanwhile still gets to read of it. */
let stampOnItsWay: Promise<void> | undefined;

function addStamp() {
  stampOnItsWay = ApiClient.addStampCard(STAMP_PROGRAMME, STAMP_BONUS)
    .then(noteStamp)
    .finally(() => {
      stampOnItsWay = undefined;
    });
  return stampOnItsWay;
}

function tellStreak(streakNumber: number) {
  Analytics.experimentAction('streaksScreenDisplayed', { streakNumber });
  marketing.updateUser({
    last_streak_number: streakNumber,
    last_streak_visit_date: new Date().toISOString(),
  });
}

/** The member's streak as this device knows it. Each user of the hook reads it for itself. */
export function useStreaks() {
  const [visits, setVisits] = useState<StreakVisit[]>();
  const [error, setError] = useState(false);
  const [isUpdatingStreak, setIsUpdatingStreak] = useState(true);

  /** Reads the record and leaves it as it is. */
  const getTotalStreak = useCallback(async () => {
    try {
      const record = (await getStreakData()) ?? [];
      // Fails for what is no record, which is therefore not kept.
      const streak = getCurrentStreak(record);
      setVisits(record);
      return streak;
    } catch {
      setError(true);
      return 0;
    }
  }, []);

  /** Counts today. The first visit of a day is worth a stamp. */
  const updateStreak = useCallback(async () => {
    setIsUpdatingStreak(true);
    setError(false);
    try {
      const isFirstVisit = await addDailyStreak();
      await Promise.all([
        isFirstVisit ? addStamp() : stampOnItsWay,
        // What the phone knows waits for no service.
        getTotalStreak().then(() => setIsUpdatingStreak(false)),
      ]);
      tellStreak(await getTotalStreak());
    } catch (failure) {
      reportFailure('Error updating the streak', failure);
      setError(true);
      // The day may be recorded all the same.
      await getTotalStreak();
    }
    setIsUpdatingStreak(false);
  }, [getTotalStreak]);

  return {
    currentStreak: visits ? getCurrentStreak(visits) : 1,
    weeklyStreak: getWeeklyStreak(visits ?? []),
    shouldUpdateStreak: visits !== undefined && !hasVisitedToday(visits),
    /** Whether today's visit has earned its stamp. */
    hasStamp: hasStampToday(visits ?? []),
    error,
    isUpdatingStreak,
    getTotalStreak,
    updateStreak,
  };
}
