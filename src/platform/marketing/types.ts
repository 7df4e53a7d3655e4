/** Nothing leaves the device until it is initialised with the platform's key. */
export type Marketing = {
  /**
   * Starts the SDK, which registers the device for push whenever a member is set. On iPhones the
   * app's delegate hands it the device's token.
   */
  initialise: (apiKey: string) => Promise<void>;
  /** Null for nobody. */
  setEmail: (email: string | null) => void;
  /** The e-mail address set last. */
  getEmail: () => Promise<string | null>;
  /** Sets these fields of the member; the others stay. */
  updateUser: (fields: Record<string, unknown>) => void;
  subscribe: (messageTypeId: number) => void;
  unsubscribe: (messageTypeId: number) => void;
};
