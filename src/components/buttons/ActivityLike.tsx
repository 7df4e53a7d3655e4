/*
 * Renders a like control as a checkbox: a glyph and a count that shrink together while pressed. It
 * keeps no liked state of its own; a press only calls back, and the look changes once the parent
 * passes new props. The scale comes from useScaleAnimation, whose two callbacks hang on press-in
 * and press-out.
 */
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ActivityUserActionStrings } from '@/strings/activity';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { SVG } from '../illustrations';
import { Text } from '../texts/Text';
import { Pressable } from './Pressable';
import { useScaleAnimation } from './useScaleAnimation';

type ActivityLikeProps = {
  onPress?: () => void;
  likeCount: number;
  /**
   * Left out, it follows the count: 3 likes draw the glyph as liked, 0 as not liked. An explicit
   * false wins, so 3 likes with false are drawn as not liked.
   */
  isLiked?: boolean;
  accessibilityLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The like button of an activity, with the number of likes. */
export function ActivityLike({
  onPress,
  likeCount,
  isLiked = likeCount > 0,
  accessibilityLabel,
  containerStyle,
}: ActivityLikeProps) {
  const { scale, scaleDown, scaleUp } = useScaleAnimation();
  return (
    <Pressable
      role="checkbox"
      aria-label={accessibilityLabel}
      aria-checked={isLiked}
      hitSlop={spacing[12]}
      onPress={onPress}
      onPressIn={scaleDown}
      onPressOut={scaleUp}
      style={containerStyle}
    >
      <Animated.View style={[styles.row, { transform: [{ scale }] }]}>
        <View style={styles.hand}>
          <SVG
            type="Like"
            svgProps={{
              color: isLiked ? colors.primary : undefined,
              stroke: isLiked ? colors.ink500 : colors.ink400,
              testID: isLiked ? 'liked-icon' : 'not-liked-icon',
            }}
          />
        </View>
        <Text
          numberOfLines={1}
          ellipsizeMode="tail"
          style={[globalStyles.tinyLightFont, globalStyles.colorInk400, styles.count]}
        >
          {ActivityUserActionStrings.likesCount(likeCount)}
        </Text>
      </Animated.View>
    </Pressable>
  );
}

/**
 * The glyph's box is fixed while the count may shrink, so a long count ends in an ellipsis on its
 * single line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  hand: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: spacing[4],
  },
  count: { flexShrink: 1 },
});
