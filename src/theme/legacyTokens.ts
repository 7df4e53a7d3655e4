/*
 * Builds the token table of the older brand with the same helpers as the current design system,
 * but from its own colours, scales and type classes. As there, lazyTable holds back buildTokens
 * until a token is first read. Both tables share key names such as ColorSemanticErrorPrimary's
 * prefix and the Sizes group, so they are kept as two objects and not merged.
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

const legacyColorTokens = {
  ColorMonoWhite: '#ffffff',
  ColorMonoBackground: '#f3f3f3',
  ColorMonoDecorationsBorder: '#e6e6e6',
  ColorMonoFormsBorder: '#566d76',
  ColorMonoFormsPlaceholder: '#6d7d82',
  ColorMonoCopyPrimary: '#2c373b',
  ColorMonoCopySecondary: '#495c63',

  ColorBrandPrimaryDefault: '#e6006f',
  ColorBrandPrimaryInteractive: '#ff007b',
  ColorBrandSecondaryDefault: '#00bebe',
  ColorBrandSecondaryInteractive: '#05dbdb',
  ColorBrandHighlight: '#000046',
  ColorBrandDonationReminderSuccess: '#00b212',
  ColorBrandDonationReminderWarning: '#fac02f',

  ColorSemanticErrorPrimary: '#9c0b00',
  ColorSemanticErrorSecondary: '#fde3e1',
  ColorSemanticSuccessPrimary: '#085418',
  ColorSemanticSuccessSecondary: '#d6f4dd',
  ColorSemanticWarningPrimary: '#603d0a',
  ColorSemanticWarningSecondary: '#fff5da',
  ColorSemanticInfoPrimary: '#0a3660',
  ColorSemanticInfoSecondary: '#d8ebfc',

  ColorThirdPartiesGoogleStore: '#000000',
  ColorThirdPartiesAppleStore: '#000000',
  ColorThirdPartiesFacebook: '#1877f2',
  ColorThirdPartiesTwitter: '#55acee',
  ColorThirdPartiesWhatsapp: '#25d366',
  ColorThirdPartiesYoutube: '#ff0000',
  ColorThirdPartiesPinterest: '#e60023',
};

/**
 * Each type class uses this one list, and the classes that can be underlined pass it a second
 * time. The names must match the keys of the weight map in buildTokens.
 */
const weights = ['Default', 'Medium', 'Heavy'] as const;

/**
 * Letter spacing is absolute and grows with the size: 13 * -0.004 = -0.052 for Tiny, 39 * -0.02 =
 * -0.78 for 4xl. A new font size therefore needs a new spacing.
 */
const typeClasses = [
  {
    name: 'Tiny',
    fontSize: 13,
    lineHeight: 20,
    letterSpacing: -0.052,
    weights,
    underlined: weights,
  },
  { name: 'Base', fontSize: 16, lineHeight: 24, weights, underlined: weights },
  { name: 'Lg', fontSize: 19, lineHeight: 26, paragraphSpacing: 10, weights, underlined: [] },
  { name: 'Xl', fontSize: 23, lineHeight: 28, weights, underlined: [] },
  { name: '2xl', fontSize: 27, lineHeight: 34, weights, underlined: [] },
  { name: '3xl', fontSize: 33, lineHeight: 42, letterSpacing: -0.495, weights, underlined: [] },
  { name: '4xl', fontSize: 39, lineHeight: 50, letterSpacing: -0.78, weights, underlined: [] },
] as const;

const buildTokens = () => {
  const fonts = fontTokens(typeClasses, 'Gotham Rounded', {
    Default: 400,
    Medium: 500,
    Heavy: 700,
  });

  // The border colour is ColorMonoCopyPrimary with 'ff' for full opacity added, written out again,
  // so the two have to be changed together.
  return {
    ...numbered('Sizes', [8, 16, 24, 32, 40, 64, 80, 96, 104], pixels),
    ...numbered('Breakpoints', [768, 1024, 1280], pixels),
    ...numbered('Spacing', [0, 2, 4, 8, 16, 24, 32, 40, 48, 56], spacingRecord),
    ...numbered('BordersSolid', [1, 2], solidBorder('#2c373bff')),
    ...numbered('Radius', [4, 8], cornerRadius),
    ...legacyColorTokens,
    ...fonts,
    ...typographyTokens<(typeof typeClasses)[number]>(fonts),
  };
};

/** The design system of the older brand; a few type steps of the theme scale come from it. */
export const legacyDesignTokens = lazyTable(buildTokens);
