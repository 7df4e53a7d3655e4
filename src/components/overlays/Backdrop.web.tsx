import { Animated, StyleSheet, View } from 'react-native';

import type { BackdropProps } from './Backdrop';

/**
 * For the pointer alone: the keyboard has Escape, and a browser would give a new dialog's focus to the
 * first thing that can take it.
 */
export const Backdrop = ({ onPress, style, testID }: BackdropProps) => (
  <View testID={testID} {...{ onClick: onPress }} style={StyleSheet.absoluteFill}>
    <Animated.View style={[styles.fill, style]} />
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
