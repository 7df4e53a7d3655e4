import type { ImageSourcePropType } from 'react-native';

export type QRCodeProps = {
  value: string;
  size?: number;
  /** Error correction, from the least to the most. */
  ecl?: 'L' | 'M' | 'Q' | 'H';
  color?: string;
  logo?: ImageSourcePropType;
  logoSize?: number;
  logoBorderRadius?: number;
  logoMargin?: number;
  logoBackgroundColor?: string;
};
