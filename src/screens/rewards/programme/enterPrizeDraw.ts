import { reportFailure } from '@/core/analytics/reportFailure';
import type { User } from '@/core/api/account';
import { ApiClient } from '@/core/api/ApiClient';
import type { StampCard } from '@/core/api/rewards';
import { STAMP_PROGRAMME, STAMPS_OF_A_CARD } from '@/core/rewards/stampProgramme';

const BONUS = 'experiment_referral_improvements_allocated';

type MemberId = User['id'];

/**
 * Something else may take the screen's place for a while, and then it begins anew. What has worked for a
 * member is not done a second time; what has failed can be tried again.
 */
function oncePerMember(task: (memberId: MemberId) => Promise<boolean>) {
  const runs = new Map<MemberId, Promise<boolean>>();
  return (memberId: MemberId) => {
    const run = runs.get(memberId) ?? task(memberId);
    runs.set(memberId, run);
    run.then((hasWorked) => hasWorked || runs.delete(memberId));
    return run;
  };
}

const giveStamps = oncePerMember(async () => {
  try {
    await ApiClient.addBulkStamps(STAMP_PROGRAMME, STAMPS_OF_A_CARD, BONUS);
    return true;
  } catch (error) {
    reportFailure('Error while adding stamps, RefferedPrizeScreen', error);
    return false;
  }
});

/**
 * Gives an invited member a card full of stamps, enters it into the prize draw, and tells whether that
 * worked.
 */
export const enterPrizeDraw = oncePerMember(async (memberId) => {
  const sent = new Set<StampCard['id']>();

  /** The service may still list a card that is on its way into the draw. */
  const enterFullCard = async () => {
    const programme = await ApiClient.getCardsForProgramme(STAMP_PROGRAMME);
    const card = programme?.completedStampCards?.find(({ id }) => !sent.has(id));
    if (!card) return false;
    sent.add(card.id);
    try {
      await ApiClient.redeemStampCard(STAMP_PROGRAMME, card.id);
      return true;
    } catch (error) {
      reportFailure('Error while redeeming stamp card, RefferedPrizeScreen', error);
      return false;
    }
  };

  // A card that was full before need not wait for the stamps.
  const entries = await Promise.allSettled([
    enterFullCard(),
    giveStamps(memberId).then((isFull) => isFull && enterFullCard()),
  ]);
  return entries.some((entry) => entry.status === 'fulfilled' && entry.value);
});
