/*
 * Runs the start of the app from a link, a push message or nothing at all, and checks where it
 * ends: the flags in the store, the screens of the sign-in stack, the target handed to navigation,
 * the stored install and the requests sent. Most tests first store an install, which decides who
 * is starting, and then call `start`, which sets up a fake member service and dispatches the link.
 * Storage and the imported `store` outlive a test, so `beforeEach` removes the keys that matter
 * most, and tests that share the imported store tidy up after themselves. Tests that start twice
 * build on what the first start has stored.
 */
import NetInfo from '@react-native-community/netinfo';

import { Analytics } from '@/core/analytics/Analytics';
import { ApiClient } from '@/core/api/ApiClient';
import {
  clearInitialDeepLinkState,
  loginBegin,
  setInitialNavigationState,
} from '@/core/appState/actions';
import { chooseAdministeredCause } from '@/core/causes/administeredCause';
import { AppConfig } from '@/core/config/AppConfig';
import { OFFLINE, type SentRequest } from '@/core/http/testing';
import { navigationRef } from '@/core/navigation/navigationRef';
import { pretendNavigators } from '@/core/navigation/testing';
import { navigateToScreen } from '@/core/ports';
import { loginExistingUser } from '@/core/session/begin';
import { logout } from '@/core/session/end';
import {
  fakeMemberService,
  INSTALL_ID,
  refusal,
  settled,
  storeInstall,
} from '@/core/session/testing';
import { setupStore, store, type AppThunk } from '@/core/store';
import type { InitialNavigationState } from '@/core/store/slices/appState';
import { setCurrentlySelectedCauseDetails } from '@/core/store/slices/createAccountViewState';
import { biometrics } from '@/platform/biometrics';
import { marketing } from '@/platform/marketing';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';

import { processInitialPushNotification, processInitialUrl } from './incomingLinks';
import { getBlankTokens, loadApp, resumeStart, saveTokens } from './startup';
import * as dialog from './SwitchMemberDialog';

// Nothing is drawn in these tests, so the wait is over at once. Jest moves this call above the
// imports, so the modules under test already get the replacement.
jest.mock('@/core/navigation/whenDrawn', () => ({ whenDrawn: async () => {} }));

/**
 * Taken from the helper's own signature, so the two cannot drift apart. Its parameter is optional,
 * hence `NonNullable`.
 */
type Facts = NonNullable<Parameters<typeof fakeMemberService>[0]>;

/**
 * Forty characters long, and used both for the cause and as the parameter of links to a retailer.
 */
const HASH = 'a'.repeat(40);
/**
 * An invitation needs a cause with both a name and a hash. A `partnerUri` of null is still not
 * undefined, so the check for another edition's cause does take place.
 */
const CAUSE = { id: 123, name: 'Otters', hash: HASH, partnerUri: null };
const MEMBER = {
  details: {
    user: { id: 42, emailAddress: 'a@b.co', firstName: 'Ada', lastName: 'Bell' },
    cause: { id: 7, hash: 'c'.repeat(40), name: 'The Otter Trust', isRegisteredCharity: true },
  },
};
/**
 * Apart from `appName` and `AppVersion`, these are keys into the storage.
 */
const { appName, AppVersion, hadMDRFlow, finishSetupBannerFlag, installStorageKey } = AppConfig;
const { memberIdStorageKey } = AppConfig;

/**
 * Records where the start-up wants to lead and returns a function that does nothing, so no test
 * really navigates.
 */
const followTarget = jest.fn(() => () => {});
navigateToScreen.provide(followTarget as never);

/** The screens of the sign-in stack that the start-up has put there. */
const signInStack = () => {
  // Reads the last reset of the navigation: the first root route holds the sign-in stack as its
  // nested state. With nested routes Onboarding and Login the result is ['Onboarding', 'Login'].
  // Without a reset, or without nested state, it is [], so an empty list also stands for a stack
  // that was left alone.
  const [state] = jest.mocked(navigationRef.resetRoot).mock.lastCall ?? [];
  return state?.routes[0].state?.routes.map(({ name }) => name) ?? [];
};

/**
 * Needs a stored record: without one the parsed value is null, and reading its tokens throws.
 */
const storedInstall = async () => JSON.parse((await storage.getItem(installStorageKey))!);

/**
 * Holds until the next call, so a test can lose the signal before a start and regain it before
 * going on.
 */
const setConnected = (isConnected: boolean) =>
  jest.spyOn(NetInfo, 'fetch').mockResolvedValue({ isConnected } as never);

