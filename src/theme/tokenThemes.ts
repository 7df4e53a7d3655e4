/*
 * Rebuilds the theme scale with the same keys but with values taken from the two design token
 * tables. The keys come from the existing scale; small maps and naming rules turn each into the
 * name of a token, whose value is then looked up. Families that are not rebuilt keep the values of
 * the scale. The work is put off until the table is first read, and is done once.
 */
import { designTokens } from './designTokens';
import { lazyTable } from './lazyTable';
import { legacyDesignTokens } from './legacyTokens';
import { Themes } from './scale';

const illustrationColors = /^(fire|love|sky|water|forest|grass|dawn|summer|chocolate|coffee|sand)$/;

/**
 * Keys whose token does not follow from the general rules, or must not.
 */
const renamedColors: Record<string, string> = {
  canvas: 'ColorCanvasPrimary',
  monoCanvas: 'ColorCanvasMono10',
  secondaryCanvas: 'ColorCanvasSecondary',
  overlaySolid: 'ColorOverlaysSolid',
  colorSemanticSuccessFill: 'ColorSemanticSuccessFill',
  colorSemanticWarningFill: 'ColorSemanticWarningFill',
  // Both button types turn gold here; the token of type 2 is a green that is not in use.
  buttonType2SecondaryHoverBackground: 'ColorButtonType1SecondaryHoverBackground',
};

/**
 * Steps found in the legacy table: xl4 reads Typography4xlDefaultFontSize.
 */
const legacyTypeSteps = {
  xl4: '4xl',
  xl3: '3xl',
  xl2: '2xl',
  xl: 'Xl',
  lg: 'Lg',
  base: 'Base',
  tiny: 'Tiny',
} as const;

/**
 * Steps found in the current table. Both zuny1_5Xl and zuny15Xl lead to 15xl and so have equal
 * values.
 */
const typeSteps = {
  zunyTag: 'Tag',
  zunyMicroscopic: 'Microscopic',
  zunySuperMini: 'Supermini',
  zunyMini: 'Mini',
  zunyPreMini: 'Premini',
  zunyTiny: 'Tiny',
  zunyBase: 'Base',
  zunyLarge: 'Large',
  zunyXl: 'Xl',
  zuny1_5Xl: '15xl',
  zuny2Xl: '2xl',
  zuny3Xl: '3xl',
  zuny15Xl: '15xl',
} as const;

/**
 * The cast gives up the check on names, so an unknown one yields undefined instead of a type
 * error.
 */
const color = (name: string) => (designTokens as unknown as Record<string, string>)[name];

const capitalise = (text: string) => text[0].toUpperCase() + text.slice(1);

/**
 * The order matters: exceptions come first, or the type 2 hover background would find its own
 * token. Then fire becomes ColorIllustrationsFire, a key like buttonType1PrimaryLabel becomes
 * ColorButtonType1PrimaryDefaultLabel, and ink500 becomes ColorInk500. Hover keys already name
 * their state and get no "Default".
 */
const colorToken = (key: string) => {
  if (renamedColors[key]) return renamedColors[key];
  if (illustrationColors.test(key)) return `ColorIllustrations${capitalise(key)}`;
  if (key.startsWith('button') && !key.includes('Hover')) {
    return `Color${capitalise(key).replace(/(Background|Label|Outline)$/, 'Default$1')}`;
  }
  return `Color${capitalise(key)}`;
};

/** The keys of the given family, each with its value read anew. */
const rebuild = <Key extends string | number, Value>(
  family: Record<Key, unknown>,
  value: (key: `${Key}`) => Value,
) => {
  // Numeric keys arrive as strings, which is what the token names need: 16 reads Spacing16.
  const keys = Object.keys(family) as `${Key}`[];
  return Object.fromEntries(keys.map((key) => [key, value(key)])) as Record<Key, Value>;
};

/**
 * Legacy steps are read from the Default weight and the others from Light.
 */
const typeFamily = (field: 'FontSize' | 'LineHeight' | 'LetterSpacing') => ({
  ...rebuild(
    legacyTypeSteps,
    (step) => legacyDesignTokens[`Typography${legacyTypeSteps[step]}Default${field}`],
  ),
  ...rebuild(typeSteps, (step) => designTokens[`Typography${typeSteps[step]}Light${field}`]),
});

const shadowFamily = (field: 'color' | 'offsetX' | 'offsetY' | 'radius') => ({
  light: designTokens.EffectDropShadowLight[field],
  medium: designTokens.EffectDropShadowMedium[field],
});

const buildScale = () => {
  // These three are taken out so that the rebuilt colours lack them; the test leaves out the same
  // three when it compares.
  const { ink50, semanticErrorFill, semanticInformationFill, ...colors } = Themes.colors;

  return {
    ...Themes,
    colors: rebuild(colors, (key) => color(colorToken(key))),
    screens: {
      sm: designTokens.Breakpoints375,
      md: designTokens.Breakpoints768,
      lg: designTokens.Breakpoints1024,
      xl: designTokens.Breakpoints1280,
    },
    spacing: rebuild(Themes.spacing, (key) => designTokens[`Spacing${key}`].top),
    width: rebuild(Themes.width, (key) => designTokens[`Sizes${key}`]),
    height: rebuild(Themes.height, (key) => designTokens[`Sizes${key}`]),
    borderWidth: rebuild(Themes.borderWidth, (key) => designTokens[`BordersSolid${key}`].weight),
    borderRadius: rebuild(Themes.borderRadius, (key) => designTokens[`Radius${key}`].topLeft),
    fontSize: typeFamily('FontSize'),
    fontWeight: {
      default: legacyDesignTokens.TypographyBaseDefaultFontWeight,
      heavy: legacyDesignTokens.TypographyBaseHeavyFontWeight,
      light: designTokens.TypographyMiniLightFontWeight,
      regular: designTokens.TypographyMiniRegularFontWeight,
      medium: designTokens.TypographyMiniMediumFontWeight,
      semibold: designTokens.TypographyMiniSemiBoldFontWeight,
    },
    lineHeight: { none: 0, normal: 1, ...typeFamily('LineHeight') },
    letterSpacing: { normal: 0, ...typeFamily('LetterSpacing') },
    shadowColor: shadowFamily('color'),
    shadowOffsetX: shadowFamily('offsetX'),
    shadowOffsetY: shadowFamily('offsetY'),
    shadowRadius: shadowFamily('radius'),
  };
};

/** The theme scale once more, its values read from the design tokens. */
export const TokenThemes = lazyTable(buildScale);
