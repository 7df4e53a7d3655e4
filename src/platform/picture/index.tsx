import type { ImageContentFit } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { fadeDuration } from './fade';
import { fileOf } from './fileOf';
import { Image } from './Image';
import type { PictureProps, PictureResizeMode } from './types';

export { getPictureSize } from './getPictureSize';
export type * from './types';

const fits: Record<PictureResizeMode, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
};

export function Picture({
  source,
  resizeMode = 'cover',
  style,
  onLoad,
  onError,
  accessibilityLabel,
  ...props
}: PictureProps) {
  const { address, scale } = fileOf(source);
  const isFromNet = typeof address === 'string';
  const [settled, setSettled] = useState<typeof address>();
  return (
    <Image
      // Or a late answer for the picture before would count as this one's.
      key={address}
      source={address}
      contentFit={fits[resizeMode]}
      transition={isFromNet ? fadeDuration() : 0}
      style={[isFromNet && settled !== address && styles.expected, style]}
      onLoad={({ source: { width, height } }) => {
        setSettled(address);
        onLoad?.({ width: width / scale, height: height / scale });
      }}
      onError={() => {
        setSettled(address);
        onError?.();
      }}
      accessible={accessibilityLabel !== undefined}
      // A browser's reader would name a picture without a text by its address.
      accessibilityLabel={accessibilityLabel ?? ''}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  /** A faint tint, on whatever ground, marks the place of a picture that is on its way. */
  expected: { backgroundColor: '#9eb5bc38' },
});
