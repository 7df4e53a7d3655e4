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

const weights = ['Default', 'Medium', 'Heavy'] as const;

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

/** The palette of the first app design, still used by the root theme and the upgrade screen. */
export const legacyColors = {
  alertText: '#611a15',
  alertBackground: '#fdecea',
  primary: '#00bebe',
  secondary: '#ff007d',
  text_black: '#000',
  text_primary: '#515e67',
  text_secondary: '#aaa',
  text_light: '#fff',
  background: '#fff',
  page_background: '#f0f0f0',
  row_background: '#fbfbfb',
  row_border: '#dadada',
  external_link: '#006ebe',
  error: '#b00020',
  border: '#eee',
  placeholder: '#eee',
  placeholder_loading: '#ddd',
  facebook_primary: '#1877F2',
  apple_btn_background: '#000',
  searchbox_border: '#b6b6b6',
  searchbar_placeholder: '#bdbdbd',
  searchbar_icon: '#737373',
  searchbar_text: '#212121',
  favourite_text: '#707070',
  favourite_icon_enabled: '#f8ce44',
  favourite_icon_disabled: '#ddd',
  yellow_background: '#fff9e4',
  snackbar_background: '#333',
  remove_icon: '#ea4f3d',
  disabled_icon: '#00e6e6',
  empty_favourites_background: '#bfe0e0',
  progress_green: '#7fc06f',
  progress_yellow: '#f9d470',
  progress_grey: '#e5e5e5',
  missing_donation_background: '#d3d8d9',
  icon_light: '#fff',
  icon_grey: '#737373',
  translucentBlack: 'rgba(0,0,0,0.6)',
  translucentYellow: 'rgba(249,212,112,0.4)',
  translucentRed: 'rgba(234,79,61,0.4)',
};
