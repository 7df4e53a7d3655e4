import { useCallback, useEffect, useMemo, useState } from 'react';

import { useNewestLoad } from '@/components/loading/useNewestLoad';
import { Analytics } from '@/core/analytics/Analytics';
import { errorToText } from '@/core/helpers/failure';
import { Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import type { SupporterListEntry } from '@/core/api/causes';
import { isTablet } from '@/core/config/device';
import { useAppSelector } from '@/core/store';
import { CauseStrings } from '@/strings/causes';

export type OwnEntry = Omit<SupporterListEntry, 'id'>;

type SupporterList = {
  /** The member's own entry, when the list is that of the supported cause. */
  me: OwnEntry | null;
  supporters: SupporterListEntry[];
  /** Only an empty page tells. */
  isEndOfList: boolean;
};

const UNREAD: SupporterList = { me: null, supporters: [], isEndOfList: false };

async function getOwnEntry(causeId: number): Promise<OwnEntry | null> {
  const { user, leaderboard } = (await ApiClient.getLeaderboardMe(causeId))?.supporter ?? {};
  return user && leaderboard?.position ? { ...user, ...leaderboard } : null;
}

const MORE_FAILED = 'Error fetching more supporters';

const reporting = (message: string) => (failure: unknown) => {
  Analytics.cause('monitoringEvent', { message, error: errorToText(failure) }, Level.Error);
  throw failure;
};

/** A cause's supporters, those who raised most first, page by page. */
export function useSupporterList(causeId: number) {
  const isOwnCause = useAppSelector((state) => state.appState.cause.id === causeId);
  const [pageSize] = useState(() => (isTablet() ? 20 : 15));
  const { progress, loads } = useNewestLoad<SupporterList>(String(causeId));

  const refreshData = useCallback(
    () =>
      loads.run(1, async () => {
        const [me, supporters] = await Promise.all([
          isOwnCause ? getOwnEntry(causeId) : null,
          ApiClient.getLeaderboard(causeId, 0, pageSize),
        ]).catch(reporting(CauseStrings.error));
        return { me, supporters, isEndOfList: supporters.length === 0 };
      }),
    [loads, causeId, isOwnCause, pageSize],
  );
  useEffect(() => {
    refreshData();
  }, [refreshData]);

  const fetchSupporters = useCallback(async () => {
    const { value: list, loadingPage, failedPage } = loads.getProgress();
    if (!list || list.isEndOfList || loadingPage || failedPage) return;
    const { supporters } = list;
    await loads.run(2, async (isOvertaken) => {
      const more = await ApiClient.getLeaderboard(causeId, supporters.length, pageSize).catch(
        reporting(MORE_FAILED),
      );
      if (more.length === 0) return { ...list, isEndOfList: true };
      if (!isOvertaken()) {
        Analytics.cause('leaderboardShowMore', {
          returnedPositions: more.map(({ position }) => position),
          searchResultPosition: supporters.length,
        });
      }
      return { ...list, supporters: [...supporters, ...more] };
    });
  }, [loads, causeId, pageSize]);

  return useMemo(() => {
    const { value = UNREAD, loadingPage, failedPage } = progress;
    const message = failedPage === 1 ? CauseStrings.error : MORE_FAILED;
    return {
      ...value,
      isCauseSupporter: value.me !== null,
      /** The whole list is being read; further pages leave it on view. */
      loading: loadingPage === 1 || (value === UNREAD && !failedPage),
      error: failedPage && !loadingPage ? message : null,
      fetchSupporters,
      refreshData,
    };
  }, [progress, fetchSupporters, refreshData]);
}
