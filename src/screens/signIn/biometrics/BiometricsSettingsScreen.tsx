/*
 * Shows whether this member can sign in with the device's sensor and lets them switch that on or
 * off. What is drawn comes from the stored wish and key pair that useBiometrics reads, overlaid by
 * local state once the member touches the switch. Switching on without a usable key pair runs an
 * enrolment, and its outcome then corrects both the switch and the stored wish. Switching off only
 * withdraws the wish and leaves the key pair in place, so a later switch-on needs no new
 * enrolment.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BenefitsCard } from '@/components/cards/BenefitsCard';
import { SettingSwitch } from '@/components/forms/SettingSwitch';
import { useLayout } from '@/components/layout/useLayout';
import { Divider } from '@/components/lists/Divider';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { adobeTrackState } from '@/core/analytics/tracking';
import { AppConfig } from '@/core/config/AppConfig';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { storage } from '@/platform/storage';
import { AccountStrings } from '@/strings/account';
import { BiometricsSettingsStrings as strings } from '@/strings/signIn';
import { colors, spacing, textColors, width } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { enrollUserBiometricsInAppSettings, setBiometricPermissionCheckFlag } from './enrolment';
import { useBiometrics } from './useBiometrics';

/** Lets a member sign in with a fingerprint or their face, or stop it. */
export function BiometricsSettingsScreen() {
  const dispatch = useAppDispatch();
  const { isTabletDevice } = useLayout();
  // A string, because the key's owner is compared with it by strict equality: user id 42 has to
  // match the owner '42'.
  const memberId = useAppSelector((state) => String(state.appState.user.id));
  const { sensorType, isEnabled, isBiometricsPermissionCheck, keyOwner } = useBiometrics();
  // Set once an enrolment here succeeds, so that hasKeys turns true whatever useBiometrics read
  // earlier.
  const [isRegistered, setIsRegistered] = useState(false);
  // Undefined until the switch is first used; up to then the stored wish decides.
  const [choice, setChoice] = useState<boolean>();
  const [isEnrolling, setIsEnrolling] = useState(false);

  // Without a key pair on the device there is nothing to sign in with, and one of an earlier member
  // would open their account.
  const hasKeys = isRegistered || (isEnabled && keyOwner === memberId);
  // With a stored wish of true but a key owner '41' and member '42', hasKeys is false and the
  // switch starts off. A choice made here wins over both, even over false, hence ?? and not ||.
  const isSwitchedOn = choice ?? (isBiometricsPermissionCheck && hasKeys);
  // While an enrolment runs, the switch is already on but hasKeys is still false, so the status
  // line keeps saying disabled until the key is registered.
  const isActive = isSwitchedOn && hasKeys;

  useEffect(() => {
    Analytics.account('displayedBiometric');
    adobeTrackState('Biometrics settings');
    // The store hides the warning only after the flag has been saved; if saving fails, the warning
    // stays and the failure is reported.
    storage.setItem(AppConfig.biometricsWarningShownKey, 'true').then(
      () => dispatch({ type: ACTIONS.SetBiometricsWarningVisible, payload: false }),
      (error) => reportFailure('Failed to save flag for biometrics warning', error),
    );
  }, [dispatch]);

  // The stored wish and the shown one change together, so the switch never shows something other
  // than what was last requested to be saved here.
  const choose = (isOn: boolean) => {
    setBiometricPermissionCheckFlag(isOn);
    setChoice(isOn);
  };

  const toggle = async (isOn: boolean) => {
    choose(isOn);
    Analytics.account(isOn ? 'toggleBiometricsOn' : 'toggleBiometricsOff');
    if (!isOn || hasKeys) return;
    // Disables the switch until the answer is in, so that a second enrolment cannot be started
    // from it.
    setIsEnrolling(true);
    // Has to be taken before the await: it watches the session in which the member flipped the
    // switch.
    const isOver = requestHandler.watchSession();
    // Because of the return above, hasKeys is false here. A pair belonging to another member
    // therefore does not stop the enrolment, which creates a new pair in its place. The result is
    // true, false for a declined prompt or registration, or null for a failure.
    const isNowRegistered = await enrollUserBiometricsInAppSettings(
      { sensorType, isEnabled: hasKeys },
      memberId,
    );
    // The next member's wish is their own.
    if (isOver()) return;
    setIsEnrolling(false);
    if (isNowRegistered) setIsRegistered(true);
    // Also when it was: a former member's late answer may have changed the wish meanwhile.
    choose(Boolean(isNowRegistered));
  };

  // Covers both null and undefined. It comes after the hooks, which must run in the same order on
  // every render.
  if (!sensorType) return null;
  const name = AccountStrings.biometricsInfo[sensorType];
  const text = [globalStyles.miniRegularFont, globalStyles.colorInk500];
  const statusColor = isActive ? textColors.success : textColors.error;

  return (
    <View
      testID="BiometricsScreenContainer"
      style={[styles.screen, { paddingHorizontal: spacing[isTabletDevice ? 32 : 16] }]}
    >
      <View testID="CardWrapper" style={styles.card}>
        <BenefitsCard
          mediaComponent={
            <Icon
              name={sensorType === 'FaceID' ? 'face-id' : 'touch-id'}
              iconSet="zuny-icons"
              size={48}
              color={colors.ink500}
            />
          }
          title={strings.loginQuicker}
          titleStyle={[globalStyles.miniSemiBoldFont, globalStyles.colorInk500, styles.title]}
          subTitle={strings.description(name)}
          subTitleStyle={[text, styles.centred]}
        />
      </View>
      <Divider type="solid" lineStyle={styles.divider} />
      <View testID="StatusContainer" style={styles.row}>
        <Icon
          name={isActive ? 'semantic-success' : 'semantic-warning'}
          iconSet="zuny-icons"
          size={width[24]}
          color={statusColor}
        />
        <Text style={[text, styles.status, { color: statusColor }]}>
          {(isActive ? strings.enabledSensor : strings.disabledSensor)[sensorType]}
        </Text>
      </View>
      <Text style={[text, styles.description]}>
        {isActive ? strings.enabledDescription(name) : strings.disabledDescription(name)}
      </Text>
      <View testID="BiometricsSwitchContainer" style={styles.row}>
        <SettingSwitch
          testID="BiometricsSwitch"
          label={name}
          value={isSwitchedOn}
          disabled={isEnrolling}
          onValueChange={toggle}
          style={styles.switch}
        />
        <Text style={text}>{isSwitchedOn ? strings.enabled : strings.disabled}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flexGrow: 1,
    paddingVertical: spacing[24],
  },
  card: { alignItems: 'center', marginBottom: spacing[32] },
  title: { textAlign: 'center', padding: spacing[12], marginTop: spacing[12] },
  centred: { textAlign: 'center' },
  // The line would otherwise grow with the screen.
  divider: { flexGrow: 0, marginBottom: spacing[32] },
  row: { flexDirection: 'row', alignItems: 'center' },
  status: { marginLeft: spacing[8], flexShrink: 1 },
  description: { marginVertical: spacing[16] },
  switch: { marginRight: spacing[12] },
});
