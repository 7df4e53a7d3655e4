import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SlidingHeader } from '@/components/headers/SlidingHeader';
import { useLayout } from '@/components/layout/useLayout';
import { Image } from '@/components/pictures/Image';
import { colors, spacing } from '@/theme';

import { STICKY_LOGO_SIDE, type StickyPosition } from './useStickyHeader';
import { WaveTexture } from './WaveTexture';

type TabletStickyHeaderProps = StickyPosition & {
  logoUrl?: { uri: string };
  /** The button of the page's own header, if it is to stay at hand. */
  button?: ReactNode;
};

/** Keeps the cause's logo on view when its header has been scrolled away. */
export function TabletStickyHeader({ logoUrl, button, ...position }: TabletStickyHeaderProps) {
  const { pageMargin } = useLayout();
  return (
    <SlidingHeader
      {...position}
      testID="TabletStickyHeader"
      style={[styles.bar, { paddingHorizontal: pageMargin }]}
    >
      <WaveTexture />
      <View>{button}</View>
      <Image
        source={logoUrl}
        width={STICKY_LOGO_SIDE}
        height={STICKY_LOGO_SIDE}
        containerBackgroundColor={colors.white}
        placeHolderImageIcon="cause"
      />
    </SlidingHeader>
  );
}

const styles = StyleSheet.create({
  bar: { paddingVertical: spacing[16], overflow: 'hidden', backgroundColor: colors.secondary },
});
