import type { Subscription } from '../types';

export type SystemBack = {
  /** Android's back button or gesture; `listener` tells whether it has dealt with the press. */
  onBackPress: (listener: () => boolean) => Subscription;
};
