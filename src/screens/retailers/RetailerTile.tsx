/*
 * Draws one retailer as a card with its logo, name and donation, and a star for favourites. The
 * star is a sibling of the pressable part, not a child, so each has its own handler. The tile
 * keeps no state: presses go to the callbacks together with the values the parent passed in. It is
 * memoised, so it renders again only when a prop or something its hooks read changes.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import { CachedLogoImage } from '@/components/pictures/CachedLogoImage';
import { EMPTY_LINE, Text } from '@/components/texts/Text';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { LOGO_IMAGE_PADDING } from '@/theme/logoPadding';
import { globalStyles } from '@/theme/textStyles';

import { FavouriteStar } from './FavouriteStar';

type RetailerTileProps = {
  name?: string | null;
  imageUrl?: string | null;
  donation?: string | null;
  retailerHash: string;
  /**
   * Not shown on the tile; like `groupName`, it is only handed back to `onPress`.
   */
  cardPosition: number;
  groupName: string;
  isFavourite: boolean;
  cardStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** Without it the tile cannot be pressed, as without `onFavouritePress` its star cannot. */
  onPress?: (name: string, retailerHash: string, cardPosition: number, groupName: string) => void;
  onFavouritePress?: (retailerHash: string) => void;
};

/**
 * Also the key into `LOGO_IMAGE_PADDING`, so another size needs an entry there or the logo's
 * margin becomes `NaN`.
 */
const LOGO_SIZE = 56;
/**
 * The width until the letters grow: 96 × 1.75 is exactly 168, so a larger font scale widens the
 * tile, for example to 192 at 2.
 */
const WIDTH = 168;
/** In a name, with the room beside it. */
export const LONG_WORD = 96;

/** A retailer as the small card of a carousel. */
export const RetailerTile = memo(function RetailerTile({
  name,
  imageUrl,
  donation,
  retailerHash,
  cardPosition,
  groupName,
  isFavourite,
  cardStyle,
  accessibilityLabel,
  onPress,
  onFavouritePress,
}: RetailerTileProps) {
  const { fontScale } = useLayout();
  // A missing name reaches `onPress` and the star as an empty string, while the text shows
  // `EMPTY_LINE` in its place.
  const title = name ?? '';
  // `cardStyle` comes last, so a parent can override the width and margins set here. The handlers
  // are wrapped only if they were given; otherwise `undefined` is passed on.
  return (
    <View style={[styles.tile, { width: Math.max(WIDTH, LONG_WORD * fontScale) }, cardStyle]}>
      <Pressable
        testID="retailerCardButton"
        role="button"
        aria-label={accessibilityLabel}
        onPress={onPress && (() => onPress(title, retailerHash, cardPosition, groupName))}
        activeOpacity={0.6}
        style={styles.content}
      >
        <View style={styles.logo}>
          <CachedLogoImage
            source={imageUrl ? { uri: imageUrl } : null}
            width={LOGO_SIZE}
            height={LOGO_SIZE}
            resizeMode="contain"
            type="brand"
          />
        </View>
        <Text numberOfLines={2} style={styles.name}>
          {title || EMPTY_LINE}
        </Text>
        <Text numberOfLines={2} style={styles.donation}>
          {donation || EMPTY_LINE}
        </Text>
      </Pressable>
      <FavouriteStar
        name={title}
        isFavourite={isFavourite}
        onPress={onFavouritePress && (() => onFavouritePress(retailerHash))}
        size={48}
        testID="retailerCardFavouriteIcon"
      />
    </View>
  );
});

/**
 * The height is a minimum, so larger letters can stretch the tile, and `flexGrow` lets the
 * pressable content fill the room that is left.
 */
const styles = StyleSheet.create({
  tile: {
    minHeight: 120,
    marginTop: spacing[12],
    marginBottom: spacing[16],
    marginRight: spacing[4],
    borderWidth: borderWidth[1],
    borderColor: colors.ink50,
    borderRadius: borderRadius[4],
    backgroundColor: colors.white,
  },
  content: { flexGrow: 1, paddingVertical: spacing[8], paddingHorizontal: spacing[12] },
  // In line with the text, whatever its box keeps free around it.
  logo: { marginLeft: -LOGO_IMAGE_PADDING[LOGO_SIZE] },
  name: {
    ...globalStyles.preminiSemiBoldFont,
    ...globalStyles.colorInk500,
    marginTop: spacing[8],
  },
  donation: { ...globalStyles.preminiRegularFont, ...globalStyles.colorInk400 },
});
