/*
 * Decides which variant of an experiment a member gets, and holds a separate table of plain on-off
 * toggles. An evaluation request carries the flag, the member's id and some context; the variant
 * is worked out from these and the world, and its attachment is added only when there is a
 * variant. Nothing is stored, so the same request gets the same answer until the world changes.
 */
import { editions } from '../../scripts/editions.mjs';

/** Variants of the running experiments; a flag that is not listed has no variant for anybody. */
const VARIANTS = {
  'mobile-finish-setup-banner': 'Treatment',
  // For those who have raised nothing yet; the others may get the big donations.
  'mobile-app-show-me-how-to-raise-homescreen': 'Treatment',
  'mobile-app-big-donations': 'Treatment',
  'mobile-improve-dr-tray': 'Treatment',
  'feature.retailer.app.campaign': 'treatment',
  'mandatory-donation-reminder-flow-experiment': 'treatment',
  'mobile-app-improved-android-dr-onboarding': 'treatment',
  'mobile-app-android-dr-enable-onboarding': 'treatment',
  'mobile-app-ios-dr-success-onboarding': 'treatment',
};

/** The partner editions for Android lack the donation reminder, and would never finish the set-up. */
const ABOUT_REMINDER = ['mobile-finish-setup-banner', 'mobile-app-android-dr-enable-onboarding'];

/** The messages of the first start and of the first day. */
const MESSAGES = {
  'new-reg-ios-onboarding-single-page-message': 'welcome',
  'reg-ios-onboarding-day-zero-single-page-message': 'day-zero',
};

/** What a variant brings along. */
const attachmentOf = ({ flagKey, entityContext = {} }) =>
  flagKey === 'mandatory-donation-reminder-flow-experiment'
    ? {
        welcomePageReference: 'mdr-welcome',
        enablePageReference: 'mdr-enable',
        infoPageReference: entityContext.isIOS ? 'mdr-info-ios' : 'mdr-info-android',
      }
    : { reference: MESSAGES[flagKey] };

/**
 * Rules that depend on the member, the causes or the context come first, and the fixed tables
 * serve the rest. Undefined means that the flag has no variant.
 */
function variantOf({ flagKey, entityID, entityContext = {} }, { causes, members, edition }) {
  // The request carries the id as text, so the member's own id is turned into text before the
  // strict comparison. An unknown id leaves member undefined, which the cases below read as
  // "control".
  const member = members.find(({ id }) => String(id) === entityID);
  const { shouldBeInExperiment, customApp } = entityContext;
  switch (flagKey) {
    case 'mobile-experiment-streaks':
      return member?.hasStreaks ? 'Treatment' : 'control';
    case 'mobile-app-referral-experiment':
      return member?.referral === undefined ? 'control' : 'treatment';
    case 'cause-data-playback':
      return shouldBeInExperiment ? 'treatment' : 'control';
    case 'enable-cause-partnerships':
      // One cause whose partnerUri begins with the app's name is enough, and the variant is then
      // that name itself.
      return causes.some(({ partnerUri }) => partnerUri?.startsWith(customApp))
        ? customApp
        : undefined;
    default:
      // This check has to come before the tables, since VARIANTS does list these flags and would
      // hand out a treatment in the other editions too.
      if (edition !== 'quillbury' && ABOUT_REMINDER.includes(flagKey)) return undefined;
      return flagKey in MESSAGES ? 'treatment' : VARIANTS[flagKey];
  }
}

export const flags = {
  name: 'feature flags',
  routes: [
    [
      'POST evaluation',
      ({ body, world }) => {
        // Without a variant the spread below adds nothing, so the answer lacks all three variant
        // fields instead of carrying empty ones.
        const variantKey = variantOf(body, world);
        return {
          flagID: 7,
          flagKey: body.flagKey,
          segmentID: 3,
          evalContext: body,
          ...(variantKey && { variantID: 9, variantKey, variantAttachment: attachmentOf(body) }),
        };
      },
    ],
  ],
};

/**
 * The offers toggles are derived from the keys of the editions, so a new edition gets its own
 * toggle without a change here.
 */
export const TOGGLES = {
  'send-data-to-iterable': true,
  ...Object.fromEntries(
    Object.keys(editions).map((edition) => [`enable-offers-in-app-${edition}`, true]),
  ),
  'mobile-card-linking': false,
  'disable-guided-favourites-screen': false,
  'mobile-app-cause-details-url': true,
  'mobile-app-cause-details-charity': true,
  'mobile-app-show-donation-pushnotification-primer': true,
  'mobile-app-show-donation-claim-footer': true,
  'mobile-app-user-transactions-additional-logger': false,
  'mobile-app-new-account-links': true,
  'mobile-app-admin-show-donations-totals': true,
  'mobile-app-enable-biometrics-android': true,
  'mobile-app-enable-biometrics-ios': true,
  'feature.settings_tray.settings_tabs': true,
  'mandatory-donation-reminder-flow': false,
  'yearly-summary': true,
};
