/** The campaign card: which one the member gets, and what it shows. */
import { getPictureSize } from '@/platform/picture';
import type { PictureSize } from '@/platform/picture/types';
import { storage } from '@/platform/storage';

import { reportFailure } from '../analytics/reportFailure';
import type { UDO } from '../api/account';
import { ContentCacheClient } from '../api/ContentCacheClient';
import { AppConfig } from '../config/AppConfig';
import { isIOS, isTablet } from '../config/device';
import { sharing } from '../http/sharing';

type CampaignCardEntry = {
  uid?: string;
  contentReference?: string;
  title?: string;
  heading?: string;
  description?: string;
  button?: { destination?: { href?: string; title?: string } | null } | null;
  image?: { phone?: { url?: string } | null; tabletPortrait?: { url?: string } | null } | null;
  backgroundColour?: string;
};

export type CampaignCardDetails = {
  id: string;
  entry: CampaignCardEntry;
  /** Missing where the card has none, or where it cannot be had. */
  picture?: { uri: string; size: PictureSize };
};

const LAST_DISMISSED = AppConfig.campaignCardLastDismissedStorageKey;

/** The id if its card may be shown, else null. A record that cannot be read counts as none. */
async function getCampaignCard(id: unknown): Promise<string | null> {
  const lastDismissed = await storage.getItem(LAST_DISMISSED).catch(() => null);
  return typeof id === 'string' && id !== '' && id !== lastDismissed ? id : null;
}

/** Remembers, beyond the app's run, the card that the member was done with last. */
export async function expireCampaignCard(id: string): Promise<null> {
  try {
    await storage.setItem(LAST_DISMISSED, id);
  } catch (error) {
    reportFailure('Error setting campaign card expired', error);
  }
  return null;
}

/** The card that the member's data name; without any data, the one that is for everyone. */
function chooseCampaignCard(udo: UDO): Promise<string | null> {
  if (Object.keys(udo).length === 0) return getCampaignCard(AppConfig.defaultCampaignCard);
  return getCampaignCard(udo[`ad_inventory_${isIOS() ? 'ios' : 'android'}_app_campaign_card`]);
}

async function measurePicture(uri: string) {
  try {
    return { uri, size: await getPictureSize(uri) };
  } catch (error) {
    console.warn('Campaign Card image ', uri, ' failed to load:', error);
    return undefined;
  }
}

/** With the picture's size, so that the card has its full height from the first moment. */
const loadCampaignCard = sharing(async (id: string): Promise<CampaignCardDetails | null> => {
  const entry = await ContentCacheClient.getContentByTypeAndId<CampaignCardEntry | null>(
    'mobile_app_campaign_card',
    id,
  );
  if (!entry) return null;
  const uri = (isTablet() ? entry.image?.tabletPortrait : entry.image?.phone)?.url;
  const picture = uri ? await measurePicture(uri) : undefined;
  const { heading, description, button } = entry;
  const isEmpty = !(heading || description || button?.destination?.title || picture);
  return isEmpty ? null : { id, entry, picture };
});

/** Loads the card ahead: `findCampaignCard` then finds it, or reports why not. */
export async function expectCampaignCard(udo: UDO) {
  const id = await chooseCampaignCard(udo);
  if (id) await loadCampaignCard(id);
}

/** Gives null when there is none for the member, or none to be had. */
export async function findCampaignCard(udo: UDO): Promise<CampaignCardDetails | null> {
  const id = await chooseCampaignCard(udo);
  if (!id) return null;
  try {
    return await loadCampaignCard(id);
  } catch (error) {
    reportFailure(`Error fetching campaign card content ${id}`, error);
    return null;
  }
}
