/*
 * Reads a cause's leaderboard page by page, with the member's own entry when they support that
 * cause. `readTop` starts a list, `readOn` lengthens one, and `readAgain` uses both to rebuild
 * what was on view. The hook runs them through `useNewestLoad`, where page 1 means the whole list
 * and page 2 any further page; its guards, loading signs and error texts rest on these two
 * numbers.
 */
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
  /**
   * Its length is the offset of the next page, so dropping or merging rows here would shift what
   * is read next.
   */
  supporters: SupporterListEntry[];
  /** Only an empty page tells. */
  isEndOfList: boolean;
};

/**
 * Compared by identity in the hook, to tell a list not yet read from one that was read and is
 * empty; a copy would not do.
 */
const UNREAD: SupporterList = { me: null, supporters: [], isEndOfList: false };

const MORE_FAILED = 'Error fetching more supporters';

/**
 * Throws the failure on after reporting it; otherwise the `catch` would turn it into an ordinary
 * result and the load would count as done.
 */
const reporting = (message: string) => (failure: unknown) => {
  Analytics.cause('monitoringEvent', { message, error: errorToText(failure) }, Level.Error);
  throw failure;
};

/**
 * Null when the answer, the user or the leaderboard is missing, and also for a place of 0.
 */
async function getOwnEntry(causeId: number): Promise<OwnEntry | null> {
  const { user, leaderboard } = (await ApiClient.getLeaderboardMe(causeId))?.supporter ?? {};
  return user && leaderboard?.position ? { ...user, ...leaderboard } : null;
}

type Question = { causeId: number; isOwnCause: boolean; pageSize: number };

/**
 * Both requests run at once, and if either fails the whole read fails, with one report.
 */
async function readTop({ causeId, isOwnCause, pageSize }: Question): Promise<SupporterList> {
  const [me, supporters] = await Promise.all([
    isOwnCause ? getOwnEntry(causeId) : null,
    ApiClient.getLeaderboard(causeId, 0, pageSize),
  ]).catch(reporting(CauseStrings.error));
  return { me, supporters, isEndOfList: supporters.length === 0 };
}

/**
 * Builds a new list and leaves the given one as it was, so a failed or overtaken page changes
 * nothing on view.
 */
async function readOn({ causeId, pageSize }: Question, list: SupporterList) {
  const { supporters } = list;
  const more = await ApiClient.getLeaderboard(causeId, supporters.length, pageSize).catch(
    reporting(MORE_FAILED),
  );
  if (more.length === 0) return { ...list, isEndOfList: true };
  return { ...list, supporters: [...supporters, ...more] };
}

/** As far as `shown` goes. */
async function readAgain(question: Question, shown: SupporterList) {
  // With 17 rows shown and 15 read, one more page is fetched; if it brings 3, the list stops at
  // 18. If the shown list had reached its end, reading goes on to an empty page.
  let list = await readTop(question);
  const isShorter = () => shown.isEndOfList || list.supporters.length < shown.supporters.length;
  while (!list.isEndOfList && isShorter()) list = await readOn(question, list);
  return list;
}

/** A cause's supporters, those who raised most first, page by page. */
export function useSupporterList(causeId: number) {
  const isOwnCause = useAppSelector((state) => state.appState.cause.id === causeId);
  const [pageSize] = useState(() => (isTablet() ? 20 : 15));
  const { progress, loads } = useNewestLoad<SupporterList>(String(causeId));
  const question = useMemo(
    () => ({ causeId, isOwnCause, pageSize }),
    [causeId, isOwnCause, pageSize],
  );

  // Changes with the question, so the effect below reads anew for another cause or when this one
  // becomes the member's own.
  const refreshData = useCallback(() => loads.run(1, () => readTop(question)), [loads, question]);
  useEffect(() => {
    refreshData();
  }, [refreshData]);

  const renew = useCallback(() => {
    // Asks for the progress of this moment, not that of the last draw, so the function need not
    // change with each load.
    const { value: shown = UNREAD, loadingPage, failedPage } = loads.getProgress();
    // A page that has failed stands in place of the whole list.
    if (failedPage && !loadingPage) return refreshData();
    return loads.renew(() => readAgain(question, shown));
  }, [loads, question, refreshData]);

  const fetchSupporters = useCallback(async () => {
    const { value: list, loadingPage, failedPage } = loads.getProgress();
    // A failed page blocks further ones until the list is refreshed, or the list's repeated
    // signals would send the request again and again.
    if (!list || list.isEndOfList || loadingPage || failedPage) return;
    await loads.run(2, async (isOvertaken) => {
      const longer = await readOn(question, list);
      // Reports only rows that were really added. With 15 shown and 2 new, it sends the places of
      // those 2 and the position 15.
      if (!longer.isEndOfList && !isOvertaken()) {
        const { length } = list.supporters;
        Analytics.cause('leaderboardShowMore', {
          returnedPositions: longer.supporters.slice(length).map(({ position }) => position),
          searchResultPosition: length,
        });
      }
      return longer;
    });
  }, [loads, question]);

  return useMemo(() => {
    // Before the effect has started page 1, nothing is loading yet; comparing with `UNREAD` makes
    // that first draw count as loading too, instead of showing an empty list.
    const { value = UNREAD, loadingPage, failedPage } = progress;
    const message = failedPage === 1 ? CauseStrings.error : MORE_FAILED;
    return {
      ...value,
      isCauseSupporter: value.me !== null,
      /** The whole list is being read; further pages leave it on view. */
      loading: loadingPage === 1 || (value === UNREAD && !failedPage),
      isLoadingMore: loadingPage === 2,
      error: failedPage && !loadingPage ? message : null,
      fetchSupporters,
      refreshData,
      renew,
    };
  }, [progress, fetchSupporters, refreshData, renew]);
}
