import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { reportFailure } from '@/core/analytics/reportFailure';

/** Stands in for a screen that has nothing to show: it says why and goes back. */
export function LeaveWithReport({ message }: { message: string }) {
  const navigation = useNavigation();
  useEffect(() => {
    reportFailure(message);
    navigation.goBack();
  }, [message, navigation]);
  return null;
}
