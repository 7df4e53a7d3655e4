/*
 * Calls `Analytics` against a faked service and checks the events that go out, what stays in the
 * retry queue and what reaches the native log. Device, window and bridge are replaced by fixed
 * values, so that an event can be compared field by field. `fakeService` returns the list of
 * requests it receives, which the tests read after their calls. An install record is saved before
 * each test, and the test that counts waiting events empties the queue first.
 */
import { storage } from '@/platform/storage';

import { submitApiError } from '../api/submitApiError';
import { fakeService, OFFLINE } from '../http/testing';
import { requestHandler } from '../http/requestHandlerInstance';
import { AppConfig } from '../config/AppConfig';
import { LogObject } from '../native/NativeBridge';
import { Analytics } from './Analytics';
import { generateOsVersionNumber } from './osVersion';
import { Level } from './tables';

/**
 * Jest lifts `jest.mock` above the other statements and lets a factory use an outer variable only
 * if its name starts with `mock`. The array is read when a message is logged, by which time it
 * exists.
 */
const mockLog: string[] = [];

jest.mock('@/platform/deviceInfo', () => ({
  deviceInfo: {
    getVersion: () => '5.1.0',
    getBrand: () => 'Pear',
    getModel: () => 'One',
    // Differs from the platform version 34 on purpose of the check: the first test expects `34` as
    // `osVersion`, so a mix-up of the two would show.
    getSystemVersion: () => '14',
    isTablet: () => false,
    hasNotch: () => false,
    hasDynamicIsland: () => false,
  },
}));
jest.mock('@/platform/windowFacts', () => ({
  windowFacts: {
    platformName: 'android',
    platformVersion: 34,
    getWindow: () => ({ width: 400, height: 800 }),
    getPixelRatio: () => 2,
  },
}));
jest.mock('@/platform/nativeModules', () => ({
  nativeModules: {
    QuillburyBridge: {
      logMessage: (text: string) => mockLog.push(text),
      setInstallId: () => {},
      // Reports success at once, so that nothing waiting for the callback is held up.
      setUserId: (_: string, onSuccess: () => void) => onSuccess(),
    },
  },
}));

const INSTALL_ID = '0123456789abcdef0123456789abcdef';

/**
 * Has the same version as the mocked device. Called again with tokens, it replaces the record that
 * was saved before the test.
 */
const saveInstall = (tokens = {}) =>
  storage.setItem(
    AppConfig.installStorageKey,
    JSON.stringify({ installId: INSTALL_ID, tokens, version: '5.1.0' }),
  );

type Posted = { category: string; event: string; level: string; eventData: Record<string, string> };

const lastEvent = (sent: { body: unknown }[]) => sent.at(-1)?.body as Posted;

beforeEach(() => saveInstall());

test('the first event tells of the device, the build and the install', async () => {
  const sent = fakeService(() => ({}));
  await Analytics.appInstalled();

  expect(sent).toHaveLength(1);
  const { method, url, headers, body } = sent[0];
  expect([method, url]).toEqual(['POST', `${AppConfig.baseEndpointV3}analytics/event`]);
  expect(headers['X-Authorization']).toBe(AppConfig.apiV3ApiKey);
  // Compared as text: the order of the fields counts, and none may be there without a value.
  expect(
    JSON.stringify(body)
      .replace(/"\d{4}-\d\d-\d\dT[\d:]{8}\.\d{3}Z"/, '"TIME"')
      .replace(/"sessionId":"[0-9a-f]{32}"/, '"sessionId":"SESSION"'),
  ).toBe(
    JSON.stringify({
      eventTime: 'TIME',
      property: 'mobile-app-test',
      category: 'system',
      event: 'appInstalled',
      level: 'info',
      retryCount: 1,
      eventData: {
        installationId: INSTALL_ID,
        sessionId: 'SESSION',
        device: 'Pear One',
        osVersion: '34',
        appPlatform: 'AA',
        appVersion: 'Android: 5.1.0',
        customApp: 'quillbury',
        buildNumber: AppConfig.BundleVersion,
      },
    }),
  );
});

