export type Orientation = {
  /** Holds the app upright however the device is turned. Never rejects. */
  lockPortrait: () => Promise<void>;
};
