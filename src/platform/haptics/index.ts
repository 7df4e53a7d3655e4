/*
 * Plays the phone's notification feedback for a named pattern and drops a failure, since callers
 * get no promise to catch.
 */
import { notificationAsync, NotificationFeedbackType } from 'expo-haptics';

import type { Haptics } from './types';

const feedback = { notificationSuccess: NotificationFeedbackType.Success };

export const haptics: Haptics = {
  trigger: (pattern) => void notificationAsync(feedback[pattern]).catch(() => {}),
};
