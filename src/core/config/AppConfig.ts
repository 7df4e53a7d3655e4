/*
 * Turns the build settings and a few device facts into one object of addresses, tags, storage keys
 * and limits. The edition's entry supplies a partner code, which goes into the tracking tag and
 * from there into the web page links. The module builds its shared configuration once, on import,
 * so the settings must be readable by then, and a later change of the device facts does not reach
 * it. Only the groups of web pages are worked out on reading.
 */
import { deviceInfo } from '@/platform/deviceInfo';

import { isIOS, isTablet } from './device';
import { BuildEnvironment, type BuildSettings } from './BuildEnvironment';
import buildNumber from './buildNumber.json';
import editions from './editions.json';
import { makeWebPages } from './webPages';

/**
 * Handed in instead of read inside the function, so that a caller can build the configuration of
 * any platform. Whatever is not iOS is treated as Android. The tablet flag affects nothing but the
 * preview limit.
 */
type DeviceFacts = { appVersion: string; isIos: boolean; isTablet: boolean };

/**
 * Bases and paths are joined as they are: which of them ends with "/" is checked when the settings
 * are read. Placeholders such as "{CAUSE_ID}" are filled in by the readers.
 */
export function makeAppConfig(settings: BuildSettings, device: DeviceFacts) {
  const api = settings.API_HOST;
  const website = settings.WEBSITE_HOST;
  // Ends with "/" like the API host, as the names of the content entries follow directly.
  const contentCache = settings.CONTENT_CACHE_HOST;
  // Serves as the key into the editions and also as the slug in the whitelabel addresses, for
  // example "whitelabels/slug:heronmere/excluded-retailers". Renaming an edition therefore changes
  // what is requested from the service.
  const appName = settings.APP_NAME;

  // The edition needs an entry here: without one the destructuring throws, and since the shared
  // configuration is built on import, the module would fail to load.
  const { partnerCode } = editions[appName];
  // The hyphen belongs to the suffix, so an edition without a code gets a plain tag and no
  // trailing "-".
  const partnerSuffix = partnerCode ? `-${partnerCode}` : '';
  // With code C001 an iPhone gets IOS30-C001, and its registration source becomes iOS-C001. The
  // login tag and UA further down depend on the platform alone and carry no partner code.
  const trackingTag = (device.isIos ? 'IOS30' : 'AND30') + partnerSuffix;

  // A function, not a value, so that building the configuration does not build the links. The
  // getters below call it on every read, and nothing is kept between reads here.
  const webPages = () => makeWebPages(settings, trackingTag);

  // Settings are copied or joined without any check, so a wrong base shows up only in the finished
  // address. Placeholders come in more than one form: the leaderboard keeps ":causeId" in its path
  // for its reader to replace. Copying this object with a spread would run all the getters at once
  // and store their results as plain values, undoing the delay.
  return {
    AppVersion: device.appVersion,
    BundleVersion: buildNumber.bundleVersion,
    IS_PRODUCTION: settings.IS_PRODUCTION,
    appName,
    defaultCauseId: settings.DEFAULT_CAUSE_ID,
    defaultCauseHash: settings.DEFAULT_CAUSE_HASH,
    defaultCauseName: settings.DEFAULT_CAUSE_NAME,
    catalogueEnabled: settings.CATALOGUE_ENABLED,

    trackingTag,
    registrationSource: (device.isIos ? 'iOS' : 'Android') + partnerSuffix,
    loginTrackingTag: device.isIos ? 'ios-app' : 'android-app',
    UA: device.isIos ? 'IA' : 'AA',

    mainWebsiteUrl: website,
    /** Of the short links that members share. */
    dynamicLinksOrigin: `https://go.${settings.SERVICE_DOMAIN}`,
    baseEndpointV3: api,
    v2ContentCacheEndpoint: settings.V2_CONTENT_CACHE_HOST,
    diceUrl: settings.DICE_HOST,
    tallyoApiBase: settings.TALLYO_API_BASE,
    iterableHost: settings.ITERABLE_HOST,
    imageBase: settings.IMAGE_HOST,
    contentCacheImageBase: `${website}/assets/`,
    noImage: `${website}/images/no-image.svg`,
    videoPlayerBase: `${settings.VIDEO_PLAYER_HOST}/embed/`,
    instoreAuthUrl: `${settings.INSTORE_FEDERATED_LOGIN_URL}/auth`,
    contentStackV2Config: {
      apiBase: settings.CONTENT_STACK_V2_HOST,
      apiKey: settings.CONTENT_STACK_API_KEY,
      accessToken: settings.CONTENT_STACK_ACCESS_TOKEN,
      environment: settings.IS_PRODUCTION ? 'production' : 'staging',
    },
    analyticEventUrl: `${api}analytics/event`,
    analyticEventBulkUrl: `${api}analytics/event/bulk`,

    v3Urls: {
      login: `${api}login`,
      loginWithApple: `${api}login-apple-id`,
      loginFacebook: `${api}login-facebook`,
      biometricsLogin: `${api}login-biometric`,
      createUser: `${api}user`,
      userMe: `${api}user/me`,
      getUdo: `${api}user/me/udo`,
      userFavourites: `${api}user/me/favourites/retailers`,
      transactions: `${api}user/me/transactions`,
      transactionStats: `${api}user/me/transactions/stats`,
      cause: `${api}user/me/cause`,
      biometrics: `${api}user/me/biometrics`,
      donationConfirmation: `${api}donation_confirmation/`,
      retailerBulk: `${api}retailer/bulk`,
      retailerHash: `${api}retailer/`,
      retailerCategories: `${api}retailers/categories/`,
      exludeRetailers: `${api}whitelabels/slug:${appName}/excluded-retailers`,
      whitelabelPartnerships: `${api}whitelabels/slug:${appName}`,
      terms: `${api}terms`,
      causeHash: `${api}cause/`,
      causeTransactions: `${api}causes/`,
      causeBulk: `${api}causes/bulk`,
      featureFlags: `${api}feature-toggles`,
      campaignIterableUrl: `${api}analytics/event/iterable`,
      searchQuery: `${settings.SEARCH_HOST}retailers/search/`,
      causeSearchQuery: `${settings.SEARCH_HOST}causes/search/`,
      userReferrals: `${settings.REFERRAL_URL}referral`,
      donationsStats: `${settings.ITERABLE_API_URL}/donations/stats`,
      causeStats: `${settings.CAUSE_STATS_API_URL}/causes`,
      summaryPlaybackUrl: `${settings.SUMMARY_PLAYBACK_HOST}/wrapped-yearly`,
      authRefresh: `${api}auth/refresh`,
      authGateway: `${api}auth/gateway`,
      iosUpgrade: `${api}auth/ios-upgrade`,
      logout: `${api}logout`,
      authLogout: `${api}auth/logout`,
    },

    supporterListUrls: {
      leaderboard: `${settings.SUPPORTER_LIST_HOST}/causes/:causeId/supporter-list`,
    },
    routingServiceUrls: { iterableGetByEmail: `${settings.ITERABLE_API_URL}/users/getByEmail` },
    instoreUrls: {
      card: `${settings.INSTORE_EXTERNAL_API_URL}/card`,
      retailer: `${settings.INSTORE_EXTERNAL_API_URL}/retailer`,
      offers: `${settings.INSTORE_EXTERNAL_API_URL}/member-offers`,
    },

    baseEndpointContentCache: contentCache,
    onboardingContentUrl: `${contentCache}mobile_app_welcome_carousel`,
    donationConfirmationUrl: `${contentCache}mobile_app_donation_confirmation_sharing`,
    featuredCauseUrl: `${contentCache}mobile_app_featured_cause_list`,
    referralContentUrl: `${contentCache}mobile_app_supporter_referral`,
    campaignContentUrl: `${contentCache}mobile_app_campaign_landing_page`,
    onboardingContentReference: settings.ONBOARDING_CONTENT_REFERENCE,
    causeNextPaymentContentId: settings.CAUSE_NEXT_PAYMENT_CONTENT_ID,
    contentStackTypes: { homeHeader: 'homeHeader', tenancyCarousel: 'tenancyCarousel' },
    defaultCampaignCard: 'default-safari-extensions-ios',

    loginUrls: {
      forgotPassword: `${website}/password/forgot/`,
      signInWithAppleViaBrowser: `${api}auth/apple-id/login`,
    },
    // Worked out when a page is opened: the start needs none of them.
    get accountUrls() {
      // Each getter of this kind calls for the whole set of pages and hands out one group, so code
      // that needs several links does better to read the group once.
      return webPages().accountUrls;
    },
    get newAccountUrls() {
      return webPages().newAccountUrls;
    },
    get causeUrls() {
      return webPages().causeUrls;
    },
    get newCauseUrls() {
      return webPages().newCauseUrls;
    },
    get defaultAccountUrls() {
      return webPages().defaultAccountUrls;
    },
    get donationHistoryUrls() {
      return webPages().donationHistoryUrls;
    },
    // These links show why the tag is passed along: in the Ambervale edition on iOS, the
    // reminder's utm_medium reads quillburyapp_IOS30-C001.
    get donationReminderUrls() {
      return webPages().donationReminderUrls;
    },
    summaryPlaybackUrls: {
      joinQbyUrl: settings.JOIN_HOST,
      ogImageUrl: settings.SHARE_IMAGE_URL,
    },
    rewardPanelTermsAndConditionsLink: `${website}/stampcardpremium/terms`,
    stampCardWinnersUrl: `${website}/stamp-card-winners/`,

    installStorageKey: '@qbyInstallInfo',
    endedSessionStorageKey: '@qbyEndedSession',
    eventStorageKey: '@qbyEventQueue',
    memberIdStorageKey: '@qbyMemberId',
    appOpenMethod: '@appOpenMethod',
    campaignTrackingStorageKey: '@qbyCampaignTracking',
    finishSetupBannerFlag: '@finishSetupBanner',
    hadMDRFlow: '@qbyHadMDRFlow',
    appleAuthDetails: '@qbyAppleAuthDetails',
    appleSignInInitiated: '@qbyAppleSignInInitiated',
    appleFullAuthDetails: '@qbyAppleFullAuthDetails',
    biometricsWarningShownKey: '@biometricsWarningShownKey',
    biometricPermissionCheckFlag: '@biometricPermissionCheckFlag',
    biometricDialogDisplayedFlag: '@biometricDialogDisplayedFlag',
    biometricKeyOwner: '@biometricKeyOwner',
    referredScreenShown: '@referredScreenShown',
    countSinceWelcomeModalDisplayed: '@qbyCountSinceWelcomeModalDisplayed',
    campaignCardLastDismissedStorageKey: '@qbyCampaignCardLastDismissed',
    hideAndroiDRPrompt: '@hideAndroidDRPrompt',
    hideReferralDialog: '@hideReferralDialog',
    hideCampaignImage: '@hideCampaignImage',
    tenancyInterstitialStorageKey: '@tenancyInterstitial',
    dayZeroShown: '@dayZeroShown',
    streaksSPMShown: '@streaksSPMShown',
    dataPlaybackSeen: '@dataPlaybackSeen',
    administeredCause: '@administeredCause',
    streakFlag: '@streak',
    isIterablePushNotificationEnabled: '@isIterablePushNotificationEnabled',

    apiTimeoutMs: 15000,
    categoryPreviewLimit: device.isTablet ? 12 : 6,
    maxInputLength: 255,
    unsetInstallationId: '-- NOT SET --',
    defaultToken: 'default',
    invalidFaceBookToken: 'invalidFBToken',
    invalidAppleToken: 'invalidAppleToken',

    apiV3ApiKey: settings.API_V3_API_KEY,
    apiV3AuthorisationKey: settings.API_V3_AUTHORISATION_KEY,
    iterableApiKey: settings.ITERABLE_API_KEY,
    iterableAuthToken: settings.ITERABLE_AUTH_TOKEN,
    iterableStreakMessageId: settings.ITERABLE_STREAK_MESSSAGE_ID,
    embeddedPlacements: settings.EMBEDDED_PLACEMENTS,
    supportLink: settings.SUPPORT_LINK,
    crashReporterDsn: settings.CRASH_REPORTER_DSN,
    productAnalyticsAppId: settings.PRODUCT_ANALYTICS_APP_ID,
    facebookAppId: settings.FACEBOOK_APP_ID,
  };
}

/**
 * Derived from the function's result, so a new field needs no second declaration. The protection
 * is shallow: top-level fields cannot be reassigned in typed code, but those inside groups such as
 * the v3 addresses can.
 */
export type AppConfiguration = Readonly<ReturnType<typeof makeAppConfig>>;

/** Everything a build, an edition or a platform decides, worked out once. */
export const AppConfig: AppConfiguration = makeAppConfig(BuildEnvironment, {
  appVersion: deviceInfo.getVersion(),
  isIos: isIOS(),
  isTablet: isTablet(),
});
