/** Interstitials: what the member's data put in front of home, until the member closes it. */
import { storage } from '@/platform/storage';

import { reportFailure } from '../analytics/reportFailure';
import type { UDO } from '../api/account';
import { ApiClient } from '../api/ApiClient';
import { ContentCacheClient } from '../api/ContentCacheClient';
import { AppConfig } from '../config/AppConfig';
import { isIOS } from '../config/device';
import { fetchMessageEntry } from '../content/messages';
import { isWithinDateRange } from '../helpers/dates';
import { makeOfferMessage } from '../helpers/rates';
import { sharing } from '../http/sharing';

/** The offer of a retailer shows over home, a product of the service as a message of its own. */
export enum InterstitialKind {
  Tenancy,
  Product,
}

export type OwnInterstitial = { reference: string; kind: InterstitialKind };

type InterstitialEntry = {
  uid?: string;
  title?: string;
  contentReference?: string;
  startDate?: string;
  endDate?: string;
  heading?: string;
  subheading?: string | null;
  /** HTML. */
  description?: string;
  retailerHash?: string | null;
  voucherCode?: string | null;
  offerExpiry?: string | null;
  image?: { file?: { url?: string } | null } | null;
  callToAction?: {
    appLink?: string | null;
    link?: { title?: string; href?: string } | null;
  } | null;
};

export type InterstitialContent = InterstitialEntry & {
  reference: string;
  subtitle?: string;
  /** Of the retailer. */
  logoUrl?: string;
};

const LAST_CLOSED = AppConfig.tenancyInterstitialStorageKey;
const SUPPRESSION_MS = 14 * 24 * 60 * 60 * 1000;

type ClosedInterstitial = { time?: number | null; content?: string } | null;

function readClosed(stored: string): ClosedInterstitial {
  try {
    return JSON.parse(stored);
  } catch {
    return null;
  }
}

async function wasClosedLately(reference: string) {
  const stored = await storage.getItem(LAST_CLOSED);
  const closed = stored ? readClosed(stored) : null;
  if (closed?.time == null || closed.content !== reference) return false;
  return closed.time + SUPPRESSION_MS >= Date.now();
}

/** The member's interstitial, unless they have closed it during the last fortnight. */
export async function getInterstitial(udo: UDO): Promise<OwnInterstitial | null> {
  const platform = isIOS() ? 'ios' : 'android';
  const product = udo[`${platform}_app_interstitial_product`];
  const reference = product || udo[`${platform}_app_interstitial_tenancy`];
  if (typeof reference !== 'string' || !reference) return null;
  try {
    if (await wasClosedLately(reference)) return null;
  } catch (error) {
    reportFailure('Error fetching last displayed interstitial', error);
    return null;
  }
  return { reference, kind: product ? InterstitialKind.Product : InterstitialKind.Tenancy };
}

/** Remembers the one that was closed last, whatever its kind. */
export async function expireInterstitial(reference: string): Promise<null> {
  const closed: ClosedInterstitial = { time: Date.now(), content: reference };
  try {
    await storage.setItem(LAST_CLOSED, JSON.stringify(closed));
  } catch (error) {
    reportFailure('Error setting interstitial displayed', error);
  }
  return null;
}

const fetchEntry = sharing((reference: string) =>
  ContentCacheClient.getContentByTypeAndId<InterstitialEntry | null>('interstitial', reference),
);

/** The retailer's logo, and its rate where the entry has no words of its own. */
async function findRetailerParts(
  { retailerHash, subheading }: InterstitialEntry,
  isRegisteredCharity: boolean,
) {
  const ownWords = subheading?.trim() ? subheading : undefined;
  if (!retailerHash) return { subtitle: ownWords };
  const { logoUri, headlineRates } = await ApiClient.getRetailerByHash(
    retailerHash,
    isRegisteredCharity,
  );
  const rate = headlineRates ? makeOfferMessage(headlineRates) : undefined;
  return { logoUrl: logoUri, subtitle: ownWords ?? rate };
}

type InterstitialOptions = {
  isRegisteredCharity: boolean;
  /** Shows the entry as it is now, and before or after its time as well. */
  isTest?: boolean;
};

/** Fails when there is nothing to show, and gives null when the retailer is not to be had. */
export async function loadInterstitial(
  reference: string,
  { isRegisteredCharity, isTest = false }: InterstitialOptions,
): Promise<InterstitialContent | null> {
  if (isTest) fetchEntry.forget();
  const entry = await fetchEntry(reference).catch((error: unknown) => {
    reportFailure('Error fetching interstitial content', error);
    throw error;
  });
  if (!entry) throw new Error(`There is no interstitial ${reference}`);
  if (!isTest && !isWithinDateRange(entry.startDate ?? '', entry.endDate ?? '')) {
    throw new Error(`It is not the time for the interstitial ${reference}`);
  }
  try {
    return { ...entry, ...(await findRetailerParts(entry, isRegisteredCharity)), reference };
  } catch (error) {
    reportFailure('Error setting interstitial content data', error);
    return null;
  }
}

/** Loads what the member's data name ahead: whoever shows it then finds it, or reports why not. */
export async function expectInterstitial(udo: UDO) {
  const own = await getInterstitial(udo);
  if (!own) return;
  await (own.kind === InterstitialKind.Tenancy ? fetchEntry : fetchMessageEntry)(own.reference);
}
