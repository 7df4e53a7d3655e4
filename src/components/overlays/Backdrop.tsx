import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { NavigationStrings } from '@/strings/navigation';

import { Pressable } from '../buttons/Pressable';

type BackdropProps = {
  onPress: () => void;
  style?: StyleProp<Animated.WithAnimatedValue<ViewStyle>>;
  testID: string;
};

/** Darkens what lies behind a dialog or sheet, which a press on it closes. */
export const Backdrop = ({ onPress, style, testID }: BackdropProps) => (
  <Pressable
    testID={testID}
    role="button"
    aria-label={NavigationStrings.close}
    // The Tab key leads through the content alone.
    focusable={false}
    onPress={onPress}
    style={[StyleSheet.absoluteFill, styles.noFrame]}
  >
    <Animated.View style={[styles.fill, style]} />
  </Pressable>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // A browser gives the focus of a new dialog to its first element and frames it: the whole window.
  noFrame: { outlineStyle: 'solid', outlineWidth: 0 },
});
