/*
 * Renders a glyph and a fixed caption as one button that shrinks while pressed. The press goes
 * straight to the caller's callback; nothing is reported or remembered here. The press-in and
 * press-out handlers drive the scale of the inner row, so the pressable area itself keeps its
 * size.
 */
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { ActivityUserActionStrings } from '@/strings/activity';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Icon } from '../pictures/Icon';
import { Text } from '../texts/Text';
import { Pressable } from './Pressable';
import { useScaleAnimation } from './useScaleAnimation';

type ActivityReportProps = {
  onPress?: () => void;
  accessibilityLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The button that reports an activity. */
export function ActivityReport({
  onPress,
  accessibilityLabel,
  containerStyle,
}: ActivityReportProps) {
  // The hook makes its animated value once per mounted component, so a render in the middle of a
  // press does not reset the scale.
  const { scale, scaleDown, scaleUp } = useScaleAnimation();
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      hitSlop={spacing[12]}
      onPress={onPress}
      onPressIn={scaleDown}
      onPressOut={scaleUp}
      style={containerStyle}
    >
      <Animated.View style={[styles.row, { transform: [{ scale }] }]}>
        <Icon
          iconSet="zuny-icons"
          name="report"
          size={20}
          color={colors.ink400}
          style={styles.icon}
        />
        <Text style={[globalStyles.miniLightFont, globalStyles.colorInk400]}>
          {ActivityUserActionStrings.reportPost}
        </Text>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: spacing[8] },
});
