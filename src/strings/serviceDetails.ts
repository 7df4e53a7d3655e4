import { AppConfig } from '@/core/config/AppConfig';

/** Addresses that belong to the service rather than to the app's wording. */
export const serviceDetails = {
  sampleEmail: 'name@example.com',
  errorReportEmail: AppConfig.supportLink,
  webSiteAsTyped: AppConfig.mainWebsiteUrl.replace(/^https?:\/\//, ''),
};
