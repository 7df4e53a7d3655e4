/*
 * Builds the app's ready-made text styles by crossing a table of sizes with the weights each one
 * comes in. A weight supplies the font family, a step of the type scale supplies the measures, and
 * both are merged under a generated name. Colour and background styles are then added to the same
 * object. The device is asked once, while the module loads, so the results are constants from then
 * on.
 */
import type { TextStyle } from 'react-native';
import { isIOS, isTablet } from '@/core/config/device';
import type { FontFamily } from './fonts';
import {
  colors,
  fontSize,
  fontWeight,
  letterSpacing,
  lineHeight,
  spacing,
  type TypeStep,
} from './scale';

/** The room between the screen's edge and its content. */
export const sidePadding = isTablet() ? spacing[96] : spacing[16];

type Weight = keyof typeof fontWeight;

/**
 * A font loaded while the app runs brings one file per family name, on iOS too. So each weight is
 * asked for by its own name everywhere; iOS is told the weight as well, or it would pick another.
 */
const fontFamily = (android: FontFamily, ios: FontFamily, weight: Weight): TextStyle =>
  isIOS() ? { fontFamily: ios, fontWeight: `${fontWeight[weight]}` } : { fontFamily: android };

/**
 * The keys must read "font" plus a weight as the size table spells it, since the styles look them
 * up by that pattern. Default and heavy use different files per platform: heavy is Medium on
 * Android and SemiBold on iOS.
 */
export const fontFamilyStyles = {
  fontDefault: fontFamily('SofiaPro-Medium', 'SofiaPro-Regular', 'default'),
  fontHeavy: fontFamily('SofiaPro-Medium', 'SofiaPro-SemiBold', 'heavy'),
  fontLight: fontFamily('SofiaPro-Light', 'SofiaPro-Light', 'light'),
  fontRegular: fontFamily('SofiaPro-Regular', 'SofiaPro-Regular', 'regular'),
  fontMedium: fontFamily('SofiaPro-Medium', 'SofiaPro-Medium', 'medium'),
  fontSemiBold: fontFamily('SofiaPro-SemiBold', 'SofiaPro-SemiBold', 'semibold'),
};

/** Font size, line height and letter spacing of a step of the type scale. */
export const typeStep = (step: TypeStep) => ({
  fontSize: fontSize[step],
  lineHeight: lineHeight[step],
  letterSpacing: letterSpacing[step],
});

/**
 * Each key becomes the start of a style name, so renaming one renames its styles. The keys zunyxl
 * and zunyXl differ only in case and share a step, which makes their Light styles equal.
 */
const textSizes = {
  microscopic: { step: 'zunyMicroscopic', weights: ['Regular'] },
  superMini: { step: 'zunySuperMini', weights: ['Light', 'Regular', 'Medium', 'SemiBold'] },
  premini: { step: 'zunyPreMini', weights: ['Light', 'Regular', 'Medium', 'SemiBold'] },
  mini: { step: 'zunyMini', weights: ['Light', 'Regular', 'Medium', 'SemiBold', 'Heavy'] },
  tag: { step: 'zunyTag', weights: ['Medium'] },
  tiny: { step: 'zunyTiny', weights: ['Light', 'Regular', 'Medium', 'SemiBold', 'Heavy'] },
  base: { step: 'zunyBase', weights: ['Light', 'Regular', 'Medium', 'SemiBold', 'Heavy'] },
  xl: { step: 'xl', weights: ['SemiBold'] },
  large: { step: 'zunyLarge', weights: ['Light', 'Regular', 'Medium', 'SemiBold', 'Heavy'] },
  zunyxl: { step: 'zunyXl', weights: ['Light'] },
  zunyXl: { step: 'zunyXl', weights: ['Light', 'Regular', 'Medium', 'SemiBold', 'Heavy'] },
  xl15: { step: 'zuny15Xl', weights: ['SemiBold'] },
  zuny2xl: { step: 'zuny2Xl', weights: ['Light', 'SemiBold'] },
} as const;

type TextSizes = typeof textSizes;
/**
 * Pairs each size with its own weights only: tagMediumFont is a name, tagLightFont is a type
 * error.
 */
type TextStyleName = {
  [Size in keyof TextSizes]: `${Size}${TextSizes[Size]['weights'][number]}Font`;
}[keyof TextSizes];

/**
 * For base and SemiBold this gives baseSemiBoldFont, made of fontSemiBold and the step zunyBase.
 * The cast restores the names that Object.fromEntries loses.
 */
const textStyles = Object.fromEntries(
  Object.entries(textSizes).flatMap(([size, { step, weights }]) =>
    weights.map((weight) => [
      `${size}${weight}Font`,
      { ...fontFamilyStyles[`font${weight}`], ...typeStep(step) },
    ]),
  ),
) as Record<TextStyleName, TextStyle>;

export const globalStyles = {
  ...textStyles,
  colorInk500: { color: colors.ink500 },
  colorInk400: { color: colors.ink400 },
  colorInk300: { color: colors.ink300 },
  colorInk100: { color: colors.ink100 },
  colorSemanticInformation: { color: colors.semanticInformation },
  colorWhite: { color: colors.white },
  colorMonoCanvas: { color: colors.monoCanvas },
  backgroundColorMonoCanvas: { backgroundColor: colors.monoCanvas },
  whiteBackgroundColor: { backgroundColor: colors.white },
  secondaryBackground: { backgroundColor: colors.secondary },
};
