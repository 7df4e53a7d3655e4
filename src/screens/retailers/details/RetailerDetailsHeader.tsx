/*
 * Frames the retailer's information with padding and a divider, and passes all props but the two
 * of its own on to RetailerDetailsInfo. The layout handler sits on the outer view, so the height
 * it reports includes the padding and the divider.
 */
import { Animated, StyleSheet, type LayoutChangeEvent } from 'react-native';

import { Divider } from '@/components/lists/Divider';
import { colors, spacing } from '@/theme';

import { RetailerDetailsInfo, type RetailerInfo } from './RetailerDetailsInfo';

type RetailerDetailsHeaderProps = RetailerInfo & {
  /** Moves the header up and down. */
  headerTranslation?: Animated.Value | Animated.AnimatedInterpolation<number>;
  onLayout?: (event: LayoutChangeEvent) => void;
};

export function RetailerDetailsHeader({
  headerTranslation,
  onLayout,
  ...info
}: RetailerDetailsHeaderProps) {
  // The check is for the object and not its number, so a translation standing at 0 still counts as
  // animated.
  return (
    <Animated.View
      testID={
        headerTranslation
          ? 'RetailerDetailsHeaderAnimatedContainer'
          : 'RetailerDetailsHeaderContainer'
      }
      onLayout={onLayout}
      style={[
        styles.header,
        headerTranslation && { transform: [{ translateY: headerTranslation }] },
      ]}
    >
      <RetailerDetailsInfo {...info} containerStyle={styles.info} />
      <Divider type="solid" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.white, padding: spacing[16] },
  info: { marginBottom: spacing[32] },
});
