import type { ContentAsset } from '../api/ContentCacheClient';
import { AppConfig } from '../config/AppConfig';
import { makeImagePath } from '../content/pictures';
import { memberRecords, type MemberId } from '../helpers/memberRecords';

/** What a referred member has to raise for the bonus, in pence. */
export const ReferralBonusAmount = 500;

export type ReferralStatus = 'expired' | 'success' | 'pending';

/** Amounts are in pence. An expiry date that nobody can read never passes. */
export function calculateReferralStatus(
  raisedSoFar: number,
  expiryDate: string,
  target: number,
): ReferralStatus {
  if (new Date(expiryDate).getTime() < Date.now()) return 'expired';
  return raisedSoFar >= target ? 'success' : 'pending';
}

export const hiddenReferrals = memberRecords<boolean>(
  AppConfig.hideReferralDialog,
  (stored) => stored === true,
);

/** The member has read how the bonus ended: home says no more about it. */
export const hideReferral = (memberId: MemberId) => hiddenReferrals.change(memberId, () => true);

type ReferralEntry = {
  header: string;
  sub_header: string;
  step_one_image?: ContentAsset | null;
  step_two_image?: ContentAsset | null;
  step_three_image?: ContentAsset | null;
  step_one_caption: string;
  step_two_caption: string;
  step_three_caption: string;
  share_button: string;
  initial_share_message: string;
  thanks_share_message: string;
  reminder_share_message: string;
  terms_link: string;
};

export type ReferralContent = Record<
  | 'header'
  | 'subHeader'
  | 'stepOneImage'
  | 'stepTwoImage'
  | 'stepThreeImage'
  | 'stepOneCaption'
  | 'stepTwoCaption'
  | 'stepThreeCaption'
  | 'shareBtnText'
  | 'shareMessage'
  | 'thanksShareMessage'
  | 'reminderShareMessage'
  | 'termsLink',
  string
>;

/** What the invitation of friends says. */
export const mapReferralContent = (entry: ReferralEntry): ReferralContent => ({
  header: entry.header,
  subHeader: entry.sub_header,
  stepOneImage: makeImagePath(entry.step_one_image) ?? '',
  stepTwoImage: makeImagePath(entry.step_two_image) ?? '',
  stepThreeImage: makeImagePath(entry.step_three_image) ?? '',
  stepOneCaption: entry.step_one_caption,
  stepTwoCaption: entry.step_two_caption,
  stepThreeCaption: entry.step_three_caption,
  shareBtnText: entry.share_button,
  shareMessage: entry.initial_share_message,
  thanksShareMessage: entry.thanks_share_message,
  reminderShareMessage: entry.reminder_share_message,
  termsLink: entry.terms_link,
});
