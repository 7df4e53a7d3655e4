/*
 * Drives the Apple and Facebook sign-in and the sign-up after them through a store from
 * `setupStore`, with the member service faked and the platform's dialogs spied on. A test sets the
 * answers first, dispatches the thunk, and then compares the logged events, the state and the
 * stored Apple records. Those records are shared between tests through storage, so they are
 * removed before the next one starts. The later groups cover a visitor without an account, who
 * either goes on to the sign-up or stays on the form with a message.
 */
import { AppConfig } from '@/core/config/AppConfig';
import * as device from '@/core/config/device';
import * as navigationRef from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';
import { setCurrentlySelectedCauseDetails } from '@/core/store/slices/createAccountViewState';
import { AppleCredentialState, appleSignIn, type AppleCredential } from '@/platform/appleSignIn';
import { appState, type AppStateName } from '@/platform/appState';
import { facebookLogin } from '@/platform/facebookLogin';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';

import { removeStoredAppleAuth } from './appleRecords';
import { loginViaApple, signInWithAppleViaBrowser } from './appleSignIn';
import { fakeMemberService, refusal, settled, storeInstall } from '@/core/session/testing';
import { loginViaFacebook } from './facebookSignIn';
import { signUpSocial } from './socialSignUp';

/**
 * What Apple hands over when it tells name and address. The test of a second try spreads this
 * object and sets both to null, and the first sign-in test looks for 'IDENTITY' and 'CODE' in the
 * request.
 */
const CREDENTIAL: AppleCredential = {
  user: 'apple-1',
  email: 'a@b.co',
  fullName: { givenName: 'Ada', familyName: 'Bell' },
  identityToken: 'IDENTITY',
  authorizationCode: 'CODE',
};

/**
 * Reads the stored records in a fixed order: what Apple told of the person, the whole credential,
 * the mark of a begun sign-in. The test of a second try destructures the first two by position, so
 * the order of the keys must stay.
 */
const appleRecords = () =>
  Promise.all(
    [
      AppConfig.appleAuthDetails,
      AppConfig.appleFullAuthDetails,
      AppConfig.appleSignInInitiated,
    ].map((key) => storage.getItem(key)),
  );

beforeEach(async () => {
  await storeInstall();
  await removeStoredAppleAuth();
  // Has to come before the two spies below, which it would otherwise undo. It also puts back the
  // `defaultCauseHash` that the last group replaces, so that edition doesn't leak into other
  // tests.
  jest.restoreAllMocks();
  jest.spyOn(appleSignIn, 'performRequest').mockResolvedValue(CREDENTIAL);
  jest.spyOn(appleSignIn, 'getCredentialState').mockResolvedValue(AppleCredentialState.Authorised);
});

test('an Apple ID with an account signs in', async () => {
  const service = fakeMemberService();
  const store = setupStore();
  await store.dispatch(loginViaApple('Login'));
  await settled();
  expect(service.requestTo('login-apple-id')?.body).toMatchObject({
    idToken: 'IDENTITY',
    code: 'CODE',
  });
  expect(store.getState().appState.initialNavigationState.isAuthenticated).toBe(true);
  expect(service.events('login', 'source')).toEqual([['loginSuccess', 'Apple']]);
});

// Covers both halves of one path: the refused login keeps all three records, and only the sign-up
// from 'Apple' removes them, through the `beforeEntering` step that `signUpSocial` passes on.
test('an Apple ID without an account begins a sign-up, whose credential goes with the account', async () => {
  const service = fakeMemberService({
    answers: { 'login-apple-id': refusal(404, 'No account for IDENTITY') },
  });
  const store = setupStore();
  await store.dispatch(loginViaApple('Login'));
  await settled();
  // The list is compared as a whole, so a `loginFail` beside this event would break the test: a
  // missing account doesn't count as a failed login.
  expect(service.events('login')).toEqual([['AppleSignInNoAccount']]);
  expect(store.getState().appState.isLoading).toBe(false);
  expect((await appleRecords()).every(Boolean)).toBe(true);

  await store.dispatch(signUpSocial({} as never, 'Apple'));
  expect(await appleRecords()).toEqual([null, null, null]);
  expect(store.getState().appState.isNewUser).toBe(true);
});

// The counterpart of the 404 above: a 500 says nothing about whether the account exists, so no
// sign-up may open.
test('an outage is no missing account: the visitor stays on the form and reads why', async () => {
  const service = fakeMemberService({ answers: { 'login-apple-id': refusal(500, 'Broken') } });
  const navigate = jest.spyOn(navigationRef, 'navigate');
  const store = setupStore();
  await store.dispatch(loginViaApple('Login'));
  await settled();
  expect(navigate).not.toHaveBeenCalled();
  expect(service.events('login', 'source')).toEqual([['loginFail', 'Apple']]);
  expect(store.getState().appState).toMatchObject({
    isLoading: false,
    errorMessage: "We can't log you in at the moment. Try again shortly.",
  });
});

