import { Easing } from 'react-native';

/** Whether animations of position, size and opacity run apart from the app's thread. */
export { canUseNativeDriver as useNativeDriver } from '@/platform/windowFacts';

/** How overlays enter. */
export const enterCurve = Easing.bezier(0.28, 0, 0.63, 1);
