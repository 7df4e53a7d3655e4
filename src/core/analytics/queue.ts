/**
 * The events that could not be posted. They wait in memory and in the device's storage, and are
 * posted again at growing intervals, each 25 times at most over all launches.
 */
import { storage } from '@/platform/storage';

import { AppConfig } from '../config/AppConfig';
import type { NavigationObject } from '../navigation/navigationRef';
import { ROUTES } from '../navigation/routes';
import { postRecord, type AnalyticRecord } from './posting';

let limits = {
  baseDelay: 10_000,
  /** Four days: what has failed for so long is dropped. */
  maximumDelay: 345_600_000,
  multiplier: 2,
  retryLimit: 25,
};

function parseQueue(text: string): AnalyticRecord[] {
  const records: unknown = JSON.parse(text);
  if (!Array.isArray(records)) throw new Error('The saved event queue is not a list');
  return records;
}

async function readSavedQueue() {
  try {
    return parseQueue((await storage.getItem(AppConfig.eventStorageKey)) ?? '[]');
  } catch {
    return [];
  }
}

let queue: AnalyticRecord[] = [];
/** Whether the records that the last launch left are in the queue. */
let hasEarlierRecords = false;
let delay = limits.baseDelay;
let isWatchingWhenEmpty = true;
let nextPass: ReturnType<typeof setTimeout> | undefined;
let isPosting = false;
let navigation: NavigationObject | undefined;

async function saveQueue() {
  try {
    if (!hasEarlierRecords) {
      const earlier = await readSavedQueue();
      // Another save or the start-up may have been faster.
      if (!hasEarlierRecords) {
        hasEarlierRecords = true;
        queue = [...earlier, ...queue];
      }
    }
    await storage.setItem(AppConfig.eventStorageKey, JSON.stringify(queue));
  } catch {
    navigation?.navigate(ROUTES.Error, { message: 'FATAL ERROR SAVING QUEUED EVENTS' });
  }
}

function putBack(record: AnalyticRecord) {
  if (record.retryCount >= limits.retryLimit) return false;
  queue.push({ ...record, retryCount: record.retryCount + 1 });
  return true;
}

/** Keeps a record whose post failed; false when it has been tried often enough. */
export function queueFailedEvent(record: AnalyticRecord) {
  const isKept = putBack(record);
  if (isKept) saveQueue();
  return isKept;
}

/** Gives what could not be posted. */
async function postAgain(record: AnalyticRecord): Promise<AnalyticRecord[]> {
  try {
    await postRecord(record);
    return [];
  } catch {
    return [record];
  }
}

function waitForNextPass() {
  clearTimeout(nextPass);
  nextPass = setTimeout(postExistingAnalyticEvents, delay);
}

/** Posts all that waits, then sets the time of the next pass. */
export async function postExistingAnalyticEvents() {
  if (isPosting) return;
  if (queue.length === 0) {
    delay = limits.baseDelay;
    if (isWatchingWhenEmpty) waitForNextPass();
    return;
  }

  isPosting = true;
  clearTimeout(nextPass);
  const batch = queue;
  queue = [];
  saveQueue();
  const failed = (await Promise.all(batch.map(postAgain))).flat();

  // Not `some`: each of them has to be put back.
  const isAnyLeft = failed.map(putBack).includes(true);
  delay = isAnyLeft ? delay * limits.multiplier : limits.baseDelay;
  if (delay >= limits.maximumDelay) {
    delay = limits.baseDelay;
    queue = [];
  }
  isPosting = false;
  saveQueue();
  waitForNextPass();
}

/**
 * Takes over what an earlier launch saved, unless newer records are at work already. Throws when the
 * saved text is unreadable, and clears it, so that the next launch gets by.
 */
export function initializeEventQueue(
  savedText: string | null | undefined,
  navigationObject: NavigationObject,
  start: boolean,
) {
  navigation = navigationObject;
  if (savedText) {
    let saved: AnalyticRecord[];
    try {
      saved = parseQueue(savedText);
    } catch (error) {
      hasEarlierRecords = true;
      saveQueue();
      throw error;
    }
    if (queue.length === 0 && !isPosting) {
      hasEarlierRecords = true;
      queue = saved;
    }
  }
  if (start) postExistingAnalyticEvents();
}

/** For tests, which cannot wait for days. Nothing of it saves the queue. */
export const queueHooks = {
  setupLimits(baseDelay: number, maximumDelay: number, multiplier: number, retryLimit: number) {
    limits = { baseDelay, maximumDelay, multiplier, retryLimit };
    delay = baseDelay;
    isWatchingWhenEmpty = false;
  },
  resetEventQueue() {
    queue = [];
  },
  getRetryTimeDelay: () => delay,
  getRetryQueue: () => queue,
  setRetryQueue(records: AnalyticRecord[]) {
    queue = records;
  },
};
