export type WebCookies = {
  /** Signs the app's own browser out of every web site. */
  clear: () => Promise<void>;
};
