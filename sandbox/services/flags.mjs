/** Variants of the running experiments; a flag that is not listed has no variant for anybody. */
const VARIANTS = {
  'mobile-experiment-streaks': 'control',
  'mobile-finish-setup-banner': 'Treatment',
  // For those who have raised nothing yet; the others may get the big donations.
  'mobile-app-show-me-how-to-raise-homescreen': 'Treatment',
  'mobile-app-big-donations': 'Treatment',
  'mobile-improve-dr-tray': 'Treatment',
  'feature.retailer.app.campaign': 'treatment',
};

function variantOf({ flagKey, entityContext = {} }, { causes }) {
  if (flagKey === 'cause-data-playback') {
    return entityContext.shouldBeInExperiment ? 'treatment' : 'control';
  }
  if (flagKey === 'enable-cause-partnerships') {
    const hasPartners = causes.some(({ partnerUri }) =>
      partnerUri?.startsWith(entityContext.customApp),
    );
    return hasPartners ? entityContext.customApp : undefined;
  }
  return VARIANTS[flagKey];
}

export const flags = {
  name: 'feature flags',
  routes: [
    [
      'POST evaluation',
      ({ body, world }) => {
        const variantKey = variantOf(body, world);
        return {
          flagID: 7,
          flagKey: body.flagKey,
          segmentID: 3,
          evalContext: body,
          ...(variantKey && { variantID: 9, variantKey, variantAttachment: {} }),
        };
      },
    ],
  ],
};

export const TOGGLES = {
  'enable-offers-in-app-quillbury': true,
  'enable-offers-in-app-ambervale': true,
  'mobile-card-linking': false,
  'disable-guided-favourites-screen': false,
  'mobile-app-cause-details-url': true,
  'mobile-app-cause-details-charity': true,
  'mobile-app-show-donation-pushnotification-primer': true,
  'mobile-app-show-donation-claim-footer': true,
  'mobile-app-user-transactions-additional-logger': false,
  'mobile-app-new-account-links': true,
  'mandatory-donation-reminder-flow': false,
  'yearly-summary': true,
};
