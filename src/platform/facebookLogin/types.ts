export type FacebookProfile = { email?: string; first_name?: string; last_name?: string };

/** Until it is initialised, `logIn` rejects and nobody is signed in. */
export type FacebookLogin = {
  initialise: (appId: string, clientToken: string) => void;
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
