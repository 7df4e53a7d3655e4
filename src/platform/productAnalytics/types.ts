/** Does nothing until it is initialised with the app's id. */
export type ProductAnalytics = {
  initialise: (appId: string) => void;
  trackState: (name: string, contextData?: Record<string, string>) => void;
  trackAction: (name: string, contextData?: Record<string, string>) => void;
};
