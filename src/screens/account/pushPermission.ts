import { Analytics } from '@/core/analytics/Analytics';
import { Event, Level } from '@/core/analytics/tables';
import {
  RequestNotificationPermission,
  shouldShowPermissionRationale,
} from '@/core/native/NativeBridge';
import { push } from '@/platform/push';

/** Tells analytics what the member answered, and which page or moment asked. */
export const reportPushAnswer = (isGranted: boolean, primer: string) =>
  Analytics.pushNotification(Event.PushNotificationUserResponse, {
    message: isGranted ? 'User granted permission' : 'User denied permission',
    primer,
  });

/** Android asks again at every launch, unless the system advises to explain first. */
export async function showNotificationPermissionForAndroid() {
  try {
    if ((await push.getAuthorisationStatus()) !== 'denied') return;
    if (await shouldShowPermissionRationale()) return;
    reportPushAnswer(await RequestNotificationPermission(), 'App startup');
  } catch (error) {
    Analytics.monitoring(Level.Error, {
      message: 'Error while showing the notification permission for android',
      error,
    });
  }
}
