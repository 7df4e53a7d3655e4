import { useCallback, useEffect, useRef, useState } from 'react';

import { Analytics } from '@/core/analytics/Analytics';
import { Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { ContentCacheClient } from '@/core/api/ContentCacheClient';
import { describeFailure } from '@/core/helpers/failure';
import { STAMP_PROGRAMME } from '@/core/rewards/stampProgramme';

import {
  mapPrizeDrawContent,
  mapProgramme,
  type PrizeDrawEntry,
  type PrizeDrawInfo,
  type StampCardEntry,
} from './programme';

type Programme = {
  isLoading: boolean;
  isErrored: boolean;
  isProgrammeCompleted: boolean;
  stampCards: StampCardEntry[];
  prizeDrawInfo: PrizeDrawInfo | null;
};

const NOTHING_YET: Programme = {
  isLoading: true,
  isErrored: false,
  isProgrammeCompleted: false,
  stampCards: [],
  prizeDrawInfo: null,
};

const loadPrizeDraw = () =>
  ContentCacheClient.getContentByTypeAndId<PrizeDrawEntry>(
    'prize_draw_info',
    'prize-draw-info-premium-stampcards-page',
  );

/** The member's stamp cards and the prize draw. Each user of the hook loads them for itself. */
export function useRewardsProgramme() {
  const [programme, setProgramme] = useState(NOTHING_YET);
  const newest = useRef<object>(undefined);
  const cardsRequest = useRef<AbortController>(undefined);

  const getRewards = useCallback(async () => {
    const request = new AbortController();
    newest.current = cardsRequest.current = request;
    // An older answer would bring back a card that has just been entered.
    const show = (changes: Partial<Programme>) => {
      if (newest.current === request) setProgramme((shown) => ({ ...shown, ...changes }));
    };
    const endRequest = () => {
      if (cardsRequest.current === request) cardsRequest.current = undefined;
    };
    try {
      const { signal } = request;
      const answer = await ApiClient.getCardsForProgramme(STAMP_PROGRAMME, { signal });
      endRequest();
      show(mapProgramme(answer));
      show({ prizeDrawInfo: mapPrizeDrawContent(await loadPrizeDraw()), isErrored: false });
    } catch (error) {
      endRequest();
      Analytics.monitoring(Level.Error, { error: describeFailure(error).message });
      show({ isErrored: true });
    }
    show({ isLoading: false });
  }, []);

  const refreshRewards = useCallback(() => {
    setProgramme((shown) => ({ ...shown, isLoading: true }));
    return getRewards();
  }, [getRewards]);

  /** Tells whether there was a request to cut off. */
  const cancelApi = useCallback(() => {
    const request = cardsRequest.current;
    request?.abort();
    return request !== undefined;
  }, []);

  /** Enters a full card into the prize draw. */
  const redeemStampCard = useCallback(
    async (cardId: string, callback: (isSuccessful: boolean) => void) =>
      callback(
        await ApiClient.redeemStampCard(STAMP_PROGRAMME, cardId).then(
          () => true,
          () => false,
        ),
      ),
    [],
  );

  useEffect(() => void getRewards(), [getRewards]);

  return { ...programme, refreshRewards, cancelApi, redeemStampCard };
}
