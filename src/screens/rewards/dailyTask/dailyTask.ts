/** What there is to do today: a task of the content team while it applies, or else some retailers. */
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { ContentCacheClient } from '@/core/api/ContentCacheClient';
import type { Retailer } from '@/core/api/retailers';
import { describeFailure } from '@/core/helpers/failure';
import { newestOnly } from '@/core/helpers/newestOnly';
import { PushPermissionStatuses } from '@/core/helpers/pushPermission';
import { GetCurrentNotificationPermission } from '@/core/session/push';
import type { RootState } from '@/core/store';
import type { Favourite } from '@/core/store/slices/userFavourites';

import { RETAILERS_OF_THE_DAY } from './retailersOfTheDay';

/** By the number of the day. Each has an entry of its own name, or none. */
const WEEKDAYS = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
] as const;

/**
 * The values are compared with the `dailyTask` of an entry, so they must match the content's
 * spelling exactly.
 */
export const DailyTaskType = {
  EnableDR: 'donation_reminder',
  EnablePushNotifications: 'push_notification',
  AddFavourites: 'add_favorites',
  Unknown: 'unknown',
} as const;

export type DailyTaskEntry = {
  dailyTask?: string;
  /** The weekday that it is for. */
  contentReference?: string;
  description?: string;
  image?: { url?: string } | null;
  callToAction?: { appLink?: string; link?: { title?: string } | null } | null;
};

/**
 * `dayOfWeek` is the day that the list was asked for, and by it a held list is judged to be out of
 * date.
 */
type RetailersOfTheDay = { dayOfWeek: string; hashRetailers: Retailer[] };

/**
 * Exactly one of the two is set. Declaring the other as undefined lets both be read without a
 * check, and a test of `entry` then tells TypeScript which form it is.
 */
export type DailyTask =
  | { entry: DailyTaskEntry; fallback?: undefined }
  | { entry?: undefined; fallback: RetailersOfTheDay };

/**
 * Goes by the phone's own time zone; getDay gives 0 for Sunday, which is the first name in the
 * list.
 */
const today = () => WEEKDAYS[new Date().getDay()];

/**
 * Without an entry, or with one that names no weekday, the answer is yes, because undefined equals
 * no day.
 */
const shouldRequestNewDailyContent = (entry?: DailyTaskEntry) =>
  entry?.contentReference !== today();

const shouldRequestNewRetailers = (fallback?: RetailersOfTheDay) => fallback?.dayOfWeek !== today();

/** Whether the member still has the task to do. */
async function validateDailyTaskCriteria(
  entry: DailyTaskEntry | null | undefined,
  favourites: Favourite[],
  DREnabled: boolean,
): Promise<boolean> {
  if (!entry) return false;
  switch (entry.dailyTask) {
    case DailyTaskType.EnableDR:
      return !DREnabled;
    case DailyTaskType.EnablePushNotifications: {
      // Asked for at each check and not taken from the state, so a permission granted since the
      // last load ends the task.
      const status = await GetCurrentNotificationPermission();
      const { AUTHORISED, PROVISIONAL } = PushPermissionStatuses;
      return status !== AUTHORISED && status !== PROVISIONAL;
    }
    case DailyTaskType.AddFavourites:
      return favourites.length === 0;
    default:
      // A task of any other type has no condition to test here, so it applies for as long as its
      // entry does.
      return true;
  }
}

async function loadRetailers(held?: RetailersOfTheDay): Promise<DailyTask> {
  if (held && !shouldRequestNewRetailers(held)) return { fallback: held };
  // Read once, before the request, so that the list and its label belong to the same day. A load
  // begun on Monday at 23:59 takes the list at index 1 and is labelled 'monday' even if it ends
  // after midnight, and Tuesday's load then asks again.
  const dayOfWeek = today();
  const hashes = RETAILERS_OF_THE_DAY[WEEKDAYS.indexOf(dayOfWeek)];
  const items = await ApiClient.getRetailerBulkData([...hashes], false);
  // An answer without a retailer is dropped: three answers of which one has none give two tiles.
  return {
    fallback: { dayOfWeek, hashRetailers: items.flatMap(({ retailer }) => retailer ?? []) },
  };
}

async function loadTask(held: DailyTask | undefined, { userFavourites, appState }: RootState) {
  // A held entry of today is used again without a request, but its condition is still checked
  // below against the present state.
  const entry = shouldRequestNewDailyContent(held?.entry)
    ? await ContentCacheClient.getContentByTypeAndId<DailyTaskEntry | null>(
        'mobile_app_daily_task',
        today(),
      )
    : held?.entry;
  const applies = await validateDailyTaskCriteria(entry, userFavourites, appState.DREnabled);
  // An entry that no longer applies is not returned, so it is not held either. The retailers held
  // before are passed on, to be used again if they are of today.
  return entry && applies ? { entry } : loadRetailers(held?.fallback);
}

function reportMissingTask(error: unknown) {
  // A 404 means that no entry exists for the day, which is an ordinary case and noted as
  // information; anything else is reported as a failure.
  if (describeFailure(error).status === 404) {
    Analytics.monitoring(Level.Info, { message: 'Daily task not specified', error });
  } else {
    reportFailure('Error initializing daily task', error);
  }
}

/**
 * Gives a loader that asks the services once a day and, each time, whether the task still applies. Only
 * the newest of its loads reports what has failed.
 */
export function makeDailyTaskLoader() {
  // Shared by all loads of one loader and lost with it; each call of makeDailyTaskLoader starts
  // with nothing held.
  let held: DailyTask | undefined;
  const begin = newestOnly();

  return async (state: RootState): Promise<DailyTask> => {
    // Has to come before the first await, so that loads are ranked by when they began and not by
    // when they ended.
    const isOvertaken = begin();

    const load = async () => {
      try {
        return await loadTask(held, state);
      } catch (error) {
        if (!isOvertaken()) reportMissingTask(error);
        // Any failure above ends here, even one of the retailers, which are then tried a second
        // time. If this fails too, the error reaches the outer catch.
        return loadRetailers(held?.fallback);
      }
    };
    try {
      const task = await load();
      // An overtaken load still gives its task to its own caller, but must not replace what a
      // newer load may have stored.
      if (!isOvertaken()) held = task;
      return task;
    } catch (error) {
      if (!isOvertaken()) reportFailure('Error initializing fallback retailers', error);
      // Thrown on so that the caller learns of it; `held` keeps its last good value for the next
      // load.
      throw error;
    }
  };
}
