/*
 * Draws a bar pinned to the top edge of its container, with a square logo at the right over faint
 * waves. The caller owns the animation: it passes the interpolation that shifts the bar
 * vertically, and the bar keeps no state of its own.
 */
import { Animated, StyleSheet } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Image } from '@/components/pictures/Image';
import { colors, spacing } from '@/theme';

import { WaveTexture } from './WaveTexture';

const LOGO_SIDE = 80;

/**
 * The logo's side plus the padding that `bar` sets above and below it. The two must change
 * together, since nothing else ties this number to the drawn height.
 */
export const STICKY_HEADER_HEIGHT = LOGO_SIDE + 2 * spacing[16];

type TabletStickyHeaderProps = {
  translateY: Animated.AnimatedInterpolation<number>;
  logoUrl?: { uri: string };
};

/** Keeps the cause's logo on view when its header has been scrolled away. */
export function TabletStickyHeader({ translateY, logoUrl }: TabletStickyHeaderProps) {
  const { pageMargin } = useLayout();
  return (
    <Animated.View
      testID="TabletStickyHeader"
      style={[styles.bar, { paddingHorizontal: pageMargin, transform: [{ translateY }] }]}
    >
      <WaveTexture />
      <Image
        source={logoUrl}
        width={LOGO_SIDE}
        height={LOGO_SIDE}
        containerBackgroundColor={colors.white}
        placeHolderImageIcon="cause"
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 10,
    alignItems: 'flex-end',
    paddingVertical: spacing[16],
    overflow: 'hidden',
    backgroundColor: colors.secondary,
  },
});
