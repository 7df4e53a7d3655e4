import { Image, type ImageContentFit } from 'expo-image';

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
  tintColor,
  onLoad,
  onError,
  ...props
}: PictureProps) {
  const address = typeof source === 'number' ? source : source?.uri;
  return (
    <Image
      // Or a late answer for the picture before would count as this one's.
      key={address}
      source={address}
      contentFit={fits[resizeMode]}
      tintColor={tintColor}
      onLoad={({ source: { width, height } }) => onLoad?.({ width, height })}
      onError={() => onError?.()}
      {...props}
    />
  );
}