// Only the `null` goes. 0 and the empty text are falsy too, but they are values and have to be
// sent.
test('a field without a value is left out', async () => {
  const sent = fakeService(() => ({}));
  await Analytics.homepage('tappedSeeMore', { categoryTitle: null, index: 0, name: '' });
  const { eventData } = lastEvent(sent);
  expect(eventData).toMatchObject({ index: 0, name: '' });
  expect(eventData).not.toHaveProperty('categoryTitle');
});

test('nobody waits longer than a second for an event', async () => {
  jest.useFakeTimers();
  let answer = (_: object) => {};
  // The request stays open until `answer` is called, so only the time limit can end the wait.
  fakeService(() => new Promise((resolve) => (answer = resolve)));
  const isOver = jest.fn();
  Analytics.appStarted().then(isOver);
  // Stops one millisecond short of the limit; the next step of 1 reaches 1000.
  await jest.advanceTimersByTimeAsync(999);
  expect(isOver).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(isOver).toHaveBeenCalled();
  // The next event waits for this one.
  answer({});
  // Later tests wait by the real clock, which would stand still under fake timers.
  jest.useRealTimers();
});

test('a failed call of the member leaks no secret into an event, the saved queue or the log', async () => {
  await saveInstall({ accessToken: 'SECRET-ACCESS', refreshToken: 'SECRET-REFRESH' });
  const sent = fakeService(({ url }) => {
    // Events fail as if offline, so that they are also saved in the queue, while the member's call
    // gets an answer with status 500.
    if (url.startsWith(AppConfig.analyticEventUrl)) return OFFLINE;
    return {
      status: 500,
      data: { error: { message: 'No', details: { xRequestId: 'X1' } } },
    };
  });
  // Success is turned into an error as well, so `failure` is always an error, and the checks below
  // would not match that one.
  const failure: Error = await requestHandler
    .post({
      url: `${AppConfig.baseEndpointV3}user/me?fp=SECRET-FP`,
      requiresAuth: true,
      data: { password: 'SECRET-PASSWORD' },
      clientOptions: { headers: { 'X-Authorization': 'SECRET-KEY' } },
    })
    .then(
      () => new Error('It did not fail'),
      (error) => error,
    );
  // Shows that the token really was in the request; otherwise its absence further down would prove
  // nothing.
  expect(JSON.stringify(sent[0])).toContain('SECRET-ACCESS');

  submitApiError(failure, { retailerHash: 'H' });
  await Analytics.monitoring(Level.Error, { message: 'nested', list: [{ error: failure.cause }] });
  await Analytics.login('loginFail', { error: failure.cause });
  await Analytics.monitoring(Level.Error, failure);
  LogObject('failure', { error: failure.cause, failure });

  // The first request is the member's own call. The four events come from the four calls above;
  // `LogObject` writes only to the log.
  const events = sent.slice(1).map(({ body }) => body as Posted);
  expect(events).toHaveLength(4);
  // The address keeps the name `fp` but loses its value, unlike an opened address, from which the
  // whole field is removed.
  expect(events[0].eventData).toMatchObject({
    message: 'No',
    apiXRequestId: 'X1',
    status: 500,
    requestURL: `${AppConfig.baseEndpointV3}user/me?fp=`,
  });
  expect(JSON.parse(events[0].eventData.jsonData)).toEqual({
    error: {
      name: 'RequestError',
      message: 'Request failed with status code 500',
      status: 500,
      requestURL: `${AppConfig.baseEndpointV3}user/me?fp=`,
    },
    retailerHash: 'H',
  });
  const saved = await storage.getItem(AppConfig.eventStorageKey);
  // This line and the next make sure that the queue and the log hold the failure, so that the
  // search below does not run over empty text.
  expect(saved).toContain('retailerHash');
  expect(mockLog.join('\n')).toContain('Request failed');
  for (const text of [JSON.stringify(events), saved, mockLog.join('\n')]) {
    // Each planted value contains this word, so one search covers the tokens, the fingerprint, the
    // password and the header.
    expect(text).not.toContain('SECRET');
  }
});

