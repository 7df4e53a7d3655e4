/*
 * Draws a round header button that leads to the rewards tab. The caller's `defaultState` picks the
 * border and background from a table of looks, and without one the homepage look applies. It reads
 * nothing from the store, so whoever draws it decides whether it appears.
 */
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { SVG, SvgType } from '@/components/illustrations';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { RouterStrings } from '@/strings/navigation';
import { borderWidth, colors, spacing } from '@/theme';

/**
 * HeaderButtons finds a member by its name, so `HeaderRewardsState['Other']` gives 1; `Homepage`
 * and `Other` must stay in step with the values of its `place`.
 */
export enum HeaderRewardsState {
  Homepage,
  Other,
  Update,
}

/**
 * Every state needs a row here, as the button takes its border and background colours from nowhere
 * else.
 */
const LOOKS = {
  [HeaderRewardsState.Homepage]: { borderColor: colors.primary, backgroundColor: '#ffffff48' },
  [HeaderRewardsState.Other]: { borderColor: colors.canvas, backgroundColor: colors.canvas },
  [HeaderRewardsState.Update]: { borderColor: colors.primary, backgroundColor: colors.primary },
};

/** The way to the stamp cards for members without a tab for them. */
export const HeaderRewards = ({ defaultState = HeaderRewardsState.Homepage }) => (
  <Pressable
    role="button"
    aria-label={RouterStrings.tabRewards}
    hitSlop={8}
    onPress={() => navigate(ROUTES.RewardsTab)}
    activeOpacity={0.6}
    style={[styles.button, LOOKS[defaultState]]}
  >
    <SVG
      type={SvgType.Rewards}
      svgProps={{ color: colors.white, stroke: colors.ink500, style: styles.drawing }}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: borderWidth[1],
    marginLeft: spacing[4],
    alignItems: 'center',
    justifyContent: 'center',
  },
  drawing: { marginBottom: spacing[4] },
});
