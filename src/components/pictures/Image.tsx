/*
 * Fits a picture whole into a box and puts a glyph there when the address is missing or its
 * loading failed. The failed address and the measured size are state, each compared with the
 * current address on every render, so a change of source needs no reset. Once a remote picture has
 * loaded, its own size limits how large it is drawn and sets its proportions. The sizing helpers
 * work on numbers only and pass over percentages.
 */
import { useState } from 'react';
import {
  StyleSheet,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Picture } from '@/platform/picture';
import { borderRadius, colors, spacing } from '@/theme';

import { useLayout } from '../layout/useLayout';
import type { GlyphName } from './glyphMaps';
import { Icon } from './Icon';

/** A picture shipped with the app, or the address of a remote one. */
export type ImageSource = number | { uri?: string | null };

type ImageProps = {
  source?: ImageSource | null;
  width?: number;
  /** A text, such as a percentage, makes the box fill its parent. */
  height?: DimensionValue;
  turnOffBorderRadius?: boolean;
  containerBackgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  placeHolderImageIcon?: GlyphName<'zuny-icons'>;
};

/**
 * The first row that fits is taken, so the rows must stay in rising order. Limits are inclusive: a
 * side of 48 gets spacing[8], one of 49 gets spacing[16].
 */
const PLACEHOLDER_PADDINGS = [
  { upTo: 16, padding: spacing[0] },
  { upTo: 24, padding: spacing[2] },
  { upTo: 48, padding: spacing[8] },
  { upTo: 80, padding: spacing[16] },
  { upTo: 160, padding: spacing[24] },
  { upTo: Infinity, padding: spacing[48] },
];

/**
 * Leaves out percentages, missing sizes, NaN and Infinity.
 */
const isNumber = (value: unknown): value is number =>
  typeof value === 'number' && Number.isFinite(value);

/**
 * Math.min of nothing is Infinity, so a list without numbers gives undefined instead, which sets
 * no limit in a style.
 */
const smallest = (...sizes: unknown[]) => {
  const numbers = sizes.filter(isNumber);
  return numbers.length > 0 ? Math.min(...numbers) : undefined;
};

function getPlaceholderImagePadding(shorterSide: number): number {
  const entry = PLACEHOLDER_PADDINGS.find(({ upTo }) => shorterSide <= upTo);
  return entry?.padding ?? spacing[16];
}

/**
 * A box of 80 by 120 has a shorter side of 80 and a padding of 16, so the glyph gets 48. With one
 * side known the padding is always spacing[16]; a side of 24 would then come to -8 and is held at
 * 0.
 */
function placeholderSize(width?: number, height?: DimensionValue): number | undefined {
  const side = smallest(width, height);
  if (side === undefined) return undefined;
  const bothKnown = isNumber(width) && isNumber(height);
  const padding = bothKnown ? getPlaceholderImagePadding(side) : spacing[16];
  return Math.max(side - 2 * padding, 0);
}

/** What tells one picture from another; missing for a remote picture without an address. */
export const addressOf = (source?: ImageSource | null) =>
  typeof source === 'object' ? source?.uri : source;

/** A picture in a fixed box, never cropped; a glyph stands in for one that is missing or broken. */
export function Image({
  source,
  width,
  height,
  turnOffBorderRadius = false,
  containerBackgroundColor,
  containerStyle,
  placeHolderImageIcon = 'image-and-logoplaceholder',
}: ImageProps) {
  const window = useLayout();
  // Both are kept with the address they belong to: a new picture gets a new try and its own size.
  const address = addressOf(source);
  // Holds the address that failed, not a flag: a row used again for another picture tries that one
  // at once.
  const [brokenAddress, setBrokenAddress] = useState<typeof address>();
  const [natural, setNatural] = useState<{ address: string; width: number; height: number }>();
  // A size measured for an earlier address is passed over until the new picture reports its own.
  const size = natural && natural.address === address ? natural : undefined;

  const isShown = Boolean(address) && address !== brokenAddress;

  return (
    <View
      testID="imageContainer"
      style={[
        styles.box,
        { backgroundColor: containerBackgroundColor, width, height },
        turnOffBorderRadius && styles.square,
        typeof height === 'string' && styles.fill,
        containerStyle,
      ]}
    >
      {isShown ? (
        <Picture
          source={source}
          resizeMode="contain"
          style={[
            styles.picture,
            {
              maxWidth: smallest(width, window.width, size?.width),
              maxHeight: smallest(height, window.height, size?.height),
            },
            size && { aspectRatio: size.width / size.height },
          ]}
          onLoad={(loaded) => {
            // Shipped pictures have a number for an address and keep no size. A side of zero is
            // refused because the two are divided for the aspect ratio.
            if (typeof address !== 'string' || !(loaded.width > 0 && loaded.height > 0)) return;
            // From here on a picture 50 wide in a box 200 wide is drawn at most 50 wide, not
            // stretched.
            setNatural({ address, ...loaded });
          }}
          onError={() => setBrokenAddress(address)}
        />
      ) : (
        <View testID="placeholderContainer" style={[styles.placeholder, { width, height }]}>
          <Icon
            iconSet="zuny-icons"
            name={placeHolderImageIcon}
            size={placeholderSize(width, height)}
            color={colors.ink100}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: borderRadius[4],
  },
  square: { borderRadius: 0 },
  fill: { flex: 1, alignSelf: 'stretch' },
  picture: { width: '100%', height: '100%' },
  placeholder: { alignItems: 'center', justifyContent: 'center' },
});
