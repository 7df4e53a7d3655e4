/*
 * Takes the browser's word at the moment of the call, without waiting.
 */
import type { Connectivity } from './types';

export const connectivity: Connectivity = {
  fetch: async () => ({ isConnected: navigator.onLine }),
};
