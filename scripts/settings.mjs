/**
 * The settings of one build, read from the environment and checked. `.env.example` tells what each
 * one is. A build that names no `API_HOST` runs against the local sandbox, which then gives every
 * setting that the environment leaves out.
 */
import { sandboxSettings, DEFAULT_ORIGIN } from '../sandbox/settings.mjs';
import { editions, findEditionProblems } from './editions.mjs';

const EDITIONS = Object.keys(editions);

const text = (pattern, form) => ({
  parse: (value) => (pattern.test(value) ? value : undefined),
  form,
});
const number = {
  parse: (value) => (/^\d+$/.test(value) ? Number(value) : undefined),
  form: 'a whole number',
};
const flag = {
  parse: (value) => ({ true: true, false: false })[value],
  form: '"true" or "false"',
};
const hexKey = text(/^[0-9a-f]{32}$/i, '32 hexadecimal digits');

/** An address whose end is fixed, because paths are joined to it as they are. */
const address = (ending, form) => ({
  parse: (value, { isProduction }) => {
    if (!URL.canParse(value) || !ending.test(value)) return undefined;
    const { protocol, search, hash } = new URL(value);
    const allowed = isProduction ? ['https:'] : ['https:', 'http:'];
    return allowed.includes(protocol) && !search && !hash ? value : undefined;
  },
  form: `an address (https in a production build) ${form}`,
});
const folder = address(/\/$/, 'that ends with "/"');
const base = address(/[^/]$/, 'without a final "/"');
const origin = address(/^[a-z]+:\/\/[^/]+$/, 'without a path');

const optional = (setting, fallback) => ({ ...setting, fallback });

const SETTINGS = {
  IS_PRODUCTION: optional(flag, false),
  APP_NAME: optional(
    text(new RegExp(`^(${EDITIONS.join('|')})$`), `one of ${EDITIONS}`),
    EDITIONS[0],
  ),
  DEFAULT_CAUSE_ID: optional(number, null),
  DEFAULT_CAUSE_HASH: optional(text(/^[0-9a-f]{40}$/, '40 hexadecimal digits'), ''),
  DEFAULT_CAUSE_NAME: optional(text(/./, 'a name'), ''),
  API_HOST: folder,
  SEARCH_HOST: folder,
  REFERRAL_URL: folder,
  SUPPORT_HOST: folder,
  CONTENT_CACHE_HOST: address(/\/entries\/$/, 'that ends with "/entries/"'),
  V2_CONTENT_CACHE_HOST: address(/\/v2\/content\/$/, 'that ends with "/v2/content/"'),
  WEBSITE_HOST: origin,
  SUMMARY_PLAYBACK_HOST: base,
  DICE_HOST: address(/\/api\/v1$/, 'that ends with "/api/v1"'),
  TALLYO_API_BASE: base,
  SUPPORTER_LIST_HOST: base,
  CAUSE_STATS_API_URL: base,
  ITERABLE_API_URL: base,
  ITERABLE_HOST: address(/\/api$/, 'that ends with "/api"'),
  INSTORE_FEDERATED_LOGIN_URL: base,
  INSTORE_EXTERNAL_API_URL: optional(base, ''),
  CONTENT_STACK_V2_HOST: base,
  IMAGE_HOST: folder,
  JOIN_HOST: base,
  SHARE_IMAGE_URL: address(/\/render$/, 'that ends with "/render"'),
  VIDEO_PLAYER_HOST: optional(base, 'https://www.youtube.com'),
  SERVICE_DOMAIN: text(/^[a-z0-9.-]+(:\d+)?$/, 'a domain name'),
  SUPPORT_LINK: text(/^\S+@\S+$/, 'an e-mail address'),
  ONBOARDING_CONTENT_REFERENCE: optional(text(/^\S+$/, 'a reference'), 'rebranded_welcome_cards'),
  CAUSE_NEXT_PAYMENT_CONTENT_ID: text(/^\S+$/, 'the uid of a content entry'),
  DR_URL: optional(
    text(/^[^/].*\/$/, 'a path that ends with "/" and does not begin with one'),
    'donation-reminder-ios-learn-more/',
  ),
  ADMIN_DASHBOARD_TAB_ID: number,
  ADMIN_INSIGHTS_TAB_ID: number,
  ADMIN_TOOLS_TAB_ID: number,
  ADMIN_DASHBOARD_TAB_CAMPAIGN_LIMIT: optional(number, 10),
  ADMIN_INSIGHTS_TAB_CAMPAIGN_LIMIT: optional(number, 10),
  ADMIN_TOOLS_TAB_CAMPAIGN_LIMIT: optional(number, 10),
  ITERABLE_STREAK_MESSSAGE_ID: optional(text(/^\d+$/, 'digits'), ''),
  ITERABLE_API_KEY: optional(hexKey, ''),
  ITERABLE_AUTH_TOKEN: text(/^[\w-]+\.[\w-]+\.[\w-]+$/, 'a signed JSON web token'),
  CONTENT_STACK_API_KEY: text(/^[a-z]{3}[0-9a-f]{16}$/i, 'three letters and 16 hexadecimal digits'),
  CONTENT_STACK_ACCESS_TOKEN: text(
    /^[a-z]{2}[0-9a-f]{24}$/i,
    'two letters and 24 hexadecimal digits',
  ),
  API_V3_API_KEY: hexKey,
  API_V3_AUTHORISATION_KEY: hexKey,
  CRASH_REPORTER_DSN: optional(address(/./, 'of a crash-report project'), ''),
  PRODUCT_ANALYTICS_APP_ID: optional(text(/^\S+$/, 'an app id'), ''),
  FACEBOOK_APP_ID: optional(text(/^\d+$/, 'digits'), ''),
  CATALOGUE_ENABLED: optional(flag, false),
  BROWSER_PLATFORM: optional(text(/^(android|ios)$/, 'android or ios'), 'android'),
};

