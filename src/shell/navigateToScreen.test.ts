/*
 * Follows targets through navigateToScreen with a fake navigator and compares the way into the
 * navigation tree as one line of text. One helper dispatches the thunk on the real store and
 * gathers the navigate calls, and another turns their nested parameters into that text. Targets
 * that open an address or load a campaign navigate nowhere here, so their tests look at the mocked
 * functions instead. The store is shared by the tests, so a flag set in one stays for the next.
 */
import { AppConfig } from '@/core/config/AppConfig';
import * as device from '@/core/config/device';
import { setFeatureToggleData } from '@/core/flags/features';
import { openAuthenticatedUrl } from '@/core/links/openAuthenticatedUrl';
import type { RouteName } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { loadCampaign, loadModularCampaign } from '@/screens/campaigns';
import { loadURLInAppBrowser } from '@/screens/retailers';

import { navigateToScreen } from './navigateToScreen';

jest.mock('@/core/links/openAuthenticatedUrl', () => ({ openAuthenticatedUrl: jest.fn() }));
// Returns an empty thunk, which the store can dispatch without effect.
jest.mock('@/screens/retailers', () => ({ loadURLInAppBrowser: jest.fn(() => () => {}) }));
jest.mock('@/screens/campaigns', () => ({
  loadCampaign: jest.fn(() => () => {}),
  loadModularCampaign: jest.fn(() => () => {}),
}));
jest.mock('@/core/content/offers', () => ({ getOffersData: () => () => {} }));
jest.mock('@/core/content/messages', () => ({ hasMessage: async () => true }));

type Params = { screen?: string; params?: Params; initial?: boolean };

/** "A > B (kept) > C {…}": the way into the tree, what stays below, and the last screen's parameters. */
function describeWay(name: string, params: Params = {}): string {
  // For HomeTab with { screen: 'RetailerScreen', initial: false, params: { hash: 'h' } } this call
  // gives 'HomeTab > (kept) ', and the recursion, which finds no further screen, adds
  // 'RetailerScreen {"hash":"h"}'.
  const { screen, params: inner, initial } = params;
  if (!screen) return Object.keys(params).length ? `${name} ${JSON.stringify(params)}` : name;
  // In React Navigation, initial: false keeps the navigator's own first screen below the one that
  // opens.
  return `${name} > ${initial === false ? '(kept) ' : ''}${describeWay(screen, inner)}`;
}

/** Where the target leads, with the tabs as "Tabs". */
async function follow(screen: string, parameter?: string | null) {
  const ways: string[] = [];
  const navigate = (name: string, params?: Params) => void ways.push(describeWay(name, params));
  await store.dispatch(navigateToScreen({ navigate }, screen as RouteName, parameter));
  // Gives work that the thunk started without awaiting a chance to finish, so that a late navigate
  // call still counts.
  await new Promise((resolve) => setTimeout(resolve, 0));
  // A second navigation would show up after a comma, and none at all gives an empty string.
  return ways.join(', ').replaceAll('RouteDrawerNavigator > TabNavStack', 'Tabs');
}

const runAs = (edition: string, platform: 'ios' | 'android') => {
  jest.replaceProperty(AppConfig as { appName: string }, 'appName', edition);
  jest.spyOn(device, 'isAndroid').mockReturnValue(platform === 'android');
};

// Puts back the edition and platform that runAs replaced; the store keeps its state.
beforeEach(() => {
  jest.restoreAllMocks();
});

