/*
 * Draws a labelled switch for fingerprint sign-in, or nothing where it does not apply. It holds no
 * state: the value comes in as enableBiometrics and each change goes out through onChange, so the
 * parent decides what a flip means.
 */
import { StyleSheet, View } from 'react-native';

import { SettingSwitch } from '@/components/forms/SettingSwitch';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import type { SensorType } from '@/platform/biometrics';
import { LoginScreenStrings } from '@/strings/signIn';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { BiometricEnrolmentOptions } from './types';

type BiometricsSwitchProps = Omit<BiometricEnrolmentOptions, 'isBiometricsPermissionCheck'> & {
  onChange: (isOn: boolean) => void;
};

const isOffered = (sensorType?: SensorType | null) =>
  sensorType === 'TouchID' || sensorType === 'Biometrics';

/** Offers to sign in with a fingerprint from now on. Face ID asks for itself, after the sign-in. */
export function BiometricsSwitch({
  enableBiometrics,
  sensorType,
  isEnabled,
  isBiometrcisDisplayPrompt,
  onChange,
}: BiometricsSwitchProps) {
  // One reason is enough to hide it: no sensor, a sensor of another kind, a key pair already on
  // the device, or an enrolment that has run before. A 'TouchID' device with both flags false
  // shows it; 'FaceID' does not, whatever the flags.
  if (!sensorType || !isOffered(sensorType) || isEnabled || isBiometrcisDisplayPrompt) return null;
  const label = LoginScreenStrings.useBiometris[sensorType];
  return (
    <View testID="switchContainer" style={styles.row}>
      <SettingSwitch label={label} value={enableBiometrics} onValueChange={onChange} />
      <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500]}>{label}</Text>
      <Icon name="touch-id" iconSet="zuny-icons" size={24} color={colors.ink500} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing[12] },
});
