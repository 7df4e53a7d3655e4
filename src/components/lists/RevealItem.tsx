import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

type RevealItemProps = {
  /** Read by the animation itself: changing it needs no new draw. */
  open: SharedValue<boolean | number>;
  children?: ReactNode;
  /** A new key starts a new block. */
  viewKey?: string;
  style?: StyleProp<ViewStyle>;
  duration?: number;
  testId?: string;
};

/** Opens and closes to the natural height of its content. */
export function RevealItem({
  open,
  children,
  viewKey,
  style,
  duration = 500,
  testId,
}: RevealItemProps) {
  const contentHeight = useSharedValue(0);
  const height = useDerivedValue(() =>
    withTiming(contentHeight.get() * Number(open.get()), { duration }),
  );
  const animatedHeight = useAnimatedStyle(() => ({ height: height.get() }));

  return (
    <Animated.View
      key={`reveal_item_${viewKey}`}
      testID={testId}
      style={[styles.block, animatedHeight, style]}
    >
      <View
        style={styles.content}
        onLayout={({ nativeEvent }) => contentHeight.set(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', overflow: 'hidden' },
  content: { position: 'absolute', width: '100%' },
});
