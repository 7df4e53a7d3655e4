import { useEffect, useEffectEvent, useMemo, useState } from 'react';

import { reportFailure } from '@/core/analytics/reportFailure';
import type { UDO, User } from '@/core/api/account';
import { AppConfig } from '@/core/config/AppConfig';
import {
  findHomeExperiments,
  loadRetailerCampaign,
  type HomeExperiments,
} from '@/core/home/homeConfig';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { storage } from '@/platform/storage';

import { useWhenUnseen } from './useWhenUnseen';

const ANDROID_PROMPT = 'mobile-app-android-dr-prompt';

type HomeScreenFacts = {
  user: User;
  udo: UDO;
  /** The member is looking at the content: what is found meanwhile does not apply yet. */
  isSeen: boolean;
};

/** Found out when the screen is first shown, and again whenever the member's record changes. */
export function useHomeScreenConfig({ user, udo, isSeen }: HomeScreenFacts) {
  const dispatch = useAppDispatch();
  const isDrEnabled = useAppSelector((state) => state.appState.DREnabled);
  const storedExperiments = useAppSelector((state) => state.experiments);
  const [found, setFound] = useState<{ for?: User; experiments: HomeExperiments }>({
    experiments: {},
  });
  const [isPromptHidden, setIsPromptHidden] = useState(false);

  const findOut = useEffectEvent(() => {
    dispatch(loadRetailerCampaign(storedExperiments['feature.retailer.app.campaign']));
    return findHomeExperiments({ user, isDrEnabled, storedExperiments });
  });

  const hasMember = user.id !== undefined && user.id !== -1;
  useEffect(() => {
    if (!hasMember) return;
    let isNewest = true;
    findOut().then((more) => {
      // What once applied stays while the screen lives.
      if (isNewest)
        setFound(({ experiments }) => ({ for: user, experiments: { ...experiments, ...more } }));
    });
    return () => {
      isNewest = false;
    };
  }, [user, hasMember]);

  const settled = useWhenUnseen(found.experiments, isSeen);
  const experiments = useMemo(
    () =>
      isPromptHidden && settled[ANDROID_PROMPT]
        ? { ...settled, [ANDROID_PROMPT]: { showPrompt: false } }
        : settled,
    [settled, isPromptHidden],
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
    homeScreenConfigLoading: hasMember && found.for !== user,
    hasMember,
    isDrEnabled,
    hasPersonalisation: udo.personalisation === true,
    personalisation: (udo.panel_personalisation as string | undefined) ?? 'default',
    hideAndroiDRPrompt,
  };
}
