import { useCallback, useRef, useState } from 'react';

import { useLoaded } from '@/components/loading/useLoaded';
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { ContentCacheClient } from '@/core/api/ContentCacheClient';
import { describeFailure } from '@/core/helpers/failure';
import { STAMP_PROGRAMME } from '@/core/rewards/stampProgramme';

import { mapPrizeDrawContent, mapProgramme, type PrizeDrawEntry } from './programme';

const loadPrizeDraw = async () =>
  mapPrizeDrawContent(
    await ContentCacheClient.getContentByTypeAndId<PrizeDrawEntry>(
      'prize_draw_info',
      'prize-draw-info-premium-stampcards-page',
    ),
  );

const COMPLETED = { isProgrammeCompleted: true, stampCards: [], prizeDrawInfo: null };

/** The member's stamp cards and the prize draw. Each user of the hook loads them for itself. */
export function useRewardsProgramme() {
  const cardsRequest = useRef<AbortController>(undefined);
  const hasCompleted = useRef(false);
  const [visit, setVisit] = useState(0);

  const getCards = async () => {
    const request = new AbortController();
    cardsRequest.current = request;
    try {
      const { signal } = request;
      return mapProgramme(await ApiClient.getCardsForProgramme(STAMP_PROGRAMME, { signal }));
    } finally {
      if (cardsRequest.current === request) cardsRequest.current = undefined;
    }
  };

  const programme = useLoaded(async () => {
    try {
      const cards = await getCards();
      hasCompleted.current = cards.isProgrammeCompleted;
      return { ...cards, prizeDrawInfo: await loadPrizeDraw() };
    } catch (error) {
      Analytics.monitoring(Level.Error, { error: describeFailure(error).message });
      // Who has entered the last card needs no later answer.
      if (hasCompleted.current) return COMPLETED;
      throw error;
    }
  }, visit);

  /** Begins anew: what was on view may have been entered meanwhile. */
  const refreshRewards = useCallback(() => setVisit((before) => before + 1), []);

  /** Tells whether there was a request to cut off. */
  const cancelApi = useCallback(() => {
    const request = cardsRequest.current;
    request?.abort();
    return request !== undefined;
  }, []);

  return { programme, refreshRewards, cancelApi };
}

/** Enters a full card into the prize draw. */
export const redeemStampCard = (cardId: string, callback: (isSuccessful: boolean) => void) =>
  ApiClient.redeemStampCard(STAMP_PROGRAMME, cardId).then(
    () => callback(true),
    () => callback(false),
  );
