/**
 * The values that screens and components style themselves with. They are written out as plain
 * constants, so the start of the app does not pay for the design-token tables they come from.
 */

const buttonColors = {
  buttonType1PrimaryBackground: '#ffd44a',
  buttonType1PrimaryLabel: '#0c4758',
  buttonType1PrimaryHoverBackground: '#ffde72',
  buttonType1PrimaryHoverLabel: '#0c4758',
  buttonType1SecondaryBackground: '#ffffff',
  buttonType1SecondaryLabel: '#0c4758',
  buttonType1SecondaryOutline: '#ffd44a',
  buttonType1SecondaryHoverBackground: '#ffd44a',
  buttonType1SecondaryHoverLabel: '#0c4758',
  buttonType1SecondaryHoverOutline: '#ffffff',
  buttonType1GhostLabel: '#0c4758',
  buttonType1GhostOutline: '#ffd44a',
  buttonType1GhostHoverBackground: '#ffffff',
  buttonType1GhostHoverLabel: '#0c4758',
  buttonType1GhostHoverOutline: '#ffd44a',
  buttonType2PrimaryBackground: '#01914c',
  buttonType2PrimaryLabel: '#ffffff',
  buttonType2PrimaryHoverBackground: '#009b51',
  buttonType2PrimaryHoverLabel: '#ffffff',
  buttonType2SecondaryBackground: '#ffffff',
  buttonType2SecondaryLabel: '#0c4758',
  buttonType2SecondaryOutline: '#01914c',
  buttonType2SecondaryHoverBackground: '#ffd44a',
  buttonType2SecondaryHoverLabel: '#ffffff',
  buttonType2SecondaryHoverOutline: '#ffffff',
  buttonType2GhostLabel: '#0c4758',
  buttonType2GhostOutline: '#01914c',
  buttonType2GhostHoverBackground: '#ffffff',
  buttonType2GhostHoverLabel: '#0c4758',
  buttonType2GhostHoverOutline: '#01914c',
};

/**
 * The button colours are spread in last, so a key of the same name there would win. The values are
 * copies of the design tokens, ink500 of ColorInk500 for example, and do not follow them when they
 * change.
 */
export const colors = {
  white: '#ffffff',
  primary: '#ffd44a',
  secondary: '#59d9c8',

  canvas: '#fff7eb',
  monoCanvas: '#f8f8f8',
  secondaryCanvas: '#eefbfa',

  ink50: '#e7eeef',
  ink100: '#cedade',
  ink200: '#9eb5bc',
  ink300: '#6d919b',
  ink400: '#3d6c79',
  ink500: '#0c4758',

  skeletonFlash: '#dfe9ec',

  semanticInformation: '#2978c2',
  semanticSuccess: '#01914c',
  semanticError: '#df4a32',
  semanticWarning: '#e8922a',
  semanticErrorFill: '#fff5f5',
  semanticInformationFill: '#f0f8ff',
  colorSemanticSuccessFill: '#f3fff9',
  colorSemanticWarningFill: '#fff7ed',

  fire: '#df4a32',
  love: '#f8cad0',
  sky: '#2978c2',
  water: '#abdbf5',
  forest: '#01914c',
  grass: '#81b84a',
  dawn: '#e8922a',
  summer: '#ffd44a',
  chocolate: '#a37743',
  coffee: '#e1b783',
  sand: '#f7d49b',

  socialApple: '#000000',
  socialAppleHover: '#2e2e2e',
  socialFacebook: '#1877f2',
  socialFacebookHover: '#346edd',
  socialWhatsapp: '#25d366',
  socialWhatsappHover: '#24c861',
  socialTwitter: '#1da1f2',
  socialTwitterHover: '#428bd2',

  overlaySolid: '#000000',

  ...buttonColors,
};

/** For words: the colours above are too light to be read on a tinted ground, red even on white. */
export const textColors = { information: '#226bae', error: '#c23a24', success: '#017d42' };

export const container = { center: true };

/**
 * Smallest to largest, in the same units as a window width.
 */
export const screens = { sm: 375, md: 768, lg: 1024, xl: 1280 };

/**
 * Each key is its own value, so spacing[12] reads as the number it gives. Only listed steps exist:
 * spacing[6] is undefined, although the design tokens do have a 6.
 */
export const spacing = {
  0: 0,
  2: 2,
  4: 4,
  8: 8,
  12: 12,
  16: 16,
  24: 24,
  32: 32,
  40: 40,
  48: 48,
  56: 56,
  64: 64,
  72: 72,
  80: 80,
  96: 96,
};

/**
 * Not the same steps as spacing: 12, 48, 56 and 72 are missing here, and 104 is added.
 */
export const width = {
  2: 2,
  4: 4,
  8: 8,
  16: 16,
  24: 24,
  32: 32,
  40: 40,
  64: 64,
  80: 80,
  96: 96,
  104: 104,
};

/**
 * A copy, so a step added to width arrives here too, while the two stay separate objects.
 */
