/*
 * Drives the e-mail login, and in the last test the start of a new member's session, against a
 * faked member service and a real store. The outcome is read from four places: the requests made,
 * the analytics events, the tokens in storage and the flags in `initialNavigationState`. The fake
 * has to be set up before the dispatch, because the sign-in asks it straight away. Storage, the
 * push spy and `followLink` are shared by the tests, so they are put back before each one.
 */
import { setInitialDeepLinkState } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import { OFFLINE } from '@/core/http/testing';
import { navigateToScreen } from '@/core/ports';
import { initializeNewUser } from '@/core/session/begin';
import { fakeMemberService, refusal, settled, storeInstall } from '@/core/session/testing';
import { setMarketingConsent } from '@/core/session/terms';
import { setupStore } from '@/core/store';
import { setReferralId } from '@/core/store/slices/createAccountViewState';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';

import { login } from './emailSignIn';

// No screen is rendered here, so waiting for a drawn one is replaced by a promise that resolves at
// once.
jest.mock('@/core/navigation/whenDrawn', () => ({ whenDrawn: async () => {} }));

const RETAILER_LINK = { screen: 'RetailerScreen', param: 'a'.repeat(40) };
const followLink = jest.fn(() => () => {});
// Provided once for the whole file, which is why `beforeEach` clears the recorded calls instead of
// providing a new mock.
navigateToScreen.provide(followLink as never);

/**
 * Reads what was really persisted, not the state of the store. Without a stored record
 * `JSON.parse` yields null and reading `tokens` throws, so a lost record fails the test.
 */
const storedTokens = async () =>
  JSON.parse((await storage.getItem(AppConfig.installStorageKey))!).tokens;

/**
 * Can be called again within a test: spying on a method that is already spied gives back the same
 * spy, and the later answer replaces the one from `beforeEach`.
 */
const decidedAboutPush = (isDecided: boolean) =>
  jest
    .spyOn(push, 'getAuthorisationStatus')
    .mockResolvedValue(isDecided ? 'authorised' : 'notDetermined');

beforeEach(async () => {
  await storeInstall();
  // Some cases below write these two keys, and a leftover value would change where the next
  // sign-in leads.
  await storage.removeItem(AppConfig.hadMDRFlow);
  await storage.removeItem(AppConfig.referredScreenShown);
  decidedAboutPush(true);
  followLink.mockClear();
});
// Besides the spies this puts back `defaultCauseHash`, which one test replaces on the shared
// config object.
afterEach(() => jest.restoreAllMocks());

test('a member signs in with a password', async () => {
  const service = fakeMemberService();
  const store = setupStore();
  await store.dispatch(login('a@b.co', 'secret12'));
  await settled();

  expect(service.requestTo('login')?.body).toEqual({
    email: 'a@b.co',
    password: 'secret12',
    loginSource: AppConfig.loginTrackingTag,
  });
  // The request for the toggles is taken out so that its place among the others does not matter.
  // Only the first three of the rest are compared, so later requests may change freely.
  const ownCalls = service.calls().filter((call) => call !== 'GET feature-toggles');
  expect(ownCalls.slice(0, 3)).toEqual([
    'POST login',
    'GET user/me/udo',
    'GET user/me/favourites/retailers?page=1&perPage=25&whitelabel=quillbury',
  ]);
  expect(service.events('login', 'source')).toEqual([['loginSuccess', 'Email']]);
  expect(service.events('system', 'authenticationStatus')).toContainEqual([
    'authenticationChange',
    'Logged In',
  ]);
  const { user, isLoading, initialNavigationState } = store.getState().appState;
  expect(user.id).toBe(42);
  expect(isLoading).toBe(false);
  expect(initialNavigationState).toMatchObject({ isAuthenticated: true, isNonSupporter: false });
  expect(await storedTokens()).toEqual({ accessToken: 'ACCESS', refreshToken: 'REFRESH' });
});

test('who signs up next gets neither the invitation nor the answers of somebody who logs in after all', async () => {
  fakeMemberService();
  const store = setupStore();
  // Stands for a sign-up that was begun and given up: both slices hold something when the login
  // starts.
  store.dispatch(setReferralId('456'));
  store.dispatch(setMarketingConsent(false));
  await store.dispatch(login('a@b.co', 'secret12'));
  const { createAccountViewState, termsAndConditions } = store.getState();
  expect(createAccountViewState.referralId).toBe('');
  expect(termsAndConditions.isMarketingAnswered).toBe(false);
});

test('a wrong password leaves the visitor on the form, with a reason', async () => {
  const service = fakeMemberService();
  const store = setupStore();
  await store.dispatch(login('a@b.co', 'guess'));
  await settled();

  expect(store.getState().appState).toMatchObject({
    isLoading: false,
    errorMessage: "Some of your log in details weren't entered correctly. Try entering them again.",
    initialNavigationState: { isAuthenticated: false },
  });
  expect(service.events('login', 'source')).toEqual([['loginFail', 'Email']]);
});

