/*
 * Lays a translucent sheet with a spinner over whatever its parent shows.
 */
import { StyleSheet, View } from 'react-native';

import { colors, height } from '@/theme';

import { Loader } from './Loader';

/** Covers its parent while the data of a screen loads. */
export function FullScreenSpinner() {
  return (
    <View testID="LoadingIndicator" style={styles.layer}>
      <Loader size={height[40]} color={colors.secondary} />
    </View>
  );
}

/**
 * The absolute position keeps the layer from moving its siblings. Its opacity applies to the
 * spinner too, as that is its child.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.monoCanvas,
    opacity: 0.7,
  },
});
