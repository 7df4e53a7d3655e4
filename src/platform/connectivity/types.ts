export type Connectivity = {
  /** `isConnected` is missing when the system cannot tell. */
  fetch: () => Promise<{ isConnected?: boolean }>;
};
