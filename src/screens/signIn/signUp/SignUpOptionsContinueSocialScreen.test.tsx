/*
 * Checks the screen that finishes a social sign-up, here on its Apple path. One test covers terms
 * that failed to load, the other two tries in a row with stored Apple data. The records are stored
 * before the screen is shown, as the first press reads them.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { appleSignIn, type AppleCredential } from '@/platform/appleSignIn';

import { storeAppleAuthDetails, storeStartedAppleSignUp } from '../social/appleRecords';
import { SignUpOptionsContinueSocialScreen } from './SignUpOptionsContinueSocialScreen';
import { REFUSED, showSignUp } from './testing';

/**
 * Without params there is no Facebook data, so pressing the button takes the stored Apple route.
 */
const page = <SignUpOptionsContinueSocialScreen route={{}} />;

test('nobody accepts terms that are not there', async () => {
  await showSignUp(page, { terms: null });
  expect(await screen.findByText('Refresh')).toBeTruthy();
  expect(screen.queryByText('Get started')).toBeNull();

  screen.unmount();
  await showSignUp(page);
  expect(screen.getByText('Get started')).toBeTruthy();
});

const credentialOf = (token: string): AppleCredential => ({
  user: 'apple-user',
  email: null,
  fullName: null,
  identityToken: token,
  authorizationCode: `code of ${token}`,
});

// The first try uses up the stored credential 'first'; the second has to ask Apple again and gets
// 'second'. Name and address come from the older 'lost' record both times, as the newer
// credentials have null there, and the null family name is sent as 'unknown'.
test('each try has a credential of its own, and the name and address that Apple told once', async () => {
  storeAppleAuthDetails({
    ...credentialOf('lost'),
    email: 'zoe@quillbury.test',
    fullName: { givenName: 'Zoë', familyName: null },
  });
  storeStartedAppleSignUp(credentialOf('first'));
  jest.spyOn(appleSignIn, 'performRequest').mockResolvedValue(credentialOf('second'));
  jest.spyOn(appleSignIn, 'getCredentialState').mockResolvedValue(1);
  const { accountRequests } = await showSignUp(page, {
    account: REFUSED,
    answers: { 'login-apple-id': REFUSED },
  });
  fireEvent.press(screen.getByText('Get started'));
  await screen.findByText('This address has an account already');
  fireEvent.press(screen.getByText('Get started'));
  await waitFor(() => expect(accountRequests()).toHaveLength(2));
  expect(accountRequests()).toEqual(
    ['first', 'second'].map((token) =>
      expect.objectContaining({
        firstName: 'Zoë',
        lastName: 'unknown',
        email: 'zoe@quillbury.test',
        appleCredentials: { idToken: token, code: `code of ${token}` },
      }),
    ),
  );
});
