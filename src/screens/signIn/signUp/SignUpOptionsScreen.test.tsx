/*
 * Runs the sign-up options screen against a simulated service and mocked Apple and Facebook
 * sign-ins. The tests follow a choice from the press to its outcome: the params of the next
 * screen, the account request, the error text or the cause the member ends up with. Navigation is
 * replaced by a spy, so the screen stays in place and its calls can be read. Spies and replaced
 * settings last for one test, since they are restored after each.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { AppConfig } from '@/core/config/AppConfig';
import * as device from '@/core/config/device';
import { OFFLINE } from '@/core/http/testing';
import * as navigationRef from '@/core/navigation/navigationRef';
import { setCurrentlySelectedCauseDetails } from '@/core/store/slices/createAccountViewState';
import { appleSignIn, type AppleCredential } from '@/platform/appleSignIn';
import { facebookLogin } from '@/platform/facebookLogin';
import { links } from '@/platform/links';

import { storeAppleAuthDetails } from '../social/appleRecords';
import { Base64 } from '../social/base64';
import type { Invitation } from './invitation';
import { SignUpOptionsScreen } from './SignUpOptionsScreen';
import {
  ACCOUNT,
  CAUSE,
  MOVES_ACCOUNT,
  OTHER_CAUSE,
  RADIO_GROUP,
  REFUSED,
  showSignUp,
  type SignUpService,
} from './testing';

// The web versions stand in for the native modules, which cannot run under Jest. Jest hoists these
// calls above the imports, so the factories load what they need themselves.
jest.mock('@/platform/appleSignIn', () => jest.requireActual('@/platform/appleSignIn/index.web'));
jest.mock('@/platform/facebookLogin', () =>
  jest.requireActual('@/platform/facebookLogin/index.web'),
);

const optionsFor = (params?: Invitation) => <SignUpOptionsScreen route={{ params }} />;

let navigate: jest.SpyInstance;
// The cast lets the test write to the setting. replaceProperty is undone by restoreAllMocks as
// well, so the id does not leak out of a test.
beforeEach(() => {
  navigate = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {});
  jest.replaceProperty(AppConfig as { facebookAppId: string }, 'facebookAppId', '1');
});
afterEach(() => jest.restoreAllMocks());

/**
 * Resolves the login alone. A test that needs a token has to mock authenticationToken too, or the
 * sign-up ends in the error text.
 */
const signsInWithFacebook = (declinedPermissions: string[] = []) =>
  jest.spyOn(facebookLogin, 'logIn').mockResolvedValue({ isCancelled: false, declinedPermissions });

/**
 * Base64 encoding takes characters of one byte. encodeURIComponent turns 'ë' into %C3%AB and
 * unescape makes two one-byte characters of that, so a name such as Zoë survives the token.
 */
const encodeUtf8 = (text: string) => unescape(encodeURIComponent(text));
/**
 * Has the three parts of a JSON Web Token, but just the middle one carries data; the header and
 * signature are dummies.
 */
const tokenOf = (claims: object) => `h.${Base64.btoa(encodeUtf8(JSON.stringify(claims)))}.s`;

const pressFacebook = () => fireEvent.press(screen.getByTestId('facebookBtn'));

test('the e-mail form gets the invitation and the answer', async () => {
  const cause = { hash: 'd'.repeat(40), name: 'Invited' };
  const { store } = await showSignUp(optionsFor({ cause, referralId: '456' }), {
    terms: RADIO_GROUP,
  });
  expect(screen.getByText(/Marsh Lane Food Bank/)).toBeTruthy();
  fireEvent.press(screen.getByText('Yes, please'));
  fireEvent.press(screen.getByText('Continue with email'));
  // The answer travels in the params and is also in the store, checked below, so the form and the
  // later request agree.
  expect(navigate).toHaveBeenCalledWith('SignUp', {
    cause,
    referralId: '456',
    marketingTermsRadioButtonVal: { text: 'Yes, please', value: true },
  });
  expect(store.getState().termsAndConditions.marketingConsent).toBe(true);
});

test('Facebook waits for the answer to the marketing question', async () => {
  const logIn = signsInWithFacebook();
  await showSignUp(optionsFor(), { terms: RADIO_GROUP });
  pressFacebook();
  expect(screen.getByText('An option must be selected')).toBeTruthy();
  expect(logIn).not.toHaveBeenCalled();

  // A refusal is an answer too: it clears the message and lets the login start.
  fireEvent.press(screen.getByText('No, thanks'));
  expect(screen.queryByText('An option must be selected')).toBeNull();
  pressFacebook();
  expect(logIn).toHaveBeenCalled();
  // No token was mocked, so the sign-up fails after the login. Waiting for the text lets that work
  // end inside the test.
  await screen.findByText('Failed to get Facebook details');
});

