import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { borderWidth, colors, spacing } from '@/theme';

import { Image, type ImageSource } from './Image';

export type LogoImageProps = {
  width: number;
  height: number;
  /** "brand" for a retailer's logo; anything else counts as a cause's. */
  type?: string;
  source?: ImageSource | null;
  containerBackgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  showBorder?: boolean;
};

/** The inner margin by the smaller side of the box. */
const MARGINS: Record<number, number> = {
  56: 6,
  80: spacing[8],
  96: 8,
  120: 12,
  160: 16,
  320: 32,
};

/** The logo of a retailer or a cause. */
export function LogoImage({
  width,
  height,
  type,
  source,
  containerBackgroundColor,
  containerStyle,
  showBorder = false,
}: LogoImageProps) {
  return (
    <Image
      source={source}
      width={width}
      height={height}
      containerBackgroundColor={containerBackgroundColor}
      placeHolderImageIcon={type === 'brand' ? 'department-stores' : 'cause'}
      containerStyle={[
        containerStyle,
        showBorder && styles.border,
        { padding: MARGINS[Math.min(width, height)] ?? MARGINS[80] },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  border: { borderWidth: borderWidth[1], borderColor: colors.ink100 },
});
