import type { ProductAnalytics } from './types';

/** The SDK knows no browser. */
export const productAnalytics: ProductAnalytics = {
  initialise: () => {},
  trackState: () => {},
  trackAction: () => {},
};
