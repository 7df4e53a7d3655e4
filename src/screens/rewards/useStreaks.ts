import { useCallback, useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ApiClient } from '@/core/api/ApiClient';
import type { MemberId } from '@/core/helpers/memberRecords';
import { requestHandler } from '@/core/http/requestHandlerInstance';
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
import { useAppSelector } from '@/core/store';
import { marketing } from '@/platform/marketing';

const STAMP_BONUS = 'mobile-streaks-experiment';

/** By member. Who leaves and comes back meanwhile still gets to read of it. */
const stampsOnTheirWay = new Map<MemberId, Promise<unknown>>();

function addStamp(memberId: MemberId) {
  const stamp = ApiClient.addStampCard(STAMP_PROGRAMME, STAMP_BONUS)
    .then(() => noteStamp(memberId))
    .finally(() => stampsOnTheirWay.delete(memberId));
  stampsOnTheirWay.set(memberId, stamp);
  return stamp;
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
  const memberId = useAppSelector((state) => state.appState.user.id);
  const [visits, setVisits] = useState<StreakVisit[]>();
  const [error, setError] = useState(false);
  const [isUpdatingStreak, setIsUpdatingStreak] = useState(true);

  /** Reads the record and leaves it as it is. */
  const getTotalStreak = useCallback(async () => {
    try {
      const record = (await getStreakData(memberId)) ?? [];
      // Fails for what is no record, which is therefore not kept.
      const streak = getCurrentStreak(record);
      setVisits(record);
      return streak;
    } catch {
      setError(true);
      return 0;
    }
  }, [memberId]);

  /** Counts today. The first visit of a day is worth a stamp. */
  const updateStreak = useCallback(async () => {
    setIsUpdatingStreak(true);
    setError(false);
    const isOver = requestHandler.watchSession();
    try {
      const isFirstVisit = await addDailyStreak(memberId);
      await Promise.all([
        isFirstVisit ? addStamp(memberId) : stampsOnTheirWay.get(memberId),
        // What the phone knows waits for no service.
        getTotalStreak().then(() => setIsUpdatingStreak(false)),
      ]);
      const streak = await getTotalStreak();
      if (!isOver()) tellStreak(streak);
    } catch (failure) {
      reportFailure('Error updating the streak', failure);
      setError(true);
      // The day may be recorded all the same.
      await getTotalStreak();
    }
    setIsUpdatingStreak(false);
  }, [memberId, getTotalStreak]);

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
