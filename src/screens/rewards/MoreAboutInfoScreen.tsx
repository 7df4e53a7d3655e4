/*
 * Draws a scrolling page of questions and answers, with a reminder switch above them for members
 * whose stored push permission is AUTHORISED. The switch takes both its value and its change
 * handler from useStreakReminders, while the texts are fixed. Opening the page is reported once
 * for each mounting.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SettingSwitch } from '@/components/forms/SettingSwitch';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { PushPermissionStatuses } from '@/core/helpers/pushPermission';
import { useAppSelector } from '@/core/store';
import { StreakScreenStrings as strings } from '@/strings/rewards';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { useStreakReminders } from './useStreakReminders';

/**
 * Pairs of question and answer, shown in this order. The question is also the React key, so no two
 * may be the same.
 */
const ANSWERS = [
  [strings.whatStreaks, strings.whatStreaksDesc],
  [strings.whyStreaks, strings.whyStreaksDesc],
  [strings.whatStamps, strings.whatStampsDesc],
];

/**
 * A component of its own, so that useStreakReminders runs just while the switch is shown; a hook
 * could not be called conditionally in the screen itself.
 */
function Reminders() {
  const { isOn, change } = useStreakReminders();
  return (
    <View style={styles.reminders}>
      <Text style={[globalStyles.preminiSemiBoldFont, globalStyles.colorInk500]}>
        {strings.notificationMessage}
      </Text>
      <View style={styles.setting}>
        <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500, styles.label]}>
          {strings.notificationSetting}
        </Text>
        <SettingSwitch label={strings.notificationSetting} value={isOn} onValueChange={change} />
      </View>
    </View>
  );
}

/** Explains streaks and stamps. */
export function MoreAboutInfoScreen() {
  // Nothing but AUTHORISED brings up the switch. PROVISIONAL does not, although the daily task
  // treats it as permission enough.
  const permission = useAppSelector((state) => state.appState.pushNotificationPermission);
  const { isWide } = useLayout();
  const { bottom } = useSafeAreaInsets();
  // The empty list keeps redrawings, such as a change of permission or width, from reporting the
  // page again.
  useEffect(() => {
    Analytics.experimentAction('streaksMoreInfoDisplayed');
  }, []);

  // One distance serves between the blocks and at the top and bottom. The safe area comes on top
  // of it, so a gap of 24 and an inset of 34 leave 58 below the last answer.
  const gap = isWide ? spacing[32] : spacing[24];
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={{
        gap,
        paddingTop: gap,
        paddingHorizontal: isWide ? spacing[32] : spacing[16],
        paddingBottom: gap + bottom,
      }}
    >
      {permission === PushPermissionStatuses.AUTHORISED && <Reminders />}
      {ANSWERS.map(([question, answer]) => (
        <View key={question} style={styles.answer}>
          <Text role="heading" style={[globalStyles.tinySemiBoldFont, globalStyles.colorInk500]}>
            {question}
          </Text>
          <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500]}>{answer}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  reminders: {
    gap: spacing[16],
    padding: spacing[16],
    borderRadius: borderRadius[8],
    backgroundColor: colors.monoCanvas,
  },
  setting: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[16],
    padding: spacing[16],
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[4],
    backgroundColor: colors.white,
  },
  label: { flex: 1 },
  answer: { gap: spacing[8] },
});
