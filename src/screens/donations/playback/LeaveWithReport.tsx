import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';

/** Stands in for a screen that has nothing to show: it says why and goes back. */
export function LeaveWithReport({ message }: { message: string }) {
  const navigation = useNavigation();
  useEffect(() => {
    Analytics.monitoring(Level.Error, { message });
    navigation.goBack();
  }, [message, navigation]);
  return null;
}
