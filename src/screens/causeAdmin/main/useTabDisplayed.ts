/*
 * Sends one analytics event and one Adobe state when the calling component mounts, and again
 * whenever either argument changes.
 */
import { useEffect } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { adobeTrackState } from '@/core/analytics/tracking';

/** Reports each time that a tab is opened. */
export function useTabDisplayed(event: EventName, state: string) {
  useEffect(() => {
    Analytics.causeAdmin(event);
    adobeTrackState(`Cause area - ${state}`);
  }, [event, state]);
}
