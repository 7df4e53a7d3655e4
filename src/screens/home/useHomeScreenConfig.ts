import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { reportFailure } from '@/core/analytics/reportFailure';
import { AppConfig } from '@/core/config/AppConfig';
import { useAppSelector } from '@/core/store';
import type { UDO, User } from '@/core/api/account';
import { storage } from '@/platform/storage';

import { findHomeExperiments, type HomeExperiments } from './homeConfig';

/** The longest that the content may wait for the first pass. */
const PATIENCE_MS = 5000;

type Passes = { running: number; ended: number };

/** Found out when the screen is first shown, and again whenever the member's record changes. */
export function useHomeScreenConfig({ user, udo }: { user: User; udo: UDO }) {
  const isDrEnabled = useAppSelector((state) => state.appState.DREnabled);
  const storedExperiments = useAppSelector((state) => state.experiments);
  const [experiments, setExperiments] = useState<HomeExperiments>({});
  const [passes, setPasses] = useState<Passes>({ running: 0, ended: 0 });
  const isPromptHidden = useRef(false);

  const runPass = useEffectEvent(async () => {
    setPasses(({ running, ended }) => ({ running: running + 1, ended }));
    const found = await findHomeExperiments({ user, isDrEnabled, storedExperiments });
    if (isPromptHidden.current && found['mobile-app-android-dr-prompt']) {
      // The pass may have looked before the member hid it.
      found['mobile-app-android-dr-prompt'] = { showPrompt: false };
    }
    // What once applied stays while the screen lives.
    setExperiments((known) => ({ ...known, ...found }));
    setPasses(({ running, ended }) => ({ running: running - 1, ended: ended + 1 }));
  });

  const hasMember = user.id !== undefined && user.id !== -1;
  useEffect(() => {
    if (hasMember) runPass();
  }, [user, hasMember]);

  const isFirstPass = passes.running > 0 && passes.ended === 0;
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (!isFirstPass) return;
    const timer = setTimeout(() => setIsOverdue(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isFirstPass]);

  /** Hides the prompt for good. */
  const hideAndroiDRPrompt = async () => {
    isPromptHidden.current = true;
    setExperiments((known) => ({
      ...known,
      'mobile-app-android-dr-prompt': { showPrompt: false },
    }));
    try {
      await storage.setItem(AppConfig.hideAndroiDRPrompt, 'true');
    } catch (error) {
      reportFailure('Error hiding the android dr prompt', error);
    }
  };

  return {
    experiments,
    homeScreenConfigLoading: passes.running > 0,
    /** No pass has ended yet, and one is about to. */
    isFirstPass: isFirstPass && !isOverdue,
    hasMember,
    isDrEnabled,
    hasPersonalisation: udo.personalisation === true,
    personalisation: (udo.panel_personalisation as string | undefined) ?? 'default',
    hideAndroiDRPrompt,
  };
}
