/*
 * Builds configurations from made-up hosts and device facts and checks the values derived from
 * them: tracking tags, joined addresses and the preview limit. Because the function takes both
 * inputs as arguments, every edition and platform can be tried in one run.
 */
import { makeAppConfig } from './AppConfig';
import { BuildEnvironment, type Edition } from './BuildEnvironment';

/**
 * The real settings fill in whatever a test does not care about. The API and support hosts end
 * with "/", the website host does not, matching the way paths are appended to each.
 */
const settings = {
  ...BuildEnvironment,
  API_HOST: 'https://api.example/v3/',
  SUPPORT_HOST: 'https://help.example/',
  WEBSITE_HOST: 'https://www.example',
  SERVICE_DOMAIN: 'example',
};
const phone = { appVersion: '9.9.9', isIos: false, isTablet: false };

// Quillbury has no partner code and so no suffix; the others add theirs to both tag and source, as
// in AND30-C003 and Android-C003.
it.each<[Edition, boolean, string, string]>([
  ['quillbury', true, 'IOS30', 'iOS'],
  ['quillbury', false, 'AND30', 'Android'],
  ['ambervale', true, 'IOS30-C001', 'iOS-C001'],
  ['lanternhouse', false, 'AND30-C002', 'Android-C002'],
  ['corbelton', false, 'AND30-B001', 'Android-B001'],
  ['heronmere', false, 'AND30-C003', 'Android-C003'],
])('%s (iOS: %s) is tracked as %s and registers as %s', (APP_NAME, isIos, tag, source) => {
  const config = makeAppConfig({ ...settings, APP_NAME }, { ...phone, isIos });
  expect(config).toMatchObject({ trackingTag: tag, registrationSource: source });
  // The medium keeps the same prefix in every edition, only the tag varies, and the installation
  // placeholder must survive unfilled.
  expect(config.donationReminderUrls.drIos).toBe(
    'https://www.example/donation-reminder-ios-learn-more/?utm_source=account' +
      `&utm_medium=quillburyapp_${tag}&utm_campaign=donationreminderios-2022&appiid=[INSTALLATION_ID]`,
  );
});

it('joins bases and paths as they are', () => {
  const config = makeAppConfig({ ...settings, APP_NAME: 'heronmere' }, phone);
  expect(config.v3Urls.getUdo).toBe('https://api.example/v3/user/me/udo');
  expect(config.v3Urls.exludeRetailers).toBe(
    'https://api.example/v3/whitelabels/slug:heronmere/excluded-retailers',
  );
  expect(config.accountUrls.helpAndSupport).toBe('https://help.example/hc/en-gb');
  expect(config.accountUrls.helpAndSupportWhitelabel).toBe('https://heronmere.example/hc/en-gb');
  expect(config.causeUrls.preview).toBe('https://www.example/causes/{CAUSE_URI}/');
});

it('leaves bare in-store paths when the build has no in-store service', () => {
  const { instoreUrls } = makeAppConfig({ ...settings, INSTORE_EXTERNAL_API_URL: '' }, phone);
  expect(instoreUrls).toEqual({ card: '/card', retailer: '/retailer', offers: '/member-offers' });
});

it('previews more retailers on a tablet', () => {
  expect(makeAppConfig(settings, phone).categoryPreviewLimit).toBe(6);
  expect(makeAppConfig(settings, { ...phone, isTablet: true }).categoryPreviewLimit).toBe(12);
});