/** Starts the app with a link, or without one. */
async function start(url: string | null = null, facts: Facts = {}, store = setupStore()) {
  // The answers are merged one by one, with those of the test last. A test that passes just
  // 'user/me' replaces that answer and keeps the cause and the token exchange. Cause 9 has no
  // answer here, which is how an invitation to a missing cause comes about.
  const service = fakeMemberService({
    ...facts,
    answers: {
      'user/me': MEMBER,
      'cause/id:123': { details: { cause: CAUSE } },
      'auth/exchange': { details: { tokens: { accessToken: 'NEW', refreshToken: 'NEW' } } },
      ...facts.answers,
    },
  });
  await store.dispatch(processInitialUrl(url));
  await settled();
  // A snapshot taken after the start has settled. A test that goes on with the same store has to
  // read the state again, as `flags` does not follow later changes.
  const { appState } = store.getState();
  return { service, store, appState, flags: appState.initialNavigationState };
}

// Restoring comes first, since it would undo the spies that are set below it.
beforeEach(async () => {
  jest.restoreAllMocks();
  pretendNavigators();
  // It would go on posting after the tests.
  jest.spyOn(Analytics, 'initializeEventQueue').mockImplementation(() => {});
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  // The user has not decided about push messages yet. The cases that expect
  // `pushNotificationPermission` after a sign-in by link begin from here.
  jest.spyOn(push, 'getAuthorisationStatus').mockResolvedValue('notDetermined');
  setConnected(true);
  // Some tests compare the complete list of calls, so one left over from an earlier test would
  // make them fail.
  followTarget.mockClear();
  // Without an install record the next start counts as a first launch. Other keys stay, so a test
  // that must not find a remembered member removes that key itself.
  for (const key of [installStorageKey, hadMDRFlow, finishSetupBannerFlag]) {
    await storage.removeItem(key);
  }
});

test('the first launch makes an install, says so, and shows the welcome screen', async () => {
  const { service, flags } = await start();
  expect(flags).toMatchObject({ appIsLoading: false, isAuthenticated: false });
  // No reset is expected: the welcome screen shows without one.
  expect(signInStack()).toEqual([]);

  const text = await storage.getItem(installStorageKey);
  // Compares the text and not the parsed object, so the order of the keys and the null tokens
  // count as well. The id has to be 32 hexadecimal digits.
  expect(text).toMatch(
    new RegExp(
      `^{"installId":"[0-9a-f]{32}","tokens":{"accessToken":null,"refreshToken":null},"version":"${AppVersion}"}$`,
    ),
  );
  // The storage holds text, so these are the words 'false' and 'true', not booleans.
  expect(await storage.getItem(hadMDRFlow)).toBe('false');
  expect(await storage.getItem(finishSetupBannerFlag)).toBe('true');
  expect(service.events('system')).toEqual([['appInstalled'], ['i-new-install-id']]);
  expect(service.calls()).toEqual([]);
});

test('an invitation opens its page on a phone that has just got the app, once there is a signal', async () => {
  setConnected(false);
  // The parameter is split at the comma: 123 is the cause and 456 the referral.
  const { store, flags } = await start('qby://signupoptions/123,456');
  expect(flags).toMatchObject({ appIsLoading: false, appIsOffline: true });
  setConnected(true);
  // Without a connection the invitation stops before it clears the link from the state. That is
  // why the same store can follow it now, and why a new store would not do.
  await store.dispatch(resumeStart());
  expect(signInStack()).toEqual(['Onboarding', 'SignUpCauseInfo', 'SignUpOptions']);

  // Makes the next start a first launch again, this time with a signal from the beginning.
  await storage.removeItem(installStorageKey);
  await start('qby://signupcause/123');
  expect(signInStack()).toEqual(['Onboarding', 'SignUpCauseInfo']);
  // Following an invitation signs nobody in: the new install still has no token.
  expect((await storedInstall()).tokens.refreshToken).toBeNull();
});

/**
 * One kind of start. `token`, `url` and `facts` go into it, the remaining fields are what has to
 * come out.
 */
type Path = {
  /** What the install record holds as both tokens. */
  token: string | null;
  url?: string;
  facts?: Facts;
  /**
   * Compared with `toMatchObject`, so flags that a case does not name may have any value.
   */
  flags: Partial<InitialNavigationState>;
  /**
   * If left out, an empty list is expected, which means that the sign-in stack is not reset.
   */
  stack?: string[];
  /**
   * The screen and its parameter, as navigation receives them after its first argument. If left
   * out, there must be no navigation at all.
   */
  target?: unknown[];
  /**
   * Compared with whether `appUpgraded` is among the system events. It is false where a visitor
   * ends on the welcome screen or in an invitation, and true in the other cases.
   */
  isClosed: boolean;
};

const LOGGED_OUT = { appIsLoading: false, isAuthenticated: false };
/**
 * `isNonSupporter` is spelled out, so a member who is sent to change their cause does not pass for
 * one who gets in. That case lists its flags itself.
 */
const LOGGED_IN = { appIsLoading: false, isAuthenticated: true, isNonSupporter: false };

