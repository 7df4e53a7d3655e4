import { push } from '@/platform/push';

import { Analytics } from '../analytics/Analytics';
import { reportFailure } from '../analytics/reportFailure';
import { PushEventMessages, PushPermissionStatuses } from '../helpers/pushPermission';
import { requestHandler } from '../http/requestHandlerInstance';
import {
  RequestNotificationPermission,
  shouldShowPermissionRationale,
} from '../native/NativeBridge';
import type { AppThunk } from '../store';
import { setInitialNavigationState, setPushPermission } from '../appState/actions';

/** Tells analytics what the member answered, and which page or moment asked. */
const reportPushAnswer = (isGranted: boolean, primer: string) =>
  Analytics.pushNotification('pushNotificationUserResponse', {
    message: isGranted ? PushEventMessages.userGranted : PushEventMessages.userDenied,
    primer,
  });

/** From the start-up page into the app, or to the link that is on its way there. */
export const enterAfterQuestion = () =>
  setInitialNavigationState({ isAuthenticated: true, pushNotificationPermission: false });

/** Asks the system for the member who wants notifications. The start-up page need not ask then. */
export const askForNotifications =
  (primer: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    Analytics.pushNotification('tappedTurnOnNotificationsButton');
    const isOver = requestHandler.watchSession();
    const isGranted = await RequestNotificationPermission();
    dispatch(
      setPushPermission(
        isGranted ? PushPermissionStatuses.AUTHORISED : PushPermissionStatuses.DENIED,
      ),
    );
    reportPushAnswer(isGranted, primer);
    if (!isOver()) dispatch(enterAfterQuestion());
  };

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
