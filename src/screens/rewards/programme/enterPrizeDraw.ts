import { reportFailure } from '@/core/analytics/reportFailure';
import type { User } from '@/core/api/account';
import { ApiClient } from '@/core/api/ApiClient';
import type { StampCard } from '@/core/api/rewards';
import { STAMP_PROGRAMME, STAMPS_OF_A_CARD } from '@/core/rewards/stampProgramme';

const BONUS = 'experiment_referral_improvements_allocated';

async function addStamps() {
  try {
    await ApiClient.addBulkStamps(STAMP_PROGRAMME, STAMPS_OF_A_CARD, BONUS);
  } catch (error) {
    reportFailure('Error while adding stamps, RefferedPrizeScreen', error);
    throw error;
  }
}

async function fillAndEnterCard(): Promise<boolean> {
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
  const entries = await Promise.allSettled([enterFullCard(), addStamps().then(enterFullCard)]);
  return entries.some((entry) => entry.status === 'fulfilled' && entry.value);
}

const entries = new Map<User['id'], Promise<boolean>>();

/**
 * Gives an invited member a card full of stamps, enters it into the prize draw, and tells whether that
 * worked. Something else may take the screen's place for a while: the stamps are given once all the same.
 */
export function enterPrizeDraw(memberId: User['id']): Promise<boolean> {
  const entry = entries.get(memberId) ?? fillAndEnterCard();
  entries.set(memberId, entry);
  entry.then((isEntered) => isEntered || entries.delete(memberId));
  return entry;
}
