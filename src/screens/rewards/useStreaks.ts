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
  const [currentStreak, setCurrentStreak] = useState(1);
  const [weeklyStreak, setWeeklyStreak] = useState<boolean[]>(() => Array(7).fill(false));
  const [hasStamp, setHasStamp] = useState(false);
  const [shouldUpdateStreak, setShouldUpdateStreak] = useState(false);
  const [error, setError] = useState(false);
  const [isUpdatingStreak, setIsUpdatingStreak] = useState(true);

  /** Reads the record and leaves it as it is. */
  const getTotalStreak = useCallback(async () => {
    try {
      const visits = await getStreakData();
      const streak = getCurrentStreak(visits ?? []);
      setCurrentStreak(streak);
      setHasStamp(hasStampToday(visits ?? []));
      if (visits) setWeeklyStreak(getWeeklyStreak(visits));
      setShouldUpdateStreak(!visits || !hasVisitedToday(visits));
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
    currentStreak,
    weeklyStreak,
    shouldUpdateStreak,
    /** Whether today's visit has earned its stamp. */
    hasStamp,
    error,
    isUpdatingStreak,
    getTotalStreak,
    updateStreak,
  };
}
