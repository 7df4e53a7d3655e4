/*
 * Puts the sign-up form on a real store in front of a fake service and checks what the visitor
 * sees, what is sent and whether they end up in the app. The usual path is showSignUp, then fillIn
 * with a valid member or one field changed, then send, and last entered() or a message on the
 * form. The fake service reads its settings at each request, so a test can change the answer
 * between two tries. Drafts and unanswered sign-ups are held by modules, not by the store: they
 * outlast a form, and the tests use them up before they end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ApiClient } from '@/core/api/ApiClient';
import { AppConfig } from '@/core/config/AppConfig';
import { OFFLINE } from '@/core/http/testing';
import {
  setCurrentlySelectedCauseDetails,
  setReferralId,
} from '@/core/store/slices/createAccountViewState';
import { LoginScreenStrings } from '@/strings/signIn';

import { SignUpScreen, type SignUpParams } from './SignUpScreen';
import {
  CAUSE,
  MOVES_ACCOUNT,
  OTHER_CAUSE,
  RADIO_GROUP,
  REFUSED,
  showSignUp,
  type SignUpService,
} from './testing';

/**
 * The route is made by hand, so a test can set what a link would bring without going through the
 * navigator.
 */
const formFor = (params?: SignUpParams) => <SignUpScreen route={{ params }} />;

const field = (label: string) => screen.getByLabelText(label);

/**
 * Labels are the keys: an entry in texts replaces the valid default of that field, and the other
 * fields stay valid, so a test fails only for the field it changes.
 */
function fillIn(texts: Record<string, string> = {}) {
  const member = {
    'First name': 'Jo',
    'Last name': 'Doe',
    'Email address': 'jo@quillbury.test',
    Password: 'secret12',
    ...texts,
  };
  for (const [label, text] of Object.entries(member)) fireEvent.changeText(field(label), text);
}

/**
 * Submits from the keyboard of the password field, which runs the same handler as the button.
 */
const send = () => fireEvent(field('Password'), 'submitEditing');

test('a visitor signs up with an e-mail address and is in the app', async () => {
  const { accountRequests, entered, events } = await showSignUp(formFor({ referralId: '456' }));
  fillIn({ 'Email address': ' jo@quillbury.test ' });
  send();
  // No waiting here: the form must be shut as soon as it is sent, before the service has answered.
  expect(field('Email address').props.editable).toBe(false);
  await entered();

  const path = `qby://signup/cause/${CAUSE.hash}/Email`;
  // The whole body is compared, in a list of one: a second request would fail the test too. The
  // address arrives without the spaces typed around it, and the referral "456" as the number 456.
  expect(accountRequests()).toEqual([
    {
      firstName: 'Jo',
      lastName: 'Doe',
      email: 'jo@quillbury.test',
      password: 'secret12',
      causeHash: CAUSE.hash,
      policies: [
        { policy_id: 'terms', policy_version: 3 },
        { policy_id: 'privacy', policy_version: 1 },
      ],
      registrationSource: AppConfig.registrationSource,
      referralId: 456,
      userTerms: true,
      userTermsId: 'terms',
      userTermsStatement: 'I accept the <a href="/terms/">terms</a>.',
      userTermsVersion: 3,
      userTermsPath: path,
      marketingPreferences: true,
      marketingPreferencesId: 'marketing',
      marketingPreferencesStatement: 'Write to me.',
      marketingPreferencesVersion: 2,
      marketingPreferencesPath: path,
    },
  ]);
  expect(events()).toEqual(
    expect.arrayContaining([
      'signUp/tappedCreateMyAccount Email',
      'signUp/createUserAccount Email',
    ]),
  );
});

test('an invitation counts until the account is made, whatever was on view since', async () => {
  const { store, accountRequests, entered } = await showSignUp(formFor());
  // The referral comes through the store and not through the route, as if an earlier screen had
  // received the link.
  act(() => void store.dispatch(setReferralId('456')));
  fillIn();
  send();
  await entered();
  expect(accountRequests()).toMatchObject([{ referralId: 456 }]);
  // Once used, the referral must go, or the next account made on this store would carry it as
  // well.
  await waitFor(() => expect(store.getState().createAccountViewState.referralId).toBe(''));
});

