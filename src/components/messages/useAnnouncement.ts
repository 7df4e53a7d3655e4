import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Reads out a message that appears by itself. Android and browsers do so for every element with
 * `aria-live`; iOS has to be asked.
 */
export function useAnnouncement(message?: string) {
  useEffect(() => {
    if (!message || Platform.OS !== 'ios') return;
    AccessibilityInfo.announceForAccessibilityWithOptions(message, { queue: true });
  }, [message]);
}
