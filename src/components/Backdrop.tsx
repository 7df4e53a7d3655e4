import { Animated, Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

type BackdropProps = {
  onPress: () => void;
  style?: StyleProp<Animated.WithAnimatedValue<ViewStyle>>;
  testID: string;
};

/**
 * Darkens what lies behind a dialog or sheet, which a press on it closes. It comes after the content
 * and is drawn below it, so that a keyboard starts in the content.
 */
export const Backdrop = ({ onPress, style, testID }: BackdropProps) => (
  <Pressable
    testID={testID}
    role="button"
    aria-label="Close"
    onPress={onPress}
    style={styles.window}
  >
    <Animated.View style={[styles.fill, style]} />
  </Pressable>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  window: {
    ...StyleSheet.absoluteFill,
    zIndex: -1,
    // A browser frames what has the focus, here the whole window.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