/** Gives the record of build settings, or throws with every setting that is missing or malformed. */
export function readSettings(env) {
  if (env.SANDBOX_ORIGIN && !/^http:\/\/[^/]+:\d+$/.test(env.SANDBOX_ORIGIN)) {
    throw new Error('SANDBOX_ORIGIN is malformed: it must look like http://localhost:4010');
  }
  const isProduction = env.IS_PRODUCTION === 'true';
  const usesSandbox = !env.API_HOST && !isProduction;
  const defaults = usesSandbox
    ? sandboxSettings({
        origin: env.SANDBOX_ORIGIN || DEFAULT_ORIGIN,
        appName: env.APP_NAME || EDITIONS[0],
      })
    : {};

  const problems = findEditionProblems(editions);
  const read = ([name, { parse, form, fallback }]) => {
    const given = env[name] || defaults[name];
    if (!given) {
      if (fallback === undefined) problems.push(`${name} is missing: it must be ${form}`);
      return [name, fallback];
    }
    const value = parse(given, { isProduction });
    // The value itself may be a secret, so the message does not repeat it.
    if (value === undefined) problems.push(`${name} is malformed: it must be ${form}`);
    return [name, value];
  };
  const entries = Object.entries(SETTINGS).map(read);
  if (problems.length > 0) throw new Error(['Build settings:', ...problems].join('\n  '));

  const isPlacement = ([name]) => name.startsWith('ADMIN_');
  return {
    ...Object.fromEntries(entries.filter((entry) => !isPlacement(entry))),
    EMBEDDED_PLACEMENTS: Object.fromEntries(entries.filter(isPlacement)),
  };
}

/** The environment of a bundle that speaks to this sandbox alone, whatever `.env` and the shell hold. */
export const sandboxEnvironment = (origin, edition = EDITIONS[0]) => ({
  ...Object.fromEntries(Object.keys(SETTINGS).map((name) => [name, ''])),
  SANDBOX_ORIGIN: origin,
  APP_NAME: edition,
  EXPO_NO_DOTENV: '1',
});

/** Hands the settings to the bundler, which writes them into the app in place of these variables. */
export function exposeSettings(env = process.env) {
  const settings = readSettings(env);
  env.EXPO_PUBLIC_SETTINGS = JSON.stringify(settings);
  // Needed before the others: by itself, so that the app does not carry all of them twice.
  env.EXPO_PUBLIC_BROWSER_PLATFORM = settings.BROWSER_PLATFORM;
  return env.EXPO_PUBLIC_SETTINGS;
}
