import { readFileSync } from 'node:fs';

/** Where the sandbox listens unless `SANDBOX_ORIGIN` says otherwise. */
export const DEFAULT_ORIGIN = 'http://localhost:4010';

/** The path under which the sandbox answers for each service. The web site has the root. */
export const PATHS = {
  api: '/api/',
  search: '/search/',
  referrals: '/referrals/',
  support: '/support/',
  contentCacheV1: '/entries/',
  contentCacheV2: '/v2/content/',
  contentGraphql: '/graphql-host',
  featureFlags: '/dice/api/v1',
  stamps: '/tallyo',
  supporterList: '/supporter-list',
  causeStats: '/cause-stats',
  marketingProxy: '/marketing-proxy',
  marketing: '/marketing/api',
  instoreLogin: '/instore-login',
  instoreApi: '/instore-api',
  summaryPlayback: '/summary-playback',
  pictures: '/pictures/',
  join: '/join',
  shareImages: '/share-images',
};

/** The places of the marketing platform's messages in the app. */
export const PLACEMENTS = { dashboard: 1330, insights: 1331, tools: 1350 };

/** The services answer nobody without them. */
export const KEYS = {
  // Any other would start the marketing platform's SDK on phones, which speaks to no sandbox.
  ITERABLE_API_KEY: '',
  ITERABLE_AUTH_TOKEN: 'c2FuZGJveA.bWFya2V0aW5n.c2FtcGxl',
  CONTENT_STACK_API_KEY: `abc${'1'.repeat(16)}`,
  CONTENT_STACK_ACCESS_TOKEN: `ab${'2'.repeat(24)}`,
  API_V3_API_KEY: '3'.repeat(32),
  API_V3_AUTHORISATION_KEY: '4'.repeat(32),
};

const defaultCauses = JSON.parse(
  readFileSync(new URL('./world/defaultCauses.json', import.meta.url), 'utf8'),
);

/** The build settings of an edition that runs against the sandbox. */
export function sandboxSettings({ origin = DEFAULT_ORIGIN, appName }) {
  const cause = defaultCauses[appName];
  const at = (path) => origin + path;
  return {
    DEFAULT_CAUSE_ID: cause ? String(cause.id) : '',
    DEFAULT_CAUSE_HASH: cause?.hash ?? '',
    DEFAULT_CAUSE_NAME: cause?.name ?? '',
    API_HOST: at(PATHS.api),
    SEARCH_HOST: at(PATHS.search),
    REFERRAL_URL: at(PATHS.referrals),
    SUPPORT_HOST: at(PATHS.support),
    CONTENT_CACHE_HOST: at(PATHS.contentCacheV1),
    V2_CONTENT_CACHE_HOST: at(PATHS.contentCacheV2),
    WEBSITE_HOST: origin,
    SUMMARY_PLAYBACK_HOST: at(PATHS.summaryPlayback),
    DICE_HOST: at(PATHS.featureFlags),
    TALLYO_API_BASE: at(PATHS.stamps),
    SUPPORTER_LIST_HOST: at(PATHS.supporterList),
    CAUSE_STATS_API_URL: at(PATHS.causeStats),
    ITERABLE_API_URL: at(PATHS.marketingProxy),
    ITERABLE_HOST: at(PATHS.marketing),
    INSTORE_FEDERATED_LOGIN_URL: at(PATHS.instoreLogin),
    INSTORE_EXTERNAL_API_URL: at(PATHS.instoreApi),
    CONTENT_STACK_V2_HOST: at(PATHS.contentGraphql),
    IMAGE_HOST: at(PATHS.pictures),
    JOIN_HOST: at(PATHS.join),
    SHARE_IMAGE_URL: at(PATHS.shareImages) + '/render',
    VIDEO_PLAYER_HOST: origin,
    SERVICE_DOMAIN: new URL(origin).host,
    SUPPORT_LINK: 'support@quillbury.example',
    CAUSE_NEXT_PAYMENT_CONTENT_ID: 'next-payment-date',
    ADMIN_DASHBOARD_TAB_ID: String(PLACEMENTS.dashboard),
    ADMIN_INSIGHTS_TAB_ID: String(PLACEMENTS.insights),
    ADMIN_TOOLS_TAB_ID: String(PLACEMENTS.tools),
    ITERABLE_STREAK_MESSSAGE_ID: '2001',
    ...KEYS,
  };
}
