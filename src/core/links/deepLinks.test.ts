/*
 * Tables that fix what the two readers of a link give. The first checks a bare key against its
 * route; the others pass whole addresses through `readInitialUrl` and check the route, the
 * parameter, the fingerprint and the path. The site and shared origins come from `AppConfig`, so
 * the rows follow whichever build is configured.
 */
import { AppConfig } from '../config/AppConfig';
import { matchScreenToRoute, readInitialUrl } from './deepLinks';

const HASH = 'a'.repeat(40);
const SHARED = AppConfig.dynamicLinksOrigin;
const SITE = AppConfig.mainWebsiteUrl;

// Exact keys win over beginnings: "donations" has its own entry, while "donation-info" only begins
// with "donation". Case counts, so "Home" finds nothing, and an inherited object name such as
// "constructor" must not match either.
test.each([
  ['home', 'HomeTab'],
  ['yearly-data-playback', 'SummaryPlaybackYearlyTray'],
  ['donations', 'CauseDonationsTab'],
  ['donation-info', 'DonationConfirmationPage'],
  ['retailers', 'RetailerScreen'],
  ['browse', 'BrowseMainPage'],
  ['browser', 'ClickIn'],
  ['Home', null],
  ['constructor', null],
  ['', null],
])('the key "%s" names the route %s', (key, route) => {
  expect(matchScreenToRoute(key)).toBe(route);
});

// A shared link's parameter is looked up under the route's own field, not under the key that
// `mobile` names. With `mobile=retailers` the key still begins with "retailer", but the hash sits
// in `retailers`, so the path "x/1" is taken instead.
test.each([
  [`qby://retailer/${HASH}`, 'RetailerScreen', HASH],
  ['qby://campaign/blt12', 'CampaignLandingStack', 'blt12'],
  ['qby://offers', 'OffersTab', undefined],
  ['qby://offers/deeplink', 'OffersTab', ''],
  ['qby://signupoptions/123,456', 'SignUpOptions', '123,456'],
  ['qby://clickin/https://shop.example/a/b', 'ClickIn', 'https://shop.example/a/b'],
  ['qby://clickin/https%3A%2F%2Fx.example%3Fa%26b', 'ClickIn', 'https%3A%2F%2Fx.example%3Fa%26b'],
  ['qby://streaks/ignored', 'StreaksStack', ''],
  ['qby://cause-admin/tools#top', 'CauseAdminMainPage', 'tools'],
  ['qby://nowhere/1', null, undefined],
  ['https://home.example/', null, undefined],

  [`${SITE}/Rewards?at=AND30`, 'RewardsTab', ''],
  [`${SITE}/campaign/summer`, 'CampaignLandingStack', 'campaign/summer'],
  [`${SITE}/rewards?utm=1`, null, undefined],
  [SITE, null, undefined],

  [`${SHARED}/`, 'HomeTab', ''],
  [`${SHARED}/?mobile=retailer&retailer=${HASH}`, 'RetailerScreen', HASH],
  [`${SHARED}/x/1?mobile=retailers&retailers=${HASH}`, 'RetailerScreen', 'x/1'],
  [`${SHARED}/?mobile=RETAILER`, null, undefined],
  [
    `${SHARED}/?link=${encodeURIComponent(`https://any.example/?mobile=retailer&retailer=${HASH}`)}`,
    'RetailerScreen',
    HASH,
  ],
])('%s leads to %s with %j', (url, route, parameter) => {
  expect(readInitialUrl(url)).toMatchObject({ route });
  // `toBe` keeps undefined and an empty text apart: the offers tab gives undefined without a
  // category and '' for "deeplink".
  expect(readInitialUrl(url)?.parameter).toBe(parameter);
});

// For a wrapped link the fingerprint comes from the inner address, but the path from the outer
// one, here just "/" and so null.
test.each([
  ['qby://home?fp=a+b%2Fc', 'a+b/c', null],
  ['qby://home/CauseTab?x=1&fp=F', 'F', 'CauseTab'],
  ['qby://apple', '', null],
  ['qby://home?fp=50%', '50%', null],
  [`${SHARED}/?link=${encodeURIComponent('https://any.example/?fp=F')}`, 'F', null],
])('%s carries the fingerprint "%s" and the path %j', (url, fingerprint, path) => {
  expect(readInitialUrl(url)).toMatchObject({ fingerprint, path });
});

// The last row is a well-formed shared address; it fails because the address in its `link` field
// is none.
test.each(['', 'retailer', 'qby:retailer', `${SHARED}/?link=nonsense`])(
  '"%s" is no address',
  (text) => {
    expect(readInitialUrl(text)).toBeNull();
  },
);