// The refusal with status 500 makes `isOutage` true in the catch of `login`, which then picks the
// other of its two messages.
test('a service that is down does not blame the password', async () => {
  fakeMemberService({ answers: { login: refusal(500, 'Broken') } });
  const store = setupStore();
  await store.dispatch(login('a@b.co', 'secret12'));
  expect(store.getState().appState.errorMessage).toBe(
    "We can't log you in at the moment. Try again shortly.",
  );
});

/**
 * One word serves as both tokens, so a glance at the stored pair or at an Authorization header
 * tells which answer it came from.
 */
const memberWith = (token: string, id = 42) => ({
  details: {
    user: { id },
    cause: { hash: 'c'.repeat(40), isRegisteredCharity: false },
    tokens: { accessToken: token, refreshToken: token },
  },
});

/**
 * A promise that the test resolves when it likes. The executor runs at once, so `give` is already
 * the real `resolve` when it is returned.
 */
function lateAnswer() {
  let give = (_: unknown) => {};
  const answer = new Promise((resolve) => (give = resolve));
  return { answer, give };
}

test('only the newest sign-in gets the phone, however late an older one is answered', async () => {
  const late = lateAnswer();
  // Answers are taken from the front: the first request gets the pending promise, the second gets
  // NEW immediately.
  const logins = [late.answer, memberWith('NEW')];
  const service = fakeMemberService({ answers: { login: () => logins.shift() } });

  const store = setupStore();
  // Not awaited, since it cannot end before `late.give`. The `settled()` after it lets this
  // request take its place in the queue before the second login starts.
  store.dispatch(login('typo@b.co', 'secret12'));
  await settled();
  await store.dispatch(login('a@b.co', 'secret12'));
  late.give(memberWith('OLD'));
  await settled();
  expect(await storedTokens()).toEqual({ accessToken: 'NEW', refreshToken: 'NEW' });
  // The session of the older one ends.
  expect(service.requestTo('auth/logout')?.headers.Authorization).toBe('Bearer OLD');
});

test.each([
  ['come', { details: { UDO: {} } }],
  ['fail', refusal(500, 'Broken')],
])('a member whose data %s too late leaves the app to the next one', async (_, answer) => {
  // Here both logins are answered at once, and what hangs is the first member's `user/me/udo`.
  // Member 1 is thus already signed in at the service when member 2 takes over.
  const late = lateAnswer();
  const logins = [memberWith('OLD', 1), memberWith('NEW', 2)];
  const data = [late.answer, { details: { UDO: {} } }];
  fakeMemberService({
    answers: { login: () => logins.shift(), 'user/me/udo': () => data.shift() },
  });

  const store = setupStore();
  store.dispatch(login('a@b.co', 'secret12'));
  await settled();
  await store.dispatch(login('c@d.co', 'secret12'));
  late.give(answer);
  await settled();
  const { user, initialNavigationState } = store.getState().appState;
  expect(user.id).toBe(2);
  // In the failing case `fatalError` guards against the late refusal for member 1 putting the
  // error screen in front of member 2.
  expect(initialNavigationState).toMatchObject({ isAuthenticated: true, fatalError: false });
});

const JOURNEY = { 'mandatory-donation-reminder-flow': true };
const REFERRED = { experiment_referral_improvements_allocated: 'treatment' };

/**
 * A name, the set-up and the expected flags. The flags are matched as a subset, so a row says
 * nothing about those it leaves out.
 */
type Case = [
  string,
  {
    facts?: Parameters<typeof fakeMemberService>[0];
    /**
     * Counts as decided when left out, so that the question about notifications appears only in
     * rows that ask for it.
     */
    isPushDecided?: boolean;
    stored?: Record<string, string>;
  },
  object,
];

/**
 * The record is keyed by member: `seenBy(42)` gives `{"42":{"isShown":true}}`. The fake's member
 * has the id 42, so that record hides the prize, while `seenBy(41)` does not.
 */
const seenBy = (id: number) => JSON.stringify({ [id]: { isShown: true } });

