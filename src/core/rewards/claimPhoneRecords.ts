import { storage } from '@/platform/storage';

import { reportFailure } from '../analytics/reportFailure';
import { AppConfig } from '../config/AppConfig';
import { eggHuntRecords } from './eggHunt';
import { hiddenReferrals } from './referral';
import { reminderChoices, streakRecords } from './streaks';

/**
 * For when a member leaves the phone: what an earlier version kept for all of them stays theirs, even if
 * they haven't looked at it since.
 */
export async function claimPhoneRecords() {
  try {
    const memberId = await storage.getItem(AppConfig.memberIdStorageKey);
    if (memberId === null) return;
    const records = [streakRecords, reminderChoices, eggHuntRecords, hiddenReferrals];
    await Promise.all(records.map(({ claim }) => claim(memberId)));
  } catch (error) {
    reportFailure("Failed to keep a member's records", error);
  }
}
