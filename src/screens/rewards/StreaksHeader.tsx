/*
 * Draws the upper part of the streaks page: an illustration, the day count, an optional sentence,
 * the week as a row of circles and an optional button. Everything arrives through props, and
 * presses go back to the caller. The position in `weeklyStreak` is the day itself: it picks the
 * spoken label and the initial and serves as the key, so the order of the array carries meaning.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { SVG, SvgType } from '@/components/illustrations';
import { centredColumn } from '@/components/layout/centredColumn';
import { Text } from '@/components/texts/Text';
import { StreakScreenStrings as strings } from '@/strings/rewards';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type StreaksHeaderProps = {
  /**
   * Shown as it is given; nothing here compares it with the ticks of the week.
   */
  currentStreak: number;
  /** From Monday on. */
  weeklyStreak: boolean[];
  /**
   * An empty string leaves out the whole text element, so that no gap is kept for it under the
   * heading.
   */
  contentText: string;
  /**
   * Read just when `onPress` is given, yet the caller has to pass it either way.
   */
  buttonText: string;
  /** Without it there is no button. */
  onPress?: () => void;
};

/** The streak, and the days of this week that belong to it. */
export function StreaksHeader({
  currentStreak,
  weeklyStreak,
  contentText,
  buttonText,
  onPress,
}: StreaksHeaderProps) {
  return (
    <View style={styles.header}>
      <SVG type={SvgType.DecoratedStreaks} />
      <View style={styles.texts}>
        <Text role="heading" style={[globalStyles.baseSemiBoldFont, styles.text]}>
          {strings.dayStreak(currentStreak)}
        </Text>
        {contentText !== '' && (
          <Text style={[globalStyles.miniRegularFont, styles.text]}>{contentText}</Text>
        )}
      </View>
      <View style={styles.week}>
        {weeklyStreak.map((isVisited, day) => (
          <View
            key={day}
            accessible
            role="img"
            aria-label={strings.accessibility.day(day, isVisited)}
            style={styles.day}
          >
            <View style={styles.circle}>
              {isVisited && (
                <SVG
                  type={SvgType.DecoratedSemanticSuccess}
                  svgProps={{ width: CIRCLE, height: CIRCLE, testID: 'successIcon' }}
                />
              )}
            </View>
            <Text
              allowFontScaling={false}
              overrideFontScaling={1}
              style={[globalStyles.preminiSemiBoldFont, styles.text]}
            >
              {strings.weekdayInitials[day]}
            </Text>
          </View>
        ))}
      </View>
      {onPress && (
        <Button
          type="secondary"
          hugType="mini"
          text={buttonText}
          onPress={onPress}
          style={styles.button}
        />
      )}
    </View>
  );
}

/**
 * Sets the circle, its radius and the tick within it, as well as the width of the week. It must
 * stand above the styles, which read it as soon as the module loads; the component reads it later,
 * when drawn.
 */
const CIRCLE = 24;

/**
 * The week is at most seven circles, 7 * 24 = 168, and the six gaps between them wide. On a
 * broader page the row stops there and is centred by the header, instead of spreading the days
 * apart.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    ...centredColumn(400),
    gap: spacing[16],
    paddingHorizontal: spacing[16],
    paddingTop: spacing[8],
    paddingBottom: spacing[24],
  },
  texts: { alignItems: 'center', gap: spacing[4] },
  text: { color: colors.ink500, textAlign: 'center' },
  // On the narrowest phones the days move closer together.
  week: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
    maxWidth: 7 * CIRCLE + 6 * spacing[24],
  },
  day: { alignItems: 'center', gap: spacing[4] },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    backgroundColor: colors.white,
  },
  button: { width: '100%' },
});
