import { reportFailure } from '@/core/analytics/reportFailure';
import { links } from '@/platform/links';

export const ACCESSIBILITY_SETTINGS = 'android.settings.ACCESSIBILITY_SETTINGS';

/** Where the member switches the reminder on and off on Android. */
export const openAccessibilitySettings = () =>
  links
    .sendIntent(ACCESSIBILITY_SETTINGS)
    .catch((error) => reportFailure('Error opening accessibility settings on Android', error));
