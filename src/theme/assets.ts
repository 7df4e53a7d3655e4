/*
 * Binds bundled pictures and settings-row glyphs to constants, and picks the logo for the edition
 * the app runs as. The requires are static, so a missing picture file fails the bundling and not
 * the screen that shows it. The three getters at the end read the edition name from AppConfig on
 * each call and look it up in one table, editionLogos. Where that holds null, they fall back to
 * the product's logo and its size.
 */
import type { ImageRequireSource } from 'react-native';

import { AppConfig } from '@/core/config/AppConfig';
import type { Edition } from '@/core/config/BuildEnvironment';

/** The one place that knows picture files: screens take them by name. */

type Picture = ImageRequireSource;

// In files of their own, which load without the pictures
export { ANDROID_DR_ACTIVATE, ANDROID_DR_SEARCH, DON_CON_CELEBERATION_LOTTIE } from './animations';
export { LOGO_IMAGE_PADDING } from './logoPadding';

// The product and the editions
export const QBYLOGO: Picture = require('../assets/images/qbyLogo.png');
/**
 * Metro resolves a require while it bundles, so the path must be a literal string and cannot be
 * put together from variables. The call itself is typed as any, which is why each constant names
 * the Picture type.
 */
export const QBYLOGOINK500: Picture = require('../assets/images/qbyLogoInk500.png');
export const QBY_QR_ICON: Picture = require('../assets/images/qbyQRIcon.png');
export const QBY_ICON: Picture = require('../assets/images/qby-icon.png');
export const QBY_ICON_MINI: Picture = require('../assets/images/qby-icon-mini.png');
export const DEFAULT_QBY_ICON: Picture = require('../assets/images/default-qby-icon.png');
export const QBY_LOCKUP_LOGO: Picture = require('../assets/images/logo/lockup.png');
export const QBY_APP_LOGO: Picture = require('../assets/images/qby-app.png');
export const AMBERVALE_LOGO: Picture = require('../assets/images/ambervale-logo.png');
export const LANTERNHOUSE_LOGO: Picture = require('../assets/images/lanternhouse-logo.png');
export const HERONMERE_LOGO: Picture = require('../assets/images/heronmere-logo.png');
/**
 * A welcome logo is entered in editionLogos beside the plain logo of its edition; an entry there
 * is a full pair or null, so an edition cannot bring only one.
 */
export const AMBERVALE_WELCOME_LOGO: Picture = require('../assets/images/ambervale-welcome-logo.png');
export const LANTERNHOUSE_WELCOME_LOGO: Picture = require('../assets/images/lanternhouse-welcome-logo.png');
export const HERONMERE_WELCOME_LOGO: Picture = require('../assets/images/heronmere-welcome-logo.png');

// The donation reminder
export const ANDROID_ACCESSIBILITY_PERMISSION: Picture = require('../assets/images/android-permssion.png');
export const SAMSUNG_SETTINGS_APPS: Picture = require('../assets/images/androidDr/samsung-settings-apps.png');
export const SAMSUNG_SETTINGS_DR: Picture = require('../assets/images/androidDr/samsung-settings-dr.png');
export const SAMSUNG_SETTINGS_DR_ENABLE: Picture = require('../assets/images/androidDr/samsung-settings-dr-enable.png');
export const SAMSUNG_SETTINGS_ALLOW: Picture = require('../assets/images/androidDr/samsung-settings-allow.png');
export const PIXEL_SETTINGS_APPS: Picture = require('../assets/images/androidDr/pixel-settings-apps.png');
export const PIXEL_SETTINGS_DR_ENABLE: Picture = require('../assets/images/androidDr/pixel-settings-dr-enable.png');
export const PIXEL_SETTINGS_ALLOW: Picture = require('../assets/images/androidDr/pixel-settings-allow.png');
export const OTHER_SETTINGS_DR_ENABLE: Picture = require('../assets/images/androidDr/other-settings-dr-enable.png');
export const OTHER_SETTINGS_ALLOW: Picture = require('../assets/images/androidDr/other-settings-allow.png');
export const SAMSUNG_DR_ENABLE_STEP_ONE: Picture = require('../assets/images/androidDr/samsung-enhanced-step-one.png');
export const SAMSUNG_DR_ENABLE_STEP_TWO: Picture = require('../assets/images/androidDr/samsung-enhanced-step-two.png');
export const SAMSUNG_DR_ENABLE_CONTROLS: Picture = require('../assets/images/androidDr/samsung-enhanced-controls.png');
export const ANDROID_DR_ABOUT_APP: Picture = require('../assets/images/drEnable/dr-enable-about-app.png');
export const ANDROID_DR_PROMOCARD: Picture = require('../assets/images/promocard.png');
export const DR_ENABLE_IOS_TRAY_PREVIEW: Picture = require('../assets/images/drEnable/tray.png');
export const DR_GUIDE_TOP: Picture = require('../assets/images/dr-guide-top.gif');
export const DR_SUCCESS_IOS: Picture = require('../assets/images/ios_dr_success.png');
export const BROWSER_LOGO_SAMSUNG: Picture = require('../assets/images/samsung-internet.png');