test('a refused sign-up says why and keeps what was typed', async () => {
  // No unanswered try is remembered for this address, so the 409 is taken as a plain refusal and
  // no login is attempted.
  const { events, flags } = await showSignUp(formFor(), { account: REFUSED });
  fillIn();
  send();
  await screen.findByText('This address has an account already');

  expect(field('Email address').props).toMatchObject({
    value: 'jo@quillbury.test',
    editable: true,
  });
  expect(field('Password').props.value).toBe('secret12');
  expect(flags()).toMatchObject({ isAuthenticated: false, fatalError: false });
  expect(events()).toContain('signUp/duplicateAccountDetails Email');
});

test('a lost answer shuts nobody out: the second try finds the account of the first', async () => {
  const lost: SignUpService = { account: OFFLINE };
  const { flags, entered } = await showSignUp(formFor(), lost);
  fillIn();
  send();
  await screen.findByText('Unable to connect.');
  // The same object serves the next request, so from here on the service says that the account
  // exists.
  lost.account = REFUSED;

  // With another password it may be anybody's.
  fillIn({ Password: 'something else' });
  send();
  await screen.findByText('This address has an account already');
  expect(flags()).toMatchObject({ isAuthenticated: false });
  // Back to the password of the lost try. Address and password now match the remembered payload,
  // so the 409 leads to a login instead of a message.
  fillIn();
  send();
  await entered();
});

// Each row gives the causes tried without an answer, the service's further answers and whether the
// member ends with the other cause. The login always reports CAUSE. In the last row only
// OTHER_CAUSE was tried, so no try can have made that account and it stays as it is; in the third,
// one match among two tries is enough.
test.each([
  ['that a lost answer has made moves to the cause chosen since', [CAUSE], MOVES_ACCOUNT, true],
  ['keeps the cause that it has when it cannot be moved', [CAUSE], {}, false],
  ['may have been made by any of the tries', [CAUSE, OTHER_CAUSE], MOVES_ACCOUNT, true],
  ['that was there before keeps its cause', [OTHER_CAUSE], MOVES_ACCOUNT, false],
])('an account %s', async (_, triedCauses, answers, moves) => {
  const lost: SignUpService = { account: OFFLINE, answers };
  const { store, entered, causeOfMember, accountRequests } = await showSignUp(formFor(), lost);
  const choose = ({ hash, name }: typeof CAUSE) =>
    act(() => void store.dispatch(setCurrentlySelectedCauseDetails(hash, name)));
  fillIn();
  for (const [tries, cause] of triedCauses.entries()) {
    choose(cause);
    send();
    // The index starts at 0, so the first try waits for one request. The count proves that this
    // try reached the service, and the message found next is its own.
    await waitFor(() => expect(accountRequests()).toHaveLength(tries + 1));
    await screen.findByText('Unable to connect.');
  }
  lost.account = REFUSED;
  choose(OTHER_CAUSE);
  send();
  await entered();
  expect(causeOfMember()).toBe((moves ? OTHER_CAUSE : CAUSE).name);
});

test('a refusal without a reason still says something', async () => {
  // Code 400 is neither an outage nor a duplicate, and the blank message makes createAccount fall
  // back to the offline title.
  const account = { status: 400, data: { error: { code: 400, message: '' } } };
  await showSignUp(formFor(), { account });
  fillIn();
  send();
  expect(await screen.findByText('Unable to connect.')).toBeTruthy();
});

test('nobody leaves the form while the account is being made', async () => {
  const { navigation, entered } = await showSignUp(formFor());
  // Without a screen below there would be nothing to go back to, and the test would pass for the
  // wrong reason.
  expect(navigation.canGoBack()).toBe(true);
  fillIn();
  send();
  act(() => navigation.goBack());
  expect(field('Email address')).toBeTruthy();
  await entered();
});

