import type { WebCookies } from './types';

/** The frames share the cookies of the browser, which are not the app's to clear. */
export const webCookies: WebCookies = { clear: async () => {} };