// Other screens
export const APPLE_TERMS: Picture = require('../assets/images/apple-terms.png');
export const CHANGE_CAUSE_HERO: Picture = require('../assets/images/change-cause-hero.png');
export const SHOW_ME_HOW_TO_RAISE: Picture = require('../assets/images/show-me-how-to-raise.png');
export const FEEDBACK_EMOTICONS_IMAGE: Picture = require('../assets/images/androidDrFeedback/emoticons.png');
export const PAYMENT_CARD_MASK: Picture = require('../assets/images/paymentCard/payment-card-mask.png');
export const DON_CON_REWARD: Picture = require('../assets/images/don-con-reward.png');
export const DON_CON_DONATION_REMINDER: Picture = require('../assets/images/don-con-donation-reminder.png');
export const CAUSE_STATS_IMAGE_BACKGROUND_FULL: Picture = require('../assets/images/causeStats/circle-slide-full.png');
export const CAUSE_STATS_IMAGE_BACKGROUND_HALF: Picture = require('../assets/images/causeStats/circle-slide-half.png');
export const SUMMARY_PLAYBACK_CIRCLE_GREY: Picture = require('../assets/images/summaryPlayback/circle-slide-grey.png');
export const SUMMARY_PLAYBACK_CIRCLE_WHITE: Picture = require('../assets/images/summaryPlayback/circle-slide-white.png');
export const MISSING_DONATION_ICON: Picture = require('../assets/images/missing-donation-pop-up-wallet.png');

// Glyphs of "zuny-icons" at the start of the settings rows
export const ACCOUNT_BIOMETRICS = {
  TouchID: 'touch-id',
  FaceID: 'face-id',
  Biometrics: 'touch-id',
} as const;
/**
 * A const string keeps its literal type, here 'activity', so these lines need no "as const". The
 * object above does, as its properties would else widen to string and no longer fit a type that
 * lists glyph names.
 */
export const ACCOUNT_NOTIFICATIONS = 'activity';
export const ACCOUNT_DR_IOS = 'browser-extension';
export const ACCOUNT_EMAIL_PREFS = 'email';
export const ACCOUNT_MISSING_DONATIONS = 'donations-missing';
export const ACCOUNT_SWAP_CAUSE = 'cause-change';
export const ACCOUNT_CREATE_A_CAUSE_ICON = 'cause-create';
export const ACCOUNT_INFORMATION_ICON = 'account-preferences';
export const ACCOUNT_DELETE_ICON = 'account-delete';
export const ACCOUNT_FEES_ICON = 'fees';
export const ACCOUNT_HELP_AND_SUPPORT_ICON = 'support';
export const CAUSE_SETTINGS_EMAIL_PREF = 'cause-payments';
export const CAUSE_SETTINGS_EDIT_CAUSE = 'cause-edit';
export const CAUSE_SETTINGS_TRANSFER_CAUSE = 'cause-transfer';
export const CAUSE_SETTINGS_DISABLE_CAUSE = 'cause-delete';

/**
 * The ratio is width by height, cut to two places: 274 / 65 = 4.215, kept as 4.21. It is not
 * computed, so a new width or height needs a new ratio too.
 */
export const QBYLOGO_IMAGE_DIMENSIONS = { width: 274, height: 65, ratio: 4.21 };

/** An edition without logos of its own shows the product's. */
const editionLogos: Record<Edition, { logo: Picture; welcomeLogo: Picture } | null> = {
  quillbury: null,
  ambervale: { logo: AMBERVALE_LOGO, welcomeLogo: AMBERVALE_WELCOME_LOGO },
  lanternhouse: { logo: LANTERNHOUSE_LOGO, welcomeLogo: LANTERNHOUSE_WELCOME_LOGO },
  corbelton: null,
  heronmere: { logo: HERONMERE_LOGO, welcomeLogo: HERONMERE_WELCOME_LOGO },
};

/**
 * For ambervale the lookup gives a pair, and its logo is returned. For quillbury it gives null,
 * which the optional chaining turns into undefined, and ?? then yields QBYLOGO. A name that the
 * table lacks takes the same path and does not throw.
 */
export const GET_WHITELABEL_LOGO = () => editionLogos[AppConfig.appName]?.logo ?? QBYLOGO;

/**
 * Falls back to the plain QBYLOGO, so for quillbury and corbelton this is the same picture as the
 * one from GET_WHITELABEL_LOGO.
 */
export const GET_WHITELABEL_WELCOME_LOGO = () =>
  editionLogos[AppConfig.appName]?.welcomeLogo ?? QBYLOGO;

/**
 * Tests the same table entry as the getters above, so size and picture change together: heronmere
 * gets 240 by 56, corbelton 274 by 65. The fallback repeats the numbers of
 * QBYLOGO_IMAGE_DIMENSIONS and has to follow them.
 */
export const GET_WHITELABEL_LOGO_DIMENSION = () =>
  editionLogos[AppConfig.appName] ? { width: 240, height: 56 } : { width: 274, height: 65 };
