/*
 * Slides a bar up from behind the tab bar to show how many setup steps are done, and calls
 * `onPress` when it is tapped. The height of the tab bar, worked out from the safe area and the
 * window width, sets both where the bar rests and how far it has to travel. An effect moves the
 * shared `shift` value whenever visibility or that distance changes, and the same distance, or 0
 * when hidden, goes to `useFoot`. Once the steps are complete nothing is drawn, though the hooks
 * still run.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import { useFoot } from '@/components/messages/messagePlace';
import { Icon } from '@/components/pictures/Icon';
import { useNativeDriver } from '@/components/layout/motion';
import { Text } from '@/components/texts/Text';
import { HomescreenStrings } from '@/strings/home';
import { borderRadius, colors, spacing } from '@/theme';
import { tabBarOptions } from '@/theme/navigationStyles';
import { globalStyles } from '@/theme/textStyles';

export const PROGRESS_BAR_HEIGHT = 52;

type AppSetupProgressBarProps = {
  isVisible: boolean;
  completedSteps: number;
  totalSteps: number;
  onPress: () => void;
};

/** Stands on the tab bar, and leaves the screen with it. */
export function AppSetupProgressBar({
  isVisible,
  completedSteps,
  totalSteps,
  onPress,
}: AppSetupProgressBarProps) {
  const { bottom } = useSafeAreaInsets();
  const { width } = useLayout();
  const { tabBarHeight } = tabBarOptions(bottom, width);
  // The bar rests on top of the tab bar, so it must move down by both heights to clear the bottom
  // edge. With a tab bar of 80 that is 80 + 52 = 132.
  const hidden = tabBarHeight + PROGRESS_BAR_HEIGHT;
  // The function runs on the first render only, so the same animated value lasts through later
  // renders. It starts at its resting place, and a bar that is visible from the start does not
  // slide in.
  const [shift] = useState(() => new Animated.Value(isVisible ? 0 : hidden));

  // A new distance, as after a change of window width, also runs this, so a hidden bar stays fully
  // out of sight.
  useEffect(() => {
    Animated.timing(shift, {
      toValue: isVisible ? 0 : hidden,
      duration: 250,
      useNativeDriver,
    }).start();
  }, [shift, isVisible, hidden]);

  // Hooks must run in the same order on each render, so this call has to stay above the early
  // return.
  useFoot(isVisible ? hidden : 0);

  // With 2 of 3 steps done the text is "2/3" and the fill about 66.7% wide; with 3 of 3 the bar is
  // gone.
  if (completedSteps === totalSteps) return null;
  const count = `${completedSteps}/${totalSteps}`;
  return (
    <Animated.View
      testID="AnimatedWrapper"
      aria-hidden={!isVisible}
      {...{ inert: !isVisible }}
      style={[styles.wrapper, { bottom: tabBarHeight, transform: [{ translateY: shift }] }]}
    >
      <Pressable testID="AppSetupProgressBar" role="button" onPress={onPress} style={styles.bar}>
        <Text style={styles.text}>{HomescreenStrings.appSetupProgressBarLabel}</Text>
        <View testID="AppSetupProgressBar-ProgressBarOuter" style={styles.track}>
          <View
            testID="AppSetupProgressBar-ProgressBarInner"
            style={[styles.fill, { width: `${(completedSteps / totalSteps) * 100}%` }]}
          />
        </View>
        <Text testID="AppSetupProgressBar-StepIndicator" style={styles.text}>
          {count}
        </Text>
        <Icon iconSet="zuny-icons" name="chevron-up" size={16} color={colors.white} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  wrapper: { position: 'absolute', left: 0, right: 0 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[12],
    height: PROGRESS_BAR_HEIGHT,
    paddingHorizontal: spacing[16],
    backgroundColor: '#0B2B39',
  },
  text: { ...globalStyles.preminiMediumFont, ...globalStyles.colorWhite },
  track: {
    flex: 1,
    height: 4,
    borderRadius: borderRadius[2],
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  fill: { height: '100%', backgroundColor: colors.grass },
});
