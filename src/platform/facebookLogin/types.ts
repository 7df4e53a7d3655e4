export type FacebookProfile = { email?: string; first_name?: string; last_name?: string };

/** Until it is initialised, `logIn` ends without an identity, so that the member is told so. */
export type FacebookLogin = {
  /** The id only tells that there is one: the phones take it from the app record. */
  initialise: (appId: string) => void;
  /** Limited login, through the browser on Android. */
  logIn: (
    permissions: string[],
  ) => Promise<{ isCancelled: boolean; declinedPermissions: string[] }>;
  logOut: () => void;
  /** Android only. */
  currentAccessToken: () => Promise<{ userID: string; accessToken: string } | null>;
  /** iOS only: a JSON web token. */
  authenticationToken: () => Promise<string | null>;
  /** The member's profile; `fields` such as "email,first_name,last_name". */
  getProfile: (accessToken: string, fields: string) => Promise<FacebookProfile>;
};

/** The end of a login that no token follows. */
export const noIdentity = { isCancelled: false, declinedPermissions: [] };
