/**
 * The events on their way to the service. A phone sends only a few requests at once, so events leave
 * one after another, and pages find the other connections free. What waits is in the device's storage
 * too. What could not be posted is posted again at growing intervals, each event 25 times at most over
 * all launches.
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
let isHeld = false;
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

/** Keeps a record whose post failed; false when it has been tried often enough. */
export function queueFailedEvent(record: AnalyticRecord) {
  if (record.retryCount >= limits.retryLimit) return false;
  queue.push({ ...record, retryCount: record.retryCount + 1 });
  saveQueue();
  return true;
}

const isNew = ({ retryCount }: AnalyticRecord) => retryCount === 1;

/** Posts what is due, also what becomes due meanwhile, and tells whether any of it has to wait again. */
async function postInTurn(isDue: (record: AnalyticRecord) => boolean) {
  let isAnyLeft = false;
  isPosting = true;
  for (let next = queue.find(isDue); next && !isHeld; next = queue.find(isDue)) {
    queue.splice(queue.indexOf(next), 1);
    saveQueue();
    try {
      await postRecord(next);
    } catch {
      isAnyLeft = queueFailedEvent(next) || isAnyLeft;
    }
  }
  isPosting = false;
  return isAnyLeft;
}

/** Ends with the post, or at once when the event has to wait for others. */
export async function sendRecord(record: AnalyticRecord) {
  queue.push(record);
  saveQueue();
  if (!isPosting && !isHeld) await postInTurn(isNew);
}

/** Until `releaseEvents` every connection is for the requests that the member waits for. */
export function holdEvents() {
  isHeld = true;
}

export function releaseEvents() {
  if (!isHeld) return;
  isHeld = false;
  if (nextPass) postExistingAnalyticEvents();
  else if (!isPosting) postInTurn(isNew);
}

function waitForNextPass() {
  clearTimeout(nextPass);
  nextPass = setTimeout(postExistingAnalyticEvents, delay);
}

/** Posts all that waits, then sets the time of the next pass. */
export async function postExistingAnalyticEvents() {
  if (isPosting || isHeld) {
    waitForNextPass();
    return;
  }
  if (queue.length === 0) {
    delay = limits.baseDelay;
    if (isWatchingWhenEmpty) waitForNextPass();
    return;
  }

  const batch = new Set(queue);
  const isAnyLeft = await postInTurn((record) => batch.has(record) || isNew(record));
  delay = isAnyLeft ? delay * limits.multiplier : limits.baseDelay;
  if (delay >= limits.maximumDelay) {
    delay = limits.baseDelay;
    queue = [];
    saveQueue();
  }
  waitForNextPass();
}

/**
 * Takes over what an earlier launch saved, once. Throws when the saved text is unreadable, and clears
 * it, so that the next launch gets by.
 */
export function initializeEventQueue(
  savedText: string | null | undefined,
  navigationObject: NavigationObject,
  start: boolean,
) {
  navigation = navigationObject;
  if (savedText && !hasEarlierRecords) {
    hasEarlierRecords = true;
    try {
      queue = [...parseQueue(savedText), ...queue];
    } catch (error) {
      saveQueue();
      throw error;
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
