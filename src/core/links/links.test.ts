/*
 * Follows a press from the tap to the system browser: the delay, the fingerprint, the marks added
 * to the address, the log entry and the opening. Time is faked and the fingerprint is answered by
 * the tests, so they can change the page or end the session while a press is still under way. The
 * last tables check the helpers that split, tag and fill in addresses.
 */
import { links } from '@/platform/links';

import { requestHandler } from '../http/requestHandlerInstance';
import { Analytics } from '../analytics/Analytics';
import { AppConfig } from '../config/AppConfig';
import { setSessionId } from '../helpers/ids';
import { navigationRef } from '../navigation/navigationRef';
import { showPageOnItsWay, tellUnopenedPage } from '../ports';
import { appendFingerprint } from './fingerprint';
import { openAuthenticatedUrl, openUrl } from './openAuthenticatedUrl';
import { appendOriginTag, buildTrackedUrl, splitUrlIntoRouteAndParams } from './visitLinks';

const TAG = `origin=${AppConfig.trackingTag}`;
/**
 * As long as the wait after a tap, so the timer fires; the async form also lets pending promises
 * go on.
 */
const settle = () => jest.advanceTimersByTimeAsync(400);

beforeEach(() => {
  jest.useFakeTimers();
  // `isOwnWebsite` reads the address at each call, so a replaced value is enough to make the table
  // below independent of the build.
  jest.replaceProperty(
    AppConfig as { mainWebsiteUrl: string },
    'mainWebsiteUrl',
    'https://www.site.example',
  );
  jest.spyOn(requestHandler, 'getFingerprint').mockResolvedValue('F');
  jest.spyOn(Analytics, 'openAuthenticatedUrl').mockResolvedValue();
  jest.spyOn(links, 'openURL').mockResolvedValue();
  setSessionId('S');
});
// Also puts the replaced site address back. Spies are made afresh before each test, so their call
// counts start at zero.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test.each([
  ['https://www.site.example/terms/', true],
  ['https://site.example/terms/?a=b', true],
  ['https://shop.site.example', true],
  ['http://www.site.example/terms/', false],
  ['https://site.example.evil.example/', false],
  ['https://site.example@evil.example/', false],
  ['https://www.site.example\\@evil.example/', false],
  ['https://evil.example\uFF0F.site.example/', false],
  ['https://evilsite.example/', false],
  ['https://evil.example/?u=https://www.site.example/', false],
  ['https://www.site.example:8443/', false],
  ['javascript:alert("https://www.site.example/")', false],
  ['no address', false],
])('%s gets the fingerprint: %s', async (url, isOwn) => {
  expect((await appendFingerprint(url)).endsWith('fp=F')).toBe(isOwn);
  // For a foreign address the fingerprint is not even asked for.
  expect(requestHandler.getFingerprint).toHaveBeenCalledTimes(isOwn ? 1 : 0);
});

test('who taps again while the services take their time sees a sign, and gets one page', async () => {
  // Takes over the promise's `resolve`, so the test decides when the service answers.
  let answer = (_: string) => {};
  jest
    .mocked(requestHandler.getFingerprint)
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const showSign = jest.fn();
  showPageOnItsWay.provide(showSign);
  // The alert id differs with each press, but it is blanked before pages are compared, so both
  // presses count as the same page.
  const shop = (alertId: string) =>
    openAuthenticatedUrl(`https://www.site.example/retailer/a/visit/?alertId=${alertId}`);
  shop('1');
  // Lets the first delay run out. Otherwise the second tap would merely cancel the first, and the
  // check for a page already on its way would not be reached.
  await settle();
  shop('2');
  await settle();
  expect(showSign).toHaveBeenCalledTimes(1);
  answer('F');
  await settle();
  expect(links.openURL).toHaveBeenCalledTimes(1);

  // Once the page has opened it is no longer on its way, so a further press opens it again.
  shop('3');
  await settle();
  expect(links.openURL).toHaveBeenCalledTimes(2);
});

test('a page opens only for a member who still waits for it', async () => {
  // Holds one `resolve` for each fingerprint asked for; `splice(0)` empties the list, so each is
  // answered once.
  const answers: ((fingerprint: string) => void)[] = [];
  jest
    .mocked(requestHandler.getFingerprint)
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const answer = async () => {
    answers.splice(0).forEach((resolve) => resolve('F'));
    await settle();
  };
  const tell = jest.fn();
  tellUnopenedPage.provide(tell);
  // The key of the current route. Changing it is how the test makes the member leave a page.
  let page = 'retailer';
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest
    .spyOn(navigationRef, 'getCurrentRoute')
    .mockImplementation(() => ({ key: page, name: 'RetailerScreen' }));
  const shop = () => openAuthenticatedUrl('https://www.site.example/retailer/a/visit/?alertId=1');

  // Before the page was even asked for.
  const isOpened = shop();
  // Left during the delay: the fingerprint is still fetched, but the opening stops right after it,
  // before the log entry.
  page = 'home';
  await settle();
  await answer();
  expect(await isOpened).toBe(false);
  expect(links.openURL).not.toHaveBeenCalled();

  // The retailer's page is another one when it is opened again.
  shop();
  await settle();
  // The first press now counts as left, so it does not block the second. Both get their
  // fingerprint, yet only the second finds its page still there, which makes one opening.
  page = 'retailer again';
  shop();
  await settle();
  await answer();
  expect(links.openURL).toHaveBeenCalledTimes(1);

  // A page that nobody waits for is not missed.
  jest.mocked(links.openURL).mockImplementation(async () => {
    // The member leaves while the system is opening the page, so the refusal that follows must not
    // be shown.
    page = 'home';
    throw new Error('refused');
  });
  shop();
  await settle();
  await answer();
  expect(links.openURL).toHaveBeenCalledTimes(2);
  expect(tell).not.toHaveBeenCalled();
});

