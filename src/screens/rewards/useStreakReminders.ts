/*
 * Builds the hook behind the reminder switch from a stored choice per member, which counts as on
 * until one is made, and passes each change on to marketing and analytics.
 */
import { settingHook } from '@/components/forms/settingHook';
import { Analytics } from '@/core/analytics/Analytics';
import { AppConfig } from '@/core/config/AppConfig';
import { reminderChoices } from '@/core/rewards/streaks';
import { subscribeMessageTypeId, unSubscribeMessageTypeId } from '@/core/session/marketing';

const MESSAGE_TYPE = Number(AppConfig.iterableStreakMessageId);

/** Whether the member wants to be reminded of their streak. */
export const useStreakReminders = settingHook({
  name: AppConfig.isIterablePushNotificationEnabled,
  byDefault: true,
  read: reminderChoices.read,
  keep: async (memberId, isOn) => {
    // Comes first: if the write fails, neither the subscription nor analytics hears of a change.
    await reminderChoices.change(memberId, () => isOn);
    if (isOn) subscribeMessageTypeId(MESSAGE_TYPE);
    else unSubscribeMessageTypeId(MESSAGE_TYPE);
    Analytics.experimentAction(isOn ? 'streaksReminderPushOn' : 'streaksReminderPushOff');
  },
});