export const height = { ...width };

export const borderWidth = { 1: 1, 2: 2 };

/**
 * The design tokens also have a radius of 12, which has no key here.
 */
export const borderRadius = { 2: 2, 4: 4, 8: 8, 16: 16 };

/**
 * The keys from xl4 to tiny are steps of the older brand, those with zuny are of the current one:
 * base is 16, zunyBase is 22. A new key becomes a TypeStep and so needs an entry in lineHeight and
 * letterSpacing as well.
 */
export const fontSize = {
  xl4: 39,
  xl3: 33,
  xl2: 27,
  xl: 23,
  lg: 19,
  base: 16,
  tiny: 13,
  zunyTag: 16,
  zunyMicroscopic: 10,
  zunySuperMini: 12,
  zunyMini: 16,
  zunyPreMini: 14,
  zunyTiny: 18,
  zunyBase: 22,
  zunyLarge: 28,
  zunyXl: 34,
  zuny1_5Xl: 46,
  zuny2Xl: 56,
  zuny3Xl: 80,
  zuny15Xl: 46,
};

/** A step of the type scale: the same key gives its size, line height and letter spacing. */
export type TypeStep = keyof typeof fontSize;

/**
 * The literal types let these numbers pass as a React Native fontWeight, which does not accept
 * just any number.
 */
export const fontWeight = {
  default: 400,
  heavy: 700,
  light: 300,
  regular: 400,
  medium: 500,
  semibold: 600,
} as const;

/**
 * Absolute heights and not factors: zunyBase sets text of 22 on lines of 32. The keys none and
 * normal are not in fontSize, so they are no TypeStep.
 */
export const lineHeight = {
  none: 0,
  normal: 1,
  xl4: 50,
  xl3: 42,
  xl2: 34,
  xl: 28,
  lg: 26,
  base: 24,
  tiny: 20,
  zunyTag: 24,
  zunyMicroscopic: 16,
  zunySuperMini: 16,
  zunyMini: 24,
  zunyPreMini: 20,
  zunyTiny: 28,
  zunyBase: 32,
  zunyLarge: 32,
  zunyXl: 46,
  zuny1_5Xl: 56,
  zuny2Xl: 62,
  zuny3Xl: 90,
  zuny15Xl: 56,
};

/**
 * Absolute too, so it belongs to the size of its step: zunyTag has 1.6 on 16, a tenth. Steps whose
 * type class names no spacing are written as 0, so that a lookup by TypeStep finds a number.
 */
export const letterSpacing = {
  normal: 0,
  xl4: -0.78,
  xl3: -0.495,
  xl2: 0,
  xl: 0,
  lg: 0,
  base: 0,
  tiny: -0.052,
  zunyTag: 1.6,
  zunyMicroscopic: 0,
  zunySuperMini: 0,
  zunyMini: 0,
  zunyPreMini: 0,
  zunyTiny: 0,
  zunyBase: 0,
  zunyLarge: 0,
  zunyXl: 0,
  zuny1_5Xl: 0,
  zuny2Xl: 0,
  zuny3Xl: 0,
  zuny15Xl: 0,
};

export const transitionProperty = {
  spacing: 'margin, padding',
  left: 'left',
  color: 'color',
  width: 'width',
  height: 'height',
  maxHeight: 'max-height',
};

/**
 * The first and third numbers of a curve must stay within 0 and 1, the others need not: with -0.6
 * and 1.6, inOutBlack first moves back and then overshoots its end.
 */
export const transitionTimingFunction = {
  inOutBlack: 'cubic-bezier(0.68, -0.6, 0.32, 1.6)',
  in: 'cubic-bezier(0, 1, 0, 1)',
  inBlack: 'cubic-bezier(0.9, 0, 0.8, 0.2)',
};

/**
 * Keys are milliseconds, but the values differ in unit, so they are for CSS and not for
 * arithmetic.
 */
export const transitionDuration = { 800: '800ms', 1200: '1.2s' };

/**
 * One shadow is read across these four tables by the same key: light is '#00000012', 0 across, 4
 * down, radius 16. The opacity sits in the colour, 0x12 / 255 = 0.07.
 */
export const shadowColor = { light: '#00000012', medium: '#00000026' };
export const shadowOffsetX = { light: 0, medium: 0 };
export const shadowOffsetY = { light: 4, medium: 0 };
export const shadowRadius = { light: 16, medium: 24 };

/**
 * Holds the same objects as the single exports and not copies, so a change to one shows in both. A
 * new table has to be added by hand; textColors is not among them.
 */
export const Themes = {
  colors,
  container,
  screens,
  spacing,
  width,
  height,
  borderWidth,
  borderRadius,
  fontSize,
  fontWeight,
  lineHeight,
  letterSpacing,
  transitionProperty,
  transitionTimingFunction,
  transitionDuration,
  shadowColor,
  shadowOffsetX,
  shadowOffsetY,
  shadowRadius,
};
