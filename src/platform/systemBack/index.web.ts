import type { SystemBack } from './types';

/** A browser goes back by its own history, of which the app's screens are no part. */
export const systemBack: SystemBack = {
  onBackPress: () => ({ remove: () => {} }),
};
