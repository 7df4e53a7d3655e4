import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { useAppSelector } from '@/core/store';

/** Holds the pages of the guide, and leaves with them once the member has switched the reminder on. */
export function ReminderGuide({ children }: { children: ReactNode }) {
  const isReminderOn = useAppSelector((state) => state.appState.DREnabled);
  const navigation = useNavigation();
  const leave = useEffectEvent(() => navigation.goBack());
  useEffect(() => {
    if (isReminderOn) leave();
  }, [isReminderOn]);
  return children;
}
