/*
 * Picks one message for the start as soon as there is a member, and holds it back while home is
 * seen. A due message with a reference is opened as a page of its own through navigation, while
 * one with an interstitial is handed back for home to draw and close.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';

import {
  chooseStartMessage,
  dismissStartMessage,
  type StartMessage,
} from '@/core/home/startMessage';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/store';

import { useWhenUnseen } from './useWhenUnseen';

/**
 * Puts the message of the start in front of home before the member sees home. One that comes too late for
 * that waits until they have looked away.
 */
export function useStartMessage(isSeen: boolean) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const hasMember = useAppSelector(({ appState: { user } }) => (user.id ?? -1) !== -1);
  const isDismissed = useAppSelector((state) => state.appState.interstitialDismissed);
  const [chosen, setChosen] = useState<StartMessage>();

  useEffect(() => {
    if (hasMember) dispatch(chooseStartMessage(store.getState())).then(setChosen);
  }, [hasMember, dispatch, store]);

  const due = useWhenUnseen(chosen, isSeen);
  const isFocused = useIsFocused();
  const [opened, setOpened] = useState<StartMessage>();
  // Setting `opened` during the render makes this false on the next pass, so the same message is
  // not opened twice: with message A due and nothing opened it is true, and once A is opened it is
  // false. Without focus the message stays due.
  const isNext = isFocused && due?.reference !== undefined && due !== opened;
  if (isNext) setOpened(due);
  useEffect(() => {
    if (!opened) return;
    const { reference, isProduct, onceKey } = opened;
    navigate(ROUTES.SinglePageMessageStack, {
      screen: ROUTES.SinglePageMessage,
      params: { reference, isProductInterstitial: isProduct, onceKey },
    });
  }, [opened]);

  const isPending = due?.interstitial !== undefined && !isDismissed;
  // With no member nothing is looked for, so that counts as known too and nobody waits for an
  // answer.
  return {
    isKnown: !hasMember || chosen !== undefined,
    /** Home shows no other promotion beside it. */
    isInterstitialPending: isPending,
    interstitial: due?.interstitial && {
      content: due.interstitial,
      visible: isPending && isFocused,
      onClose: () => dispatch(dismissStartMessage()),
    },
  };
}
