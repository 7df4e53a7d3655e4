/*
 * Draws a bordered card with one sentence and two pill buttons, and leaves what follows a press to
 * the two callbacks of its parent. It keeps no state; its one side effect is an analytics event
 * when it mounts.
 */
import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { AndroidDRPromptStrings } from '@/strings/reminder';
import { borderRadius, borderWidth, colors, spacing, textColors } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type PillProps = {
  text: string;
  onPress: () => void;
  /**
   * Applied after the base label style, so it wins where both set the same property.
   */
  textStyle: StyleProp<TextStyle>;
  isFilled?: boolean;
};

/**
 * Both variants set a border colour over the same border width, so filled and outlined pills keep
 * the same size. hitSlop widens the touch area beyond the drawn edge without moving the layout.
 */
const Pill = ({ text, onPress, textStyle, isFilled = false }: PillProps) => (
  <Pressable
    role="button"
    hitSlop={spacing[4]}
    onPress={onPress}
    activeOpacity={0.6}
    style={[styles.pill, isFilled ? styles.filled : styles.outlined]}
  >
    <Text style={[styles.label, textStyle]}>{text}</Text>
  </Pressable>
);

type AndroidDRPromptProps = { onPressTurnOn: () => void; onPressNotNow: () => void };

/** Tells the member that the donation reminder is off. */
export function AndroidDRPrompt({ onPressTurnOn, onPressNotNow }: AndroidDRPromptProps) {
  // The empty dependency list ties the event to mounting: rerenders with new callbacks send
  // nothing more, but unmounting and mounting the prompt again counts as another display.
  useEffect(() => {
    Analytics.experimentAction('DROffPanelDisplayed');
  }, []);

  // The emphasised middle part is a Text nested in a Text, so it flows and wraps with the sentence
  // instead of becoming a block of its own. JSX drops the line breaks between the three parts, so
  // any space between them has to be in the strings themselves.
  return (
    <View style={styles.band}>
      <View style={styles.card}>
        <Text style={styles.text}>
          {AndroidDRPromptStrings.descriptionPartOne}
          <Text style={styles.off}>{AndroidDRPromptStrings.descriptionPartTwo}</Text>
          {AndroidDRPromptStrings.descriptionPartThree}
        </Text>
        <View style={styles.pills}>
          <Pill
            isFilled
            text={AndroidDRPromptStrings.turnOn}
            textStyle={styles.turnOn}
            onPress={onPressTurnOn}
          />
          <Pill
            text={AndroidDRPromptStrings.notNow}
            textStyle={styles.notNow}
            onPress={onPressNotNow}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * Pills have a minHeight rather than a fixed height, so a label that wraps or uses a large system
 * font makes them grow instead of being cut off. flexShrink lets both give way when their labels
 * are too long for one row.
 */
const styles = StyleSheet.create({
  band: {
    backgroundColor: colors.white,
    paddingHorizontal: spacing[16],
    paddingVertical: spacing[12],
  },
  card: {
    gap: spacing[12],
    padding: spacing[16],
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[8],
  },
  text: { ...globalStyles.preminiRegularFont, ...globalStyles.colorInk500 },
  off: { ...globalStyles.preminiSemiBoldFont, color: textColors.error },
  pills: { flexDirection: 'row', gap: spacing[8] },
  pill: {
    flexShrink: 1,
    minHeight: spacing[40],
    justifyContent: 'center',
    paddingHorizontal: spacing[16],
    paddingVertical: spacing[8],
    borderRadius: 20,
    borderWidth: borderWidth[1],
  },
  filled: { backgroundColor: colors.primary, borderColor: colors.primary },
  outlined: { backgroundColor: colors.white, borderColor: colors.ink100 },
  label: { textAlign: 'center' },
  turnOn: { ...globalStyles.preminiSemiBoldFont, ...globalStyles.colorInk500 },
  notNow: { ...globalStyles.preminiRegularFont, ...globalStyles.colorInk400 },
});
