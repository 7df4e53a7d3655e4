import type { Capture } from './types';

let lastPicture: string | undefined;

export const capture: Capture = {
  captureScreen: async () => {
    const { captureScreen, releaseCapture } = await import('react-native-view-shot');
    // Not sooner: the app that it was shared to may still have been reading it.
    if (lastPicture) releaseCapture(lastPicture);
    lastPicture = await captureScreen({ format: 'png', result: 'tmpfile' });
    return lastPicture;
  },
};
