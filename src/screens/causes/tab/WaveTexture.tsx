/*
 * Draws a half-transparent wave picture at the right of its parent, starting above the top edge;
 * it lets touches through and is hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';

import { SVG, SvgType } from '@/components/illustrations';

/** Faint waves behind a header's content. */
export const WaveTexture = () => (
  <View testID="WaveSvg" aria-hidden style={styles.texture}>
    <SVG type={SvgType.WaveFilled} />
  </View>
);

const styles = StyleSheet.create({
  texture: { position: 'absolute', right: 0, top: -80, opacity: 0.5, pointerEvents: 'none' },
});
