/*
 * Renders the screen that completes a sign-up begun with Facebook or Apple, and checks the account
 * requests it sends. `formFor` supplies the route, `showSignUp` renders it with a faked service,
 * and `enterEmail` fills in the address and submits. `entered()` is awaited where the sign-up
 * should succeed.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { AppConfig } from '@/core/config/AppConfig';
import { appleSignIn } from '@/platform/appleSignIn';
import { storage } from '@/platform/storage';

import { SignUpAdditionalInformationScreen } from './SignUpAdditionalInformationScreen';
import { CAUSE, REFUSED, showSignUp } from './testing';

type Params = ComponentProps<typeof SignUpAdditionalInformationScreen>['route']['params'];

/**
 * The overrides replace whole entries: a test that passes `oAuthData` for Apple keeps nothing of
 * the Facebook one.
 */
const formFor = (params: Partial<Params> = {}) => (
  <SignUpAdditionalInformationScreen
    route={{
      params: {
        source: 'Facebook',
        oAuthData: { oAuthProvider: 'facebook', oAuthClientUsername: '' },
        personalData: { firstName: 'Jo', lastName: 'Doe', email: '' },
        ...params,
      },
    }}
  />
);

const enterEmail = () => {
  const email = screen.getByLabelText('Email address');
  fireEvent.changeText(email, 'jo@quillbury.test');
  // Submitting from the keyboard sends the form, so no button has to be pressed.
  fireEvent(email, 'submitEditing');
};

test('asks for the address alone and signs up with it', async () => {
  const { accountRequests, entered } = await showSignUp(formFor());
  expect(screen.queryByLabelText('First name')).toBeNull();
  enterEmail();
  await entered();
  // The provider gave no user name, so the typed address takes its place. The visitor never
  // chooses a password either: the request carries one of 32 hex digits.
  expect(accountRequests()).toMatchObject([
    {
      firstName: 'Jo',
      email: 'jo@quillbury.test',
      oAuthClientUsername: 'jo@quillbury.test',
      causeHash: CAUSE.hash,
      password: expect.stringMatching(/^[0-9a-f]{32}$/),
    },
  ]);
});

test('shows a name that cannot be accepted, so that it can be mended', async () => {
  // The digit in Jo3 breaks the name rule, so the name field, hidden in the test above, has to
  // appear and nothing may be sent.
  const personalData = { firstName: 'Jo3', lastName: 'Doe', email: '' };
  const { accountRequests, entered } = await showSignUp(formFor({ personalData }));
  enterEmail();
  expect(screen.getByText('First name must not include any numbers')).toBeTruthy();
  expect(accountRequests()).toEqual([]);

  fireEvent.changeText(screen.getByLabelText('First name'), 'Jo');
  fireEvent.press(screen.getByText('Create my account'));
  await entered();
  expect(accountRequests()).toMatchObject([{ firstName: 'Jo' }]);
});

test('what Apple vouched with leaves the device once the account is made', async () => {
  await storage.setItem(AppConfig.appleFullAuthDetails, '{"identityToken":"IDENTITY"}');
  const { entered } = await showSignUp(
    formFor({
      source: 'Apple',
      oAuthData: { appleCredentials: { code: 'CODE', idToken: 'IDENTITY' } },
    }),
  );
  enterEmail();
  await entered();
  expect(await storage.getItem(AppConfig.appleFullAuthDetails)).toBeNull();
});

test('after a refusal Apple vouches anew, for the address that the visitor has typed', async () => {
  jest.spyOn(appleSignIn, 'getCredentialState').mockResolvedValue(1);
  // Apple gives neither address nor name this time, so those in the second request can only come
  // from the form.
  jest.spyOn(appleSignIn, 'performRequest').mockResolvedValue({
    user: 'apple-user',
    email: null,
    fullName: null,
    identityToken: 'SECOND',
    authorizationCode: 'CODE 2',
  });
  const { accountRequests } = await showSignUp(
    formFor({
      source: 'Apple',
      oAuthData: { appleCredentials: { code: 'CODE', idToken: 'FIRST' } },
    }),
    { account: REFUSED, answers: { 'login-apple-id': REFUSED } },
  );
  enterEmail();
  await screen.findByText('This address has an account already');
  fireEvent.press(screen.getByText('Create my account'));
  // The second request goes out only after Apple has answered again, so it has to be waited for.
  await waitFor(() => expect(accountRequests()).toHaveLength(2));
  // FIRST went with the refused request; the second must carry the new token and not repeat the
  // old one.
  expect(accountRequests()).toMatchObject(
    ['FIRST', 'SECOND'].map((idToken) => ({
      firstName: 'Jo',
      email: 'jo@quillbury.test',
      appleCredentials: { idToken },
    })),
  );
});
