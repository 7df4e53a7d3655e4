/*
 * Locks the app upright and turns a refusal into a warning, so callers need no catch.
 */
import { lockAsync, OrientationLock } from 'expo-screen-orientation';

import type { Orientation } from './types';

export const orientation: Orientation = {
  lockPortrait: () =>
    lockAsync(OrientationLock.PORTRAIT_UP).catch((error) =>
      console.warn('The device keeps turning the app.', error),
    ),
};
