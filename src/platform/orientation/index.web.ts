import type { Orientation } from './types';

/** A window is turned by nobody but its owner. */
export const orientation: Orientation = { lockPortrait: async () => {} };
