import { Animated, StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { closable } from '@/components/overlays/closable';
import type { ImageSource } from '@/components/pictures/Image';
import { LogoImage } from '@/components/pictures/LogoImage';
import { colors, spacing } from '@/theme';
import { lightShadow } from '@/theme/shadows';

export const STICKY_HEADER_HEIGHT = 96;

type RetailerDetailsStickyHeaderProps = {
  headerTranslation: Animated.Value;
  logoSource?: ImageSource;
  shopButtonText: string;
  shopButtonOnPress?: () => void;
  /** It stands above the page's edge, where nobody should be led to its button. */
  isHidden?: boolean;
};

/** Keeps the way to the shop in view once the large header has scrolled away. */
export function RetailerDetailsStickyHeader({
  headerTranslation,
  logoSource,
  shopButtonText,
  shopButtonOnPress,
  isHidden = false,
}: RetailerDetailsStickyHeaderProps) {
  const reach = closable(!isHidden);
  return (
    <Animated.View
      {...reach}
      testID="RetailerDetailsStickyHeaderContainer"
      style={[
        styles.bar,
        reach.style,
        // A hidden bar would still darken the top of the page.
        !isHidden && styles.shadow,
        { transform: [{ translateY: headerTranslation }] },
      ]}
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
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    height: STICKY_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing[16],
    backgroundColor: colors.white,
  },
  shadow: {
    ...lightShadow,
    elevation: 8,
  },
});
