/*
 * Checks the text groups of this folder: that no exported name occurs in two files, and that the
 * functions building texts give the exact wording expected. Most checks call a builder directly
 * and compare strings. The last one reloads a module under a changed configuration, because its
 * text is fixed when the module loads.
 */
import { readdirSync } from 'node:fs';

import { AppConfig } from '@/core/config/AppConfig';

import {
  buildCauseAmount,
  CauseSearchResultsStrings,
  CauseStrings,
  FeatureCardStrings,
  SignUpCauseSearchStrings,
} from './causes';
import { DonationStrings } from './donations';
import { HomescreenStrings } from './home';
import { OffersScreenStrings } from './offers';
import { RetailerSearchStrings, RetailerStrings } from './retailers';
import { RewardScreenStrings } from './rewards';
import { VersionStrings } from './shared';

test('each group of texts stands in one file', () => {
  // Test files are left out because the next line loads every file listed, and loading this one
  // again would register its tests from inside a running test.
  const files = readdirSync(__dirname).filter((file) => !file.includes('.test.'));
  // Types leave no trace at run time, so Object.keys sees just the exported values of each module.
  const groups = files.flatMap((file) => Object.keys(require(`./${file}`)));
  // The Set drops repeats but keeps order. With groups A, B, A it yields A, B, and the shorter
  // list fails the comparison.
  expect(groups).toEqual([...new Set(groups)]);
});

// The builders run while this table is being put together, before any test starts, so one that
// throws stops the whole file from loading. The rows pin edge cases: NaN supporters read as none,
// "12.5 pounds" counts as 12.5 and is shown as £12.50, and donation index 0 is announced as number
// 1.
test.each([
  [SignUpCauseSearchStrings.supporters(0), 'No supporters yet'],
  [SignUpCauseSearchStrings.supporters('0'), 'No supporters yet'],
  [SignUpCauseSearchStrings.supporters(NaN), 'No supporters yet'],
  [SignUpCauseSearchStrings.supporters(1), '1 supporter'],
  [SignUpCauseSearchStrings.supporters('1'), '1 supporter'],
  [SignUpCauseSearchStrings.supporters(1234), '1,234 supporters'],
  [CauseStrings.headerSupporters(12345678), '12,345,678 supporters'],
  [SignUpCauseSearchStrings.supportersFromFormatted('0'), 'No supporters yet'],
  [SignUpCauseSearchStrings.supportersFromFormatted('1'), '1 supporter'],
  [SignUpCauseSearchStrings.supportersFromFormatted('1,234'), '1,234 supporters'],

  [DonationStrings.totalDonation(1), 'donation in total'],
  [HomescreenStrings.favourites(1), '1 favourite'],
  [HomescreenStrings.favourites(0), '0 favourites'],
  [OffersScreenStrings.brandsCount(2), '2 brands'],
  [OffersScreenStrings.brandsCount(0), '0 brand'],
  [RetailerStrings.retailersAvailable(1), '1 retailers available'],
  [RetailerSearchStrings.resultsCount(1, 'shoes'), 'We found 1 brand for “shoes”'],
  [RetailerSearchStrings.resultsCount(0, 'shoes'), 'We found 0 brands for “shoes”'],
  [RetailerStrings.accessibility.donation(0), 'retailer details - donation number 1'],

  [CauseSearchResultsStrings.amountRaised(1234567), '£1,234,567 raised'],
  [CauseSearchResultsStrings.amountRaised(1234.5678), '£1,234.5678 raised'],
  [buildCauseAmount(1500), '£1,500.00 raised'],
  [buildCauseAmount('12.5 pounds'), '£12.50 raised'],
  [buildCauseAmount(0), 'No donations raised yet'],
  [buildCauseAmount('0'), 'No donations raised yet'],
  [buildCauseAmount('none'), 'No donations raised yet'],
  [buildCauseAmount(undefined), 'No donations raised yet'],

  [FeatureCardStrings.paragraph('01/05/24', '31/05/24'), 'From 01/05/24 to 31/05/24 '],
  [VersionStrings.versionText('5.2.1', 812, true), 'App version: v5.2.1(812)'],
  [VersionStrings.versionText('5.2.1', 812, false), 'App version: v5.2.1(812) - STAGING'],
])('builds "%s"', (text, expected) => {
  expect(text).toBe(expected);
});

test('a visit to a retailer keeps its alert id whatever the retailer is called', () => {
  expect(RetailerStrings.retailerVisitUrl('shop', 'abc')).toBe(
    `${AppConfig.mainWebsiteUrl}/retailer/shop/visit/?alertId=abc`,
  );

  // Reserved characters in the retailer's name must be encoded. A bare "?" would start the query
  // early, "#" would cut off the alert id as a fragment, and "/" would add a path segment. Parsing
  // the address again shows that "x&y" survives as one parameter.
  const url = new URL(RetailerStrings.retailerVisitUrl('a?b#c/d', 'x&y'));
  expect(url.pathname).toBe('/retailer/a%3Fb%23c%2Fd/visit/');
  expect(url.searchParams.get('alertId')).toBe('x&y');

  // A name that arrives already encoded must not be encoded twice, which would turn %26 into
  // %2526.
  expect(RetailerStrings.retailerVisitUrl('salt%26pepper', 'abc')).toContain('/salt%26pepper/');
});

// Texts are looked up first by status, then by number of stamps. A status need not have an entry
// for every number: confirm has one for 5 but none for 4, so callers must cope with undefined.
test('a stamp card finds its texts by status and completed stamps', () => {
  const { premiumStatusText } = RewardScreenStrings;
  expect(premiumStatusText.progress?.[4]?.pill).toBe('One last shop!');
  expect(premiumStatusText.confirm?.[5]?.title).toBe('Congratulations!');
  expect(premiumStatusText.confirm?.[4]).toBeUndefined();
  expect(premiumStatusText.expired?.[0]).toBeUndefined();
});

test('the prompt for biometric sign-in names the running edition', () => {
  // The app name is built into the text at load time, so signIn has to be loaded afresh in its own
  // module registry. The mock must be registered before the require, and doMock is used because,
  // unlike jest.mock, it is not hoisted above the edition it refers to.
  jest.isolateModules(() => {
    const edition = { ...AppConfig, appName: 'heronmere' };
    jest.doMock('@/core/config/AppConfig', () => ({ AppConfig: edition }));
    const { BiometricsStrings } = require('./signIn');
    expect(BiometricsStrings.allowFaceID).toBe('Do you want to allow “heronmere” to use FaceID?');
  });
});
