import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

import { isIOS } from '@/core/config/device';

/**
 * Reads out a message that appears by itself. Android and browsers do so for every element with
 * `aria-live`; iOS has to be asked.
 */
export function useAnnouncement(message?: string) {
  useEffect(() => {
    if (!message || !isIOS()) return;
    AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
  }, [message]);
}
