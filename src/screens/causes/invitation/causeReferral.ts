import { isCauseAdmin } from '@/core/store/slices/adminCauses';
import { AppConfig } from '@/core/config/AppConfig';
import type { Cause } from '@/core/api/causes';
import type { User } from '@/core/api/account';
import { CauseReferralScreenStrings } from '@/strings/causes';

/** Where a member uses the invitation link. */
export enum ReferralLinkContentType {
  QRCode = 'qr-code',
  CopyLink = 'copy-link',
  ShareTray = 'share-tray',
}

/** Which invitation texts the content service gives. */
export enum CauseReferralDetailsReference {
  admin = 'app-cause-to-supporter-referral',
  supporter = 'app-supporter-to-supporter-referral',
}

type Text = string | null;

/** Any of its texts may be missing. */
export type ReferralSection = {
  terms_conditions?: { href?: Text } | null;
  paragraph?: Text;
  heading?: Text;
  email_text?: Text;
  app_referral_cta_text?: Text;
};

export type CauseReferralDetails = ReturnType<typeof mapCauseReferralDetails>;

export const mapCauseReferralDetails = (section: ReferralSection) => ({
  referralTitle: section.heading ?? '',
  ctaTitle: section.app_referral_cta_text?.trim()
    ? section.app_referral_cta_text
    : CauseReferralScreenStrings.referralCtaLabelDefault,
  termsAndConditionsLink: section.terms_conditions?.href ?? '',
  paragraph: section.paragraph ?? '',
  emailShareText: section.email_text ?? '',
});

/** Gives the builder of the member's invitation links. The web site reads the keys in this order. */
export function getCauseReferralLinkTemplate(
  user: Pick<User, 'isCauseAdmin' | 'uniqueCode'>,
  cause: Partial<Pick<Cause, 'id'>>,
) {
  const campaign = isCauseAdmin(user.isCauseAdmin) ? 'c2s' : 's2s';
  return (contentType: ReferralLinkContentType) =>
    `${AppConfig.accountUrls.supportCause}?char=${cause.id ?? 0}&invite=${user.uniqueCode ?? ''}` +
    `&referral-campaign=${campaign}&utm_source=quillbury-app&utm_medium=referral` +
    `&utm_content=${contentType}`;
}
