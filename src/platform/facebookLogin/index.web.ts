/*
 * Keeps the contract without an SDK: a login ends without an identity, both tokens are null, and
 * asking for a profile rejects.
 */
import { noIdentity, type FacebookLogin } from './types';

export const facebookLogin: FacebookLogin = {
  initialise: () => {},
  logIn: async () => noIdentity,
  logOut: () => {},
  currentAccessToken: async () => null,
  authenticationToken: async () => null,
  getProfile: async () => {
    throw new Error('Facebook sign-in is not supported.');
  },
};
