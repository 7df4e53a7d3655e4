import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { Picture } from '@/platform/picture';
import type { PictureProps } from '@/platform/picture/types';
import { colors, spacing } from '@/theme';

type CachedImageProps = Omit<PictureProps, 'source' | 'onError'> & {
  source?: { uri?: string | null } | null;
  /** Nothing stands in for a ground: what lies on it says enough. */
  isGround?: boolean;
};

/** A picture of the content service. A glyph stands in, in the same space, when it cannot be had. */
export function CachedImage({ source, style, isGround = false, ...picture }: CachedImageProps) {
  const address = source?.uri;
  // Kept with its address: another picture gets a try of its own.
  const [broken, setBroken] = useState<string>();

  if (address == null || address === broken) {
    if (isGround) return null;
    const place = StyleSheet.flatten(style) as ViewStyle | undefined;
    const { width, height } = place ?? {};
    const sides = [width, height].filter((side) => typeof side === 'number');
    return (
      <View testID="placeholderContainer" style={[styles.placeholder, place]}>
        <Icon
          iconSet="zuny-icons"
          name="image-and-logoplaceholder"
          size={sides.length > 0 ? Math.min(...sides) : spacing[64]}
          color={colors.ink100}
        />
      </View>
    );
  }
  return <Picture {...picture} source={source} style={style} onError={() => setBroken(address)} />;
}

const styles = StyleSheet.create({
  placeholder: { alignItems: 'center', justifyContent: 'center' },
});
