import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { loadOf } from '@/components/loading/Loaded';
import { reportFailure } from '@/core/analytics/reportFailure';
import { displaySnackBar } from '@/core/appState/actions';
import { describeFailure } from '@/core/helpers/failure';
import { useAppDispatch, type RootState } from '@/core/store';
import { SnackbarStrings } from '@/strings/shared';

import { InstoreApiClient } from './InstoreApiClient';
import { getMappedRetailersOffers, transformCardResponse } from './mapping';
import { renewInstoreToken } from './renewInstoreToken';
import type { InstoreRetailer, PaymentCardDetails } from './types';

export type InstoreContent = { cards: PaymentCardDetails[]; retailers: InstoreRetailer[] };

/** The member's linked cards and the stores that give for them. */
export function useInstoreContent() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const [cards, setCards] = useState<PaymentCardDetails[]>([]);
  const [retailers, setRetailers] = useState<InstoreRetailer[]>([]);
  const isTokenRefused = useRef(false);

  const getToken = () => store.getState().inStoreDetails.token;

  function report(message: string, error: unknown) {
    if (describeFailure(error).status === 401) isTokenRefused.current = true;
    reportFailure(message, error);
  }

  /** A token that was refused once would be refused for ever. */
  async function replaceRefusedToken() {
    if (!isTokenRefused.current) return true;
    isTokenRefused.current = !(await dispatch(renewInstoreToken()));
    return !isTokenRefused.current;
  }

  async function loadCards() {
    try {
      const answer = await InstoreApiClient.getCards(getToken());
      if (Array.isArray(answer)) setCards(answer.map(transformCardResponse));
    } catch (error) {
      setHasFailed(true);
      report('Error calling getCards api', error);
    }
  }

  async function loadRetailers() {
    try {
      const found = await InstoreApiClient.getRetailers(getToken());
      if (!found?.length) return;
      const offers = await InstoreApiClient.getRetailersOffers(getToken());
      if (offers?.length) setRetailers(getMappedRetailersOffers(found, offers));
    } catch (error) {
      setHasFailed(true);
      report('Error calling getRetailers api', error);
    }
  }

  async function load() {
    setIsLoading(true);
    setHasFailed(false);
    if (await replaceRefusedToken()) {
      await loadCards();
      await loadRetailers();
    } else {
      setHasFailed(true);
    }
    setIsLoading(false);
  }

  /** The service may have deleted the card though its answer is lost: the list tells. */
  async function checkDeletion(cardId: PaymentCardDetails['cardId']) {
    const left = await InstoreApiClient.getCards(getToken()).catch(() => undefined);
    if (Array.isArray(left)) setCards(left.map(transformCardResponse));
    const isDeleted = Array.isArray(left) && left.every(({ id }) => String(id) !== String(cardId));
    if (!isDeleted) dispatch(displaySnackBar(SnackbarStrings.undeletedCard));
  }

  async function deleteCard(cardId: PaymentCardDetails['cardId']) {
    setIsLoading(true);
    try {
      await replaceRefusedToken();
      await InstoreApiClient.deleteCard(cardId, getToken());
      await loadCards();
    } catch (error) {
      report('Error calling deleteCard api', error);
      await checkDeletion(cardId);
    }
    setIsLoading(false);
  }

  const loadAtFirst = useEffectEvent(load);
  useEffect(() => {
    loadAtFirst();
  }, []);

  const outcome = hasFailed ? 'failed' : { value: { cards, retailers } };
  return {
    content: loadOf(isLoading ? undefined : outcome, { isLoading, reload: load }),
    deleteCard,
  };
}
