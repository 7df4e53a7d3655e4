/*
 * Puts together one flat table of design tokens from colours, gradients, shadows, number scales
 * and type classes. The raw values are plain literals, and buildTokens derives the rest from them
 * with the helpers of tokenRecords. It is handed to lazyTable and not called here, so the derived
 * records are made at the first read of a token and kept for later reads. The theme scale repeats
 * many of these values by hand, so a change here does not reach it.
 */
import { lazyTable } from './lazyTable';
import {
  cornerRadius,
  fontTokens,
  numbered,
  pixels,
  solidBorder,
  spacingRecord,
  typographyTokens,
} from './tokenRecords';

/**
 * Keys are the full token names, as they are spread unchanged into the flat table. Values repeat
 * on purpose of the lookup by role: ColorPrimary and ColorIllustrationsSummer are both '#ffd44a',
 * and a change of one leaves the other as it is.
 */
const colorTokens = {
  ColorPrimary: '#ffd44a',
  ColorSecondary: '#59d9c8',
  ColorWhite: '#ffffff',

  ColorCanvasPrimary: '#fff7eb',
  ColorCanvasSecondary: '#eefbfa',
  ColorCanvasMono10: '#f8f8f8',

  ColorInk50: '#e7eeef',
  ColorInk100: '#cedade',
  ColorInk200: '#9eb5bc',
  ColorInk300: '#6d919b',
  ColorInk400: '#3d6c79',
  ColorInk500: '#0c4758',

  ColorSemanticInformation: '#2978c2',
  ColorSemanticInformationFill: '#f0f8ff',
  ColorSemanticSuccess: '#01914c',
  ColorSemanticError: '#df4a32',
  ColorSemanticErrorFill: '#fff5f5',
  ColorSemanticWarning: '#e8922a',
  ColorSemanticWarningFill: '#fff7ed',
  ColorSemanticSuccessFill: '#f3fff9',

  ColorIllustrationsFire: '#df4a32',
  ColorIllustrationsLove: '#f8cad0',
  ColorIllustrationsSky: '#2978c2',
  ColorIllustrationsWater: '#abdbf5',
  ColorIllustrationsForest: '#01914c',
  ColorIllustrationsGrass: '#81b84a',
  ColorIllustrationsDawn: '#e8922a',
  ColorIllustrationsSummer: '#ffd44a',
  ColorIllustrationsChocolate: '#a37743',
  ColorIllustrationsCoffee: '#e1b783',
  ColorIllustrationsSand: '#f7d49b',

  ColorSocialApple: '#000000',
  ColorSocialAppleHover: '#2e2e2e',
  ColorSocialFacebook: '#1877f2',
  ColorSocialFacebookHover: '#346edd',
  ColorSocialWhatsapp: '#25d366',
  ColorSocialWhatsappHover: '#24c861',
  ColorSocialTwitter: '#1da1f2',
  ColorSocialTwitterHover: '#428bd2',
  ColorSocialInstagram: '#c13584',
  ColorSocialInstagramHover: '#a32f74',

  ColorSpecialFillsWhiteOpacity10: '#ffffff',
  ColorOverlaysSolid: '#000000',
  ColorSkeletonFlash: '#dfe9ec',

  ColorButtonType1PrimaryDefaultBackground: '#ffd44a',
  ColorButtonType1PrimaryDefaultLabel: '#0c4758',
  ColorButtonType1PrimaryHoverBackground: '#ffde72',
  ColorButtonType1PrimaryHoverLabel: '#0c4758',
  ColorButtonType1SecondaryDefaultBackground: '#ffffff',
  ColorButtonType1SecondaryDefaultLabel: '#0c4758',
  ColorButtonType1SecondaryDefaultOutline: '#ffd44a',
  ColorButtonType1SecondaryHoverBackground: '#ffd44a',
  ColorButtonType1SecondaryHoverLabel: '#0c4758',
  ColorButtonType1SecondaryHoverOutline: '#ffffff',
  ColorButtonType1GhostDefaultLabel: '#0c4758',
  ColorButtonType1GhostDefaultOutline: '#ffd44a',
  ColorButtonType1GhostHoverBackground: '#ffffff',
  ColorButtonType1GhostHoverLabel: '#0c4758',
  ColorButtonType1GhostHoverOutline: '#ffd44a',
  ColorButtonType2PrimaryDefaultBackground: '#01914c',
  ColorButtonType2PrimaryDefaultLabel: '#ffffff',
  ColorButtonType2PrimaryHoverBackground: '#009b51',
  ColorButtonType2PrimaryHoverLabel: '#ffffff',
  ColorButtonType2SecondaryDefaultBackground: '#ffffff',
  ColorButtonType2SecondaryDefaultLabel: '#0c4758',
  ColorButtonType2SecondaryDefaultOutline: '#01914c',
  ColorButtonType2SecondaryHoverBackground: '#009c51',
  ColorButtonType2SecondaryHoverLabel: '#ffffff',
  ColorButtonType2SecondaryHoverOutline: '#ffffff',
  ColorButtonType2GhostDefaultLabel: '#0c4758',
  ColorButtonType2GhostDefaultOutline: '#01914c',
  ColorButtonType2GhostHoverBackground: '#ffffff',
  ColorButtonType2GhostHoverLabel: '#0c4758',
  ColorButtonType2GhostHoverOutline: '#01914c',
};

