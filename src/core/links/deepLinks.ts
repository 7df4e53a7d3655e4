/** Reads which place in the app a link names. Nothing here navigates. */
import { AppConfig } from '../config/AppConfig';
import { BuildEnvironment } from '../config/BuildEnvironment';
import { decodeUrl } from '../helpers/urls';
import { ROUTES, type RouteName } from '../navigation/routes';

const ROUTE_KEYS = new Map<string, RouteName>([
  ['home', ROUTES.HomeTab],
  ['shop', ROUTES.HomeTab],
  ['browse', ROUTES.BrowseMainPage],
  ['cause', ROUTES.CauseTab],
  ['cause-admin', ROUTES.CauseAdminMainPage],
  ['account', ROUTES.AccountMainPage],
  ['refer', ROUTES.ReferTab],
  ['donations', ROUTES.CauseDonationsTab],
  ['rewards', ROUTES.RewardsTab],
  ['search', ROUTES.RetailerSearchEntry],
  ['facebook', ROUTES.Facebook],
  ['apple', ROUTES.Apple],
  ['dr-success', ROUTES.DonationReminderSuccessStack],
  ['dr-settings', ROUTES.DonationReminderModalTrayStack],
  ['streaks', ROUTES.StreaksStack],
  ['guided-favourites', ROUTES.GuidedFavouritesStack],
  ['notification-settings', ROUTES.NotificationSettings],
  ['cause-referral-qr', ROUTES.CauseReferralModalTrayStack],
  ['cause-data-playback', ROUTES.SummaryPlaybackMonthlyTray],
  ['yearly-data-playback', ROUTES.SummaryPlaybackYearlyTray],
]);

/** For keys that are not in the table above; the first match wins. */
const ROUTE_KEY_BEGINNINGS: readonly (readonly [string, RouteName])[] = [
  ['hometab', ROUTES.HomeTab],
  ['campaign', ROUTES.CampaignLandingStack],
  ['modularcampaign', ROUTES.ModularCampaignLandingStack],
  ['singlepagemessage', ROUTES.SinglePageMessageStack],
  ['retailer', ROUTES.RetailerScreen],
  ['browser', ROUTES.ClickIn],
  ['clickin', ROUTES.ClickIn],
  ['clickout', ROUTES.ClickOut],
  ['offers', ROUTES.OffersTab],
  ['signupcause', ROUTES.SignUpCauseInfo],
  ['signupoptions', ROUTES.SignUpOptions],
  ['donation', ROUTES.DonationConfirmationPage],
];

export const matchScreenToRoute = (key: string): RouteName | null =>
  ROUTE_KEYS.get(key) ??
  ROUTE_KEY_BEGINNINGS.find(([beginning]) => key.startsWith(beginning))?.[1] ??
  null;

/** What members share leads to the public web site, whatever site this build talks to. */
const SHARED_ORIGINS = [
  AppConfig.dynamicLinksOrigin,
  `https://www.${BuildEnvironment.SERVICE_DOMAIN}`,
];

/** The platforms' own readers disagree about addresses of a scheme that they do not know. */
function parseUrl(url: string) {
  const parts = /^([a-z][a-z\d+.-]*:)\/\/([^/?#]*)([^?#]*)(?:\?([^#]*))?/i.exec(url);
  if (!parts) return null;
  const [, scheme, host, path, query = ''] = parts;
  return { scheme: scheme.toLowerCase(), host, path, query };
}

/** A "+" stays as it is: fingerprints may hold one. */
function readQuery(url: string, name: string): string | null {
  for (const field of parseUrl(url)?.query.split('&') ?? []) {
    const [key, ...value] = field.split('=');
    if (decodeUrl(key) === name) return decodeUrl(value.join('='));
  }
  return null;
}

/** For a shared link, the address that says where it leads; null for every other address. */
export function isAlternativeURL(url: string): string | null {
  const parts = parseUrl(url);
  if (!parts || !SHARED_ORIGINS.includes(`${parts.scheme}//${parts.host.toLowerCase()}`)) {
    return null;
  }
  return readQuery(url, 'link') ?? url;
}

export const InitialUrl = {
  extractScreen(url: string): RouteName | null {
    const website = `${AppConfig.mainWebsiteUrl}/`;
    if (url.startsWith(website)) {
      return matchScreenToRoute(url.slice(website.length).split('?at=')[0].toLowerCase());
    }
    const parts = parseUrl(url);
    return parts?.scheme === 'qby:' ? matchScreenToRoute(parts.host) : null;
  },

  extractPathParameter: (url: string): string | null => parseUrl(url)?.path.slice(1) || null,

  extractFingerPrint: (url: string): string | null => readQuery(url, 'fp'),

  extractAlternativeParams(url: string) {
    const key = readQuery(url, 'mobile') ?? 'home';
    return {
      screen: matchScreenToRoute(key),
      params: { [key]: readQuery(url, key) ?? '' } as Record<string, string | undefined>,
      fingerPrint: readQuery(url, 'fp') ?? '',
    };
  },
};

/** Routes that take a parameter from a link, and the query field of a shared link that holds it. */
const PARAMETER_FIELDS: Partial<Record<RouteName, string>> = {
  [ROUTES.CampaignLandingStack]: 'campaign',
  [ROUTES.ModularCampaignLandingStack]: 'modularcampaign',
  [ROUTES.SinglePageMessageStack]: 'singlepagemessage',
  [ROUTES.RetailerScreen]: 'retailer',
  [ROUTES.ClickIn]: 'browser',
  [ROUTES.OffersTab]: 'offers',
  [ROUTES.SignUpCauseInfo]: 'signupcause',
  [ROUTES.SignUpOptions]: 'signupoptions',
};
const PATH_ONLY: readonly RouteName[] = [
  ROUTES.DonationConfirmationPage,
  ROUTES.CauseAdminMainPage,
];

function readParameter(
  route: RouteName,
  params: Record<string, string | undefined>,
  path: string | null,
) {
  if (PATH_ONLY.includes(route)) return path ?? '';
  const field = PARAMETER_FIELDS[route];
  if (!field) return '';
  const parameter = params[field] || path;
  // The offers tab tells a link to itself from a start without a category.
  if (route === ROUTES.OffersTab) return parameter === 'deeplink' ? '' : (parameter ?? undefined);
  return parameter ?? '';
}

export type InitialLink = {
  route: RouteName | null;
  parameter?: string;
  /** The path as received: a sign-in on the web site names there where to go on. */
  path: string | null;
  /** Where the app sent somebody to sign in with Apple, and where they are to go on. */
  pending: { screen: string | null; param: string | null };
  /** Signs this device in: never log it. Empty when the link has none. */
  fingerprint: string;
};

/** Gives null for a text that is no address. */
export function readInitialUrl(url: string): InitialLink | null {
  const target = isAlternativeURL(url) ?? url;
  if (!parseUrl(url) || !parseUrl(target)) return null;

  const { screen, params, fingerPrint } = isAlternativeURL(url)
    ? InitialUrl.extractAlternativeParams(target)
    : {
        screen: InitialUrl.extractScreen(url),
        params: {},
        fingerPrint: InitialUrl.extractFingerPrint(url) ?? '',
      };
  const path = InitialUrl.extractPathParameter(url);
  return {
    route: screen,
    parameter: screen ? readParameter(screen, params, path) : undefined,
    path,
    pending: { screen: readQuery(url, 'screen'), param: readQuery(url, 'param') },
    fingerprint: fingerPrint,
  };
}