test('a report keeps the cause of a failure, and one without a message says so', async () => {
  const sent = fakeService(() => ({}));
  await Analytics.monitoring(Level.Warn, { error: new TypeError('x is not a function') });
  expect(lastEvent(sent)).toMatchObject({
    category: 'monitoring',
    event: 'monitoringEvent',
    level: 'warn',
    eventData: {
      message: 'No message',
      jsonData: '{"error":{"name":"TypeError","message":"x is not a function"}}',
    },
  });
});

test('a record is sent whole, even one with a configuration of its own', async () => {
  const sent = fakeService(() => ({}));
  // A nested `config` is ordinary data here and has to arrive unchanged.
  const flagr = { variantAttachment: { config: { colour: 'red' }, reference: 'r' } };
  await Analytics.experiment('flag', { flagr });
  expect(lastEvent(sent).eventData).toMatchObject({ flagr });
});

test('data that contains itself sends nothing and stops nobody', async () => {
  const sent = fakeService(() => ({}));
  const cyclic: Record<string, unknown> = { message: 'round' };
  // JSON cannot express a cycle, and `JSON.stringify` throws on one. An error escaping from the
  // calls below would fail the test.
  cyclic.self = cyclic;
  await Analytics.monitoring(Level.Error, cyclic);
  await Analytics.account('tappedClose', cyclic);
  Analytics.submitBulk('account', 'tappedClose', Level.Info, [cyclic]);
  expect(sent).toEqual([]);
});

// The fingerprint stands last but one, first and alone. When it is alone the question mark goes
// with it, and the part after `#` stays.
test.each([
  [
    'https://site.example/a?origin=AND30&fp=F&sessionId=S',
    'https://site.example/a?origin=AND30&sessionId=S',
  ],
  ['https://site.example/a?fp=F&sessionId=S#top', 'https://site.example/a?sessionId=S#top'],
  ['https://site.example/a?fp=F#top', 'https://site.example/a#top'],
])('the opened address %s is logged without the fingerprint', async (url, logged) => {
  const sent = fakeService(() => ({}));
  await Analytics.openAuthenticatedUrl(url);
  expect(lastEvent(sent).eventData.authenticatedUrl).toBe(logged);
});

test('events name the member from the sign-in on', async () => {
  const sent = fakeService(() => ({}));
  Analytics.onAppStart(42, true, true, false);
  // The kind given as the third argument wins over the `searchType` in the data.
  Analytics.search('displayedScreen', { searchType: 'mine' }, 'cause');
  // The calls above are not awaited, so the event gets a moment to go out.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(lastEvent(sent)).toMatchObject({
    category: 'search',
    eventData: { userId: 42, userRole: 'Administrator', searchType: 'cause' },
  });
});

// Three parts are weighted by 1000000, 1000 and 1: `16.4.1` gives 16000000 + 4000 + 1. A fourth
// part is dropped, a part without leading digits counts as 0, and a plain number is kept as it is.
test.each([
  [34, 34],
  ['16.4.1', 16004001],
  ['1.2.3.4', 1002003],
  ['17', 17000000],
  ['4beta', 4000000],
  ['abc.2', 2000],
  [undefined, 0],
])('the version %s counts as %d', (version, number) => {
  expect(generateOsVersionNumber(version)).toBe(number);
});

test('what fails waits in the queue, until it has been tried often enough', async () => {
  fakeService(() => OFFLINE);
  const { getRetryQueue, resetEventQueue, setupLimits } = Analytics.testHooks;
  setupLimits(10, 100, 2, 2);
  // Events that earlier tests left waiting would otherwise be counted here.
  resetEventQueue();
  await Analytics.offline();
  // An event starts with a count of 1, as the first test shows. The failure raises it to 2, and
  // the event stays for another try.
  expect(getRetryQueue()).toMatchObject([{ event: 'offline', retryCount: 2 }]);
  await Analytics.postExistingAnalyticEvents();
  // The second failure uses up the tries, so the event is dropped instead of waiting again.
  expect(getRetryQueue()).toEqual([]);
});
