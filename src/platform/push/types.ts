/** Android and the browser know no provisional permission. */
export type AuthorisationStatus = 'authorised' | 'denied' | 'notDetermined' | 'provisional';

export type Push = {
  /**
   * The device's push token. Rejects where push is not set up; without a network, iOS answers only
   * once there is one.
   */
  getToken: () => Promise<string>;
  /** iOS only. */
  getAPNSToken: () => Promise<string | null>;
  /** Android says "denied" also before the member was ever asked. */
  getAuthorisationStatus: () => Promise<AuthorisationStatus>;
  /** Asks the member, if the system still lets the app ask. */
  requestPermission: () => Promise<AuthorisationStatus>;
};
