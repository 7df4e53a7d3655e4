/*
 * Checks the link builder and the text mapping as plain functions, with no rendering. Links are
 * compared as whole strings, so a changed order of the query keys fails as well as a wrong value.
 */
import { AppConfig } from '@/core/config/AppConfig';
import type { AdministeredCause } from '@/core/api/account';

import {
  getCauseReferralLinkTemplate,
  mapCauseReferralDetails,
  ReferralLinkContentType,
} from './causeReferral';

const ADMINISTERED = [{ id: 15 } as AdministeredCause];

// A missing and an empty list of administered causes both give s2s, while one entry gives c2s. The
// last row also lacks an id and a code, which become char=0 and an empty invite.
test.each([
  [{ uniqueCode: 'ABC' }, { id: 15 }, 'QRCode', 'char=15&invite=ABC', 's2s', 'qr-code'],
  [
    { uniqueCode: 'ABC', isCauseAdmin: [] },
    { id: 15 },
    'CopyLink',
    'char=15&invite=ABC',
    's2s',
    'copy-link',
  ],
  [{ isCauseAdmin: ADMINISTERED }, {}, 'ShareTray', 'char=0&invite=', 'c2s', 'share-tray'],
] as const)('the link of %j for %j as %s', (user, cause, type, who, campaign, content) => {
  // The table is readonly through as const, so the list is copied into a mutable array to fit the
  // user's type.
  const linkFor = getCauseReferralLinkTemplate(
    { ...user, isCauseAdmin: 'isCauseAdmin' in user ? [...user.isCauseAdmin] : undefined },
    cause,
  );
  expect(linkFor(ReferralLinkContentType[type])).toBe(
    `${AppConfig.mainWebsiteUrl}/support-a-good-cause/step-1/?${who}&referral-campaign=${campaign}` +
      `&utm_source=quillbury-app&utm_medium=referral&utm_content=${content}`,
  );
});

// Trimming decides whether a text counts as blank but does not alter it: the first row keeps its
// outer spaces.
test.each([
  [' Ask a friend ', ' Ask a friend '],
  ['  ', 'Invite supporters'],
  [null, 'Invite supporters'],
])('the button of the content text %j reads %j', (app_referral_cta_text, ctaTitle) => {
  expect(mapCauseReferralDetails({ app_referral_cta_text })).toEqual({
    ctaTitle,
    referralTitle: '',
    termsAndConditionsLink: '',
    paragraph: '',
    emailShareText: '',
  });
});
