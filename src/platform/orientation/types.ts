export type Orientation = {
  /** Holds the app upright. Never rejects. */
  lockPortrait: () => Promise<void>;
  /** Lets it turn with the device again. Never rejects. */
  unlock: () => Promise<void>;
};