test('nothing opens with the fingerprint of a session that is over', async () => {
  // Ends the session between the request and its answer. The watch was started before the request,
  // so it notices, and the fingerprint is thrown away.
  jest.mocked(requestHandler.getFingerprint).mockImplementation(async () => {
    await requestHandler.logout();
    return 'F';
  });
  // Called without the tap delay, so no timer has to run. The ended session comes back as false
  // and not as a rejection.
  expect(await openUrl('https://www.site.example/account/')).toBe(false);
  expect(links.openURL).not.toHaveBeenCalled();
});

test('of three quick taps the last page opens, signed in, once it has been logged', async () => {
  openAuthenticatedUrl('https://www.site.example/a');
  openAuthenticatedUrl('https://www.site.example/b');
  openAuthenticatedUrl('https://www.site.example/c?x=1#part');
  await settle();
  // The marks go behind the existing query and before "#part", in the order in which they are
  // added: origin, fingerprint, session id.
  const opened = `https://www.site.example/c?x=1&${TAG}&fp=F&sessionId=S#part`;
  expect(jest.mocked(links.openURL).mock.calls).toEqual([[opened]]);
  expect(Analytics.openAuthenticatedUrl).toHaveBeenCalledWith(opened);
  expect(jest.mocked(Analytics.openAuthenticatedUrl).mock.invocationCallOrder[0]).toBeLessThan(
    jest.mocked(links.openURL).mock.invocationCallOrder[0],
  );
});

test("another site's page opens without the fingerprint, even when none can be had", async () => {
  // A rejection here would stop the opening, so the page opens only because a foreign address
  // returns before the request.
  jest.mocked(requestHandler.getFingerprint).mockRejectedValue(new Error('away'));
  openAuthenticatedUrl('https://shop.example/');
  await settle();
  expect(links.openURL).toHaveBeenCalledWith(`https://shop.example/?${TAG}&sessionId=S`);
});

test('a page that cannot be opened is reported, and the member told', async () => {
  const tell = jest.fn();
  tellUnopenedPage.provide(tell);
  const monitoring = jest.spyOn(Analytics, 'monitoring').mockResolvedValue();
  jest.mocked(links.openURL).mockRejectedValue(new Error('refused'));
  openAuthenticatedUrl('https://shop.example/');
  await settle();
  expect(monitoring).toHaveBeenCalledWith('Error', {
    message: 'openUrl threw an error',
    error: new Error('refused'),
  });
  expect(tell).toHaveBeenCalledTimes(1);
});

// Only the first path segment is the parameter, and the scheme must be in lower case.
test.each([
  ['qby://retailer/HASH/more', ['retailer', 'HASH']],
  ['qby://home', ['home', undefined]],
  ['QBY://home', []],
  ['https://site.example/a/b', []],
])('%s names %j', (url, expected) => {
  expect(splitUrlIntoRouteAndParams(url)).toEqual(expected);
});

// A "?" behind "#" belongs to the fragment and starts no query, so "#b?c" still gets its tag with
// "?" in front. Addresses of other schemes stay untouched.
test.each([
  ['https://a.example/', `https://a.example/?${TAG}`],
  ['https://a.example/?b=1', `https://a.example/?b=1&${TAG}`],
  ['https://a.example/#b?c', `https://a.example/?${TAG}#b?c`],
  ['/terms/', `/terms/?${TAG}`],
  ['qby://retailer/HASH', 'qby://retailer/HASH'],
  ['mailto:help@a.example', 'mailto:help@a.example'],
])('%s is tagged as %s', (url, tagged) => {
  expect(appendOriginTag(url)).toBe(tagged);
});

test('a tracked link names the install and the member, each at its first place', () => {
  // In a replacement text "$&" stands for the matched part. As the install id it has to arrive
  // literally, not turn back into "[INSTALLATION_ID]".
  jest.spyOn(Analytics, 'getInstallId').mockReturnValue('$&');
  const url = 'https://x.example/?i=[INSTALLATION_ID]&u=[USER_ID]&v=[USER_ID]';
  // Without a member's id the placeholder stays; with 7 only its first occurrence is filled.
  expect(buildTrackedUrl(url)).toBe('https://x.example/?i=$&&u=[USER_ID]&v=[USER_ID]');
  expect(buildTrackedUrl(url, 7)).toBe('https://x.example/?i=$&&u=7&v=[USER_ID]');
});
