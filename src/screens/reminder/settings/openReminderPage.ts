import { AppConfig } from '@/core/config/AppConfig';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import { buildTrackedUrl } from '@/core/links/visitLinks';

/** The web site's page that adds the reminder to an iPhone's browser. */
export const openReminderPage = () =>
  openAuthenticatedUrl(buildTrackedUrl(AppConfig.donationReminderUrls.drIos));
