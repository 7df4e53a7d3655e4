import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import { useNewDay } from '@/components/loading/useNewDay';
import { reportFailure } from '@/core/analytics/reportFailure';
import type { UDO, User } from '@/core/api/account';
import { AppConfig } from '@/core/config/AppConfig';
import { setCampaignSupportData } from '@/core/content/campaignSupport';
import {
  findHomeExperiments,
  findRetailerCampaign,
  hasRaisedNothing,
  readReferral,
  type HomeExperiments,
  type RetailerCampaign,
} from '@/core/home/homeConfig';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Experiment } from '@/core/store/slices/experiments';
import { storage } from '@/platform/storage';

import { useWhenUnseen } from './useWhenUnseen';

const RETAILER_CAMPAIGN = 'feature.retailer.app.campaign';
const REFERRAL = 'mobile-app-referral-experiment';
const ANDROID_PROMPT = 'mobile-app-android-dr-prompt';
const GUIDE = 'mobile-app-show-me-how-to-raise-homescreen';

type HomeScreenFacts = {
  user: User;
  udo: UDO;
  /** The member is looking at the content: what is found meanwhile does not apply yet. */
  isSeen: boolean;
};

/** Comes later than all else, and changes nothing on home. */
function useRetailerCampaign(variant?: Experiment) {
  const dispatch = useAppDispatch();
  const [campaign, setCampaign] = useState<RetailerCampaign>();
  useEffect(() => {
    findRetailerCampaign(variant).then((found) => {
      if (found?.data) dispatch(setCampaignSupportData(found.data));
      if (found) setCampaign(found);
    });
  }, [variant, dispatch]);
  return campaign;
}

/** Found out when the screen is first shown, and again whenever the member's record changes. */
export function useHomeScreenConfig({ user, udo, isSeen }: HomeScreenFacts) {
  const isDrEnabled = useAppSelector((state) => state.appState.DREnabled);
  const storedExperiments = useAppSelector((state) => state.experiments);
  const [found, setFound] = useState<HomeExperiments>({});
  /** Whose experiments have all been found out. */
  const [finished, setFinished] = useState<User>();
  const [isPromptHidden, setIsPromptHidden] = useState(false);

  const findOut = useEffectEvent((tell: (more: HomeExperiments) => void) =>
    findHomeExperiments({ user, isDrEnabled, storedExperiments }, tell),
  );

  const hasMember = user.id !== undefined && user.id !== -1;
  useEffect(() => {
    if (!hasMember) return;
    let isNewest = true;
    // What once applied stays while the screen lives, but for the guide to a donation that has come.
    setFound((earlier) =>
      earlier[GUIDE] && !hasRaisedNothing(user) ? { ...earlier, [GUIDE]: undefined } : earlier,
    );
    findOut((more) => isNewest && setFound((earlier) => ({ ...earlier, ...more }))).then(
      () => isNewest && setFinished(user),
    );
    return () => {
      isNewest = false;
    };
  }, [user, hasMember]);

  // Home may change before the member's eyes when they come back on another day.
  const [isNewDay, setIsNewDay] = useState(false);
  const settled = useWhenUnseen(found, isSeen && !isNewDay);
  if (isNewDay) setIsNewDay(false);
  useNewDay(async () => {
    if (!found[REFERRAL]) return;
    const referral = await readReferral(String(user.id));
    setFound((earlier) => ({ ...earlier, [REFERRAL]: undefined, ...referral }));
    setIsNewDay(true);
  });

  const campaign = useRetailerCampaign(storedExperiments[RETAILER_CAMPAIGN]);
  const showsNoPrompt = isPromptHidden || isDrEnabled;
  const experiments = useMemo(
    (): HomeExperiments => ({
      ...settled,
      ...(campaign && { [RETAILER_CAMPAIGN]: campaign }),
      ...(showsNoPrompt && settled[ANDROID_PROMPT] && { [ANDROID_PROMPT]: { showPrompt: false } }),
    }),
    [settled, campaign, showsNoPrompt],
  );

  /** Hides the prompt for good. */
  const hideAndroiDRPrompt = async () => {
    setIsPromptHidden(true);
    try {
      await storage.setItem(AppConfig.hideAndroiDRPrompt, 'true');
    } catch (error) {
      reportFailure('Error hiding the android dr prompt', error);
    }
  };

  return {
    experiments,
    homeScreenConfigLoading: hasMember && finished !== user,
    hasMember,
    isDrEnabled,
    hasPersonalisation: udo.personalisation === true,
    personalisation: (udo.panel_personalisation as string | undefined) ?? 'default',
    hideAndroiDRPrompt,
  };
}
