import type editions from './editions.json';

export type Edition = keyof typeof editions;

export type BuildSettings = {
  IS_PRODUCTION: boolean;
  APP_NAME: Edition;
  DEFAULT_CAUSE_ID: number | null;
  /** Empty when the edition has no default cause. */
  DEFAULT_CAUSE_HASH: string;
  DEFAULT_CAUSE_NAME: string;
  API_HOST: string;
  SEARCH_HOST: string;
  REFERRAL_URL: string;
  SUPPORT_HOST: string;
  CONTENT_CACHE_HOST: string;
  V2_CONTENT_CACHE_HOST: string;
  WEBSITE_HOST: string;
  SUMMARY_PLAYBACK_HOST: string;
  DICE_HOST: string;
  TALLYO_API_BASE: string;
  SUPPORTER_LIST_HOST: string;
  CAUSE_STATS_API_URL: string;
  ITERABLE_API_URL: string;
  ITERABLE_HOST: string;
  INSTORE_FEDERATED_LOGIN_URL: string;
  INSTORE_EXTERNAL_API_URL: string;
  CONTENT_STACK_V2_HOST: string;
  IMAGE_HOST: string;
  JOIN_HOST: string;
  SHARE_IMAGE_URL: string;
  /** Plays an embedded video at "/embed/" and its id. */
  VIDEO_PLAYER_HOST: string;
  SERVICE_DOMAIN: string;
  SUPPORT_LINK: string;
  ONBOARDING_CONTENT_REFERENCE: string;
  CAUSE_NEXT_PAYMENT_CONTENT_ID: string;
  DR_URL: string;
  EMBEDDED_PLACEMENTS: {
    ADMIN_DASHBOARD_TAB_ID: number;
    ADMIN_INSIGHTS_TAB_ID: number;
    ADMIN_TOOLS_TAB_ID: number;
    ADMIN_DASHBOARD_TAB_CAMPAIGN_LIMIT: number;
    ADMIN_INSIGHTS_TAB_CAMPAIGN_LIMIT: number;
    ADMIN_TOOLS_TAB_CAMPAIGN_LIMIT: number;
  };
  ITERABLE_STREAK_MESSSAGE_ID: string;
  ITERABLE_API_KEY: string;
  ITERABLE_AUTH_TOKEN: string;
  CONTENT_STACK_API_KEY: string;
  CONTENT_STACK_ACCESS_TOKEN: string;
  API_V3_API_KEY: string;
  API_V3_AUTHORISATION_KEY: string;
  CRASH_REPORTER_DSN: string;
  PRODUCT_ANALYTICS_APP_ID: string;
  FACEBOOK_APP_ID: string;
  CATALOGUE_ENABLED: boolean;
  /** Read by `windowFacts`. */
  BROWSER_PLATFORM: 'android' | 'ios';
};

// `scripts/settings.mjs` checks the settings and hands them to the bundler, which replaces the
// variable only where it is written out like this.
const settings = process.env.EXPO_PUBLIC_SETTINGS;
if (!settings) throw new Error('The build settings are missing: see .env.example');

/** What differs between builds and editions. Read it through `AppConfig`. */
export const BuildEnvironment: Readonly<BuildSettings> = JSON.parse(settings);
