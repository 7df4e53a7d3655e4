/*
 * Draws a retailer as a white card with its logo, texts and a favourite star. The star is a
 * sibling of the pressable row, not its child, so the two report their presses separately. Only
 * the row drives the scale animation, but the scale sits on the outer view, so the whole card with
 * its star shrinks together.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import type { ImageSource } from '@/components/pictures/Image';
import { LogoImage } from '@/components/pictures/LogoImage';
import { useScaleAnimation } from '@/components/buttons/useScaleAnimation';
import { borderRadius, colors, spacing, width } from '@/theme';
import { lightShadow } from '@/theme/shadows';

import { FavouriteStar } from './FavouriteStar';
import { RetailerDetailsText } from './RetailerDetailsText';

type RetailerCardProps = {
  name: string;
  /** The line below the name. */
  information: string;
  imageUrl: ImageSource;
  isFavourite: boolean;
  /**
   * Both handlers may be left out; a list does so for entries that are still loading.
   */
  onPress?: () => void;
  onFavouritePress?: () => void;
  accessibilityLabel?: string;
  /**
   * Also names the outer view: 'RetailerCard' gives 'RetailerCardContainer'.
   */
  testID?: string;
};

/** Where the texts would get less, they go below the logo. */
const LONG_WORD = 104;

/** A retailer as the row of a list. */
export function RetailerCard({
  name,
  information,
  imageUrl,
  isFavourite,
  onPress,
  onFavouritePress,
  accessibilityLabel,
  testID = 'RetailerCard',
}: RetailerCardProps) {
  const { scale, scaleDown, scaleUp } = useScaleAnimation();
  // The room demanded for the texts grows with the member's font size: at a scale of 1.5 it is 104
  // × 1.5 = 156. If that does not fit beside the logo, the row wraps.
  const { fontScale } = useLayout();
  return (
    <Animated.View testID={`${testID}Container`} style={[styles.card, { transform: [{ scale }] }]}>
      <Pressable
        testID={testID}
        role="button"
        aria-label={accessibilityLabel}
        onPress={onPress}
        onPressIn={scaleDown}
        onPressOut={scaleUp}
        style={styles.row}
      >
        <LogoImage
          source={imageUrl}
          width={width[80]}
          height={width[80]}
          type="brand"
          containerBackgroundColor={colors.white}
          containerStyle={styles.logo}
        />
        <View style={[styles.text, { minWidth: LONG_WORD * fontScale }]}>
          <RetailerDetailsText name={name} information={information} />
        </View>
      </Pressable>
      <FavouriteStar
        name={name}
        isFavourite={isFavourite}
        onPress={onFavouritePress}
        size={40}
        drawingTestID={`${name}FavouriteIcon`}
      />
    </Animated.View>
  );
}

/**
 * `flexWrap` on the row and the minimum width of the texts work together: without wrapping, the
 * texts would be squeezed or overflow instead of moving down. `alignContent` centres the wrapped
 * lines within `minHeight`, and `flex: 1` gives the texts the rest of their line.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.white,
    borderRadius: borderRadius[4],
    ...lightShadow,
    elevation: 2,
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    minHeight: 120,
    padding: spacing[16],
  },
  logo: { marginRight: spacing[8] },
  text: { flex: 1 },
});
