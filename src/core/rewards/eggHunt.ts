/** On which day each member of the phone has last entered the egg hunt, at whichever retailer. */
import { AppConfig } from '../config/AppConfig';
import { memberRecords, type MemberId } from '../helpers/memberRecords';
import type { CampaignDayEntry } from '../store/slices/campaignSupport';

type Day = Pick<CampaignDayEntry, 'campaign_date'>;

export const eggHuntRecords = memberRecords<{ campaignDate: string; value: boolean }>(
  AppConfig.hideCampaignImage,
  (stored) => Object.hasOwn(Object(stored), 'campaignDate'),
);

export async function hasEntered(memberId: MemberId, { campaign_date }: Day) {
  const kept = await eggHuntRecords.read(memberId);
  return kept?.value === true && kept.campaignDate === campaign_date;
}

export const noteEntry = (memberId: MemberId, { campaign_date: campaignDate }: Day) =>
  eggHuntRecords.change(memberId, () => ({ campaignDate, value: true }));
