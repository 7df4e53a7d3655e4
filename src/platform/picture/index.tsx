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
  return (
    <Image
      source={typeof source === 'number' ? source : source?.uri}
      contentFit={fits[resizeMode]}
      tintColor={tintColor}
      onLoad={({ source: { width, height } }) => onLoad?.({ width, height })}
      onError={() => onError?.()}
      {...props}
    />
  );
}