test('a Facebook member of an invited cause signs up at once', async () => {
  jest.spyOn(device, 'isIOS').mockReturnValue(true);
  signsInWithFacebook();
  // The claims hold no family name, which is why the request is expected to say 'unknown' for it.
  const token = tokenOf({ sub: '42', given_name: 'Zoë', email: 'zoe@quillbury.test' });
  jest.spyOn(facebookLogin, 'authenticationToken').mockResolvedValue(token);

  const cause = { hash: 'd'.repeat(40), name: 'Invited' };
  const { store, accountRequests, entered } = await showSignUp(
    optionsFor({ cause, referralId: '456' }),
  );
  // Empties the cause chosen in the store, so the hash in the request can come from the invitation
  // alone.
  act(() => void store.dispatch(setCurrentlySelectedCauseDetails('', '')));
  pressFacebook();
  await entered();
  // The referral goes in as the string '456' and is sent as the number 456. The password is
  // generated: 32 hexadecimal digits.
  expect(accountRequests()).toEqual([
    expect.objectContaining({
      firstName: 'Zoë',
      lastName: 'unknown',
      email: 'zoe@quillbury.test',
      password: expect.stringMatching(/^[0-9a-f]{32}$/),
      causeHash: cause.hash,
      referralId: 456,
      userTermsPath: `qby://signup/cause/${cause.hash}/Facebook`,
      oAuthProvider: 'facebook',
      oAuthClientId: '42',
      oAuthClientUsername: 'zoe@quillbury.test',
      oAuthAccessToken: token,
    }),
  ]);
});

// The first case rejects the login itself; the second logs in but yields no token. Both must end
// in the same text with the busy state released.
test.each<[string, () => void]>([
  ['the login fails', () => jest.spyOn(facebookLogin, 'logIn').mockRejectedValue(new Error())],
  ['there is no token', () => signsInWithFacebook()],
])('a text tells when Facebook gives nothing: %s', async (_, arrange) => {
  arrange();
  const { store, events } = await showSignUp(optionsFor());
  pressFacebook();
  await screen.findByText('Failed to get Facebook details');
  expect(store.getState().createAccountViewState.isBusy).toBe(false);
  expect(events()).toContain('signUpOptions/facebookError Failed to get Facebook details');

  // The form has the same error box.
  fireEvent.press(screen.getByText('Continue with email'));
  // The error text is shared between the screens, so it has to be gone once the visitor moves to
  // the e-mail form.
  expect(store.getState().createAccountViewState.errorMessage).toBe('');
});

test('the account is made for the cause on view: nobody changes it or leaves meanwhile', async () => {
  // Holds the login open: the mock's promise stays pending until the test calls giveUp, which ends
  // it as cancelled. Before the press giveUp does nothing, as the promise does not exist yet.
  let giveUp = () => {};
  jest.spyOn(facebookLogin, 'logIn').mockImplementation(
    () =>
      new Promise((resolve) => {
        giveUp = () => resolve({ isCancelled: true, declinedPermissions: [] });
      }),
  );
  const { navigation } = await showSignUp(optionsFor());
  pressFacebook();
  fireEvent.press(screen.getByText('Change cause'));
  // Going back is blocked while the account is being made, so the title must still be on view
  // afterwards.
  act(() => navigation.goBack());
  expect(navigate).not.toHaveBeenCalled();
  expect(screen.getByText('Sign up')).toBeTruthy();

  // The async form of act also lets the code waiting on the promise run, so the screen is free
  // again before the next press.
  await act(async () => giveUp());
  fireEvent.press(screen.getByText('Change cause'));
  expect(navigate).toHaveBeenCalledWith('SignUpCauseSearch');
});

/**
 * Apple tells name and address at the first authorisation and leaves them null later, which is the
 * state most of these tests start from.
 */
const APPLE: AppleCredential = {
  user: 'apple-user',
  email: null,
  fullName: null,
  identityToken: 'IDENTITY',
  authorizationCode: 'CODE',
};

// These failures are plain strings, not Error objects. 'no email' is translated into a text of the
// app, while other words are shown as they came.
test.each([
  ['no email', 'Account already exists - please sign in instead'],
  ['Not now', 'Not now'],
])('what Apple says in words is shown: "%s"', async (failure, text) => {
  jest.spyOn(device, 'isIOS').mockReturnValue(true);
  jest.spyOn(appleSignIn, 'performRequest').mockRejectedValue(failure);
  await showSignUp(optionsFor());
  fireEvent.press(screen.getByTestId('appleBtn'));
  expect(await screen.findByText(text)).toBeTruthy();
});