// The token tells the histories apart: null was never signed in and gets the welcome screen, ''
// has signed out and gets the login on top of it, and any other text is a session that the service
// accepts or refuses. A link can change each of these outcomes, which is why the same token turns
// up with different results.
test.each<[string, Path]>([
  ['a visitor who never signed in', { token: null, flags: LOGGED_OUT, isClosed: false }],
  [
    'a member who signed out',
    { token: '', flags: LOGGED_OUT, stack: ['Onboarding', 'Login'], isClosed: true },
  ],
  [
    'a member whose session is over',
    {
      token: 'OLD',
      facts: {
        answers: { 'user/me': refusal(401, 'Expired'), 'auth/refresh': refusal(401, 'No') },
      },
      flags: LOGGED_OUT,
      stack: ['Onboarding', 'Login'],
      isClosed: true,
    },
  ],
  ['a member', { token: 'T', flags: LOGGED_IN, target: ['HomeTab', undefined], isClosed: true }],
  [
    'a member without a cause',
    {
      token: 'T',
      facts: { answers: { 'user/me': { details: { ...MEMBER.details, cause: null } } } },
      flags: LOGGED_IN,
      target: ['HomeTab', undefined],
      isClosed: true,
    },
  ],
  [
    'a member with a link',
    {
      token: 'T',
      url: `qby://retailer/${HASH}`,
      flags: LOGGED_IN,
      target: ['RetailerScreen', HASH],
      isClosed: true,
    },
  ],
  [
    'a member whose sign-in with another Apple ID failed',
    {
      token: 'T',
      url: 'qby://apple',
      flags: LOGGED_IN,
      target: ['HomeTab', undefined],
      isClosed: true,
    },
  ],
  [
    'a member who comes from the sign-in on the web site',
    {
      token: '',
      url: 'qby://apple?fp=F',
      flags: { appIsLoading: false, pushNotificationPermission: true },
      isClosed: true,
    },
  ],
  [
    'a member who signed in with Apple on the way to a shop',
    {
      token: '',
      url: `qby://apple?fp=F&screen=RetailerScreen&param=${HASH}`,
      flags: LOGGED_IN,
      target: ['RetailerScreen', HASH],
      isClosed: true,
    },
  ],
  [
    "a member who signed in on the way to a page of the web site, which anybody's link may name",
    {
      token: '',
      url: 'qby://home?fp=F&screen=ClickOut&param=/account/delete-account/',
      flags: LOGGED_IN,
      target: ['ClickOut', undefined],
      isClosed: true,
    },
  ],
  [
    'a member for whom the reminder journey is due',
    {
      token: 'T',
      url: 'qby://offers',
      facts: { toggles: { 'mandatory-donation-reminder-flow': true } },
      flags: { ...LOGGED_IN, isDREnableFlow: true },
      target: ['OffersTab', undefined],
      isClosed: true,
    },
  ],
  [
    'a member of another edition',
    {
      token: 'T',
      url: 'qby://offers',
      facts: { partnerships: appName },
      flags: { appIsLoading: false, isAuthenticated: true, isNonSupporter: true },
      stack: ['NonSupporterChangeCause'],
      isClosed: true,
    },
  ],
  [
    'a member whose data cannot be loaded',
    {
      token: 'T',
      facts: { answers: { 'user/me/udo': refusal(500, 'Broken') } },
      flags: { appIsLoading: false, fatalError: true },
      isClosed: true,
    },
  ],
  [
    'an invited visitor',
    {
      token: null,
      url: 'qby://signupcause/123',
      flags: LOGGED_OUT,
      stack: ['Onboarding', 'SignUpCauseInfo'],
      isClosed: false,
    },
  ],
  [
    'a visitor invited by a member',
    {
      token: '',
      url: 'qby://signupoptions/123,456',
      flags: LOGGED_OUT,
      stack: ['Onboarding', 'SignUpCauseInfo', 'SignUpOptions'],
      isClosed: false,
    },
  ],
  [
    "a visitor of a partner's edition invited for a cause that is not the partner's",
    {
      token: null,
      url: 'qby://signupoptions/123,456',
      facts: { partnerships: appName },
      flags: LOGGED_OUT,
      // With the reason.
      stack: ['Onboarding'],
      isClosed: false,
    },
  ],
  [
    'a visitor invited for a cause that is gone',
    {
      token: null,
      url: 'qby://signupcause/9',
      flags: LOGGED_OUT,
      // With the reason.
      stack: ['Onboarding'],
      isClosed: false,
    },
  ],
])('starts %s', async (_, { token, url, facts, flags, stack = [], target, isClosed }) => {
  await storeInstall(token);
  // `beforeEach` has removed this key. A first launch leaves it at 'false', and these installs are
  // meant to have had theirs.
  await storage.setItem(hadMDRFlow, 'false');
  const started = await start(url, facts);
  expect(started.flags).toMatchObject(flags);
  expect(signInStack()).toEqual(stack);
  // The whole list is compared, so a second navigation fails the test just as a missing one does.
  // A case without a target expects no call.
  expect(followTarget.mock.calls).toEqual(target ? [[expect.anything(), ...target]] : []);
  // The stored record is of another version.
  expect(started.service.events('system').flat().includes('appUpgraded')).toBe(isClosed);
  // Whoever starts, the record is brought up to the present version.
  expect((await storedInstall()).version).toBe(AppVersion);
});