test('what fails once the account exists is not shown as a refusal', async () => {
  // Nothing can be set up for a member who isn't named.
  const account = {
    details: { cause: { id: 7 }, tokens: { accessToken: 'A', refreshToken: 'R' } },
  };
  const { flags, store } = await showSignUp(formFor(), { account });
  fillIn();
  send();
  // The failure comes after the part of createAccount that catches refusals. It must end as a
  // fatal error, with the form no longer busy and no reason shown on it.
  await waitFor(() => expect(flags().fatalError).toBe(true));
  expect(store.getState().createAccountViewState).toMatchObject({
    isBusy: false,
    isCreatingUser: false,
    errorMessage: '',
  });
});

test.each([['four'], ['4.5'], ['']])('the referral "%s" is left out', async (referralId) => {
  const { accountRequests, entered } = await showSignUp(formFor({ referralId }));
  fillIn();
  send();
  await entered();
  expect(accountRequests()[0]).not.toHaveProperty('referralId');
});

// Seven characters are one too few for a password, and 256 are too many, with the same message for
// both. A name of spaces counts as missing.
test.each([
  ['First name', 'Jo3', 'First name must not include any numbers'],
  ['First name', '  ', 'First name is required'],
  ['Email address', 'jo@quillbury', LoginScreenStrings.error.invalidEmail],
  ['Password', 'secret1', 'Password must be at least 8 characters'],
  ['Password', 'x'.repeat(256), 'Password must be at least 8 characters'],
  ['Password', '', 'Password is required'],
])('%s "%s" is not sent', async (label, text, message) => {
  const { accountRequests } = await showSignUp(formFor());
  fillIn({ [label]: text });
  send();
  expect(screen.getByText(message)).toBeTruthy();
  expect(accountRequests()).toEqual([]);
});

test('the marketing question wants an answer, unless it has been given', async () => {
  const asked = await showSignUp(formFor(), { terms: RADIO_GROUP });
  fillIn();
  send();
  expect(screen.getByText('An option must be selected')).toBeTruthy();

  fireEvent.press(screen.getByText('No, thanks'));
  expect(screen.queryByText('An option must be selected')).toBeNull();
  send();
  // The answer is fixed once the form is sent: this press must change neither the mark nor the
  // request.
  fireEvent.press(screen.getByText('Yes, please'));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('No, thanks');
  await asked.entered();
  expect(asked.accountRequests()).toMatchObject([{ marketingPreferences: false }]);

  screen.unmount();
  // An answer given before the form opened is marked from the start and satisfies the question,
  // even though its value is false.
  const answered = await showSignUp(
    formFor({ marketingTermsRadioButtonVal: { text: 'No, thanks', value: false } }),
    { terms: RADIO_GROUP },
  );
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('No, thanks');
  fillIn();
  send();
  await answered.entered();
  expect(answered.accountRequests()).toMatchObject([{ marketingPreferences: false }]);
});

test('whoever changes the cause finds names and e-mail again, but no password', async () => {
  const texts = () =>
    ['First name', 'Last name', 'Email address', 'Password'].map((name) => field(name).props.value);
  await showSignUp(formFor());
  fillIn();
  fireEvent.press(screen.getByText('Change cause'));
  screen.unmount();
  // This is a new store, so the texts can only come from the draft kept when "Change cause" was
  // pressed.
  await showSignUp(formFor());
  expect(texts()).toEqual(['Jo', 'Doe', 'jo@quillbury.test', '']);

  // The next visitor of this phone gets an empty form.
  screen.unmount();
  await showSignUp(formFor());
  expect(texts()).toEqual(['', '', '', '']);

  // So does whoever comes after a member.
  fillIn();
  fireEvent.press(screen.getByText('Change cause'));
  screen.unmount();
  // A login and logout in between end the session that the draft belongs to, so it is dropped
  // although no form has taken it.
  await ApiClient.login('sam@quillbury.test', 'secret12');
  await ApiClient.logout();
  await showSignUp(formFor());
  expect(texts()).toEqual(['', '', '', '']);
});
