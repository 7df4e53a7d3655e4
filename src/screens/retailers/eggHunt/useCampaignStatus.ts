/*
 * Finds the campaign day whose egg a retailer page may show, and offers a way to withdraw it. The
 * day is looked up in the campaign content by the retailer's hash, then checked against today's
 * date and the member's stored entry. That check is asynchronous, so no day is given until it
 * succeeds. Withdrawing changes the shared store, not local state.
 */
import { isToday } from 'date-fns/isToday';
import { parseISO } from 'date-fns/parseISO';
import { useEffect } from 'react';
import { useStore } from 'react-redux';

import { ifLoaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { useNewDay } from '@/components/loading/useNewDay';
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { setCampaignSupportData } from '@/core/content/campaignSupport';
import type { MemberId } from '@/core/helpers/memberRecords';
import { hasEntered } from '@/core/rewards/eggHunt';
import { useAppSelector, type RootState } from '@/core/store';
import type { CampaignDayEntry, CampaignSupportRecord } from '@/core/store/slices/campaignSupport';

async function findOpenDay(memberId: MemberId, day?: CampaignDayEntry) {
  try {
    // The date is tested first, so storage is read only for a day that is today.
    const isOpen =
      day && isToday(parseISO(day.campaign_date)) && !(await hasEntered(memberId, day));
    return isOpen ? day : undefined;
  } catch (error) {
    reportFailure('Failed to process the stored hideCampaignImage record', error);
    // Thrown on after the report, so a failed check does not pass for a finished one.
    throw error;
  }
}

/** Today's day of the egg hunt, if it is the retailer's and the member has not entered it yet. */
export function useCampaignStatus(
  retailerHash: string,
  enabled: boolean,
  content: CampaignSupportRecord | null,
) {
  // Falls back to an empty list when the hunt is disabled or has no content, so the search below
  // simply finds nothing.
  const days = (enabled && content?.daily_params) || [];
  // Only a retailer's first day counts.
  const day = days.find(({ retailer_hash }) => retailer_hash === retailerHash);
  const memberId = useAppSelector((state) => state.appState.user.id);
  const openDay = useLoaded(() => findOpenDay(memberId, day), day);
  useNewDay(openDay.renew);
  const campaignData = ifLoaded(openDay);
  // Runs when the day found changes, not on each render, so one display is not counted repeatedly.
  useEffect(() => {
    if (campaignData) Analytics.campaign('easterEggDisplayed');
  }, [campaignData]);

  const store = useStore<RootState>();
  /** Takes the egg away from every retailer page: several can be open. */
  const setCampaignInvalid = () => {
    // Read at the time of the call, so a callback from an earlier render does not write back old
    // content.
    const campaign = store.getState().campaignSupport.content;
    if (!campaign) return;
    // An empty date parses to an invalid one, which isToday rejects, so findOpenDay gives no day.
    // Entries with other dates stay the same objects.
    const daily_params = campaign.daily_params.map((other) =>
      other.campaign_date === day?.campaign_date ? { ...other, campaign_date: '' } : other,
    );
    store.dispatch(setCampaignSupportData({ ...campaign, daily_params }));
  };
  return { campaignIsValid: campaignData !== undefined, campaignData, setCampaignInvalid };
}
