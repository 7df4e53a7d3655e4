/*
 * Loads the member's linked cards and the stores that give for them, and deletes a card from that
 * same content. Each card and store request goes through one helper, which takes the token from
 * the store, renews it once on a 401 and reports what still fails. The cards come first, so a
 * token renewed for them already serves the stores.
 */
import { useStore } from 'react-redux';

import { useLoaded } from '@/components/loading/useLoaded';
import { reportFailure } from '@/core/analytics/reportFailure';
import { InstoreApiClient } from '@/core/api/instore';
import { displayFailure, hideSnackBar } from '@/core/appState/actions';
import { describeFailure } from '@/core/helpers/failure';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { useAppDispatch, type RootState } from '@/core/store';
import { SnackbarStrings } from '@/strings/shared';

import { getMappedRetailersOffers, transformCardResponse } from './mapping';
import { renewInstoreToken } from './renewInstoreToken';
import type { InstoreRetailer, PaymentCardDetails } from './types';

export type InstoreContent = { cards: PaymentCardDetails[]; retailers: InstoreRetailer[] };

/** The member's linked cards and the stores that give for them. */
export function useInstoreContent() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();

  async function ask<Answer>(call: (token: string) => Promise<Answer>, failure: string) {
    const isOver = requestHandler.watchSession();
    try {
      return await call(store.getState().inStoreDetails.token).catch(async (error: unknown) => {
        // The app stays open for longer than a token holds.
        if (describeFailure(error).status !== 401 || isOver()) throw error;
        // The whole callback runs again, so a 401 on the offers repeats getRetailers too. There is
        // no third try: a second 401 is reported and thrown.
        return call(await dispatch(renewInstoreToken()));
      });
    } catch (error) {
      reportFailure(failure, error);
      throw error;
    }
  }

  const loadCards = () =>
    ask(async (token) => {
      const cards = await InstoreApiClient.getCards(token);
      return Array.isArray(cards) ? cards.map(transformCardResponse) : [];
    }, 'Error calling getCards api');

  const loadRetailers = () =>
    ask(async (token) => {
      const found = await InstoreApiClient.getRetailers(token);
      if (!found?.length) return [];
      return getMappedRetailersOffers(found, await InstoreApiClient.getRetailersOffers(token));
    }, 'Error calling getRetailers api');

  const content = useLoaded(async (): Promise<InstoreContent> => {
    const cards = loadCards();
    // The stores are asked for next, whatever has become of the cards.
    await Promise.allSettled([cards]);
    // If only the cards failed, their error is thrown below, once the stores have answered. If
    // both failed, the stores' error is thrown.
    const retailers = await loadRetailers();
    return { cards: await cards, retailers };
  });

  const deleteCard = (cardId: PaymentCardDetails['cardId']) => {
    // The message of an earlier attempt would tell against this one.
    dispatch(hideSnackBar());
    const isOver = requestHandler.watchSession();
    content.change(async ({ cards, retailers }) => {
      try {
        await ask(
          (token) => InstoreApiClient.deleteCard(cardId, token),
          'Error calling deleteCard api',
        );
      } catch {
        // The service may have deleted the card though its answer is lost: the list tells.
        const left = await loadCards().catch(() => cards);
        // When the list can't be read either, the old cards stand in, so the card counts as left.
        const isLeft = left.some((card) => card.cardId === cardId);
        if (isLeft && !isOver()) dispatch(displayFailure(SnackbarStrings.undeletedCard));
        return { cards: left, retailers };
      }
      // Colours go by place in the list: with the second of three cards gone, the third moves from
      // index 2 to 1 and turns from '#088c6f' to '#1373B4'.
      return { cards: await loadCards(), retailers };
    });
  };

  return { content, deleteCard };
}
