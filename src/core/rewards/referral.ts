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
