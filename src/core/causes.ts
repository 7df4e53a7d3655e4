import type { AdministeredCause } from './types';

/** Whether the list of causes that a member administers names any. */
export const isCauseAdmin = (causes: AdministeredCause[] | null | undefined) =>
  Array.isArray(causes) && causes.length > 0;
