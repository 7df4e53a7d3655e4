import { isToday } from 'date-fns/isToday';
import { useCallback, useEffect, useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { Event } from '@/core/analytics/tables';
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

export const keepEntry = ({ campaign_date: campaignDate }: CampaignDayEntry) => {
  const entry: KeptEntry = { campaignDate, value: true };
  return storage.setItem(AppConfig.hideCampaignImage, JSON.stringify(entry));
};

/** Today's day of the egg hunt, if it is the retailer's and the member has not entered it yet. */
export function useCampaignStatus(
  retailerHash: string,
  enabled: boolean,
  content: CampaignSupportRecord | null,
) {
  const [campaignData, setCampaignData] = useState<CampaignDayEntry>();

  useEffect(() => {
    let isWanted = true;
    const check = async () => {
      const days = (enabled && content?.daily_params) || [];
      // Only a retailer's first day counts.
      const day = days.find(({ retailer_hash }) => retailer_hash === retailerHash);
      const isOpen = day && isToday(new Date(day.campaign_date)) && !(await hasEntered(day));
      if (!isWanted) return;
      if (isOpen) Analytics.campaign(Event.EasterEggDisplayed);
      setCampaignData(isOpen ? day : undefined);
    };
    check().catch((error: unknown) => {
      reportFailure('Failed to process the stored hideCampaignImage record', error);
      if (isWanted) setCampaignData(undefined);
    });
    return () => {
      isWanted = false;
    };
  }, [retailerHash, enabled, content]);

  const setCampaignInvalid = useCallback(() => setCampaignData(undefined), []);
  return { campaignIsValid: campaignData !== undefined, campaignData, setCampaignInvalid };
}
