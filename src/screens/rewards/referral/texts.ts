import type { ReferralRecord } from '@/core/api/rewards';
import { formatDay } from '@/core/helpers/dates';
import { currencyFormat } from '@/core/helpers/money';
import { ReferralBonusAmount } from '@/core/rewards/referral';

export const convertPenceToPounds = (pence: number) => pence / 100;

export const displayDeadline = (referral?: ReferralRecord) =>
  formatDay(referral?.referralExpiryDate) ?? '';

/** What the bonus still asks for. The whole of it is a round sum, and reads as one. */
export function displayAmountToRaise(referral?: ReferralRecord) {
  const raisedSoFar = referral?.raisedSoFar ?? 0;
  if (raisedSoFar === 0) return `£${convertPenceToPounds(ReferralBonusAmount)}`;
  return currencyFormat(convertPenceToPounds(Math.max(0, ReferralBonusAmount - raisedSoFar)));
}

/** An amount in pounds, where nothing is a round sum, too. */
export const displayRaised = (pounds?: number | string | null) =>
  Number(pounds) > 0 ? currencyFormat(pounds) : '£0';