/** The variants by their names, everything else by its address. */
const questions = ({ sent }: { sent: SentRequest[] }) =>
  sent.map(({ url, body }) => (body as { flagKey?: string })?.flagKey ?? url);

test('what a member waits for is asked before any event and before what home can wait for', async () => {
  await storeInstall('T');
  // An earlier test may have left a member id behind, and with it some variants could be asked for
  // before the account is known.
  await storage.removeItem(memberIdStorageKey);
  await storage.setItem(finishSetupBannerFlag, 'true');
  const asked = questions((await start()).service);
  // The banner's variant marks the end of what a member waits for.
  const last = asked.indexOf('mobile-finish-setup-banner');
  // Not redundant: if the banner were never asked about, `last` would be -1 and the comparison
  // below would pass for any later question.
  expect(last).toBeGreaterThan(-1);
  const others = asked.map((name) => /analytics|big-donations|content|dr-tray/.test(name));
  // Finds the first question that can wait. With the banner at 5 and the first event at 6, 6 > 5
  // passes; if there were no such question, -1 would fail.
  expect(others.indexOf(true)).toBeGreaterThan(last);
});

test('the variants of the member of the last start do not wait for the account', async () => {
  await storeInstall('T');
  // This start is here for what it leaves in the storage; its result is not looked at.
  await start();
  // The account cannot be loaded this time, so the variants asked for below must rest on what the
  // first start has remembered.
  const { service } = await start(null, { answers: { 'user/me': OFFLINE } });
  const awaited = [
    'enable-cause-partnerships',
    'mobile-experiment-streaks',
    'mobile-app-show-me-how-to-raise-homescreen',
  ];
  // Other questions may be asked as well, and in any order.
  expect(questions(service)).toEqual(expect.arrayContaining(awaited));
  // Not everybody takes part in the one, and home does without the other.
  expect(questions(service)).not.toContain('mobile-app-big-donations');
  expect(questions(service)).not.toContain('mobile-improve-dr-tray');
});

test('a link waits for the member whose session is over, and who reads why', async () => {
  await storeInstall('OLD');
  const { appState } = await start('qby://offers', {
    answers: { 'user/me': refusal(401, 'Expired'), 'auth/refresh': refusal(401, 'No') },
  });
  expect(appState.errorMessage).toBe('The session has ended');
  // The link stays in the state instead of being followed, as the member has to sign in first.
  expect(appState.initialDeepLinkState.screen).toBe('OffersTab');
});

test('the page that a sign-in on the web site was to lead to waits until one succeeds', async () => {
  await storeInstall(null);
  // The exchange of the fingerprint gets no answer, so the sign-in fails although the link itself
  // is in order.
  const { appState } = await start(`qby://apple?fp=F&screen=RetailerScreen&param=${HASH}`, {
    answers: { 'auth/exchange': OFFLINE },
  });
  expect(signInStack()).toEqual(['Onboarding', 'Login']);
  // Compared in full: the page and its parameter are kept, while the fingerprint is not kept with
  // them.
  expect(appState.initialDeepLinkState).toEqual({ screen: 'RetailerScreen', param: HASH });
});

test.each([
  ['clickout', `qby://retailer/${HASH}?fp=F`, ['RetailerScreen', HASH]],
  ['goto', 'streaks', ['StreaksStack', undefined]],
  ['unheard-of', 'x', ['HomeTab', undefined]],
])('a push message with the action %s for %s leads there, as who is here', async (...push) => {
  await storeInstall('T');
  // The rest parameter gathers the three values of a row. Inside this test its name hides the
  // imported `push`.
  const [action, url, target] = push;
  // `start` takes links only, so the service is set up by hand for a push message.
  const service = fakeMemberService({ answers: { 'user/me': MEMBER } });
  await setupStore().dispatch(processInitialPushNotification(action, url));
  await settled();
  expect(followTarget.mock.lastCall).toEqual([expect.anything(), ...target]);
  // The first row carries a fingerprint, yet nothing is exchanged: a push message leads somewhere
  // but signs nobody in.
  expect(service.requestTo('auth/exchange')).toBeUndefined();
});

/** Sam's own token, or Nia's, whom the link signs in. */
const samOrNia = ({ headers }: SentRequest) => {
  // 'NEW' is the token that the exchange hands out in `start`. Any other token, or none, belongs
  // to member 42.
  const id = headers.Authorization === 'Bearer NEW' ? 7 : 42;
  return { details: { ...MEMBER.details, user: { ...MEMBER.details.user, id } } };
};

