/*
 * Draws the logo as two paths on one canvas, each in the colour that the chosen variant gives it.
 */
import { Path } from 'react-native-svg';

import { colors } from '@/theme';

import { Canvas } from './Canvas';
import { LogoWithTitleVariant } from './LogoWithTitleVariant';
import { emblem, wordmark } from './shapes/LogoWithTitle';
import type { DrawingProps } from './types';

/**
 * A variant added to the enum needs an entry here, else taking the colours apart below throws on
 * undefined.
 */
const variantColors = {
  [LogoWithTitleVariant.PrimaryInk]: { fontColor: colors.ink500, logoColor: colors.primary },
  [LogoWithTitleVariant.PrimaryWhite]: { fontColor: colors.white, logoColor: colors.primary },
  [LogoWithTitleVariant.Ink]: { fontColor: colors.ink500, logoColor: colors.ink500 },
  [LogoWithTitleVariant.White]: { fontColor: colors.white, logoColor: colors.white },
};

/** The emblem and the name beside it. */
export default function LogoWithTitle(props: DrawingProps) {
  const { fontColor, logoColor } = variantColors[props.variant ?? LogoWithTitleVariant.PrimaryInk];
  // Without a viewBox, another width or height resizes the canvas but not the paths.
  return (
    <Canvas width={160} height={27} fill="none" {...props}>
      <Path fill={fontColor} d={wordmark} />
      <Path fill={logoColor} d={emblem} />
    </Canvas>
  );
}
