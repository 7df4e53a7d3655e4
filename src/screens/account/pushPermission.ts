import { reportFailure } from '@/core/analytics/reportFailure';
import {
  RequestNotificationPermission,
  shouldShowPermissionRationale,
} from '@/core/native/NativeBridge';
import { reportPushAnswer } from '@/core/session/askForNotifications';
import { push } from '@/platform/push';

/** Android asks again at every launch, unless the system advises to explain first. */
export async function showNotificationPermissionForAndroid() {
  try {
    if ((await push.getAuthorisationStatus()) !== 'denied') return;
    if (await shouldShowPermissionRationale()) return;
    reportPushAnswer(await RequestNotificationPermission(), 'App startup');
  } catch (error) {
    reportFailure('Error while showing the notification permission for android', error);
  }
}
