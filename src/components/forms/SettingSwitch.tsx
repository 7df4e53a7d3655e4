import { Switch, type SwitchProps } from 'react-native';

import { colors } from '@/theme';

type SettingSwitchProps = Omit<SwitchProps, 'accessibilityLabel'> & {
  label: string | undefined;
};

/** Browsers have a colour of their own for the thumb of a switch that is on. */
const browserColours = { activeThumbColor: colors.white };

/** Its label is for those who don't see the text beside it. */
export const SettingSwitch = ({ label, ...props }: SettingSwitchProps) => (
  <Switch
    accessibilityLabel={label}
    trackColor={{ false: colors.ink100, true: colors.semanticSuccess }}
    thumbColor={colors.white}
    ios_backgroundColor={colors.ink100}
    {...browserColours}
    {...props}
  />
);
