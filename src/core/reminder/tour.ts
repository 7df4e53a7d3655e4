import { isIOS } from '../config/device';
import { findVariantName } from '../flags/variant';

/** Whether the member is offered the tour that shows how the Android reminder works. */
export async function hasReminderTour(memberId: string) {
  if (isIOS()) return false;
  const variant = await findVariantName('mobile-app-android-dr-enable-onboarding', memberId);
  return variant?.toLowerCase() === 'treatment';
}
