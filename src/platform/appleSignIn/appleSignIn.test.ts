/*
 * Makes the SDK's sign-in reject and checks the failure that callers get: the cancel code becomes
 * a number, another code passes unchanged.
 */
import { appleSignIn } from './index';

const mockSignIn = jest.fn();
// The factory runs only when `performRequest` first imports the SDK, and by then `mockSignIn` is
// set.
jest.mock('expo-apple-authentication', () => ({
  AppleAuthenticationScope: { FULL_NAME: 0, EMAIL: 1 },
  signInAsync: mockSignIn,
}));

test.each([
  ['ERR_REQUEST_CANCELED', 1001],
  ['ERR_REQUEST_FAILED', 'ERR_REQUEST_FAILED'],
])('%s is told as %s', async (code, told) => {
  mockSignIn.mockRejectedValue(Object.assign(new Error('why'), { code }));
  await expect(appleSignIn.performRequest()).rejects.toEqual({ code: told, message: 'why' });
});
