/*
 * Draws a bar with the retailer's logo and a shop button inside SlidingHeader. The caller owns the
 * animated value and decides when the bar is hidden. This component holds no state: it hands the
 * translation on and turns isHidden into both isShown and the choice of shadow.
 */
import { StyleSheet, type Animated } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { SlidingHeader } from '@/components/headers/SlidingHeader';
import type { ImageSource } from '@/components/pictures/Image';
import { LogoImage } from '@/components/pictures/LogoImage';
import { colors, spacing } from '@/theme';
import { lightShadow } from '@/theme/shadows';

/**
 * The bar's style reads this too, so an importer gets the drawn height. The logo, 80 high, leaves
 * 16 of it free.
 */
export const STICKY_HEADER_HEIGHT = 96;

type RetailerDetailsStickyHeaderProps = {
  headerTranslation: Animated.Value | Animated.AnimatedInterpolation<number>;
  logoSource?: ImageSource;
  shopButtonText: string;
  shopButtonOnPress?: () => void;
  /**
   * Left out, it counts as false: the bar is shown, with its shadow.
   */
  isHidden?: boolean;
};

/** Keeps the way to the shop in view once the large header has scrolled away. */
export const RetailerDetailsStickyHeader = ({
  headerTranslation,
  logoSource,
  shopButtonText,
  shopButtonOnPress,
  isHidden = false,
}: RetailerDetailsStickyHeaderProps) => (
  <SlidingHeader
    testID="RetailerDetailsStickyHeaderContainer"
    translateY={headerTranslation}
    isShown={!isHidden}
    // A hidden bar would still darken the top of the page.
    style={[styles.bar, !isHidden && styles.shadow]}
  >
    <LogoImage
      source={logoSource}
      width={80}
      height={80}
      type="brand"
      containerBackgroundColor={colors.white}
    />
    <Button
      testID="ShopButton"
      type="primary"
      hugType="tiny"
      text={shopButtonText}
      onPress={shopButtonOnPress}
    />
  </SlidingHeader>
);

const styles = StyleSheet.create({
  bar: {
    height: STICKY_HEADER_HEIGHT,
    paddingHorizontal: spacing[16],
    backgroundColor: colors.white,
  },
  shadow: { ...lightShadow, elevation: 8 },
});
