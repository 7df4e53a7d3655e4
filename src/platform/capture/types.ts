export type Capture = {
  /** A picture of what the app shows now; gives the address of a temporary file. */
  captureScreen: () => Promise<string>;
};
