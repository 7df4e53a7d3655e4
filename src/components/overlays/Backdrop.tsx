import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { NavigationStrings } from '@/strings/navigation';

import { Pressable } from '../buttons/Pressable';

export type BackdropProps = {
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
    onPress={onPress}
    // VoiceOver would touch the middle, where the dialog lies.
    onAccessibilityTap={onPress}
    style={StyleSheet.absoluteFill}
  >
    <Animated.View style={[styles.fill, style]} />
  </Pressable>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
