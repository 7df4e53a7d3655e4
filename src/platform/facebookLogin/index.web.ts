import type { FacebookLogin } from './types';

const refuse = async () => {
  throw new Error('Facebook sign-in is not supported.');
};

export const facebookLogin: FacebookLogin = {
  initialise: () => {},
  logIn: refuse,
  logOut: () => {},
  currentAccessToken: async () => null,
  authenticationToken: async () => null,
  getProfile: refuse,
};
