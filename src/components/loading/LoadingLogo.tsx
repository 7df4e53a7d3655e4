/*
 * Gives each size letter the side of a square and leaves the pulsing to `LoadingContent`, which it
 * keeps visible.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { borderRadius } from '@/theme';

import { LoadingContent } from './LoadingContent';

const SIDES = { S: 80, M: 160, L: 320 };

export type LoadingLogoSize = keyof typeof SIDES;

type LoadingLogoProps = {
  size?: LoadingLogoSize;
  primaryColor?: string;
  secondaryColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A pulsing square where a logo will appear. */
export function LoadingLogo({ size = 'S', containerStyle, ...colors }: LoadingLogoProps) {
  const side = SIDES[size];
  // The caller's style comes after the square's own, so a `width` in it wins over the 80 of size
  // S.
  return (
    <LoadingContent
      visible
      duration={1500}
      testID={`LoadingLogo-${size}`}
      containerStyle={[
        { width: side, height: side, borderRadius: borderRadius[8] },
        containerStyle,
      ]}
      {...colors}
    />
  );
}
