import { settingHook } from '@/components/forms/settingHook';
import { Analytics } from '@/core/analytics/Analytics';
import { AppConfig } from '@/core/config/AppConfig';
import { subscribeMessageTypeId, unSubscribeMessageTypeId } from '@/core/session/marketing';
import { storage } from '@/platform/storage';

const KEY = AppConfig.isIterablePushNotificationEnabled;
const MESSAGE_TYPE = Number(AppConfig.iterableStreakMessageId);

/** Whether the member wants to be reminded of their streak. */
export const useStreakReminders = settingHook({
  name: KEY,
  byDefault: true,
  read: async () => {
    const choice = await storage.getItem(KEY);
    return choice === null ? null : choice === 'true';
  },
  keep: async (isOn) => {
    await storage.setItem(KEY, String(isOn));
    if (isOn) subscribeMessageTypeId(MESSAGE_TYPE);
    else unSubscribeMessageTypeId(MESSAGE_TYPE);
    Analytics.experimentAction(isOn ? 'streaksReminderPushOn' : 'streaksReminderPushOff');
  },
});
