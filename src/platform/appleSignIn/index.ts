/*
 * Passes sign-in and credential checks to Apple's SDK, which is loaded at the first call of
 * either. Only sign-in failures are translated, so that a cancel looks the same to callers
 * whatever the SDK calls it; a failed credential check rejects with the SDK's own error.
 */
import { Platform } from 'react-native';

import {
  APPLE_CANCELLED,
  type AppleCredentialState,
  type AppleFailure,
  type AppleSignIn,
} from './types';

export * from './types';

const sdk = () => import('expo-apple-authentication');

const isIos = Platform.OS === 'ios';

const toFailure = ({ code, message }: AppleFailure): AppleFailure => ({
  code: code === 'ERR_REQUEST_CANCELED' ? APPLE_CANCELLED : code,
  message,
});

export const appleSignIn: AppleSignIn = {
  isSupported: isIos,
  performRequest: async () => {
    const { AppleAuthenticationScope, signInAsync } = await sdk();
    const { EMAIL, FULL_NAME } = AppleAuthenticationScope;
    try {
      // Without `await` here, a rejection would leave the function past the `catch` and keep the
      // SDK's code.
      return await signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
    } catch (error) {
      throw typeof error === 'string' ? error : toFailure(error as AppleFailure);
    }
  },
  getCredentialState: async (user) => {
    const { getCredentialStateAsync } = await sdk();
    return (await getCredentialStateAsync(user)) as number as AppleCredentialState;
  },
};