/**
 * The Apple button is drawn on iOS alone, so the platform has to be mocked before the screen is
 * shown.
 */
function signsInWithApple(credential = APPLE) {
  jest.spyOn(device, 'isIOS').mockReturnValue(true);
  jest.spyOn(appleSignIn, 'performRequest').mockResolvedValue(credential);
  jest.spyOn(appleSignIn, 'getCredentialState').mockResolvedValue(1);
}
const pressApple = () => fireEvent.press(screen.getByTestId('appleBtn'));

test('an outage is no missing Apple account', async () => {
  signsInWithApple();
  // A 503 says nothing about whether the account exists. Going on to the form or sending a
  // creation request would treat it as a no.
  const { accountRequests } = await showSignUp(optionsFor(), {
    answers: { 'login-apple-id': { status: 503, data: {} } },
  });
  pressApple();
  expect(await screen.findByText(/can't create an account at the moment/)).toBeTruthy();
  expect(navigate).not.toHaveBeenCalled();
  expect(accountRequests()).toEqual([]);
});

// Both cases fail at first and then find an account by its Apple identity. After an offline
// creation the account may be this visitor's own new one, so it follows the cause chosen since.
// After a refusal it existed before and keeps its cause.
test.each<[string, SignUpService['account'], string]>([
  ['an account that a lost answer has made moves to', OFFLINE, OTHER_CAUSE.name],
  ['a member of long standing stays out of', REFUSED, CAUSE.name],
])('with Apple, %s the cause chosen since', async (_, account, causeName) => {
  signsInWithApple({ ...APPLE, email: 'Jo@quillbury.test' });
  // The same object is changed further down, which gives the second try different answers from the
  // first.
  const service: SignUpService = { account, answers: {} };
  const { store, flags, causeOfMember } = await showSignUp(optionsFor(), service);
  pressApple();
  // The first try has to end before the answers change, or it could pick up those meant for the
  // second.
  await waitFor(() => expect(store.getState().createAccountViewState.errorMessage).not.toBe(''));

  service.answers = { ...MOVES_ACCOUNT, 'login-apple-id': ACCOUNT };
  act(() => void store.dispatch(setCurrentlySelectedCauseDetails(OTHER_CAUSE.hash, 'Owls Hill')));
  pressApple();
  await waitFor(() => expect(flags().isAuthenticated).toBe(true));
  expect(causeOfMember()).toBe(causeName);
});

test('an Apple identity without an address is asked for it, whoever else has left one', async () => {
  // Takes the user id off and stores the rest under 'not apple-user'. The stored address belongs
  // to someone else and must not appear in the params below.
  const { user, ...ofAnOther } = { ...APPLE, email: 'other@quillbury.test' };
  storeAppleAuthDetails({ ...ofAnOther, user: `not ${user}` });
  signsInWithApple();
  const { store, accountRequests } = await showSignUp(optionsFor());
  pressApple();
  await waitFor(() =>
    expect(navigate).toHaveBeenCalledWith('SignUpAdditionalInformation', {
      source: 'Apple',
      oAuthData: { appleCredentials: { code: 'CODE', idToken: 'IDENTITY' } },
      personalData: { firstName: 'unknown', lastName: 'unknown', email: '' },
    }),
  );
  expect(accountRequests()).toEqual([]);
  // Asking for the address ends this attempt, so the next screen is not blocked by a creation
  // still marked as running.
  expect(store.getState().createAccountViewState.isCreatingUser).toBe(false);
});

test('the terms open on the web site, and both marketing questions can be answered', async () => {
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  // The second question is found by a key that ends in the app's name, so the test builds the key
  // from the configuration.
  const { store } = await showSignUp(optionsFor(), {
    terms: {
      [`marketingPreferences_${AppConfig.appName}`]: {
        uid: 'partner',
        _version: 1,
        agreement: 'Let our partner write to me.',
      },
    },
  });
  fireEvent.press(screen.getByRole('link', { name: 'terms' }));
  expect(openURL).toHaveBeenCalledWith(`${AppConfig.mainWebsiteUrl}/terms/`);

  fireEvent.press(screen.getByRole('checkbox', { name: 'Write to me.' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Let our partner write to me.' }));
  // The two boxes write to separate fields: after one press of each, the first is false and the
  // custom one true.
  expect(store.getState().termsAndConditions).toMatchObject({
    marketingConsent: false,
    marketingConsentCustom: true,
  });
});
