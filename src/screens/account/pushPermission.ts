import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { setPushPermission } from '@/core/appState/actions';
import { isAndroid } from '@/core/config/device';
import { PushPermissionStatuses, statusMap } from '@/core/helpers/pushPermission';
import { RequestNotificationPermission } from '@/core/native/NativeBridge';
import type { AppThunk } from '@/core/store';
import { push } from '@/platform/push';

async function askForPermission(): Promise<PushPermissionStatuses> {
  const answer = statusMap[await push.requestPermission()] ?? statusMap.default;
  // Android has an answer of its own, which the push service does not know.
  if (!isAndroid()) return answer;
  return (await RequestNotificationPermission())
    ? PushPermissionStatuses.AUTHORISED
    : PushPermissionStatuses.DENIED;
}

/** Asks the system for the member who wants notifications, in the settings. */
export const requestNotificationPermission = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    dispatch(setPushPermission(await askForPermission()));
  } catch (error) {
    const message = 'Error requesting notification permissions';
    Analytics.monitoring(Level.Warn, { message, error });
  }
};
