/*
 * Sends every address of one table through both ways of following content: `openContentLink`,
 * which rejects what it may not open, and `processDestinationUrl`, which reports it and tells the
 * member instead. Spies stand at the exits (the system opener, the screen port and the signed-in
 * opener), so each row shows which exit was taken and that the others stayed unused.
 */
import { links } from '@/platform/links';

import { Analytics } from '../analytics/Analytics';
import { AppConfig } from '../config/AppConfig';
import { navigateToScreen, tellUnopenedPage } from '../ports';
import { openContentLink, processDestinationUrl } from './destination';
import { openAuthenticatedUrl } from './openAuthenticatedUrl';

// Replaced so that a signed-in page shows up as a plain call, without the tap delay or a request
// for a fingerprint.
jest.mock('./openAuthenticatedUrl', () => ({ openAuthenticatedUrl: jest.fn() }));

const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
const showScreen = jest.fn();
// The port gives a function because its result is dispatched to the store, which runs it.
// `showScreen` returns undefined, and only false would count as not opened.
navigateToScreen.provide((_, route, parameter) => () => showScreen(route, parameter));

const tell = jest.fn();
tellUnopenedPage.provide(tell);

// Clears the recorded calls but keeps the implementations, so `openURL` goes on resolving.
beforeEach(() => jest.clearAllMocks());

const SITE = AppConfig.mainWebsiteUrl;

test.each<[string, string | { screen: [string, string?] } | null]>([
  ['https://shop.example/a?b=c#d', 'https://shop.example/a?b=c#d'],
  [' HTTP://shop.example ', 'HTTP://shop.example'],
  ['/terms/?a=b', `${SITE}/terms/?a=b`],
  ['//evil.example/', `${SITE}//evil.example/`],
  ['mailto:help@site.example?subject=Hi', 'mailto:help@site.example?subject=Hi'],
  ['tel:+44123', 'tel:+44123'],

  ['qby://retailer/HASH/more', { screen: ['RetailerScreen', 'HASH'] }],
  ['qby://retailer/HASH?at=x', { screen: ['RetailerScreen', 'HASH'] }],
  ['qby://retailer/HASH?fp=STOLEN', { screen: ['RetailerScreen', 'HASH'] }],
  ['qby://donations?fp=STOLEN', { screen: ['CauseDonationsTab', undefined] }],
  ['qby://home?fp=STOLEN', { screen: ['HomeTab', undefined] }],
  ['qby://nowhere/1', { screen: ['HomeTab', '1'] }],
  [
    'qby://clickin/https%3A%2F%2Fshop.example%2F%3Fa%3D1%26b%3D2',
    { screen: ['ClickIn', 'https%3A%2F%2Fshop.example%2F%3Fa%3D1%26b%3D2'] },
  ],

  ['QBY://home?fp=STOLEN', null],
  ['javascript:alert(1)', null],
  ['java\nscript:alert(1)', null],
  ['data:text/html,x', null],
  ['file:///data/x', null],
  ['intent://x#Intent;end', null],
  ['sms:123', null],
  ['https:evil.example', null],
  ['www.shop.example', null],
  ['#part', null],
])('the address %j opens %j', async (address, opened) => {
  const asLink = openContentLink(address);
  // `readDestination` throws, but inside an async function, so the caller gets a rejected promise.
  if (opened === null) await expect(asLink).rejects.toThrow('may not open');
  else await asLink;
  const page = typeof opened === 'string' ? opened : undefined;
  const screen = typeof opened === 'object' ? opened?.screen : undefined;
  expect(openURL.mock.calls).toEqual(page ? [[page]] : []);
  expect(showScreen.mock.calls).toEqual(screen ? [screen] : []);

  // The second way starts from zero calls, or those of the first would be counted again.
  jest.clearAllMocks();
  const report = jest.spyOn(Analytics, 'monitoring').mockResolvedValue();
  await processDestinationUrl(address);
  // Only web pages are opened signed in; mail and phone addresses still go straight to the system.
  const isWebPage = /^http/i.test(page ?? '');
  expect(jest.mocked(openAuthenticatedUrl).mock.calls).toEqual(isWebPage ? [[page]] : []);
  expect(openURL.mock.calls).toEqual(page && !isWebPage ? [[page]] : []);
  expect(showScreen.mock.calls).toEqual(screen ? [screen] : []);
  // A refused address gives exactly one report and one message to the member, and an opened one
  // gives neither.
  expect(report).toHaveBeenCalledTimes(opened ? 0 : 1);
  expect(tell).toHaveBeenCalledTimes(opened ? 0 : 1);
});
