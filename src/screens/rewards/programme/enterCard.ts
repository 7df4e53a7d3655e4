import { ApiClient } from '@/core/api/ApiClient';
import type { StampCard } from '@/core/api/rewards';
import { STAMP_PROGRAMME } from '@/core/rewards/stampProgramme';

/**
 * Enters a full card into the prize draw and tells whether it is there. The answer may be all that was
 * lost, so without a good one the list of cards decides.
 */
export async function enterCard(cardId: StampCard['id']): Promise<boolean> {
  try {
    await ApiClient.redeemStampCard(STAMP_PROGRAMME, cardId);
    return true;
  } catch {
    const programme = await ApiClient.getCardsForProgramme(STAMP_PROGRAMME).catch(() => undefined);
    return programme?.redeemedStampCards?.some(({ id }) => String(id) === String(cardId)) ?? false;
  }
}
