/** Remembers, beyond the app's run, the campaign card that the member was done with last. */
import { reportFailure } from '@/core/analytics/reportFailure';
import { AppConfig } from '@/core/config/AppConfig';
import { storage } from '@/platform/storage';

const KEY = AppConfig.campaignCardLastDismissedStorageKey;

/** The id if its card may be shown, else null. A record that cannot be read counts as none. */
export async function getCampaignCard(id: unknown): Promise<string | null> {
  const lastDismissed = await storage.getItem(KEY).catch(() => null);
  return typeof id === 'string' && id !== '' && id !== lastDismissed ? id : null;
}

export async function expireCampaignCard(id: string): Promise<null> {
  try {
    await storage.setItem(KEY, id);
  } catch (error) {
    reportFailure('Error setting campaign card expired', error);
  }
  return null;
}
