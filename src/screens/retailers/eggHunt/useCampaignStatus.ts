import { isToday } from 'date-fns/isToday';
import { useEffect, useState } from 'react';

import { ifLoaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { AppConfig } from '@/core/config/AppConfig';
import type { CampaignDayEntry, CampaignSupportRecord } from '@/core/store/slices/campaignSupport';
import { storage } from '@/platform/storage';

/** What is kept of the last entry: one for all retailers. */
type KeptEntry = { campaignDate: string; value: boolean };

async function hasEntered({ campaign_date }: CampaignDayEntry) {
  const kept = await storage.getItem(AppConfig.hideCampaignImage);
  if (kept === null) return false;
  const { campaignDate, value } = JSON.parse(kept) as KeptEntry;
  return value && campaignDate === campaign_date;
}

/** The member is entered, whether or not the phone can remember it. */
export async function keepEntry({ campaign_date: campaignDate }: CampaignDayEntry) {
  const entry: KeptEntry = { campaignDate, value: true };
  try {
    await storage.setItem(AppConfig.hideCampaignImage, JSON.stringify(entry));
  } catch (error) {
    reportFailure('Failed to remember the egg hunt entry', error);
  }
}

async function findOpenDay(day?: CampaignDayEntry) {
  try {
    const isOpen = day && isToday(new Date(day.campaign_date)) && !(await hasEntered(day));
    return isOpen ? day : undefined;
  } catch (error) {
    reportFailure('Failed to process the stored hideCampaignImage record', error);
    throw error;
  }
}

/** Today's day of the egg hunt, if it is the retailer's and the member has not entered it yet. */
export function useCampaignStatus(
  retailerHash: string,
  enabled: boolean,
  content: CampaignSupportRecord | null,
) {
  const days = (enabled && content?.daily_params) || [];
  // Only a retailer's first day counts.
  const day = days.find(({ retailer_hash }) => retailer_hash === retailerHash);
  const openDay = ifLoaded(useLoaded(findOpenDay, day));
  const [hasEnded, setHasEnded] = useState(false);
  useEffect(() => {
    if (openDay) Analytics.campaign('easterEggDisplayed');
  }, [openDay]);

  const campaignData = hasEnded ? undefined : openDay;
  const setCampaignInvalid = () => setHasEnded(true);
  return { campaignIsValid: campaignData !== undefined, campaignData, setCampaignInvalid };
}
