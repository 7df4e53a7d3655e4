import { Animated, StyleSheet } from 'react-native';

import { sideMargin } from '@/components/layout/Breakpoint';
import { Image } from '@/components/pictures/Image';
import { colors, spacing } from '@/theme';

import type { TabletWidth } from './TabletHeader';
import { WaveTexture } from './WaveTexture';

const LOGO_SIDE = 80;

export const STICKY_HEADER_HEIGHT = LOGO_SIDE + 2 * spacing[16];

type TabletStickyHeaderProps = {
  translateY: Animated.AnimatedInterpolation<number>;
  logoUrl?: { uri: string };
  windowWidth: TabletWidth;
};

/** Keeps the cause's logo on view when its header has been scrolled away. */
export const TabletStickyHeader = ({
  translateY,
  logoUrl,
  windowWidth,
}: TabletStickyHeaderProps) => (
  <Animated.View
    testID="TabletStickyHeader"
    style={[
      styles.bar,
      { paddingHorizontal: sideMargin(windowWidth), transform: [{ translateY }] },
    ]}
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
