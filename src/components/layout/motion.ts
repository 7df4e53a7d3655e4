import { useEffect, useState } from 'react';
import { AccessibilityInfo, Easing } from 'react-native';

/** Whether animations of position, size and opacity run apart from the app's thread. */
export { canUseNativeDriver as useNativeDriver } from '@/platform/windowFacts';

/** How overlays enter. */
export const enterCurve = Easing.bezier(0.28, 0, 0.63, 1);

/** Whether the member wants nothing to move by itself. Until the device has answered, nothing does. */
export function useReducesMotion() {
  const [isReduced, setIsReduced] = useState(true);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced, () => {});
    const changes = AccessibilityInfo.addEventListener('reduceMotionChanged', setIsReduced);
    return () => changes.remove();
  }, []);
  return isReduced;
}
