/*
 * Tests the browser inside the app through the events its web view reports, and then the links
 * that lead to it. `browser` builds the screen for given parameters, `tell` plays the part of the
 * web view, and `settle` waits until the address is ready. The clock is real here, unlike the
 * phone's web view and the service. The `navigation` object is shared by the tests, so its
 * recorded calls add up unless a test clears them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { ApiClient } from '@/core/api/ApiClient';
import { fakeService } from '@/core/http/testing';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { AppConfig } from '@/core/config/AppConfig';
import { tellUnopenedPage } from '@/core/ports';
import { setupStore } from '@/core/store';
import type { Retailer } from '@/core/api/retailers';
import { systemBack } from '@/platform/systemBack';

import { RetailerWebViewScreen } from './RetailerWebViewScreen';
import { loadURLInAppBrowser, type RetailerModalParams } from './visits';

/**
 * Forty hexadecimal digits, the form in which the links further down name a retailer.
 */
const HASH = 'ab12'.repeat(10);
/**
 * Ten real milliseconds are enough for the mocked promises to answer, and `act` applies the state
 * they set.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 10)));

const navigation = { setOptions: jest.fn(), isFocused: jest.fn(() => true) };
const browser = (params: Partial<RetailerModalParams>) => (
  <RetailerWebViewScreen
    navigation={navigation as never}
    route={{ params: { uri: '', hash: HASH, route: 'RetailerScreen', ...params } }}
  />
);
/**
 * Throws if there is no web view, so reading the address also proves that the page has opened.
 */
const shownAddress = () => screen.UNSAFE_getByType('WebView' as never).props.source.uri;

/** What the phone's web view says about the page in it. */
const tell = (event: 'onLoadStart' | 'onLoad', facts: object) => {
  // The state of a page that has finished loading. A step names only the facts that differ from
  // it.
  const page = { canGoBack: false, canGoForward: false, loading: false, title: 'Log in', url: '' };
  act(() =>
    screen
      .UNSAFE_getByType('WebView' as never)
      .props[event]({ nativeEvent: { ...page, ...facts } }),
  );
};

const getFingerprint = jest.spyOn(requestHandler, 'getFingerprint');
beforeEach(() => {
  fakeService(() => ({}));
  getFingerprint.mockResolvedValue('F');
});

test('a visit names its alert, the member and the edition', async () => {
  render(browser({ uri: 'shop', uuid: 'G' }));
  await settle();
  expect(shownAddress()).toBe(
    `${AppConfig.mainWebsiteUrl}/retailer/shop/visit/?alertId=G&fp=F&origin=${AppConfig.trackingTag}`,
  );
});

test('the last shop asked for opens, whichever address is ready first', async () => {
  let answerFirst = (_fingerprint: string) => {};
  // Holds back the first fingerprint until the test calls `answerFirst`, while the second request
  // gets its answer from `beforeEach`.
  getFingerprint.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  render(browser({ uri: 'first', uuid: 'G1' }));
  screen.rerender(browser({ uri: 'second', uuid: 'G2' }));
  await settle();
  // The first address becomes ready after the second is already shown, and has to be dropped.
  answerFirst('F');
  await settle();
  expect(shownAddress()).toContain('/retailer/second/visit/?alertId=G2&');
});

test('a visit never begins without a fingerprint, and "Refresh" asks for it again', async () => {
  // Fails once only, so the request sent by "Refresh" gets `F`.
  getFingerprint.mockRejectedValueOnce(new Error('offline'));
  render(browser({ uri: 'shop' }));
  await settle();
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(shownAddress()).toContain('&fp=F&');
});

test('a retailer without a path has no page to open', async () => {
  // An empty path ends in the error message, not in an address without a shop.
  render(browser({ uri: '' }));
  await settle();
  expect(screen.getByText('Unable to load.')).toBeTruthy();
});

test('a shop can be used before the last of its parts has arrived', async () => {
  render(browser({ uri: 'shop' }));
  await settle();
  const progressTo = (progress: number) =>
    act(() =>
      screen
        .UNSAFE_getByType('WebView' as never)
        .props.onLoadProgress({ nativeEvent: { progress } }),
    );
  // The indicator is there at 0.1 and gone at 0.7, with no `onLoad` reported. The exact limit
  // between them is left open.
  progressTo(0.1);
  expect(screen.getByTestId('LoadingIndicator')).toBeTruthy();
  progressTo(0.7);
  expect(screen.queryByTestId('LoadingIndicator')).toBeNull();
});

test('a linked page is shown as it is', async () => {
  render(browser({ uri: 'https://page.example/?a=b', deepLinkedUrl: true }));
  await settle();
  // With `deepLinkedUrl` the address is used unchanged, without an alert id, fingerprint or origin
  // added.
  expect(shownAddress()).toBe('https://page.example/?a=b');
  expect(screen.getByLabelText('Back')).toBeDisabled();
  // The buttons follow what the web view reports: "Back" is enabled only after this, and "Forward"
  // stays disabled.
  tell('onLoad', { canGoBack: true });
  expect(screen.getByLabelText('Back')).toBeEnabled();
  expect(screen.getByLabelText('Forward')).toBeDisabled();
});

