/*
 * Wraps the Facebook SDK, which is loaded only once `initialise` gets an app id. The other methods
 * share the promise of that start and wait for it, so they may be called straight after. After a
 * login, iOS gives an authentication token and Android an access token; the other platform's
 * method gives null.
 */
import { Platform } from 'react-native';

import { sayInert } from '../sayInert';
import { noIdentity, type FacebookLogin, type FacebookProfile } from './types';

type Sdk = typeof import('react-native-fbsdk-next');

const isIos = Platform.OS === 'ios';

/**
 * Undefined means not initialised. After a failed start it stays a rejected promise, so `logIn`
 * then rejects instead of giving `noIdentity`.
 */
let sdk: Promise<Sdk> | undefined;

async function start() {
  const loaded = await import('react-native-fbsdk-next');
  loaded.Settings.initializeSDK();
  if (!isIos) loaded.LoginManager.setLoginBehavior('web_only');
  return loaded;
}

export const facebookLogin: FacebookLogin = {
  initialise: (appId) => {
    if (!appId) return sayInert('Facebook sign-in');
    sdk = start();
    // This only logs; those who await `sdk` still get the error.
    sdk.catch((error) => console.warn('Facebook sign-in did not start.', error));
  },
  logIn: async (permissions) => {
    if (!sdk) {
      sayInert('Facebook sign-in');
      return noIdentity;
    }
    const { LoginManager } = await sdk;
    const result = await LoginManager.logInWithPermissions(permissions, 'limited');
    return {
      isCancelled: Boolean(result.isCancelled),
      declinedPermissions: result.declinedPermissions ?? [],
    };
  },
  logOut: () => {
    // Nobody waits for the logout, so a failure is dropped here and not left as an unhandled
    // rejection.
    sdk?.then(({ LoginManager }) => LoginManager.logOut()).catch(() => {});
  },
  currentAccessToken: async () =>
    sdk && !isIos ? (await sdk).AccessToken.getCurrentAccessToken() : null,
  authenticationToken: async () => {
    if (!sdk || !isIos) return null;
    const { AuthenticationToken } = await sdk;
    const token = await AuthenticationToken.getAuthenticationTokenIOS();
    return token?.authenticationToken ?? null;
  },
  getProfile: async (accessToken, fields) => {
    if (!sdk) throw new Error('Facebook sign-in is not supported.');
    const { GraphRequest, GraphRequestManager } = await sdk;
    // The request answers through a callback, which is turned into a promise here; an error from
    // the service rejects it.
    return new Promise<FacebookProfile>((resolve, reject) => {
      const request = new GraphRequest(
        '/me',
        {
          httpMethod: 'GET',
          version: 'v2.5',
          accessToken,
          parameters: { fields: { string: fields } },
        },
        (error, profile) => (error ? reject(error) : resolve(profile as FacebookProfile)),
      );
      new GraphRequestManager().addRequest(request).start();
    });
  },
};
