/*
 * Reports no support and rejects both operations with one failure, shaped like the phone's, so
 * callers need no separate handling.
 */
import type { AppleFailure, AppleSignIn } from './types';

export * from './types';

const refuse = async () => {
  throw { code: 'unsupported', message: 'not supported' } satisfies AppleFailure;
};

export const appleSignIn: AppleSignIn = {
  isSupported: false,
  performRequest: refuse,
  getCredentialState: refuse,
};
