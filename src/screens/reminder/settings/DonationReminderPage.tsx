import { createContext, useContext, type ReactNode } from 'react';
import { useRoute } from '@react-navigation/native';

import { AndroidDRScreen } from './AndroidDRScreen';
import { DonationReminderTrayModal } from './DonationReminderTrayModal';

const IsAndroidTray = createContext(false);

/** Whoever opens the tray says whether it is Android's, and says it to the stack, not to its page. */
export function DonationReminderTray({ children }: { children: ReactNode }) {
  const { isAndroidDR } = (useRoute().params ?? {}) as { isAndroidDR?: boolean };
  return <IsAndroidTray value={isAndroidDR === true}>{children}</IsAndroidTray>;
}

export const DonationReminderPage = () =>
  useContext(IsAndroidTray) ? <AndroidDRScreen /> : <DonationReminderTrayModal />;
