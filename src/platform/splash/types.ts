export type Splash = {
  /** Keeps the launch picture up until `hide`, instead of until the first drawing. */
  keep: () => void;
  hide: () => void;
};
