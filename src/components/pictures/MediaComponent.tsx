/*
 * Turns the media fields of a content entry into one of three renderers, chosen by `mediaType`.
 * Each known kind first checks for the address or id it needs and gives null without it, while an
 * unknown or absent kind gives an empty marked view. Pictures go through a block of their own,
 * which picks a variant by device and orientation and remembers an address that failed. Animations
 * and videos share `mediaWidth`, whereas pictures have their own width, height and resize mode.
 */
import { useState } from 'react';
import { View, type DimensionValue } from 'react-native';

import { Picture } from '@/platform/picture';
import type { PictureResizeMode } from '@/platform/picture/types';

import { useLayout } from '../layout/useLayout';
import { Animation } from './Animation';
import { ModularVideo } from './ModularVideo';

type PictureVariants = {
  phone?: { url?: string } | null;
  tabletPortrait?: { url?: string } | null;
  tabletLandscape?: { url?: string } | null;
};

type MediaComponentProps = {
  /** "image", "lottie" or "video". */
  mediaType?: string;
  image?: PictureVariants | null;
  imageWidth?: DimensionValue;
  imageHeight?: DimensionValue;
  imageResizeMode?: PictureResizeMode;
  lottie?: { file?: { url?: string; uid?: string } | null } | null;
  lottieAutoPlay?: boolean;
  /** The video's id at the player. */
  videoUrl?: string;
  videoAutoPlay?: boolean;
  /** Of animations and videos. */
  mediaWidth?: number;
};

type PictureBlockProps = {
  variants: PictureVariants;
  width: DimensionValue;
  height: DimensionValue;
  resizeMode: PictureResizeMode;
};

function PictureBlock({ variants, width, height, resizeMode }: PictureBlockProps) {
  const { isTabletDevice, isLandscape } = useLayout();
  // Falls back from the most specific variant to the phone's. A tablet on its side without a
  // landscape entry takes the portrait one, and a phone gets the phone entry however it is held.
  const variant =
    (isTabletDevice && isLandscape && variants.tabletLandscape) ||
    (isTabletDevice && variants.tabletPortrait) ||
    variants.phone;
  const address = variant?.url;
  // Keeps the address that failed, not a mere flag, so that a different address is tried at once
  // with nothing to reset. If "portrait" fails and the tablet is turned, "landscape" differs from
  // it and is drawn.
  const [brokenAddress, setBrokenAddress] = useState<string>();

  if (!address || address === brokenAddress) return null;
  return (
    <Picture
      testID="ImageMedia"
      source={{ uri: address }}
      resizeMode={resizeMode}
      style={{ width, height }}
      onError={() => setBrokenAddress(address)}
    />
  );
}

/** The picture, animation or video that a content entry names. */
export function MediaComponent({
  mediaType,
  image,
  imageWidth = '100%',
  imageHeight = '100%',
  imageResizeMode = 'cover',
  lottie,
  lottieAutoPlay = true,
  videoUrl,
  videoAutoPlay = true,
  mediaWidth = 0,
}: MediaComponentProps) {
  const { isTabletDevice } = useLayout();

  switch (mediaType) {
    case 'image':
      if (!image) return null;
      return (
        <PictureBlock
          variants={image}
          width={imageWidth}
          height={imageHeight}
          resizeMode={imageResizeMode}
        />
      );
    case 'lottie': {
      const { url, uid = '' } = lottie?.file ?? {};
      if (!url) return null;
      return (
        <Animation
          data={{ image: { filename: url, uid } }}
          platform={{ width: mediaWidth, isTablet: isTabletDevice }}
          autoPlay={lottieAutoPlay}
        />
      );
    }
    case 'video':
      if (!videoUrl) return null;
      return (
        <ModularVideo
          data={{ embedId: videoUrl }}
          platform={{ width: mediaWidth }}
          autoPlay={videoAutoPlay}
        />
      );
    default:
      return <View testID="DefaultView" />;
  }
}
