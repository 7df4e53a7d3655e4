import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { capture } from '@/platform/capture';
import { share } from '@/platform/share';

/** Time for the controls to go and for the page to come to rest. */
const SETTLING_MS = 400;

type ShareRequest = { message: string; onFailure(error: unknown): void };

/**
 * Shares a picture of the whole screen. While `isCapturing` is on, the screen shows itself as it
 * should look in the picture. Leaving the screen calls the share off.
 */
export function useScreenShare() {
  const [request, setRequest] = useState<ShareRequest>();

  useFocusEffect(
    useCallback(() => {
      if (!request) return;
      let isWanted = true;

      const sharePicture = async () => {
        try {
          const fileUrl = await capture.captureScreen();
          if (isWanted) await share.share({ message: request.message, fileUrl });
        } catch (error) {
          request.onFailure(error);
        }
        if (isWanted) setRequest(undefined);
      };

      const timer = setTimeout(sharePicture, SETTLING_MS);
      return () => {
        isWanted = false;
        clearTimeout(timer);
        setRequest(undefined);
      };
    }, [request]),
  );

  return { isCapturing: request !== undefined, shareScreen: setRequest };
}