const OURS = `${AppConfig.mainWebsiteUrl}/help`;
/**
 * Has the brand in its host name but does not lie under `mainWebsiteUrl`, so its header has to
 * show the host and not the page's own title.
 */
const FALSE = 'https://quillbury.log-in.example/';

// What the page tells, step by step, and what its header says in the end.
test.each<[string, 'ios' | 'android', Parameters<typeof tell>[], string]>([
  [
    'a page of ours',
    'ios',
    [
      ['onLoadStart', { url: OURS }],
      ['onLoad', { url: OURS }],
    ],
    'Log in',
  ],
  [
    'a page that ours has led to, and that never ends loading',
    'ios',
    [
      ['onLoad', { url: OURS }],
      ['onLoadStart', { url: FALSE }],
    ],
    'quillbury.log-in.example',
  ],
  [
    'a page that keeps ours waiting',
    'ios',
    [
      ['onLoadStart', { url: FALSE }],
      ['onLoadStart', { url: OURS }],
      ['onLoad', { url: OURS, loading: true }],
    ],
    'quillbury.log-in.example',
  ],
  [
    'a page that has given up on ours',
    'android',
    [
      ['onLoadStart', { url: FALSE }],
      ['onLoad', { url: OURS }],
    ],
    'quillbury.log-in.example',
  ],
])('%s (%s) cannot pass for another', async (_, system, steps, title) => {
  jest.replaceProperty(Platform, 'OS', system);
  render(browser({ uri: FALSE, deepLinkedUrl: true }));
  await settle();
  // The title "Log in" appears only in the first row, where a page of ours both starts and
  // finishes. In the second the header changes as soon as the other page starts, in the third
  // `loading` is still true at `onLoad`, and in the fourth ours loads without having started.
  steps.forEach((step) => tell(...step));
  expect(navigation.setOptions.mock.lastCall?.[0]).toMatchObject({ title });
});

test('a shop keeps its name', async () => {
  // Earlier tests have set titles on the shared object, and those calls would make the check below
  // fail.
  navigation.setOptions.mockClear();
  render(browser({ uri: 'shop' }));
  await settle();
  tell('onLoad', { url: 'https://shop.example' });
  expect(navigation.setOptions).not.toHaveBeenCalled();
});

test('Android’s back button leaves the page first, then the browser', async () => {
  // Stands in for the system's list of listeners. `remove` takes the listener out again, so the
  // size tells whether the screen is subscribed.
  const listeners = new Set<() => boolean>();
  jest.spyOn(systemBack, 'onBackPress').mockImplementation((listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  const browse = (canGoBack: boolean) => tell('onLoad', { canGoBack });
  render(browser({ uri: 'shop' }));
  await settle();
  // Without a page to go back to, the screen does not listen, and the press is left to whatever
  // else handles it.
  expect(listeners.size).toBe(0);

  browse(true);
  const [pressBack] = listeners;
  // `true` means that the press has been dealt with. When another screen has the focus, the same
  // listener answers `false` and leaves the press to others.
  expect(pressBack()).toBe(true);
  navigation.isFocused.mockReturnValueOnce(false);
  expect(pressBack()).toBe(false);

  browse(false);
  expect(listeners.size).toBe(0);
});

describe('a link opens', () => {
  const shop = { uri: 'shop', hash: HASH, name: 'The Shop', route: 'RetailerScreen' };
  // A linked page has no retailer, hence the empty hash and name. The address is added in each
  // row, and a page of ours also gets a name.
  const page = { hash: '', name: '', route: 'TabNavStack', deepLinkedUrl: true };

  // The second value is what the browser is opened with, or `undefined` if nothing may open. A
  // query after the hash makes no difference, and a scheme in capitals is accepted and kept as
  // written.
  test.each<[string, object | undefined]>([
    [`qby://x/${HASH}`, shop],
    [`qby://x/${HASH}?a=b`, shop],
    ['https://page.example/?a=b', { ...page, uri: 'https://page.example/?a=b' }],
    [OURS, { ...page, name: 'Quillbury', uri: OURS }],
    ['HTTP://page.example', { ...page, uri: 'HTTP://page.example' }],
    ['qby://x', undefined],
    ['qby://x/unknown', undefined],
    ['javascript:alert(1)', undefined],
    ['file:///etc/hosts', undefined],
    ['data:text/html,hello', undefined],
  ])('%s', async (link, params) => {
    jest.spyOn(ApiClient, 'getRetailerByHash').mockImplementation(async (hash) => {
      // Any other hash fails as it would for a retailer the service does not know.
      if (hash !== HASH) throw new Error('unknown');
      return { uri: 'shop', hash, name: 'The Shop' } as Retailer;
    });
    const navigate = jest.fn();
    const tellMember = jest.fn();
    tellUnopenedPage.provide(tellMember);
    // Awaited, so that the lookup and its outcome are complete before the checks.
    await setupStore().dispatch(loadURLInAppBrowser(link, { navigate }));
    expect(navigate.mock.calls).toEqual(
      params ? [['RetailerModalStack', { screen: 'RetailerModal', params }]] : [],
    );
    // A link has exactly one outcome: either the browser opens or the member is told.
    expect(tellMember).toHaveBeenCalledTimes(params ? 0 : 1);
  });
});
