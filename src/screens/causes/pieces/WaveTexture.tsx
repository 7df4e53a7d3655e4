/*
 * Lays a half-transparent wave drawing in its parent's top right corner, hidden from screen
 * readers.
 */
import { StyleSheet, View } from 'react-native';

import { SVG, SvgType } from '@/components/illustrations';

/** Faint waves behind a header's content. */
export const WaveTexture = () => (
  <View testID="WaveSvg" aria-hidden style={styles.texture}>
    <SVG type={SvgType.WaveFilled} />
  </View>
);

/**
 * Absolute placement keeps the drawing from taking up room in the parent's layout, and touches
 * pass through it.
 */
const styles = StyleSheet.create({
  texture: { position: 'absolute', top: 0, right: 0, opacity: 0.5, pointerEvents: 'none' },
});
