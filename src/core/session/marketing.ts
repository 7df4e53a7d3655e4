import { marketing } from '@/platform/marketing';

import { reportFailure } from '../analytics/reportFailure';
import { ApiClient } from '../api/ApiClient';
import { newestOnly } from '../helpers/newestOnly';

const begin = newestOnly();

/** Tells the marketing platform who is signed in, or with null that nobody is. */
export async function updateIterableUserEmail(email: string | null) {
  const isOvertaken = begin();
  // At once: the next member on this phone must not get the messages of this one.
  if (email === null) return marketing.setEmail(null);
  try {
    const toggles = await ApiClient.getFeatureToggles();
    // Whoever has signed out meanwhile must not come back.
    if (!isOvertaken() && toggles['send-data-to-iterable']) marketing.setEmail(email);
  } catch (error) {
    reportFailure('Failed to update Iterable email', error);
  }
}

/** A build that sets no id reads as 0, and the platform would take that for a type of message. */
const isMessageType = (id: number) => Number.isInteger(id) && id > 0;

export function subscribeMessageTypeId(id: number) {
  if (isMessageType(id)) marketing.subscribe(id);
}

export function unSubscribeMessageTypeId(id: number) {
  if (isMessageType(id)) marketing.unsubscribe(id);
}
