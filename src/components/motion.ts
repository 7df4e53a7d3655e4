import { Easing, Platform } from 'react-native';

/** Whether animations of position, size and opacity run apart from the app's thread. */
export const useNativeDriver = Platform.OS !== 'web';

/** How overlays enter. */
export const enterCurve = Easing.bezier(0.28, 0, 0.63, 1);