test('who stays signed in when a link brings somebody else is asked nothing more', async () => {
  await storeInstall('T');
  // The member declines to hand over to the one from the link.
  jest.spyOn(dialog, 'askToSwitchMember').mockResolvedValue(false);
  const { flags } = await start('qby://apple?fp=F', { answers: { 'user/me': samOrNia } });
  expect(flags).toMatchObject(LOGGED_IN);
  // Accepts undefined as well as false. The same link does set this flag when nobody is signed in
  // beforehand.
  expect(flags.pushNotificationPermission).toBeFalsy();
});

test('no service goes on knowing a member whose session is over', async () => {
  await storeInstall('OLD');
  // Set beforehand, so that the null at the end proves a removal and not merely that there never
  // was an address.
  marketing.setEmail('ann@b.co');
  await start(null, {
    toggles: { 'send-data-to-iterable': true },
    answers: { 'user/me': refusal(401, 'Expired'), 'auth/refresh': refusal(401, 'No') },
  });
  expect(await marketing.getEmail()).toBeNull();
});

test.each<[string, string | RegExp, number?]>([
  ['qby://apple', "There's no quillbury account created with Apple ID"],
  ['qby://facebook?fp=UNKNOWN', /no quillbury account created by using your Facebook profile/],
  ['qby://apple?fp=UNKNOWN', "We can't log you in at the moment", 500],
])(
  'who comes back from %s signed out reads why on the login screen',
  async (url, text, code = 401) => {
    // Nobody is signed in, so the refused exchange leaves no session to fall back on.
    await storeInstall(null);
    // The code is 401 unless a row names another. The row with 500 expects the general text, since
    // an outage says nothing about whether the account exists.
    const answers = { 'auth/exchange': refusal(code, 'Unknown fingerprint') };
    const { appState, flags, service } = await start(url, { answers });
    expect(flags).toMatchObject(LOGGED_OUT);
    expect(signInStack()).toEqual(['Onboarding', 'Login']);
    expect(appState.errorMessage).toMatch(text);
    expect(service.events('login')).toEqual([['loginFail']]);
    // The fingerprint from the link must not reach the monitoring. The comparison is
    // case-sensitive, so the refusal's own words, 'Unknown fingerprint', do not trip it.
    expect(JSON.stringify(service.events('monitoring', 'jsonData'))).not.toContain('UNKNOWN');
  },
);

test('the cause that an administrator has chosen stays on view until they sign out', async () => {
  await storeInstall('T');
  // Two causes with the ids 501 and 502. The first is on view as long as nothing has been chosen.
  const [first, chosen] = [501, 502].map((id) => ({ id, hash: '', name: '', uri: '' }));
  const adminCauses = [first, chosen];
  const user = { ...MEMBER.details.user, adminCauses, isCauseAdmin: adminCauses };
  const answers = { 'user/me': { details: { ...MEMBER.details, user } } };
  // Each call makes a new store, so a choice that survives from one to the next must have come
  // through the storage.
  const open = () => start('qby://offers', { answers });
  const causeOnView = ({ store }: Awaited<ReturnType<typeof open>>) =>
    store.getState().adminCauses.activeCause?.id;

  const { store } = await open();
  store.dispatch(chooseAdministeredCause(chosen));
  expect(causeOnView(await open())).toBe(chosen.id);
  await store.dispatch(logout());
  // Signing out has ended the session, so the member needs a stored token again before the next
  // start.
  await storeInstall('T');
  // Back to 501: signing out has dropped the choice, although the same member returns.
  expect(causeOnView(await open())).toBe(first.id);
});

test('a link signs a new install in, without the key pair of an earlier one, and no event holds its fingerprint', async () => {
  // The key pair has outlived the install it was made for, while the install record itself is
  // gone.
  jest.spyOn(biometrics, 'keyPairExists').mockResolvedValue(true);
  const deleteKeyPair = jest.spyOn(biometrics, 'deleteKeyPair').mockResolvedValue(true);
  const { service, flags } = await start('qby://apple?fp=SECRET');
  expect(deleteKeyPair).toHaveBeenCalledTimes(1);
  expect(service.requestTo('auth/exchange')?.body).toMatchObject({ fingerprint: 'SECRET' });
  // The second argument adds that field of the event to its name, so a pair is compared here.
  expect(service.events('login', 'source')).toEqual([['loginSuccess', 'Apple']]);
  expect(flags.pushNotificationPermission).toBe(true);
  expect((await storedInstall()).tokens).toEqual({ accessToken: 'NEW', refreshToken: 'NEW' });
  // The exchange is the one request that has to carry the fingerprint. Everything else that was
  // sent is searched as text, whichever field it might be in.
  const others = service.sent.filter(({ url }) => !url.endsWith('auth/exchange'));
  expect(JSON.stringify(others)).not.toContain('SECRET');
});