/**
 * The last two hex digits of a stop are its opacity: 'ff' is opaque, '00' is clear, and '66' is
 * 102 / 255 = 0.4. Positions are fractions of the gradient's length, so the white one starts at 31
 * % and is clear at the end.
 */
const gradientTokens = {
  GradientSpecialFillsWhiteFaded: {
    gradientType: 'linear',
    rotation: 180.00000000000009,
    stops: [
      { position: 0.31, color: '#ffffffff' },
      { position: 1, color: '#ffffff00' },
    ],
  },
  GradientOverlaysLinear: {
    gradientType: 'linear',
    rotation: 180,
    stops: [
      { position: 0, color: '#00000066' },
      { position: 1, color: '#00000000' },
    ],
  },
};

/**
 * The sideways offset and the spread are fixed at 0, and offsetY is 0 unless given. Of the three
 * shadows below only the light one passes it, and so falls 4 down.
 */
const dropShadow = (radius: number, color: string, offsetY = 0) => ({
  shadowType: 'dropShadow',
  radius,
  color,
  offsetX: 0,
  offsetY,
  spread: 0,
});

/**
 * Kept as literal tuples, because the type of typeClasses carries these weight names on to
 * typographyTokens; as plain string arrays they would be lost to the type checker.
 */
const three = ['Light', 'Regular', 'Medium'] as const;
const all = ['Light', 'Regular', 'Medium', 'SemiBold'] as const;

/**
 * One row stands for a size with its weights, and "underlined" names the weights that also have an
 * underlined form. Base, for example, has four weights but no underlined SemiBold, and 3xl has no
 * SemiBold at all. A weight used here needs its number in the map that buildTokens gives to
 * fontTokens.
 */
const typeClasses = [
  { name: '3xl', fontSize: 80, lineHeight: 90, weights: three, underlined: [] },
  { name: '2xl', fontSize: 56, lineHeight: 62, weights: all, underlined: [] },
  { name: '15xl', fontSize: 46, lineHeight: 56, weights: all, underlined: [] },
  { name: 'Xl', fontSize: 34, lineHeight: 46, weights: all, underlined: [] },
  { name: 'Large', fontSize: 28, lineHeight: 32, weights: all, underlined: [] },
  { name: 'Base', fontSize: 22, lineHeight: 32, weights: all, underlined: three },
  { name: 'Tiny', fontSize: 18, lineHeight: 28, weights: all, underlined: all },
  { name: 'Mini', fontSize: 16, lineHeight: 24, weights: all, underlined: all },
  { name: 'Premini', fontSize: 14, lineHeight: 20, weights: all, underlined: all },
  { name: 'Supermini', fontSize: 12, lineHeight: 16, weights: all, underlined: all },
  {
    name: 'Microscopic',
    fontSize: 10,
    lineHeight: 16,
    weights: ['Light', 'Regular', 'SemiBold'],
    underlined: ['Regular'],
  },
  {
    name: 'Tag',
    fontSize: 16,
    lineHeight: 24,
    letterSpacing: 1.6,
    textCase: 'uppercase',
    weights: ['Light', 'Medium'],
    underlined: [],
  },
] as const;

/**
 * Runs once, when lazyTable is first read, and must not read designTokens itself, as the table is
 * still empty by then.
 */
const buildTokens = () => {
  const fonts = fontTokens(typeClasses, 'Sofia Pro', {
    Light: 300,
    Regular: 400,
    Medium: 500,
    SemiBold: 600,
  });

  // In a spread the later key wins, so a name that occurs in two groups would silently keep the
  // value of the lower one. The fonts go in twice: as tokens of their own, and as the input of
  // typographyTokens, which is why they are built before the object.
  return {
    ...numbered('Sizes', [2, 4, 8, 12, 16, 24, 32, 40, 64, 80, 96, 104], pixels),
    ...numbered('Breakpoints', [375, 480, 560, 768, 1024, 1280, 1440], pixels),
    ...numbered(
      'Spacing',
      [0, 2, 4, 6, 8, 12, 16, 24, 32, 40, 48, 56, 64, 72, 80, 96],
      spacingRecord,
    ),
    ...numbered('BordersSolid', [1, 2], solidBorder('#0c4758ff')),
    ...numbered('Radius', [2, 4, 8, 12, 16], cornerRadius),
    ...colorTokens,
    ...gradientTokens,
    ...fonts,
    EffectDropShadowLight: dropShadow(16, '#00000012', 4),
    EffectDropShadowMedium: dropShadow(24, '#00000026'),
    EffectDropShadowHard: dropShadow(32, '#00000040'),
    ...typographyTokens<(typeof typeClasses)[number]>(fonts),
  };
};

/** The brand's design system, token by token. Screens take their values from the theme scale. */
export const designTokens = lazyTable(buildTokens);