// The rows also fix an order: when the reminder journey and the question about notifications are
// both due, `isDREnableFlow` is true and `pushNotificationPermission` stays false.
test.each<Case>([
  ['the app', {}, { isAuthenticated: true, isReferredUser: false, isDREnableFlow: false }],
  [
    'the question about notifications',
    { isPushDecided: false },
    { isAuthenticated: true, pushNotificationPermission: true },
  ],
  [
    'the reminder journey before that question',
    {
      isPushDecided: false,
      facts: { toggles: JOURNEY },
      stored: { [AppConfig.hadMDRFlow]: 'false' },
    },
    { isDREnableFlow: true, pushNotificationPermission: false },
  ],
  [
    'the prize of an invited member',
    { facts: { udo: REFERRED } },
    { isAuthenticated: true, isReferredUser: true },
  ],
  [
    'the app once the prize was seen',
    { facts: { udo: REFERRED }, stored: { [AppConfig.referredScreenShown]: seenBy(42) } },
    { isAuthenticated: true, isReferredUser: false },
  ],
  [
    'the prize that another member of the phone has seen',
    { facts: { udo: REFERRED }, stored: { [AppConfig.referredScreenShown]: seenBy(41) } },
    { isAuthenticated: true, isReferredUser: true },
  ],
  [
    'the change of cause for a partner edition',
    { facts: { partnerships: 'quillbury' } },
    { isAuthenticated: true, isNonSupporter: true },
  ],
  [
    'the app when the partners cannot be read',
    {
      facts: {
        partnerships: 'quillbury',
        answers: { 'whitelabels/slug:quillbury': refusal(500, 'Broken') },
      },
    },
    { isAuthenticated: true, isNonSupporter: false },
  ],
  [
    'the error screen when the member cannot be loaded',
    { facts: { answers: { 'user/me/udo': refusal(500, 'Broken') } } },
    { isAuthenticated: false, fatalError: true },
  ],
])('a sign-in leads to %s', async (_, { facts, isPushDecided = true, stored = {} }, flags) => {
  fakeMemberService(facts);
  decidedAboutPush(isPushDecided);
  // Written before the dispatch, as the sign-in reads these values while it works out the flags.
  for (const [key, text] of Object.entries(stored)) await storage.setItem(key, text);

  const store = setupStore();
  await store.dispatch(login('a@b.co', 'secret12'));
  expect(store.getState().appState.initialNavigationState).toMatchObject(flags);
});

// The expected flag follows from the third column: `undefined` gives `isNonSupporter` true,
// `OFFLINE` gives false. A flag service that cannot be reached therefore never sends a member off
// to change the cause.
test.each<[string, string, typeof OFFLINE | undefined]>([
  ['comes in', 'while the flag service is down', OFFLINE],
  ['changes the cause', 'without partners', undefined],
])('a member of another cause %s %s', async (_, __, partnerships) => {
  // With this hash the member's own cause is no longer the default one.
  jest.replaceProperty(AppConfig as { defaultCauseHash: string }, 'defaultCauseHash', 'own');
  fakeMemberService({ partnerships });
  const store = setupStore();
  await store.dispatch(login('a@b.co', 'secret12'));
  expect(store.getState().appState.initialNavigationState).toMatchObject({
    isAuthenticated: true,
    isNonSupporter: partnerships === undefined,
  });
});

test('a member who cannot be loaded leaves no flags behind and counts as no sign-in', async () => {
  const service = fakeMemberService({
    toggles: { 'mobile-card-linking': true },
    answers: { 'user/me/udo': refusal(500, 'Broken') },
  });
  const store = setupStore();
  await store.dispatch(login('a@b.co', 'secret12'));
  await settled();
  // Compared with a fresh store, so the toggle that the fake serves must not have stayed behind.
  expect(store.getState().featureToggle).toEqual(setupStore().getState().featureToggle);
  // Not even `loginFail` is sent. `loginExistingUser` must therefore deal with the failure itself,
  // because an error thrown from it would reach the catch of `login`, which reports one.
  expect(service.events('login')).toEqual([]);
  expect(service.events('system')).toEqual([]);
});

test('a sign-in goes on to the link that has come before its end', async () => {
  fakeMemberService();
  decidedAboutPush(false);
  const store = setupStore();
  // Kept as a promise, so that the link is set while the login is still waiting for its answer.
  const signIn = store.dispatch(login('a@b.co', 'secret12'));
  store.dispatch(setInitialDeepLinkState(RETAILER_LINK.screen, RETAILER_LINK.param));
  await signIn;
  await settled();

  const { initialNavigationState } = store.getState().appState;
  // Push is undecided, which would normally bring up the question, but the waiting link goes
  // first.
  expect(initialNavigationState.pushNotificationPermission).toBeUndefined();
  expect(followLink).toHaveBeenCalledWith(
    expect.anything(),
    RETAILER_LINK.screen,
    RETAILER_LINK.param,
  );
});

test('a new member is asked about notifications first, and passes no partner gate', async () => {
  // The same edition turns `isNonSupporter` true for an existing member in the table above. A new
  // member has to come out false.
  const service = fakeMemberService({ partnerships: 'quillbury' });
  decidedAboutPush(false);
  const store = setupStore();
  // Only part of a session is filled in, hence the cast.
  const session = {
    userDataResponse: {
      user: { id: 43, firstName: 'Bo', lastName: 'Dean', emailAddress: 'b@c.co' },
      cause: { hash: 'c'.repeat(40), isRegisteredCharity: false },
    },
  } as never;
  await store.dispatch(initializeNewUser(session, 'Email'));
  await settled();

  const { isNewUser, initialNavigationState } = store.getState().appState;
  expect(isNewUser).toBe(true);
  expect(initialNavigationState).toMatchObject({
    pushNotificationPermission: true,
    isNonSupporter: false,
  });
  expect(service.events('signUp', 'source')).toEqual([['createUserAccount', 'Email']]);
});
