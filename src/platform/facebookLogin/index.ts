import { Platform } from 'react-native';

import { sayInert } from '../sayInert';
import type { FacebookLogin, FacebookProfile } from './types';

type Sdk = typeof import('react-native-fbsdk-next');

const isIos = Platform.OS === 'ios';

let sdk: Promise<Sdk> | undefined;

async function start(appId: string, clientToken: string) {
  const loaded = await import('react-native-fbsdk-next');
  loaded.Settings.setAppID(appId);
  loaded.Settings.setClientToken(clientToken);
  loaded.Settings.initializeSDK();
  if (!isIos) loaded.LoginManager.setLoginBehavior('web_only');
  return loaded;
}

async function started() {
  if (sdk) return sdk;
  sayInert('Facebook sign-in');
  throw new Error('Facebook sign-in is not supported.');
}

export const facebookLogin: FacebookLogin = {
  initialise: (appId, clientToken) => {
    if (!appId) return sayInert('Facebook sign-in');
    sdk = start(appId, clientToken);
    sdk.catch((error) => console.warn('Facebook sign-in did not start.', error));
  },
  logIn: async (permissions) => {
    const { LoginManager } = await started();
    const result = await LoginManager.logInWithPermissions(permissions, 'limited');
    return {
      isCancelled: Boolean(result.isCancelled),
      declinedPermissions: result.declinedPermissions ?? [],
    };
  },
  logOut: () => {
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
    const { GraphRequest, GraphRequestManager } = await started();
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