// An empty third column means that nothing navigates. For RetailerScreen an empty string still
// opens the screen while null does not. For OffersTab 'a%20b' is decoded to 'a b', whereas '50%
// off', which is not valid percent-encoding, must arrive unchanged.
test.each<[string, string | null | undefined, string]>([
  ['SinglePageMessageStack', 'm', 'SinglePageMessageStack > SinglePageMessage {"reference":"m"}'],
  ['SinglePageMessageStack', undefined, ''],
  ['RetailerScreen', 'h', 'Tabs > HomeTab > (kept) RetailerScreen {"hash":"h"}'],
  ['RetailerScreen', '', 'Tabs > HomeTab > (kept) RetailerScreen {"hash":""}'],
  ['RetailerScreen', null, ''],
  ['AccountMainPage', 'x', 'SettingsModalTrayStack'],
  ['BrowseMainPage', '', 'Tabs > HomeTab > (kept) BrowseMainPage'],
  ['RewardsTab', '', 'Tabs > RewardsTab'],
  ['OffersTab', undefined, 'Tabs > OffersTab'],
  ['OffersTab', ' ', 'Tabs > OffersTab'],
  ['OffersTab', 'a%20b', 'Tabs > OffersTab > (kept) OffersCategory {"category":"a b"}'],
  ['OffersTab', '50% off', 'Tabs > OffersTab > (kept) OffersCategory {"category":"50% off"}'],
  ['RetailerSearchEntry', '', 'Tabs > HomeTab > RetailerSearchEntry'],
  [
    'DonationReminderSuccessStack',
    '',
    'DonationReminderSuccessStack > DonationReminderSuccess {"route":"appStartupFlow"}',
  ],
  ['DonationConfirmationPage', '', 'Tabs > HomeTab'],
  [
    'DonationConfirmationPage',
    'T%2F1',
    'DonationConfirmationTrayStack > DonationConfirmationPage {"transactionId":"T/1"}',
  ],
  ['StreaksStack', '', 'StreaksStack > StreaksMainPage'],
  ['NotificationSettings', '', 'SettingsModalTrayStack > NotificationSettings'],
  ['GuidedFavouritesStack', '', 'GuidedFavouritesStack'],
  ['CauseReferralModalTrayStack', '', 'CauseReferralModalTrayStack'],
  ['SummaryPlaybackMonthlyTray', '', 'SummaryPlaybackMonthlyTray'],
  ['SummaryPlaybackYearlyTray', '', 'SummaryPlaybackYearlyTray'],
  ['CauseAdminMainPage', 'tools', 'CauseTab > CauseAdminMainPage {"initialTabKey":"tools"}'],
  ['HomeTab', undefined, 'Tabs > HomeTab'],
  ['CauseDonationsTab', '', 'Tabs > CauseDonationsTab'],
  ['InstoreTab', 'InstoreTab', 'Tabs > InstoreTab'],
  ['ReferTab', '', ''],
  ['SignUpOptions', '', ''],
])('%s with %j leads to %s', async (screen, parameter, way) => {
  runAs('quillbury', 'android');
  expect(await follow(screen, parameter)).toBe(way);
});

test.each([
  ['quillbury', 'ios', 'RewardsTab', 'Tabs > RewardsTab'],
  ['ambervale', 'ios', 'RewardsTab', 'Tabs > HomeTab'],
  ['quillbury', 'android', 'DonationReminderModalTrayStack', '{"isAndroidDR":true}'],
  ['quillbury', 'ios', 'DonationReminderModalTrayStack', '{"isAndroidDR":false}'],
  ['ambervale', 'ios', 'DonationReminderModalTrayStack', '{"isAndroidDR":false}'],
  ['ambervale', 'android', 'DonationReminderModalTrayStack', 'Tabs > HomeTab'],
] as const)('in %s on %s, %s leads to %s', async (edition, platform, screen, way) => {
  runAs(edition, platform);
  // A way that begins with a brace holds the parameters alone, so the screen's name is put in
  // front: 'DonationReminderModalTrayStack {"isAndroidDR":true}'.
  expect(await follow(screen)).toBe(way.startsWith('{') ? `${screen} ${way}` : way);
});

test('the store hears which retailer a link opens', async () => {
  await follow('RetailerScreen', 'h');
  expect(store.getState().retailerDetails).toMatchObject({
    forceRefreshFlag: true,
    forceRefreshHash: 'h',
    forceRefreshName: '',
  });
});

test('the stamp cards open above the tabs while the In-store tab has their place', async () => {
  runAs('quillbury', 'ios');
  store.dispatch(setFeatureToggleData('mobile-card-linking', true));
  expect(await follow('RewardsTab')).toBe('RewardsTab');
  // Switched off again because the store outlives this test.
  store.dispatch(setFeatureToggleData('mobile-card-linking', false));
});

test('an address opens whole in the app or in the browser, and without one nothing happens', async () => {
  // The %25 reveals one decoding too many, which would leave 50%. Encoded as a whole the address
  // holds 50%2525, and a single decoding gives back 50%25.
  const address = 'https://shop.example/?a=1&b=50%25';
  for (const parameter of [undefined, '', address, encodeURIComponent(address)]) {
    expect(await follow('ClickIn', parameter)).toBe('');
    expect(await follow('ClickOut', parameter)).toBe('');
  }
  // Four parameters but two calls: undefined and the empty string open nothing, and the plain and
  // the encoded address open the same one.
  expect(jest.mocked(loadURLInAppBrowser).mock.calls).toEqual([
    [address, expect.anything()],
    [address, expect.anything()],
  ]);
  expect(jest.mocked(openAuthenticatedUrl).mock.calls).toEqual([[address], [address]]);
});

test.each([
  ['CampaignLandingStack', loadCampaign],
  ['ModularCampaignLandingStack', loadModularCampaign],
])('%s loads the campaign that is named, if one is', async (screen, load) => {
  expect(await follow(screen, 'c1')).toBe('');
  await follow(screen);
  // The call without a parameter must add nothing to this list.
  expect(jest.mocked(load).mock.calls).toEqual([['c1']]);
});
