import { useEffect, useRef, useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { AppConfig } from '@/core/config/AppConfig';
import { newestOnly } from '@/core/helpers/newestOnly';
import { oneByOne } from '@/core/helpers/oneByOne';
import { subscribeMessageTypeId, unSubscribeMessageTypeId } from '@/core/session/marketing';
import { storage } from '@/platform/storage';

const KEY = AppConfig.isIterablePushNotificationEnabled;
const MESSAGE_TYPE = Number(AppConfig.iterableStreakMessageId);

const inTurn = oneByOne();

async function keepChoice(isOn: boolean) {
  await storage.setItem(KEY, String(isOn));
  if (isOn) subscribeMessageTypeId(MESSAGE_TYPE);
  else unSubscribeMessageTypeId(MESSAGE_TYPE);
  Analytics.experimentAction(isOn ? 'streaksReminderPushOn' : 'streaksReminderPushOff');
}

/** Whether the member wants to be reminded of their streak. */
export function useStreakReminders() {
  const [isOn, setIsOn] = useState(true);
  const stored = useRef(true);
  const [begin] = useState(newestOnly);

  useEffect(() => {
    const isOvertaken = begin();
    storage
      .getItem(KEY)
      .then((text) => {
        if (text === null || isOvertaken()) return;
        stored.current = text === 'true';
        setIsOn(stored.current);
      })
      .catch((error) => reportFailure(`Failed to fetch ${KEY} from the device's storage`, error));
  }, [begin]);

  const change = (next: boolean) => {
    const isOvertaken = begin();
    setIsOn(next);
    return inTurn(() => keepChoice(next)).then(
      () => {
        stored.current = next;
      },
      (error) => {
        reportFailure('Error storing the choice about streak reminders', error);
        // The reminders go on as before, and the switch has to say so.
        if (!isOvertaken()) setIsOn(stored.current);
      },
    );
  };

  return { isOn, change };
}
