/*
 * Registers the listener for the toolkit's back press and returns the subscription.
 */
import { BackHandler } from 'react-native';

import type { SystemBack } from './types';

export const systemBack: SystemBack = {
  onBackPress: (listener) => BackHandler.addEventListener('hardwareBackPress', listener),
};
