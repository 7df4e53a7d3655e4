/** What the app runs on; for the size of its window see `useLayout`. */
import { deviceInfo } from '@/platform/deviceInfo';
import { windowFacts } from '@/platform/windowFacts';

export const isIOS = () => windowFacts.platformName === 'ios';
export const isAndroid = () => !isIOS();
export const isTablet = () => deviceInfo.isTablet();
export const isPhone = () => !isTablet();
export const isIpad = () => isIOS() && isTablet();
/** A notch or a dynamic island. */
export const hasNotch = () => deviceInfo.hasNotch() || deviceInfo.hasDynamicIsland();
