import type { ImageStyle, StyleProp } from 'react-native';

export type PictureSize = { width: number; height: number };

export type PictureResizeMode = 'cover' | 'contain' | 'stretch' | 'center';

/** A picture that is kept on the device once it was loaded. */
export type PictureProps = {
  /** A packaged picture, or one from the net. */
  source: number | { uri?: string | null } | null | undefined;
  /** "cover" unless said otherwise. */
  resizeMode?: PictureResizeMode;
  style?: StyleProp<ImageStyle>;
  testID?: string;
  accessibilityLabel?: string;
  /** False for a picture that only decorates. */
  accessible?: boolean;
  /** With the picture's own size. */
  onLoad?: (size: PictureSize) => void;
  onError?: () => void;
};

/** What to load for a picture, and how many of its pixels make one point. */
export type FileOf = (source: PictureProps['source']) => {
  address: string | number | null | undefined;
  scale: number;
};

export type GetPictureSize = (uri: string) => Promise<PictureSize>;
