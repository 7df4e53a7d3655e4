import { useCallback, useRef, useState } from 'react';

import { useLoaded } from '@/components/loading/useLoaded';
import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { ContentCacheClient } from '@/core/api/ContentCacheClient';
import { describeFailure } from '@/core/helpers/failure';
import { STAMP_PROGRAMME } from '@/core/rewards/stampProgramme';

import { enterCard } from './enterCard';
import { mapPrizeDrawContent, mapProgramme, type PrizeDrawEntry } from './programme';

function reportAndFail(error: unknown): never {
  Analytics.monitoring(Level.Error, { error: describeFailure(error).message });
  throw error;
}

const loadPrizeDraw = () =>
  ContentCacheClient.getContentByTypeAndId<PrizeDrawEntry>(
    'prize_draw_info',
    'prize-draw-info-premium-stampcards-page',
  )
    .then(mapPrizeDrawContent)
    .catch(reportAndFail);

/** The member's stamp cards and the prize draw. Each user of the hook loads them for itself. */
export function useRewardsProgramme() {
  const cardsRequest = useRef<AbortController>(undefined);
  const [visit, setVisit] = useState(0);

  const programme = useLoaded(() => {
    cardsRequest.current = new AbortController();
    const { signal } = cardsRequest.current;
    return ApiClient.getCardsForProgramme(STAMP_PROGRAMME, { signal })
      .then(mapProgramme)
      .catch(reportAndFail);
  }, visit);
  const prizeDraw = useLoaded(loadPrizeDraw);

  /** Begins anew: what was on view may have been entered meanwhile. */
  const refreshRewards = useCallback(() => setVisit((before) => before + 1), []);

  const cancelApi = useCallback(() => cardsRequest.current?.abort(), []);

  return { programme, prizeDraw, refreshRewards, cancelApi };
}

/** Enters a full card into the prize draw. */
export const redeemStampCard = (cardId: string, callback: (isSuccessful: boolean) => void) =>
  enterCard(cardId).then(callback);
