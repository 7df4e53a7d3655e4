/*
 * Gives the picture itself as a data URI, so no earlier file needs releasing.
 */
import type { Capture } from './types';

export const capture: Capture = {
  captureScreen: async () => {
    const { captureScreen } = await import('react-native-view-shot');
    return captureScreen({ format: 'png', result: 'data-uri' });
  },
};
