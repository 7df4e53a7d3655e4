import { Analytics } from '../analytics/Analytics';
import { Level } from '../analytics/tables';
import { ApiClient } from '../api/ApiClient';
import { AppConfig } from '../config/AppConfig';

export type AccountUrls = typeof AppConfig.defaultAccountUrls;

async function hasNewAccountPages() {
  try {
    return (await ApiClient.getFeatureToggles())['mobile-app-new-account-links'];
  } catch (error) {
    Analytics.monitoring(Level.Error, {
      message: 'Failed to fetch feature toggles',
      error: (error as Error).message,
    });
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
