import { isIOS } from '../config/device';
import { useExperiment } from '../flags/features';

/** Whether the member is offered the tour that shows how the Android reminder works. */
export async function hasReminderTour(memberId: string) {
  if (isIOS()) return false;
  const variant = await useExperiment('mobile-app-android-dr-enable-onboarding', memberId);
  return variant?.variantName.toLowerCase() === 'treatment';
}