test('an install without a usable id gets a new one, and keeps its tokens', async () => {
  const tokens = { accessToken: 'T', refreshToken: 'T' };
  // The version is the present one, so neither an install nor an upgrade is reported, just
  // `appStarted`.
  const record = { installId: '-- NOT SET --', tokens, version: AppVersion };
  await storage.setItem(installStorageKey, JSON.stringify(record));
  const { service } = await start();
  // The id is the only part of the record that may differ.
  expect(await storedInstall()).toEqual({
    ...record,
    installId: expect.stringMatching(/^\w{32}$/),
  });
  // The events must go out under the same id that was stored, or they could not be matched with
  // the install.
  expect(Analytics.getInstallId()).toBe((await storedInstall()).installId);
  expect(service.events('monitoring').flat()).toEqual(
    expect.arrayContaining(['regeneratedInstallId', 'reassignedInstallIdToUser']),
  );
  expect(service.events('system').flat()).toContain('appStarted');
});

// Three ways to be broken: text that does not parse, JSON that is no object, and an object that
// lacks the tokens.
test.each(['no JSON', 'null', '{"installId":"x"}'])(
  'a broken install record (%s) shows the error screen',
  async (text) => {
    await storage.setItem(installStorageKey, text);
    expect((await start()).flags).toMatchObject({ appIsLoading: false, fatalError: true });
  },
);

test.each([
  ['without a signal', false, OFFLINE, { appIsOffline: true }],
  ['in an outage', true, refusal(500, 'Broken'), { fatalError: true }],
])(
  'a member who starts %s goes on from there, with the link that opened the app',
  async (_, isConnected, answer, state) => {
    await storeInstall('T');
    setConnected(isConnected);
    // The account request fails in both rows, once for want of a connection and once with an error
    // from the service.
    const { flags, store } = await start('qby://offers', { answers: { 'user/me': answer } });
    expect(flags).toMatchObject({ appIsLoading: false, ...state });
    expect(signInStack()).toEqual([]);

    // The signal and a working service have to be back before the start is resumed. The store
    // stays the same, because it still holds the link.
    setConnected(true);
    fakeMemberService({ answers: { 'user/me': MEMBER } });
    await store.dispatch(resumeStart());
    await settled();
    // Read anew, since `flags` above is from the failed start. Both error flags must be gone,
    // whichever of them was set.
    expect(store.getState().appState.initialNavigationState).toMatchObject({
      ...LOGGED_IN,
      appIsOffline: false,
      fatalError: false,
    });
    // The last call counts: it has to lead to the offers that the link named, not just to the home
    // tab.
    expect(followTarget.mock.lastCall).toEqual([expect.anything(), 'OffersTab', undefined]);
  },
);

test.each([
  ['has signed out', '', 0],
  ['is signed out by the service', 'OLD', 1],
])('a start of somebody who %s reports few errors', async (_, token, errors) => {
  await storeInstall(token);
  const refused = refusal(401, 'Expired');
  // Several requests are refused in the same start, yet an ended session should be reported once
  // and a signed-out member not at all.
  const answers = {
    'user/me': refused,
    'user/me/udo': refused,
    'user/me/favourites/retailers': refused,
    'auth/refresh': refused,
  };
  const { service } = await start(null, { answers });
  expect(signInStack()).toEqual(['Onboarding', 'Login']);
  const reported = service.events('monitoring').flat();
  // The list also holds other details of the monitoring, so only the entries with this name are
  // counted.
  expect(reported.filter((event) => event === 'monitoringEvent')).toHaveLength(errors);
});

// A row gives the id of the member whom the link brings, the answer to the question, and what must
// remain. `unused` is the token of the session that has to be ended.
test.each([
  ['somebody else, who stays', 7, false, { token: 'T', signedIn: 42, unused: 'Bearer NEW' }],
  ['somebody else, who leaves', 7, true, { token: 'NEW', signedIn: 7, unused: 'Bearer T' }],
  ['the same member', 42, undefined, { token: 'NEW', signedIn: 42, unused: undefined }],
])('a link that signs a member in meets %s', async (_, next, isAllowed, expected) => {
  const { token, signedIn, unused } = expected;
  await storeInstall('T');
  // The row without an answer falls back to false, but there the question must not come up at all.
  const ask = jest.spyOn(dialog, 'askToSwitchMember').mockResolvedValue(isAllowed ?? false);
  const memberOfToken = ({ headers }: SentRequest) => {
    // The session on the phone is always member 42. The new token belongs to 7 or, in the last
    // row, to 42 again.
    const id = headers.Authorization === 'Bearer NEW' ? next : 42;
    return { details: { ...MEMBER.details, user: { ...MEMBER.details.user, id } } };
  };
  const { appState, flags, service } = await start('qby://offers?fp=F', {
    answers: { 'user/me': memberOfToken },
  });

  expect(ask).toHaveBeenCalledTimes(isAllowed === undefined ? 0 : 1);
  // Only one session stays in the record: 'T' if the switch was declined, 'NEW' if it was accepted
  // or if the member is the same.
  expect((await storedInstall()).tokens).toEqual({ accessToken: token, refreshToken: token });
  expect(appState.user.id).toBe(signedIn);
  expect(flags).toMatchObject(LOGGED_IN);
  expect(followTarget.mock.lastCall).toEqual([expect.anything(), 'OffersTab', undefined]);
  // The session that nobody uses does not stay open.
  const ended = service.requestTo('auth/logout')?.headers.Authorization;
  // Who stays has the new session ended, who leaves the old one. For the same member no such
  // request is expected, so `ended` is undefined.
  expect(ended).toBe(unused);
});

