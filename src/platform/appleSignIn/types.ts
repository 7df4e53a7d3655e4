export type AppleCredential = {
  /** Apple's lasting id of the member. */
  user: string;
  /** Given only at the first authorisation, as is the name. */
  email: string | null;
  fullName: { givenName: string | null; familyName: string | null } | null;
  identityToken: string | null;
  authorizationCode: string | null;
};

/** The numbers are Apple's own. */
export const AppleCredentialState = {
  Revoked: 0,
  Authorised: 1,
  NotFound: 2,
  Transferred: 3,
} as const;

export type AppleCredentialState = (typeof AppleCredentialState)[keyof typeof AppleCredentialState];

/** What the operations reject with, unless the phone gives a mere text. */
export type AppleFailure = { code: number | string; message: string };

/** The member closed Apple's sheet. */
export const APPLE_CANCELLED = 1001;

export type AppleSignIn = {
  isSupported: boolean;
  /** Asks for the e-mail address and the full name. */
  performRequest: () => Promise<AppleCredential>;
  getCredentialState: (user: string) => Promise<AppleCredentialState>;
};
