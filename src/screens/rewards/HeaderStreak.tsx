/*
 * Draws the streak as a ring with a small badge on its lower edge. The count and the need for an
 * update come from useStreaks, whose getTotalStreak is handed to useOnView. From these one state
 * is worked out at each drawing, and it settles the ring, the badge and the spoken label together.
 * What a press does is left to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { SVG, SvgType } from '@/components/illustrations';
import { useOnView } from '@/components/loading/useOnView';
import { Text } from '@/components/texts/Text';
import { StreakScreenStrings as strings } from '@/strings/rewards';
import { borderWidth, colors } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { useStreaks } from './useStreaks';

/**
 * HeaderButtons looks members up by name with its `place`. `Homepage` is 0, so a test for truth
 * would take it for no state.
 */
export enum HeaderSteakState {
  Homepage,
  Other,
  /** Today is not counted yet. */
  Update,
}

const RING_COLORS = {
  [HeaderSteakState.Homepage]: colors.primary,
  [HeaderSteakState.Other]: '#efefef',
  [HeaderSteakState.Update]: colors.semanticError,
};

type HeaderStreakProps = { defaultState?: HeaderSteakState; onPress?: () => void };

/** The streak as a button of a page's header. */
export function HeaderStreak({
  defaultState = HeaderSteakState.Homepage,
  onPress,
}: HeaderStreakProps) {
  const { currentStreak, shouldUpdateStreak, getTotalStreak } = useStreaks();
  useOnView(getTotalStreak);

  // A pending update outranks the caller's choice: with `Other` passed and an update due, the
  // state is 2, and the badge shows the icon instead of the count.
  const state = shouldUpdateStreak ? HeaderSteakState.Update : defaultState;
  const needsUpdate = state === HeaderSteakState.Update;
  const borderColor = RING_COLORS[state];
  return (
    <Pressable
      role="button"
      aria-label={
        needsUpdate
          ? strings.accessibility.streakToUpdate
          : strings.accessibility.streak(currentStreak)
      }
      hitSlop={8}
      onPress={onPress}
      activeOpacity={0.6}
      style={[styles.button, { borderColor }]}
    >
      <SVG type={SvgType.Streak} svgProps={{ testID: 'StreakIconSvg' }} />
      <View style={[styles.badge, { borderColor }]}>
        {needsUpdate ? (
          <SVG
            type={SvgType.SemanticInfo}
            svgProps={{ fill: colors.semanticError, testID: 'UpdateIconSvg' }}
          />
        ) : (
          // The badge keeps its size, whatever the phone's font setting.
          <Text allowFontScaling={false} overrideFontScaling={1} style={styles.count}>
            {currentStreak}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

const SIZE = 40;
const BADGE_HEIGHT = 16;

/**
 * Absolute offsets count from inside the button's border, so its width is taken off: the badge
 * starts 32 below the outer edge and, being 16 high, ends at 48, 8 below the ring.
 */
const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: borderWidth[1],
    backgroundColor: '#ffffff48',
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: {
    position: 'absolute',
    top: 32 - borderWidth[1],
    left: 24 - borderWidth[1],
    height: BADGE_HEIGHT,
    borderRadius: BADGE_HEIGHT / 2,
    borderWidth: borderWidth[1],
    paddingHorizontal: 6,
    backgroundColor: colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { ...globalStyles.microscopicRegularFont, ...globalStyles.colorInk500, bottom: 1 },
});
