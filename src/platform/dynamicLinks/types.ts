export type DynamicLinks = {
  /** Tells which origin hosts the links, such as "https://go.example.org". Before that there are none. */
  initialise: (origin: string) => void;
  /** The hosted link that opened the app. */
  getInitialLink: () => Promise<{ url: string } | null>;
  /** Hosted links that reach the running app; gives the function that ends it. */
  onLink: (listener: (link: { url: string }) => void) => () => void;
};
