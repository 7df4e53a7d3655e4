import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { errorToText } from '@/core/helpers/failure';
import { Event, Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import type { SupporterListEntry } from '@/core/api/causes';
import { isTablet } from '@/core/config/device';
import { useAppSelector } from '@/core/store';
import { CauseStrings } from '@/strings/causes';

export type OwnEntry = Omit<SupporterListEntry, 'id'>;

type SupporterList = {
  /** The whole list is being read; further pages leave it on view. */
  loading: boolean;
  /** The member's own entry, when the list is that of the supported cause. */
  me: OwnEntry | null;
  supporters: SupporterListEntry[];
  /** Only an empty page tells. */
  isEndOfList: boolean;
  error: string | null;
};

const UNREAD: SupporterList = {
  loading: true,
  me: null,
  supporters: [],
  isEndOfList: false,
  error: null,
};

async function getOwnEntry(causeId: number): Promise<OwnEntry | null> {
  const { supporter } = await ApiClient.getLeaderboardMe(causeId);
  return supporter ? { ...supporter.user, ...supporter.leaderboard } : null;
}

function report(message: string, failure: unknown) {
  Analytics.cause(Event.Monitoring, { message, error: errorToText(failure) }, Level.Error);
  return message;
}

/** A cause's supporters, those who raised most first, page by page. */
export function useSupporterList(causeId: number) {
  const isOwnCause = useAppSelector((state) => state.appState.cause.id === causeId);
  const [pageSize] = useState(() => (isTablet() ? 20 : 15));
  const [list, setList] = useState(UNREAD);
  const isLoadingMore = useRef(false);
  /** Tells the answers for the list on view from those for one that was read anew since. */
  const reading = useRef(0);

  const update = (changes: Partial<SupporterList>) =>
    setList((current) => ({ ...current, ...changes }));

  const refreshData = useCallback(async () => {
    const started = ++reading.current;
    const settle = (changes: Partial<SupporterList>) => {
      if (started === reading.current) update({ loading: false, ...changes });
    };
    isLoadingMore.current = false;
    update({ loading: true, error: null });
    try {
      const [me, supporters] = await Promise.all([
        isOwnCause ? getOwnEntry(causeId) : null,
        ApiClient.getLeaderboard(causeId, 0, pageSize),
      ]);
      settle({ me, supporters, isEndOfList: supporters.length === 0 });
    } catch (failure) {
      settle({ error: report(CauseStrings.error, failure) });
    }
  }, [causeId, isOwnCause, pageSize]);

  useEffect(() => {
    refreshData();
  }, [refreshData]);

  const { supporters, isEndOfList } = list;
  const fetchSupporters = useCallback(async () => {
    if (isEndOfList || isLoadingMore.current) return;
    const started = reading.current;
    const isCurrent = () => started === reading.current;
    isLoadingMore.current = true;
    try {
      const page = await ApiClient.getLeaderboard(causeId, supporters.length, pageSize);
      if (!isCurrent()) return;
      if (page.length === 0) {
        update({ isEndOfList: true });
      } else {
        Analytics.cause(Event.LeaderboardShowMore, {
          returnedPositions: page.map(({ position }) => position),
          searchResultPosition: supporters.length,
        });
        update({ supporters: [...supporters, ...page] });
      }
    } catch (failure) {
      const error = report('Error fetching more supporters', failure);
      if (isCurrent()) update({ error });
    } finally {
      if (isCurrent()) isLoadingMore.current = false;
    }
  }, [causeId, isEndOfList, pageSize, supporters]);

  return useMemo(
    () => ({ ...list, isCauseSupporter: list.me !== null, fetchSupporters, refreshData }),
    [list, fetchSupporters, refreshData],
  );
}
