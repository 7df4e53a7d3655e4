import type { StyleProp, ViewStyle } from 'react-native';

import { SettingRow } from '@/components/lists/SettingRow';
import { isIOS } from '@/core/config/device';
import { isMainEdition } from '@/core/config/edition';
import { openReminderSettings } from '@/core/reminder/openReminderSettings';
import { useAppSelector } from '@/core/store';
import { AccountStrings } from '@/strings/account';

/** Leads to the donation reminder. The partner editions for Android come without it. */
export function ReminderRow({
  close,
  containerStyle,
}: {
  close: () => void;
  containerStyle: StyleProp<ViewStyle>;
}) {
  const isReminderOn = useAppSelector((state) => state.appState.DREnabled);
  const experiments = useAppSelector((state) => state.experiments);
  if (!isIOS() && !isMainEdition()) return null;

  // On iOS the extension of the browser may be on or off without the app knowing.
  const status = !isIOS() && {
    secondLineText: isReminderOn
      ? AccountStrings.androidDREnabled
      : AccountStrings.androidDRDisabled,
    showWarning: !isReminderOn,
  };
  return (
    <SettingRow
      iconName="browser-extension"
      iconSize={21}
      firstLineText={AccountStrings.donationReminder}
      {...status}
      containerStyle={containerStyle}
      onPress={() => {
        close();
        openReminderSettings(experiments);
      }}
    />
  );
}