test('a second try goes on with its own credential, although Apple tells no address any more', async () => {
  const broken = refusal(500, 'Broken');
  // A queue that `shift` empties from the front: the first login meets the 500, the second the 404
  // that begins a sign-up.
  const answers = [broken, refusal(404, 'No account')];
  fakeMemberService({ answers: { 'login-apple-id': () => answers.shift() } });
  const store = setupStore();
  await store.dispatch(loginViaApple('Login'));
  // Name and address are null here, so the values expected below can only come from the first try.
  const second = { ...CREDENTIAL, email: null, fullName: null, identityToken: 'SECOND' };
  jest.spyOn(appleSignIn, 'performRequest').mockResolvedValue(second);
  await store.dispatch(loginViaApple('Login'));
  const [told, credential] = await appleRecords();
  // The two records age differently: the personal details of the first try survive the nulls of
  // the second, while the credential is replaced as a whole, its token now being 'SECOND'.
  expect(JSON.parse(told!)).toMatchObject({ givenName: 'Ada', email: 'a@b.co' });
  expect(JSON.parse(credential!)).toEqual(second);
});

// Code 1001 is passed over in silence, whether it arrives as a number or as a string, while 1000
// is logged with its message. In all three rows loading ends and the form shows no error.
test.each([
  [1001, []],
  ['1001', []],
  [1000, [['loginFail', 'Unknown']]],
])('Apple failing with %j logs %j', async (code, events) => {
  const service = fakeMemberService();
  jest.spyOn(appleSignIn, 'performRequest').mockRejectedValue({ code, message: 'Unknown' });
  const store = setupStore();
  await store.dispatch(loginViaApple('Login'));
  await settled();
  expect(service.events('login', 'message')).toEqual(events);
  expect(store.getState().appState).toMatchObject({ isLoading: false, errorMessage: '' });
});

test('Apple through the browser names the way back, and lets go of the form on return', async () => {
  // Does nothing until the thunk subscribes; from then on it holds the thunk's own listener, so
  // the test can play the changes of the app's state by hand.
  let changeState: (state: AppStateName) => void = () => {};
  jest.spyOn(appState, 'onChange').mockImplementation((listener) => {
    changeState = listener;
    return { remove: jest.fn() };
  });
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  const store = setupStore();
  await store.dispatch(signInWithAppleViaBrowser({}));

  // Compared as one string, so the order of the two parameters and the exact spelling of
  // `returnTo` count.
  expect(openURL).toHaveBeenCalledWith(
    `${AppConfig.baseEndpointV3}auth/apple-id/login?returnTo=cWJ5Oi8vYXBwbGU/ZnA9W0ZQXQ==&loginSource=${AppConfig.loginTrackingTag}`,
  );
  // Going to the background must not end the loading, since that is what opening the browser does.
  // Only the return to 'active' ends it.
  changeState('background');
  expect(store.getState().appState.isLoading).toBe(true);
  changeState('active');
  expect(store.getState().appState.isLoading).toBe(false);
});

describe('Facebook', () => {
  const NO_ACCOUNT = expect.stringContaining('your Facebook profile');

  // A row holds its title, a change to the working defaults, the one event expected with its
  // message, and the error that the form shows. The last row changes nothing, so there the refusal
  // of the service decides.
  test.each<[string, () => void, unknown[], unknown]>([
    [
      'is cancelled',
      () =>
        jest
          .spyOn(facebookLogin, 'logIn')
          .mockResolvedValue({ isCancelled: true, declinedPermissions: [] }),
      ['loginCancelled', undefined],
      '',
    ],
    [
      'cannot start',
      () => jest.spyOn(facebookLogin, 'logIn').mockRejectedValue(new Error('No app id')),
      ['facebookError', 'Failed to get Facebook details'],
      'Failed to get Facebook details',
    ],
    [
      'gives an unreadable token',
      () => jest.spyOn(facebookLogin, 'authenticationToken').mockResolvedValue('nodots'),
      ['facebookError', 'Failed to get Facebook details'],
      'Failed to get Facebook details',
    ],
    ['names a profile without an account', () => {}, ['loginFail', 'No such profile'], NO_ACCOUNT],
  ])('%s', async (_, happen, event, errorMessage) => {
    const service = fakeMemberService({
      answers: { 'login-facebook': refusal(401, 'No such profile') },
    });
    jest.spyOn(device, 'isIOS').mockReturnValue(true);
    jest
      .spyOn(facebookLogin, 'logIn')
      .mockResolvedValue({ isCancelled: false, declinedPermissions: [] });
    // The claims are the middle of three parts divided by dots, as base64 of JSON. That is why
    // 'nodots' in the table can't be read: it has no second part.
    jest
      .spyOn(facebookLogin, 'authenticationToken')
      .mockResolvedValue(`head.${btoa('{"sub":"F1"}')}.signature`);
    // Must follow the defaults above, because spying again on the same method reuses its mock and
    // the value set last wins.
    happen();

    const store = setupStore();
    await store.dispatch(loginViaFacebook('Login'));
    await settled();
    expect(service.events('login', 'message')).toEqual([event]);
    expect(store.getState().appState).toMatchObject({ isLoading: false, errorMessage });
    // A refused or broken login must not be taken for a lost connection.
    expect(store.getState().appState.initialNavigationState.appIsOffline).toBe(false);
  });
});

