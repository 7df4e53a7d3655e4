import { useEffect, useState } from 'react';

import { reportFailure } from '@/core/analytics/reportFailure';
import { useLoaded } from '@/components/loading/useLoaded';
import { AppConfig } from '@/core/config/AppConfig';
import { isPhone } from '@/core/config/device';
import { findVariantName } from '@/core/flags/variant';
import { storage } from '@/platform/storage';

/** The toggle that puts the yearly summary in place of the monthly one. */
export const YEARLY_SUMMARY = 'yearly-summary';

/** Half of all causes take part, on phones alone. */
const shouldBeInExperiment = (causeId?: number) =>
  causeId !== undefined && causeId % 10 >= 5 && isPhone();

/** Whether the member is offered the monthly summary. */
export const useDataPlaybackExperiment = (userId: string, causeId?: number) =>
  useLoaded(async () => {
    const context = { shouldBeInExperiment: shouldBeInExperiment(causeId) };
    const variant = await findVariantName('cause-data-playback', userId, context);
    return variant?.toLowerCase() === 'treatment';
  }, [userId, causeId]);

export type DataPlaybackStatus = ReturnType<typeof useDataPlaybackStatus>;

/** Whether the member has opened the monthly summary on this device, and how to note that. */
export function useDataPlaybackStatus() {
  const [dataPlaybackSeen, setDataPlaybackSeen] = useState(false);

  useEffect(() => {
    storage.getItem(AppConfig.dataPlaybackSeen).then(
      (seen) => setDataPlaybackSeen(seen === 'true'),
      (error: unknown) => reportFailure('Error fetching data playback experiment', error),
    );
  }, []);

  return { dataPlaybackSeen, setDataPlaybackSeen };
}
