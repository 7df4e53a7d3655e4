import { useIsFocused } from '@react-navigation/native';
import { useCallback, useDeferredValue, useEffect, useState } from 'react';
import { useStore } from 'react-redux';

import { useNewDay } from '@/components/loading/useNewDay';
import type { UDO } from '@/core/api/account';
import { ApiClient } from '@/core/api/ApiClient';
import { receivedUserData } from '@/core/appState/actions';
import { findCampaignCard, type CampaignCardDetails } from '@/core/home/campaignCard';
import { fetchHomepage, getHomepageContent } from '@/core/home/homeContent';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/store';
import type { HomepageSection } from '@/core/store/slices/homepageContent';
import { renewFavourites } from '@/screens/retailers';

import { useHomeScreenConfig } from './useHomeScreenConfig';
import { useStartMessage } from './useStartMessage';
import { useWhenUnseen } from './useWhenUnseen';

/** The longest that the content waits for what else may belong on the screen. */
const PATIENCE_MS = 1000;

const NONE: HomepageSection[] = [];

/** The member's campaign card, null without one, and undefined until that is known. */
function useCampaignCard(udo: UDO) {
  const [card, setCard] = useState<CampaignCardDetails | null>();
  useEffect(() => {
    let isNewest = true;
    findCampaignCard(udo).then((found) => isNewest && setCard(found));
    return () => {
      isNewest = false;
    };
  }, [udo]);
  return card;
}

/** True from when everything is known, or the member has waited long enough. */
function useIsSettled(isKnown: boolean) {
  const [isSettled, setIsSettled] = useState(false);
  if (isKnown && !isSettled) setIsSettled(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isSettled;
}

/**
 * What the home screen consists of. That is settled before the member sees any of it, so that nothing
 * moves under their thumb: what comes later waits for their next visit.
 */
export function useHomeContent() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const user = useAppSelector((state) => state.appState.user);
  const udo = useAppSelector((state) => state.appState.udo);
  const isAdmin = useAppSelector((state) => state.appState.cause.isCauseAdmin ?? false);
  const isRegisteredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const causeHash = useAppSelector((state) => state.appState.cause.hash);
  const stored = useAppSelector((state) => state.homepageContent);
  // What the store holds at first was loaded for an earlier visit, perhaps another member's.
  const [earlier] = useState(stored.sections);
  const hasLoaded = stored.sections !== earlier;
  const sections = hasLoaded ? stored.sections : NONE;
  const isSeen = useIsFocused() && sections.length > 0;
  const isCauseAdmin = useWhenUnseen(isAdmin, isSeen);

  const config = useHomeScreenConfig({ user, udo, isSeen });
  const { experiments, isDrEnabled, hasPersonalisation: isOn, personalisation: id } = config;
  const foundCard = useCampaignCard(udo);
  const { isKnown, isInterstitialPending, interstitial } = useStartMessage(isSeen);
  const isSettled = useIsSettled(
    !config.homeScreenConfigLoading && foundCard !== undefined && isKnown,
  );
  const mayHaveCard = !isDrEnabled && !isInterstitialPending;
  // At the moment it closes, an interstitial still covers home: the card comes in behind it.
  const isCovered = useDeferredValue(interstitial?.visible ?? false);
  const campaignCard = useWhenUnseen(mayHaveCard ? foundCard : null, isSeen && !isCovered);
  const [dismissedCard, setDismissedCard] = useState<string>();
  const hasCard = config.hasMember && campaignCard?.id !== dismissedCard;
  const bigDonations = 'mobile-app-big-donations' in experiments;

  const load = useCallback(
    (withBigDonations: boolean) => {
      const keepsOld = store.getState().homepageContent.sections !== earlier;
      return dispatch(getHomepageContent(isCauseAdmin, { isOn, id }, withBigDonations, keepsOld));
    },
    [dispatch, store, earlier, isCauseAdmin, isOn, id],
  );
  useEffect(() => {
    if (isSettled) load(bigDonations);
  }, [isSettled, load, bigDonations]);

  // The member's data name the day's campaigns.
  useNewDay(async () => {
    const [newUdo] = await Promise.all([ApiClient.getUDO(), fetchHomepage()]);
    const now = store.getState().appState;
    if (now.user.id !== user.id) return;
    dispatch(receivedUserData({ ...now, udo: newUdo }));
    await load(bigDonations);
  });
  useNewDay(() => dispatch(renewFavourites(isRegisteredCharity)), causeHash);

  const reload = () => {
    fetchHomepage.forget();
    load(false);
  };

  return {
    user,
    udo,
    sections,
    isWaiting: !hasLoaded || (stored.isLoading && sections.length === 0),
    reload,
    experiments,
    campaignCard: hasCard ? campaignCard : null,
    /** Gone for good, also when the row comes back for another card. */
    dismissCampaignCard: setDismissedCard,
    interstitial,
    hideAndroiDRPrompt: config.hideAndroiDRPrompt,
  };
}