describe('without an account, in an edition with a cause of its own', () => {
  // Signs in where neither Facebook nor Apple finds an account. `answers` is spread last, so a
  // caller can add the reply for `terms` or replace a refusal.
  const logInOnIphone = async (answers: object, logIn = loginViaFacebook) => {
    jest.replaceProperty(AppConfig as { defaultCauseHash: string }, 'defaultCauseHash', 'own');
    jest.spyOn(device, 'isIOS').mockReturnValue(true);
    const result = { isCancelled: false, declinedPermissions: [] };
    jest.spyOn(facebookLogin, 'logIn').mockResolvedValue(result);
    const claims = btoa('{"sub":"F1","given_name":"Ada","email":"a@b.co"}');
    jest.spyOn(facebookLogin, 'authenticationToken').mockResolvedValue(`head.${claims}.signature`);
    const navigate = jest.spyOn(navigationRef, 'navigate').mockReturnValue();
    const noAccount = refusal(401, 'No account');
    fakeMemberService({
      answers: { 'login-facebook': noAccount, 'login-apple-id': noAccount, ...answers },
    });
    const store = setupStore();
    // A cause picked beforehand, which `openSignUp` would overwrite with the edition's own.
    // Finding 'chosen' afterwards proves that it never ran.
    store.dispatch(setCurrentlySelectedCauseDetails('chosen', 'The chosen one'));
    await store.dispatch(logIn('Login'));
    await settled();
    return { store, navigate };
  };

  test.each([
    ['Apple', loginViaApple],
    ['Facebook', loginViaFacebook],
  ])(
    'whoever has gone on from the log-in page stays with their own sign-up: %s',
    async (_, logIn) => {
      let key = 'Login-1';
      jest.spyOn(navigationRef.navigationRef, 'isReady').mockReturnValue(true);
      // An implementation, not a fixed return value, so that a later call sees the `key` of that
      // moment.
      jest
        .spyOn(navigationRef.navigationRef, 'getCurrentRoute')
        .mockImplementation(() => ({ key, name: 'any' }));
      // Serves as the answer for `terms`: the route changes from 'Login-1' to 'SignUp-1' just
      // while the request is under way, and the thunk has to notice this before it navigates.
      const leave = () => {
        key = 'SignUp-1';
        return { details: { terms: {} } };
      };
      const { store, navigate } = await logInOnIphone({ terms: leave }, logIn);
      expect(navigate).not.toHaveBeenCalled();
      expect(store.getState().createAccountViewState.currentlySelectedCauseHash).toBe('chosen');
      // What leads the next sign-up to Apple's page.
      expect(await storage.getItem(AppConfig.appleSignInInitiated)).toBeNull();
    },
  );

  test('a Facebook profile goes on to the sign-up with what the token tells', async () => {
    const { navigate } = await logInOnIphone({});
    // The claims hold a `given_name` but no family name, hence 'unknown' as the last name.
    expect(navigate).toHaveBeenCalledWith('SignUpOptionsContinueSocialScreen', {
      facebookData: expect.objectContaining({
        personalData: { firstName: 'Ada', lastName: 'unknown', email: 'a@b.co' },
      }),
    });
  });

  test('a Facebook profile stays on the form without the terms, and reads why', async () => {
    // The login is refused with 401 as before, but now the terms fail too, and the sign-up can't
    // open without them.
    const { store, navigate } = await logInOnIphone({ terms: refusal(503, 'Down') });
    expect(navigate).not.toHaveBeenCalled();
    expect(store.getState().appState.errorMessage).toBe(
      "We can't log you in at the moment. Try again shortly.",
    );
  });
});

test('a refused account shows the reason of the service', async () => {
  const service = fakeMemberService({ answers: { user: refusal(409, 'You are with us already') } });
  const store = setupStore();
  await store.dispatch(signUpSocial({} as never, 'Facebook'));
  await settled();
  // Both flags have to fall after a refusal, or the form would stay locked while it shows the
  // reason.
  expect(store.getState().createAccountViewState).toMatchObject({
    errorMessage: 'You are with us already',
    isBusy: false,
    isCreatingUser: false,
  });
  expect(service.events('signUpOptions')).toEqual([
    ['tappedCreateMyAccount'],
    ['duplicateAccountDetails'],
  ]);
});

test('what fails after the account was made is not blamed on the form', async () => {
  // Nothing can be set up for a member who isn't named.
  const tokens = { accessToken: 'A', refreshToken: 'R' };
  // The account is made and brings tokens, but the answer has no details of the member, so the
  // failure comes in the steps after `createUser`.
  fakeMemberService({ answers: { user: { details: { cause: { id: 7 }, tokens } } } });
  const store = setupStore();
  await store.dispatch(signUpSocial({} as never, 'Facebook'));
  expect(store.getState().appState.initialNavigationState.fatalError).toBe(true);
  expect(store.getState().createAccountViewState).toMatchObject({
    errorMessage: '',
    isCreatingUser: false,
  });
});
