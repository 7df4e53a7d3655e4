import { reportFailure } from '../analytics/reportFailure';
import { ApiClient } from '../api/ApiClient';
import { AppConfig } from '../config/AppConfig';

export type AccountUrls = typeof AppConfig.defaultAccountUrls;

async function hasNewAccountPages() {
  try {
    return (await ApiClient.getFeatureToggles())['mobile-app-new-account-links'];
  } catch (error) {
    reportFailure('Failed to fetch feature toggles', error);
    return false;
  }
}

/** The web site's pages for the member's account and for a cause that the member administers. */
export async function getAccountUrls(): Promise<AccountUrls> {
  const { defaultAccountUrls, newAccountUrls, newCauseUrls } = AppConfig;
  return (await hasNewAccountPages())
    ? { ...defaultAccountUrls, ...newAccountUrls, ...newCauseUrls }
    : defaultAccountUrls;
}

/** The page of one cause. There is none while no cause is given for a page that belongs to one. */
export function createCauseUrl(url: string, causeId: number): string;
export function createCauseUrl(url: string, causeId: number | undefined): string | undefined;
export function createCauseUrl(url: string, causeId: number | undefined) {
  const isOfOneCause = url.includes('{CAUSE_ID}');
  if (isOfOneCause && causeId === undefined) return undefined;
  return url.replace('{CAUSE_ID}', String(causeId));
}
