/*
 * Only remembers the e-mail address set last, so that `getEmail` can answer; the other calls do
 * nothing.
 */
import type { Marketing } from './types';

let currentEmail: string | null = null;

/** The platform's SDK knows no browser. */
export const marketing: Marketing = {
  initialise: async () => {},
  setEmail: (email) => {
    currentEmail = email;
  },
  getEmail: async () => currentEmail,
  updateUser: () => {},
  subscribe: () => {},
  unsubscribe: () => {},
};
