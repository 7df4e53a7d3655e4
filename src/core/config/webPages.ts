/*
 * Builds the addresses of the website and support pages from the host settings and returns them as
 * plain strings, grouped by use. accountUrls and newAccountUrls share the key names of the pages
 * that both hold, as do causeUrls and newCauseUrls, so a caller can read the same key from either
 * group. Nothing is requested or checked here, and some addresses still need a value filled in
 * before they can be opened.
 */
import type { BuildSettings } from './BuildEnvironment';

const DONATION_DAY_ARTICLE = 'hc/en-gb/articles/16417433628946-All-about-donation-day';

/** The web site's pages for members and causes, which open outside the app. */
export function makeWebPages(settings: BuildSettings, trackingTag: string) {
  // Paths follow this host with a slash of their own, so it must not end in one. Paths on the
  // support host bring no slash, so SUPPORT_HOST has to end in one.
  const website = settings.WEBSITE_HOST;
  const support = settings.SUPPORT_HOST;
  const appName = settings.APP_NAME;
  // For an https host the slashes start at index 6, so the slice ends at 8 and keeps the scheme
  // with both slashes. The setting must contain '//' for this to work.
  const supportScheme = support.slice(0, support.indexOf('//') + 2);

  const accountUrls = {
    donationHistory: `${website}/account/donations/`,
    accountInfo: `${website}/account/home/`,
    claimHistory: `${website}/account/claim-history`,
    emailPrefs: `${website}/account/preferences`,
    deleteAccount: `${website}/account/delete-account/`,
    createACause: `${website}/register-your-good-cause`,
    changeCause: `${website}/support-a-good-cause`,
    supportCause: `${website}/support-a-good-cause/step-1/`,
    helpAndSupport: `${support}hc/en-gb`,
    helpAndSupportWhitelabel: `${supportScheme}${appName}.${settings.SERVICE_DOMAIN}/hc/en-gb`,
  };
  // The braces have no dollar sign in front, so {CAUSE_URI} and {CAUSE_ID} stay in the strings as
  // literal text until a caller replaces them.
  const causeUrls = {
    preview: `${website}/causes/{CAUSE_URI}/`,
    analytics: `${website}/analytics/supporters/`,
    edit: `${website}/settings/cause/{CAUSE_ID}/cause-information/`,
    editPaymentDetails: `${website}/settings/cause/{CAUSE_ID}/payment-information/`,
    statements: `${website}/settings/cause/{CAUSE_ID}/statements`,
    transfer: `${support}hc/en-gb/requests/new?ticket_form_id=360000443760`,
    disable: `${support}hc/en-gb/requests/new?ticket_form_id=360000429819`,
    supportTotalRaised: `${support}${DONATION_DAY_ARTICLE}#h_01HMVF9HT8NKBCAGC5NAG9AZ69`,
    supportPaid: `${support}${DONATION_DAY_ARTICLE}#h_01HMVF9MQHJ4SKZ49AWWF8GF51`,
    supportReadyForPayment: `${support}${DONATION_DAY_ARTICLE}#h_01HMVF9RB9T6TF964Y0SGB4BVD`,
    supportNotReady: `${support}${DONATION_DAY_ARTICLE}#h_01HMXMCNG03153W9B4E8V3F2HJ`,
  };

  // Source and tracking tag enter the query unencoded, so both must already be fit for a URL.
  // [INSTALLATION_ID] is literal text too.
  const donationReminderUrl = (source: string) =>
    `${website}/${settings.DR_URL}?utm_source=${source}&utm_medium=quillburyapp_${trackingTag}` +
    '&utm_campaign=donationreminderios-2022&appiid=[INSTALLATION_ID]';

  // defaultAccountUrls reads its values from the two objects above, so a change there reaches it
  // as well. The new groups spell out their own paths.
  return {
    accountUrls,
    newAccountUrls: {
      accountInfo: `${website}/account/`,
      claimHistory: `${website}/account/claims/`,
      emailPrefs: `${website}/account/settings/preferences/`,
      deleteAccount: `${website}/account/settings/delete-account/`,
    },
    causeUrls,
    newCauseUrls: {
      statements: `${website}/account/causes/{CAUSE_ID}/statements`,
      editPaymentDetails: `${website}/account/causes/{CAUSE_ID}/settings/payment-methods/`,
      edit: `${website}/account/causes/{CAUSE_ID}/settings/cause-details/`,
    },
    defaultAccountUrls: {
      accountInfo: accountUrls.accountInfo,
      claimHistory: accountUrls.claimHistory,
      emailPrefs: accountUrls.emailPrefs,
      deleteAccount: accountUrls.deleteAccount,
      donationHistory: accountUrls.donationHistory,
      createACause: accountUrls.createACause,
      changeCause: accountUrls.changeCause,
      statements: causeUrls.statements,
      editPaymentDetails: causeUrls.editPaymentDetails,
      edit: causeUrls.edit,
      transfer: causeUrls.transfer,
      disable: causeUrls.disable,
    },
    donationHistoryUrls: {
      makeAClaim: `${website}/claim/missing-donation/new/`,
      queryDonation: `${website}/claim/missing-donation/new/{QUERY_ID}/`,
    },
    donationReminderUrls: {
      drIos: donationReminderUrl('account'),
      mandatoryDRIos: donationReminderUrl('app-dr-first'),
    },
  };
}
