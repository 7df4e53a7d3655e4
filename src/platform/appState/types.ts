/*
 * The app's state narrowed to three names, to be asked for once or followed through a
 * subscription.
 */
import type { Subscription } from '../types';

export type AppStateName = 'active' | 'inactive' | 'background';

export type AppState = {
  currentState: () => AppStateName;
  onChange: (listener: (state: AppStateName) => void) => Subscription;
};