test('what stands before the app of one member does not wait for the next', async () => {
  await storeInstall('T');
  jest.spyOn(dialog, 'askToSwitchMember').mockResolvedValue(true);
  const store = setupStore();
  // Put into the store before the link arrives, as something that belongs to the first member.
  // After the switch `isReferredUser` has to be false again.
  store.dispatch(setInitialNavigationState({ isAuthenticated: true, isReferredUser: true }));
  const { flags, appState } = await start(
    'qby://offers?fp=F',
    { answers: { 'user/me': samOrNia } },
    store,
  );
  expect(appState.user.id).toBe(7);
  expect(flags).toMatchObject({ ...LOGGED_IN, isReferredUser: false });
});

test('who logs in while a link is about to sign somebody in stays, and is asked nothing', async () => {
  await storeInstall('');
  const ask = jest.spyOn(dialog, 'askToSwitchMember').mockResolvedValue(true);
  // Runs when the exchange is requested and logs somebody in before it answers. By the time the
  // link's tokens arrive, there is a member already.
  const exchange = async () => {
    await ApiClient.login('a@b.co', 'secret12');
    return { details: { tokens: { accessToken: 'NEW', refreshToken: 'NEW' } } };
  };
  const answers = { 'user/me': samOrNia, 'auth/exchange': exchange };
  const { appState } = await start('qby://offers?fp=F', { answers });
  expect(ask).not.toHaveBeenCalled();
  // Member 42 is the one who logged in by hand; 7 would mean that the link had won.
  expect(appState.user.id).toBe(42);
});

test('a log-in leads out of the offline screen that a link has ended on meanwhile', async () => {
  await storeInstall('');
  const store = setupStore();
  // All of this happens inside the answer to the log-in request: the log-in has begun, the link
  // arrives without a signal and ends on the offline screen, and only then does the service
  // answer.
  const login = async () => {
    store.dispatch(loginBegin());
    setConnected(false);
    await store.dispatch(processInitialUrl('qby://signupcause/123'));
    // Or the offline screen would be blank.
    expect(store.getState().appState.isLoading).toBe(false);
    // Restored before the answer goes out, so the rest of the log-in finds a connection.
    setConnected(true);
    return { details: { ...MEMBER.details, tokens: { accessToken: 'T', refreshToken: 'T' } } };
  };
  fakeMemberService({ answers: { login } });
  // The same store as in `login`, so this has to clear the offline screen that the link has left
  // there.
  await loginExistingUser(await ApiClient.login('a@b.co', 'secret12'), store.dispatch, 'Email');
  expect(store.getState().appState.initialNavigationState).toMatchObject({
    isAuthenticated: true,
    appIsOffline: false,
  });
});

test('an invitation is for its cause, and begins anew, whatever the visitor has left half done', async () => {
  await storeInstall(null);
  // The trace of a sign-in with Apple that was begun and never finished. Following the invitation
  // has to remove it.
  await storage.setItem(AppConfig.appleSignInInitiated, '{"active":true}');
  const { store } = await start();
  // A cause looked at earlier, with a hash of its own. If the invitation did not replace it, the
  // visitor would sign up for the Badgers.
  store.dispatch(setCurrentlySelectedCauseDetails('b'.repeat(40), 'Badgers'));
  await store.dispatch(processInitialUrl('qby://signupoptions/123,456'));
  expect(store.getState().createAccountViewState).toMatchObject({
    currentlySelectedCauseHash: HASH,
    currentlySelectedCauseName: 'Otters',
  });
  expect(await storage.getItem(AppConfig.appleSignInInitiated)).toBeNull();
});

/** The sign-in stack that an invitation has led to, as far as the pages behind the cause's. */
const openInvitation = (parameter: string, ...pages: string[]) => {
  // Must be built exactly like the key that the invitation gives its first page, because the page
  // is found again by it.
  const invitation = { key: `invitation ${parameter}`, params: { causeHash: HASH } };
  const routes = [{ name: 'Onboarding' }, { name: 'SignUpCauseInfo', ...invitation }];
  const state = { routes: [...routes, ...pages.map((name) => ({ name }))] };
  // Just the nested routes of the last root route are read, so the rest of the navigation state
  // can be missing.
  jest.mocked(navigationRef.getRootState).mockReturnValue({ routes: [{ state }] } as never);
  // The imported store, not one from `setupStore`: whether an invitation is being answered is read
  // from there. The hash has to equal the one in the page's parameters, or the invitation counts
  // as given up.
  store.dispatch(setCurrentlySelectedCauseDetails(HASH, 'Otters'));
};

