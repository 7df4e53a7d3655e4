import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/platform/picture';
import type { PictureResizeMode } from '@/platform/picture/types';
import { colors } from '@/theme';
import { LOGO_IMAGE_PADDING } from '@/theme/logoPadding';

import type { GlyphName } from './glyphMaps';
import { Icon } from './Icon';
import { addressOf, type ImageSource } from './Image';

type CachedLogoImageProps = {
  width: number;
  height: number;
  source?: ImageSource | null;
  resizeMode?: PictureResizeMode;
  /** "brand" for a retailer's logo, another text for a cause's. */
  type?: string;
  testID?: string;
};

const placeholderFor = (type?: string): GlyphName<'zuny-icons'> => {
  if (!type) return 'image-and-logoplaceholder';
  return type === 'brand' ? 'department-stores' : 'cause';
};

/** A logo for lists and carousels: loaded once, then kept on the device. */
export function CachedLogoImage({
  width,
  height,
  source,
  resizeMode,
  type,
  testID,
}: CachedLogoImageProps) {
  const padding = LOGO_IMAGE_PADDING[width] ?? LOGO_IMAGE_PADDING[80];
  // Lists use their rows again: a logo that failed must not hide the next one.
  const address = addressOf(source);
  const [brokenAddress, setBrokenAddress] = useState<typeof address>();

  if (!address || address === brokenAddress) {
    return (
      <View testID="placeholderContainer" style={[styles.placeholder, { width, height }]}>
        <Icon
          iconSet="zuny-icons"
          name={placeholderFor(type)}
          size={Math.min(width, height) - 2 * padding}
          color={colors.ink100}
        />
      </View>
    );
  }
  return (
    <View style={{ width, height, padding }}>
      <Picture
        source={source}
        resizeMode={resizeMode}
        testID={testID}
        style={styles.picture}
        onError={() => setBrokenAddress(address)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
});