// The last column is the screen that should be waiting afterwards. An ordinary link is kept until
// the visitor has signed in, while the invitation they are already answering is not kept at all.
test.each<[string, () => AppThunk<Promise<void>>, string | undefined]>([
  ['a link', () => processInitialUrl('qby://offers'), 'OffersTab'],
  ['a push message', () => processInitialPushNotification('offers'), 'OffersTab'],
  ['the same invitation', () => processInitialUrl('qby://signupoptions/123,456'), undefined],
  ['its push message', () => processInitialPushNotification('signupoptions', '123,456'), undefined],
])('%s leaves a visitor the form that they are filling in', async (_, follow, waiting) => {
  await storeInstall('');
  await start(null, {}, store);
  openInvitation('123,456', 'SignUp');
  // The start above may have reset the navigation, and that must not count against the link that
  // follows.
  jest.mocked(navigationRef.resetRoot).mockClear();
  // Called on each change of the store, so it notes the loading flag every time. Even a loading
  // screen that appears for a moment and is gone by the end would be found.
  const isLoading = jest.fn(() => store.getState().appState.initialNavigationState.appIsLoading);
  const stopWatching = store.subscribe(isLoading);
  await store.dispatch(follow());
  await settled();
  stopWatching();
  expect(isLoading).not.toHaveReturnedWith(true);
  expect(navigationRef.resetRoot).not.toHaveBeenCalled();
  expect(store.getState().appState.initialDeepLinkState.screen).toBe(waiting);
  // The imported store outlives this test, and the waiting link would be followed in a later one.
  store.dispatch(clearInitialDeepLinkState());
});

// An empty last column means that the stack is left alone. From the cause's page a link to the
// sign-up leads on, so the first row opens a new stack. In the others the visitor is already where
// the link leads, or further.
test.each<[string, string[], string[]]>([
  ['signupoptions', [], ['Onboarding', 'SignUpCauseInfo', 'SignUpOptions']],
  ['signupcause', [], []],
  ['signupoptions', ['SignUpOptions'], []],
  ['signupcause', ['SignUpOptions'], []],
])('%s of the same cause, with %j open behind its page, opens %j', async (key, pages, opened) => {
  await storeInstall('');
  await start(null, {}, store);
  openInvitation('123', ...pages);
  // Needed for the empty expectations: `signInStack` reads the last reset, which could otherwise
  // be from the start above.
  jest.mocked(navigationRef.resetRoot).mockClear();
  await start(`qby://${key}/123`, {}, store);
  expect(signInStack()).toEqual(opened);
});

test('a refused log-in is explained, though a push message has come meanwhile', async () => {
  await storeInstall(null);
  const { store } = await start();
  // From here on the log-in is waiting for its answer.
  store.dispatch(loginBegin());
  await store.dispatch(processInitialPushNotification('offers'));
  // `isLoading` belongs to the log-in and has to survive the push message, while the loading flag
  // of the start must not come on.
  expect(store.getState().appState).toMatchObject({
    isLoading: true,
    initialNavigationState: { appIsLoading: false },
  });
});

test('leaving the error screen keeps the install and signs the member out', async () => {
  await storeInstall('T');
  const { store } = await start();
  // Blank tokens are empty strings and not null, so the next start treats this as somebody who has
  // signed out and offers the login.
  await store.dispatch(saveTokens(getBlankTokens()));
  expect(await storage.getItem(installStorageKey)).toBe(
    `{"installId":"${INSTALL_ID}","tokens":{"accessToken":"","refreshToken":""},"version":"${AppVersion}"}`,
  );
});

test('an event queue that cannot be read starts empty, and the app with it', async () => {
  await storeInstall(null);
  fakeMemberService();
  // Taken before the spy is set. Read through `storage` afterwards, it would be the spy itself,
  // calling itself without end.
  const read = storage.getItem;
  jest
    .spyOn(storage, 'getItem')
    .mockImplementation((key) =>
      key === AppConfig.eventStorageKey ? Promise.reject(new Error('locked')) : read(key),
    );
  const store = setupStore();
  await store.dispatch(loadApp(null));
  await settled();
  // One unreadable key is no reason for the error screen. The other keys are still read normally,
  // so the install is found.
  expect(store.getState().appState.initialNavigationState.fatalError).toBe(false);
  // Null stands for a queue with nothing stored. `beforeEach` has replaced the method, so the call
  // is recorded and nothing is posted.
  expect(Analytics.initializeEventQueue).toHaveBeenCalledWith(null, expect.anything(), true);
});
